/*
 * Requests the details of the room or family that a post's card shows, and applies to join a
 * family. Both detail requests carry the post's id and its poster's id in `others`, which is how
 * the answer or the failure is tied back to the post. A family's id becomes part of the request's
 * path, so it goes through `pathSegment` first, and null from there stops the request. The room's
 * id is sent in the body instead.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { pathSegment } from '@/core/api/queryText';
import { toast } from '@/core/host/toast';
import type { Answered, AppThunk, Refused } from '@/core/store/types';
import { posterOf } from './postKinds';
import type { FamilyDetail, Moment, RoomDetail } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_ROOM_INFO]: {
      body: { room_id?: string; code?: string };
      data: RoomDetail | null;
      others: Addressee & { roomId?: string };
    };
    [apiPaths.GROUP_INFO_FROM_ID]: {
      data: { group?: FamilyDetail } | null;
      others: Addressee & { gid?: string | number };
    };
    [apiPaths.API_GROUP_JOIN]: {};
  }
  interface Actions {
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO]: Answered<typeof apiPaths.API_GET_ROOM_INFO>;
    [actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO_FAIL]: Refused<typeof apiPaths.API_GET_ROOM_INFO>;
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO]: Answered<typeof apiPaths.GROUP_INFO_FROM_ID>;
    /** Without an error when the family's id was not fit to be sent. */
    [actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO_FAIL]: Partial<Refused<typeof apiPaths.GROUP_INFO_FROM_ID>>;
  }
}

export type CardPath = typeof apiPaths.API_GET_ROOM_INFO | typeof apiPaths.GROUP_INFO_FROM_ID;

/**
 * `posterId` is missing when the post has no known poster.
 */
type Addressee = { posterId?: string; postId: string | null };

/** The details of a post's cards land in every copy of the post; a failure as a mark, without a toast. */

const addressee = (post: Moment) => ({ posterId: posterOf(post)?.user_id, postId: post._id });

export const getRoomInfoDetails = (post: Moment, done?: () => void) =>
  callApi({
    api: apiPaths.API_GET_ROOM_INFO,
    method: 'GET',
    body: { room_id: post.roomInfo?.room_id, code: post.roomInfo?.code },
    others: { roomId: post.roomInfo?.room_id, ...addressee(post) },
    success: actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO,
    fail: actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO_FAIL,
    done,
  });

export const getGroupInfoDetails =
  (post: Moment, done?: () => void): AppThunk =>
  (dispatch) => {
    // `others` keeps the gid as the post holds it; the path uses the checked form.
    const others = { gid: post.groupInfo?.gid, ...addressee(post) };
    const fail = actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO_FAIL;
    // The post's author wrote this id, and it is sent with the reader's token.
    const gid = pathSegment(others.gid);
    // No request goes out, so nothing else would report the end: the failure is dispatched here,
    // without an error, and `done` is called by hand. Without that call a caller that waits for
    // `done` would wait forever.
    if (gid === null) {
      dispatch({ type: fail, payload: { others } });
      done?.();
      return;
    }
    const success = actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO;
    dispatch(
      callApi({ api: `${apiPaths.GROUP_INFO_FROM_ID}${gid}`, method: 'GET', others, success, fail, done }),
    );
  };

export const requestApply =
  (familyId: unknown, onApplied: () => void): AppThunk =>
  (dispatch) => {
    // An id that does not fit ends the call quietly, with neither a toast nor `onApplied`.
    const id = pathSegment(familyId);
    if (id === null) return;
    // The id is part of the key, so applications to families 5 and 6 run under different keys.
    dispatch(
      callOnce(`join family:${id}`, {
        api: `${apiPaths.API_GROUP_JOIN}${id}`,
        method: 'GET',
        body: {},
        // The toast and `onApplied` wait for the server's success, so the view does not show an
        // application that failed.
        success: () => {
          toast('申请已发送');
          onApplied();
        },
      }),
    );
  };
