/** Browsers zoom the whole page instead of its texts. */
export function setTextDefaults(): void {}
