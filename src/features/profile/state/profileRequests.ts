import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callAnyApi, type RequestOptions, type ResponseOf } from '@/core/api/callApi';
import type { BodyOf, DataOf, Endpoint } from '@/core/api/endpoints';
import type { ReceivedGifts, SignedInUser } from '@/socialData/serverUser';
import type { UserQuery } from '@/socialData/state/userActions';
import { readProfileUser } from './ProfileUser';

declare global {
  interface Endpoints {
    [apiPaths.API_APP_RECEIVED_GIFT_LIST]: { body: { user_id: string }; data: ReceivedGifts | null };
  }
}

type Outcomes = Pick<RequestOptions, 'fail' | 'done' | 'failHandleSecond'>;

/** Asks for something and hands over the answer's data, which may be missing. */
export function requestData<Name extends Endpoint>(
  api: Name,
  body: BodyOf<Name>,
  take: (data: NonNullable<DataOf<Name>> | null) => void,
  outcomes?: Outcomes,
) {
  const success = ({ data }: ResponseOf<Name>) => take(data ?? null);
  return callAnyApi({ api, method: 'GET', body, success, ...outcomes });
}

/** An answer without a user is passed over. */
export const requestProfileUser = (
  query: UserQuery,
  take: (user: SignedInUser) => void,
  outcomes?: Outcomes,
) =>
  requestData(
    apiPaths.API_GET_USER_INFO,
    { ...query, room_status: true },
    (data) => {
      if (data && readProfileUser(data)) take(data);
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
