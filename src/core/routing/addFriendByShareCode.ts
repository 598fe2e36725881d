/*
 * Turns a share code into the dialog that offers its owner as a friend. The code goes to the
 * server through a dispatched `callApi`, and the user named in the reply goes into the store for
 * the dialog. Someone who is a friend already reaches the same dialog by way of the refusal, while
 * other refusals end in a toast.
 */
import { callApi } from '@/core/api/callApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import { setAddFriendsModal } from '@/core/store/state/appActions';
import type { InvitingUser } from '@/core/store/state/popUps';
import type { AppDispatch } from '@/core/store/types';
import { isRecord } from '@/core/utils/values';
import { showRemindTourist } from './navigation';

declare global {
  interface Endpoints {
    '/share/add_friend': { body: { code: string } };
  }
}

const ALREADY_FRIENDS = 1005;

/**
 * Proves no more than that the value is a record; its fields remain unchecked.
 */
const isUser = (value: unknown): value is InvitingUser => isRecord(value);

/** The answer and the refusal both name the user beside their `data`. */
const sharerIn = (details: unknown) => (isRecord(details) && isUser(details.user) ? details.user : undefined);

/** Looks up who shared the code and offers that user as a friend. */
export function addFriendByShareCode(
  code: string,
  user: { isTourist?: boolean },
  dispatch: AppDispatch,
): void {
  // Comes before the request, so a tourist's code is never sent.
  if (user.isTourist) {
    showRemindTourist('login');
    return;
  }
  dispatch(
    callApi({
      api: '/share/add_friend',
      method: 'GET',
      body: { code },
      success: ({ payload }) => dispatch(setAddFriendsModal({ data: sharerIn(payload) })),
      fail: (failure) => {
        if (failure.code === ALREADY_FRIENDS) {
          // Here the user comes in `others`, not in `payload`. Without one nothing is shown.
          const friend = sharerIn(failure.others);
          if (friend) dispatch(setAddFriendsModal({ data: { ...friend, isFriend: true } }));
        } else if (failure.message) {
          showToast(failure.message);
        }
      },
    }),
  );
}
