import { isIOS } from './system';

/** Whether a modal window comes and goes some time after it was drawn, and says so by `onShow` and `onDismiss`. */
export const windowsTakeTime = (): boolean => isIOS();
