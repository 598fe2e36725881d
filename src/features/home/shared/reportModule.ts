import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';

/** Reports the tap on an entry of a home. */
export function reportModule(
  module: string | undefined,
  more: { tabName?: string; note?: string } = {},
): void {
  shushuReport(analyticsEvents.EVENT_CILCK_HOME_MODULE_REPORT, { module, tabName: '首页', ...more });
}
