/*
 * Gathers the limits in force, the counters and the times of the sampling and the queue into one
 * flat object. The values are those at the moment of the call and don't follow later changes.
 * Names with `Elapsed` hold readings of the queue's clock, not the time of day.
 */
import type { PerfSampling } from './PerfSampling';
import type { SubmitQueue } from './SubmitQueue';

/** Where the sampling and the queue stand, for tests and the developer screen. */
export function runtimeSnapshot(sampling: PerfSampling, queue: SubmitQueue) {
  // Asked before anything else is read, because the question can change the answers: it ends a
  // pause that has run out, resetting `failures` and `pausedUntil`, or switches the sampling off
  // when the clock is broken.
  const directSubmitPaused = queue.isPaused();
  const { config } = sampling;
  return {
    enabled: config.enabled,
    sampleRate: config.sampleRate,
    healthySampleRate: config.healthySampleRate,
    analyticsSubmitEnabled: config.analyticsSubmitEnabled,
    directSubmitEnabled: config.directSubmitEnabled,
    flushIntervalMs: config.flushIntervalMs,
    maxEventsPerMinute: config.maxEventsPerMinute,
    apiSlowThresholdMs: config.apiSlowThresholdMs,
    storageSlowThresholdMs: config.storageSlowThresholdMs,
    giftSlowThresholdMs: config.giftSlowThresholdMs,
    submitFailureThreshold: config.submitFailureThreshold,
    submitPauseMs: config.submitPauseMs,
    configVersion: config.configVersion,
    configGeneration: sampling.generation,
    configExpiresAtMs: sampling.expiresAt,
    queueSize: queue.size,
    rateWindowEventCount: sampling.sentAt.length,
    hasExpiryTimer: sampling.hasExpiryTimer,
    nextFlushAllowedAtElapsedMs: queue.nextFlushAllowedAt,
    submitInFlight: queue.isInFlight,
    consecutiveSubmitFailures: queue.failures,
    directSubmitPausedUntilElapsedMs: queue.pausedUntil,
    directSubmitPaused,
  };
}
