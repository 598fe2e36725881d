/*
 * Sends the requests that a profile makes about another user, and the follow-up work once they
 * succeed. Most go through callOnce under a key made of the action and the user's id. Blocking,
 * deleting and reporting return what callOnce builds for the caller to dispatch, while pinning and
 * remarks are thunks because their success also dispatches to the store. A blocked or deleted
 * friend isn't removed here: success raises a host event instead, and the caller's `then` runs
 * after it.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { pathSegment } from '@/core/api/queryText';
import { toast } from '@/core/host/toast';
import { raiseHostEvent } from '@/core/platform/host';
import type { AppThunk } from '@/core/store/types';
import type { Report } from '@/features/square/shared/dialogs/ExportView';
import * as localDatabase from '@/socialData/localDatabase';
import { getFriendList, updateUserInTop, updateUserInTopList } from '@/socialData/state/friendActions';
import { storeRemark } from '@/socialData/state/storeRemark';

declare global {
  interface Endpoints {
    [apiPaths.API_BLOCK_USER]: {};
    [apiPaths.API_ACCOUNT_REPORT]: { body: Report };
    [apiPaths.API_FRIEND_INTOP]: { body: { friend_id: string; val: 0 | 1 } };
    [apiPaths.API_FRIEND_SET_REMARK]: { body: { friend_id: string; remark: string } };
    [apiPaths.API_FRIEND_UNSET_REMARK]: { body: { friend_id: string } };
  }
}

/** The shell forgets a friend in one place: where it hears the same from the host. */
const forgetFriend = (action: 'black_list_add' | 'ACTION_DELETE_FRIEND', user_id: string) =>
  raiseHostEvent('ReactNativeBridge', { Data: JSON.stringify({ action, params: { user_id } }) });

export const apiBlockUser = (id: string, then: () => void) =>
  callOnce(`block:${id}`, {
    api: `${apiPaths.API_BLOCK_USER}${pathSegment(id)}`,
    method: 'GET',
    body: {},
    success() {
      toast('拉黑成功');
      forgetFriend('black_list_add', id);
      then();
    },
  });

/**
 * The toast appears only when the answer carries a message, but the event and `then` follow either
 * way.
 */
export const apiDeleteFriend = (id: string, then: () => void) =>
  callOnce(`unfriend:${id}`, {
    api: apiPaths.API_DELETE_FRIEND,
    method: 'GET',
    body: { friend_id: id },
    success({ message }) {
      if (message) toast(message);
      forgetFriend('ACTION_DELETE_FRIEND', id);
      then();
    },
  });

/**
 * Here `success` is an action type instead of a function, so the answer goes to the store under
 * that type.
 */
export const getReportInfo = () =>
  callApi({ api: '/report/info', method: 'GET', success: newActionTypes.UPDATE_REPORT_INFO_CONFIG });

/**
 * A missing id still gives a key, "reportUser:undefined", which all reports without a user share.
 */
export const userReportTarget = (id: string | undefined) => `reportUser:${id}`;

export const apiReport = (report: Report, then: () => void) =>
  callOnce(userReportTarget(report.user_id), {
    api: apiPaths.API_ACCOUNT_REPORT,
    body: report,
    success() {
      then();
      toast('我们已经收到您到举报，我们致力于维护一个良好的游戏环境，对您的举报我们会严肃处理。');
    },
  });

export const apiTopStatus =
  (id: string, pinned: boolean, then: () => void): AppThunk =>
  (dispatch) => {
    // One number serves the server, the store and the local database: 1 pins, 0 unpins.
    const val = pinned ? 1 : 0;
    const success = () => {
      then();
      dispatch(updateUserInTop({ id, inTop: val }));
      // The steps are nested because each needs the one before: the row is written, then the
      // pinned list is read back from the database, and only then do the store's list and the
      // friend list follow. Reading earlier could miss this change.
      localDatabase.updateUserInTop(id, val, () =>
        localDatabase.realmUpdateInTopList((inTops) => {
          dispatch(updateUserInTopList(inTops));
          dispatch(getFriendList(1));
        }),
      );
      toast(pinned ? '置顶成功' : '取消置顶成功');
    };
    // Pinning and unpinning use the same key, so for callOnce they are one request per friend.
    dispatch(
      callOnce(`pin:${id}`, { api: apiPaths.API_FRIEND_INTOP, body: { friend_id: id, val }, success }),
    );
  };

/** "" takes the remark away. */
export const apiSetRemark =
  (friend_id: string, remark: string, onFailure: () => void): AppThunk =>
  (dispatch) => {
    // The remark in the store changes only on success. Removing one sends no `remark` field, yet
    // storeRemark still gets the empty text and so clears the old one.
    dispatch(
      callApi({
        ...(remark
          ? { api: apiPaths.API_FRIEND_SET_REMARK, body: { friend_id, remark } }
          : { api: apiPaths.API_FRIEND_UNSET_REMARK, body: { friend_id } }),
        success: () => dispatch(storeRemark(friend_id, remark)),
        failHandleSecond: onFailure,
      }),
    );
  };
