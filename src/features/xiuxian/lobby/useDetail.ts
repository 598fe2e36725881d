import { useState } from 'react';
import type { Detail } from '../detail/XiuXianActionModal';
import type { Lobby } from './commands';

const nothing: Detail & { visible: boolean } = { visible: false, type: '', data: null, extraData: null };

/** What the lobby's detail dialog shows. The card stays while the dialog slides out. */
export function useDetail() {
  const [detail, setDetail] = useState(nothing);
  const [isShown, setShown] = useState(false);
  const [controls] = useState<Pick<Lobby, 'showDetail' | 'showFellowStatus'>>(() => ({
    showDetail: (type, data) => setDetail({ visible: true, type, data, extraData: null }),
    showFellowStatus: (id, extraData) =>
      setDetail((now) => (now.visible && now.data?.id === id ? { ...now, extraData } : now)),
  }));
  const dialog = {
    ...detail,
    onClose: () => setDetail((now) => ({ ...now, visible: false })),
    onAnimationEnd(shown: boolean) {
      setShown(shown);
      if (!shown) setDetail((now) => (now.visible ? now : nothing));
    },
  };
  return { dialog, isShown, controls };
}
