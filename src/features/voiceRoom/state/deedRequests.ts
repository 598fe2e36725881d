import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { moveMoney } from '@/socialData/state/moveMoney';

declare global {
  interface Endpoints {
    '/room/purchase': { body: { room_id: string } };
    /** `peer` is the new owner's id. */
    '/room/handover': { body: { room_id: string; peer: string } };
  }
}

export const ownedRoomsPage = (page: number): CallApiOptions => ({
  api: apiPaths.ROOM_OWNED_LIST,
  method: 'GET',
  body: { page, limit: 10 },
  success: actionType.UPDATE_OWNER_DATA,
});

/** One request at a time for a room, whichever dialog asks. */
export const deedTarget = (roomId: string) => `deed:${roomId}`;

type OnChanged = (response: ApiResponse) => void;

/** `onLost` is called when no answer came: the deed may have been paid all the same. */
export const purchaseDeed = (room_id: string, success: OnChanged, onLost?: () => void) =>
  moveMoney(deedTarget(room_id), {
    api: '/room/purchase',
    method: 'GET',
    body: { room_id },
    success,
    done: (isAnswered) => {
      if (!isAnswered) onLost?.();
    },
  });

export const handOverDeed = (room_id: string, peer: string, success: OnChanged) =>
  callOnce(deedTarget(room_id), {
    api: '/room/handover',
    method: 'GET',
    body: { room_id, peer },
    success,
  });
