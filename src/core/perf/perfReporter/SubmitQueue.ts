/*
 * Holds measured events in memory and posts them as JSON. An accepted event arms a single timer;
 * the timer runs the flush, which takes the oldest events as a batch, and the end of that request
 * arms the timer again while events remain. The answer may carry a new configuration, and too many
 * failures in a row empty the queue and pause sending. Times are readings of the injected clock,
 * and interval, failure limit and length of the pause are read from the sampling's configuration
 * at the moment they are needed.
 */
import { canRequest, type HttpAnswer, startRequest } from '@/core/platform/http';
import { parseJson } from '@/core/utils/parseJson';
import type { ElapsedClock } from './ElapsedClock';
import type { PerfEnvelope } from './measurements';
import { configInAnswer, type PerfSampling } from './PerfSampling';

const MAX_QUEUED = 100;
const MAX_BATCH = 10;

/** Sends events to the telemetry server: ten at a time, one batch after the other, never one twice. */
export class SubmitQueue {
  private events: PerfEnvelope[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private cancelBatch: (() => void) | undefined;

  /** Readings of the elapsed clock. */
  nextFlushAllowedAt = 0;
  /** 0 when sending isn't paused */
  pausedUntil = 0;
  isInFlight = false;
  failures = 0;

  constructor(
    private readonly clock: ElapsedClock,
    private readonly sampling: PerfSampling,
    private readonly eventsUrl: () => string,
  ) {}

  get size(): number {
    return this.events.length;
  }

  /** True when the event was queued. */
  submit(event: PerfEnvelope): boolean {
    if (!this.isAllowed()) return false;
    // At 100 waiting events the oldest makes room. A batch already taken by `flush` no longer
    // counts.
    if (this.events.length >= MAX_QUEUED) this.events.shift();
    this.events.push(event);
    // An event that enters an empty queue sets the next flush a full interval ahead, so that
    // others can join its batch; later ones leave that time alone.
    if (this.events.length === 1) this.delayNextFlush();
    this.scheduleFlush();
    return true;
  }

  /**
   * An arrow function, so that setTimeout can call it without losing `this`. True means that a
   * batch was taken, not that it arrived.
   */
  readonly flush = (): boolean => {
    this.stopTimer();
    if (!this.isAllowed()) {
      this.clear();
      return false;
    }
    if (this.clock.now() < this.nextFlushAllowedAt) {
      this.scheduleFlush();
      return false;
    }
    // No timer is armed here while a batch is under way: the end of `send` does that.
    if (this.isInFlight || this.events.length === 0) return false;
    const batch = this.events.splice(0, MAX_BATCH);
    this.delayNextFlush();
    this.send(batch);
    return true;
  };

  /** Drops what waits and what is under way. */
  clear(): void {
    this.events = [];
    this.stopTimer();
    this.nextFlushAllowedAt = 0;
    this.cancelBatch?.();
  }

  endPause(): void {
    this.failures = 0;
    this.pausedUntil = 0;
  }

  isPaused(): boolean {
    if (this.pausedUntil <= 0) return false;
    const now = this.clock.now();
    if (this.clock.isBroken) {
      this.sampling.switchOff();
      return true;
    }
    if (now < this.pausedUntil) return true;
    // No timer ends a pause. The first question after its end does, and takes the failures back to
    // 0.
    this.endPause();
    return false;
  }

  private isAllowed(): boolean {
    return (
      this.sampling.isActive() &&
      this.sampling.config.directSubmitEnabled &&
      !this.isPaused() &&
      this.eventsUrl() !== '' &&
      canRequest()
    );
  }

  private delayNextFlush(): void {
    this.nextFlushAllowedAt = this.clock.now() + this.sampling.config.flushIntervalMs;
  }

  private scheduleFlush(): void {
    // `??=` keeps a timer that is already running, so there is one at most.
    this.timer ??= setTimeout(this.flush, Math.max(this.nextFlushAllowedAt - this.clock.now(), 0));
  }

  private stopTimer(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  private async send(events: PerfEnvelope[]): Promise<void> {
    const generation = this.sampling.generation;
    this.isInFlight = true;
    try {
      const { answer, cancel } = startRequest({
        url: this.eventsUrl(),
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ events }),
        anonymous: true,
      });
      this.cancelBatch = cancel;
      this.handleAnswer(await answer);
    } catch {
      // An outcome from before a change of the configuration doesn't count against the new one.
      if (generation === this.sampling.generation) this.countFailure();
    }
    this.isInFlight = false;
    this.cancelBatch = undefined;
    if (this.events.length > 0 && this.isAllowed()) this.scheduleFlush();
  }

  private handleAnswer({ status, text }: HttpAnswer): void {
    const config = configInAnswer(parseJson(text));
    // Taken from an answer of any status, and before that status is counted.
    if (config) this.sampling.apply(config, { versionPolicy: true, notify: true });
    if (status >= 200 && status <= 299) this.failures = 0;
    else this.countFailure();
  }

  private countFailure(): void {
    const { submitFailureThreshold, submitPauseMs } = this.sampling.config;
    this.failures += 1;
    // With a threshold of 3, failures 1 and 2 return here; the third starts the pause and drops
    // what waits.
    if (this.failures < submitFailureThreshold) return;
    this.pausedUntil = this.clock.now() + submitPauseMs;
    this.clear();
  }
}
