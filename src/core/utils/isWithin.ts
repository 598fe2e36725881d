/**
 * Whether a time on the device's clock lies no more than `span` ms away. A clock that was set back since then puts it
 * into the future: what waits for time to pass must not wait until the clock has caught up.
 */
export const isWithin = (span: number, time: number): boolean => Math.abs(Date.now() - time) <= span;
