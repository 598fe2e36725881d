import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';

export const getGiftGroups = (body: { rtime: number }): CallApiOptions => ({
  api: apiPaths.API_GIFT_GROUP_LIST,
  method: 'GET',
  body,
  success: newActionTypes.ACTION_UPDATE_GIFT_GROUPS,
});

export const getGiftGroupInfo = (body: { rtime: number; group: string }) =>
  callApi({
    api: apiPaths.API_GIFT_GROUP_RANK,
    method: 'GET',
    body,
    success: newActionTypes.ACTION_UPDATE_GIFT_GROUP_INFO,
  });
