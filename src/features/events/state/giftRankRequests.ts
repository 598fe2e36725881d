/*
 * Asks for the gift groups and for the ranking within one group, whose answers `rankReducer`
 * stores. The first function only builds the options for its caller to send, while the second
 * passes them to `callApi`.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import type { BodyOf } from '@/core/api/endpoints';

export const getGiftGroups = (body: BodyOf<typeof apiPaths.API_GIFT_GROUP_LIST>): CallApiOptions => ({
  api: apiPaths.API_GIFT_GROUP_LIST,
  method: 'GET',
  body,
  success: newActionTypes.ACTION_UPDATE_GIFT_GROUPS,
});

export const getGiftGroupInfo = (body: BodyOf<typeof apiPaths.API_GIFT_GROUP_RANK>) =>
  callApi({
    api: apiPaths.API_GIFT_GROUP_RANK,
    method: 'GET',
    body,
    success: newActionTypes.ACTION_UPDATE_GIFT_GROUP_INFO,
  });
