import { findNodeHandle, type View } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';

/** Only the host's own blur is told what to blur; the others take what lies behind them, and a browser has no handles. */
export const blurSourceOf = (view: View | null): number | null =>
  !isIOS() && hostView('RealtimeBlurView') ? findNodeHandle(view) : null;
