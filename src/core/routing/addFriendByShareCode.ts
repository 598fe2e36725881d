// @ts-nocheck: its actions and answers have no types yet

import { callApi } from '@/core/api/callApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import { setAddFriendsModal } from '@/core/store/state/appActions';
import type { AppDispatch } from '@/core/store/types';
import { showRemindTourist } from './navigation';

declare global {
  interface Endpoints {
    '/share/add_friend': { body: Todo; data: Todo; others: Todo };
  }
}

const ALREADY_FRIENDS = 1005;

/** Looks up who shared the code and offers that user as a friend. */
export function addFriendByShareCode(
  code: string,
  user: { isTourist?: boolean },
  dispatch: AppDispatch,
): void {
  if (user.isTourist) {
    showRemindTourist('login');
    return;
  }
  dispatch(
    callApi({
      api: '/share/add_friend',
      method: 'GET',
      body: { code },
      success: ({ payload }) => dispatch(setAddFriendsModal({ data: payload?.user })),
      fail: (failure) => {
        if (failure.code === ALREADY_FRIENDS) {
          const friend = failure.others?.user;
          if (friend) dispatch(setAddFriendsModal({ data: { ...friend, isFriend: true } }));
        } else if (failure.message) {
          showToast(failure.message);
        }
      },
    }),
  );
}
