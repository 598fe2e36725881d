// @ts-nocheck: its actions and answers have no types yet

import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';

export const ownedRoomsPage = (page: number): CallApiOptions => ({
  api: apiPaths.ROOM_OWNED_LIST,
  method: 'GET',
  body: { page, limit: 10 },
  success: actionType.UPDATE_OWNER_DATA,
});

interface DeedTargets {
  success: (response: ApiResponse) => void;
  done: () => void;
}

/** Diamonds and ownership are at stake: one request at a time for a room, whichever dialog asks. */
const changeDeed = (api: string, body: { room_id: string; peer?: string }, targets: DeedTargets) =>
  callOnce(`deed:${body.room_id}`, { api, method: 'GET', body, ...targets });

export const purchaseDeed = (room_id: string, targets: DeedTargets) =>
  changeDeed('/room/purchase', { room_id }, targets);

export const handOverDeed = (room_id: string, peer: string, targets: DeedTargets) =>
  changeDeed('/room/handover', { room_id, peer }, targets);
