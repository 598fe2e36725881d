import { PerfReporter } from './PerfReporter';

/** The app's one telemetry. */
export const perfReporter = new PerfReporter();
