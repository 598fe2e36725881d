/*
 * Creates the reporter when first loaded; all importers share this instance and thus its
 * configuration, queue and limits.
 */
import { PerfReporter } from './PerfReporter';

export type { ApiMeasurement, GiftMeasurement, PerfEnvelope, StorageMeasurement } from './measurements';
export type { PerfTrace } from './PerfReporter';
export type { PerfRemoteConfig } from './remoteConfig';
export type { PerfReporter };

/** The app's one telemetry. */
export const perfReporter = new PerfReporter();
