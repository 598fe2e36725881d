import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions, ResponseOf } from '@/core/api/callApi';
import type { AppDispatch, RootState } from '@/core/store/types';
import type { PageSource } from '@/ui/list/usePaging';
import { getFriendRequest } from './friendRequestActions';

type ListPath = typeof apiPaths.API_FRIEND_REQUEST_LIST;

const requestListPage = (state: RootState, page: number): CallApiOptions<ListPath> => ({
  api: apiPaths.API_FRIEND_REQUEST_LIST,
  method: 'GET',
  body: { server_time: state.friendRequest.serverTime, page },
  success: actionType.UPDATE_FRIEND_REQUEST,
});

/** The source for `usePaging`. */
export const requestPages = (
  dispatch: AppDispatch,
  onFirstPage: (response: ResponseOf<ListPath>) => void,
): PageSource => ({
  rows: ({ friendRequest }) => friendRequest.requetList,
  first: (state) => ({
    ...requestListPage(state, 0),
    success: (response: ResponseOf<ListPath>) => {
      dispatch(getFriendRequest({ body: { page: 0 } }, response));
      onFirstPage(response);
    },
  }),
  next: (state) =>
    state.friendRequest.isNoMore ? null : requestListPage(state, state.friendRequest.page + 1),
});
