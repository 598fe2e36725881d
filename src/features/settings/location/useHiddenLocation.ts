import { useRef, useState } from 'react';
import { Constant } from '@/constants/constant';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { refreshUser } from '@/socialData/state/refreshUser';
import { changePrivacy, privacyMaskOf } from '../state/privacyActions';

const BIT = Constant.DISABLE_GEO_LOCATION;

/** Whether the user hides their place. A change shows at once, and is taken back when the server doesn't have it. */
export function useHiddenLocation() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [isHidden, setHidden] = useState(() => Boolean(privacyMaskOf(store.getState()) & BIT));
  const server = useRef({ isHidden, pending: 0 }).current;

  const toggle = () => {
    const hides = !isHidden;
    setHidden(hides);
    server.pending += 1;
    dispatch(
      changePrivacy(hides ? { set: BIT } : { clear: BIT }, {
        success: () => {
          server.isHidden = hides;
        },
        done: () => {
          server.pending -= 1;
          if (server.pending === 0) setHidden(server.isHidden);
          dispatch(refreshUser());
        },
      }),
    );
  };
  return { isHidden, toggle };
}
