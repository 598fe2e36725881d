import {
  closeSystemMessageModal,
  dismissRemindTourist,
  dismissTokenCancellation,
  dismissVipExpiredRemind,
  setAddFriendsModal,
} from '@/core/store/state/appActions';
import type { AppStore } from '@/core/store/types';
import { updateLoginZuvovereData } from '@/features/zuvovere/state/zuvovereActions';

/**
 * Takes away, with the user, the dialogs that were meant for them and that a sign-out leaves in the store: the next
 * user would get them. The word of a ban stays, for it is why the sign-in ended.
 */
export function closeAtSignOut({ getState, subscribe, dispatch }: AppStore): () => void {
  let wasSignedIn = false;
  return subscribe(() => {
    const isSignedIn = getState().userInfoReducer.data !== null;
    const hasLeft = wasSignedIn && !isSignedIn;
    wasSignedIn = isSignedIn;
    if (!hasLeft) return;
    dispatch(dismissTokenCancellation());
    dispatch(dismissRemindTourist());
    dispatch(dismissVipExpiredRemind());
    dispatch(closeSystemMessageModal());
    dispatch(setAddFriendsModal({ data: null }));
    dispatch(updateLoginZuvovereData());
  });
}
