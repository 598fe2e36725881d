/** Under real timers: waits until stored values are read and stand-in answers have come. */
export const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
