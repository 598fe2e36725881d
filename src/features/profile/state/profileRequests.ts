// @ts-nocheck: its actions and answers have no types yet

import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import type { ProfileUser, ReceivedGifts } from '@/socialData/serverUser';
import { readProfileUser } from './ProfileUser';

declare global {
  interface Endpoints {
    [apiPaths.API_APP_RECEIVED_GIFT_LIST]: { body: Todo; data: Todo; others: Todo };
  }
}

type Outcomes = Pick<CallApiOptions, 'fail' | 'done' | 'failHandleSecond'>;

/** Asks for something and hands over the answer's data, which may be missing. */
export function requestData<Data>(
  api: string,
  body: object,
  take: (data: Data | null) => void,
  outcomes?: Outcomes,
) {
  return callApi<Data | null>({
    api,
    method: 'GET',
    body,
    success: ({ data }) => take(data ?? null),
    ...outcomes,
  });
}

interface UserQuery {
  user_id: string;
  with_mg_ranks?: unknown;
}

/** An answer without a user is passed over. */
export const requestProfileUser = (
  query: UserQuery,
  take: (user: ProfileUser) => void,
  outcomes?: Outcomes,
) =>
  requestData(
    apiPaths.API_GET_USER_INFO,
    { ...query, room_status: true },
    (data) => {
      const user = readProfileUser(data);
      if (user) take(user);
    },
    outcomes,
  );

export const requestReceivedGifts = (user_id: string, take: (gifts: ReceivedGifts | null) => void) =>
  requestData(apiPaths.API_APP_RECEIVED_GIFT_LIST, { user_id }, take);

export const avatorHistoryRequest = (user_id: string): CallApiOptions => ({
  api: apiPaths.API_AVATOR_HISTORY,
  method: 'GET',
  body: { user_id },
  success: actionType.UPDATE_AVATAR_HISTORY,
});
