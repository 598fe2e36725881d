import type { View } from 'react-native';
import type { ScreenRectangle } from '@/core/platform/hostTypes';
import { useAppStore } from '@/core/store/connect';
import { squareShareList } from '@/ui/dialog/shareSheet/shareChannels';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
import { postScreens } from './postScreens';
import type { PostActionOptions } from './types';

/** Time for the list to scroll. */
const SHARE_DELAY = 500;

interface Shared {
  view?: View | null;
  /** Scrolls what is shared to the top; false when it is gone. */
  bringToTop: (offset: number) => boolean;
  send: (channel: string, frame: ScreenRectangle | null) => void;
}

/**
 * Call the result when the sheet opens: it measures the view, and answers what to do with the chosen row.
 * A channel that shares a picture of the screen gets the view's frame, once that stands at the top.
 */
export function useShare(options: PostActionOptions): (shared: Shared) => (key: string) => void {
  const store = useAppStore();
  const shareTimer = useTimer();

  return useEvent(({ view, bringToTop, send }) => {
    let size: { width: number; height: number } | undefined;
    view?.measure((_x, _y, width, height) => {
      size = { width, height };
    });
    return (channel) => {
      if (!squareShareList.some(({ share_channel }) => share_channel === channel)) return;
      const { frameTop } = postScreens[options.screenName];
      if (!frameTop) return send(channel, null);

      const offset = options.frameOffset?.() ?? 0;
      const takesPicture =
        store.getState().shareConfig.shareConfigData.getIn(['square', channel]) === 'screen';
      const frame =
        takesPicture && bringToTop(offset) && size ? { pageX: 0, pageY: frameTop() + offset, ...size } : null;
      shareTimer.start(() => send(channel, frame), SHARE_DELAY);
    };
  });
}
