type TimeSource = () => number;

/** Milliseconds that only grow; the wall clock where the platform has no such clock. */
const platformSource: TimeSource = () => {
  const reading = globalThis.performance?.now?.();
  return Number.isFinite(reading) ? reading : Date.now();
};

/** The clock for lifetimes, pauses and windows, which a user who sets the time must not move. */
export class ElapsedClock {
  private source = platformSource;
  private last = 0;
  /** A reading was unusable. Telemetry then ends, since no lifetime can be trusted. */
  isBroken = false;

  readonly now = (): number => {
    const reading = this.read();
    if (!Number.isFinite(reading) || reading < this.last) this.isBroken = true;
    else this.last = reading;
    return this.last;
  };

  setSource(source: unknown): void {
    this.source = typeof source === 'function' ? (source as TimeSource) : platformSource;
    this.last = 0;
    this.isBroken = false;
  }

  private read(): number {
    try {
      return this.source();
    } catch {
      return Number.NaN;
    }
  }
}
