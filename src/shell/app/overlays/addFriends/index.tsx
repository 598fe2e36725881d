import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { setAddFriendsModal } from '@/core/store/state/appActions';
import { AddFriendsModal } from './AddFriendsModal';

/** Somebody who shared an invitation that the user has opened. */
export function AddFriends() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const user = useAppSelector(({ app }) => app.addFriendsModal);
  if (!user || !isOnTop) return null;
  return (
    <AddFriendsModal
      visible
      addFriendsModal={user}
      dispatch={dispatch}
      onClose={() => dispatch(setAddFriendsModal({ data: null }))}
    />
  );
}
