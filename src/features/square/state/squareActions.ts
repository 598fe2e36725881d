/*
 * Builds the actions that change posts, the image viewer, recruit notices and other square state,
 * and keeps the list of ignored posts in step with device storage. Most creators only wrap a
 * payload; the thunks also read the store or write to storage. The ignore list is loaded once by
 * `initIgonreRecommend`, grows through `addIgonreRecommend` and is emptied by
 * `clearIgonreRecommend`. The two that change it dispatch first and store afterwards, so storage
 * follows what the reducer holds.
 */
import { Set as ImmutableSet } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf } from '@/core/store/types';
import { loadIgnoreList, storeIgnoreList, storeIgnoreListTime } from './ignoreListStorage';
import type { HandleData } from './momentActions';
import { feedTypes } from './postKinds';
import { type MomentFields, squareExtraActionTypes } from './records';
import type { SquareImageViewerDataFields } from './squareCommonReducer';
import { postInTabs } from './squareReducer';

/**
 * Interface merging adds these entries to the global `Actions`, and the creators below take their
 * parameter types from them through `PayloadOf`. Changing a payload here therefore changes the
 * signature of its creator and the type its reducer sees.
 */
declare global {
  interface Actions {
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE]: { payload: { visible: boolean } };
    [actionType.DELETE_SQUARE_RECOMMEND_SUB_ITEM]: {
      payload: { post_id: string | null; subItemId: string | null; postType: number | null };
    };
    [actionType.INIT_SQUARE_IGNORE_RECOMMEND_LIST]: {
      payload: { ignoreRecommendList: ImmutableSet<string> };
    };
    [actionType.ADD_SQUARE_IGNORE_RECOMMEND_LIST]: { payload: { param: HandleData } };
    [actionType.CLEAR_SQUARE_IGNORE_RECOMMEND_LIST]: { payload: { param?: unknown } };
    [actionType.UPDATE_FEED_SELF_SET_TOP]: { payload: { postId: string; status: number } };
    [actionType.UPDATE_SQUARE_MOMENT_POPULAR]: {
      payload: {
        post_id: string;
        gifts: MomentFields['gifts'];
        gift_type?: string;
        gift_name?: string;
      };
    };
    [actionType.UPDATE_FEED_SET_TOP]: { payload: { post_id: string; minutes: number; intop: string } };
    [actionType.CANCEL_FEED_SET_TOP]: { payload: { post_id: string } };
    [actionType.UPDATE_FEED_SET_QC]: { payload: { post_id: string } };
    [actionType.CANCEL_FEED_SET_QC]: { payload: { post_id: string } };
    [actionType.UPDATE_SQUARE_AUDIO_SORT_INDEX]: {};
    [actionType.UPDATE_SQUARE_CONFIG_ACTIVITY_TAB]: { payload: { index: string | number } };
    [squareExtraActionTypes.UPDATE_VIEWED_VIDEO_IDS]: { payload: { last_ids?: readonly string[] } };
    [actionType.UPDATE_SQUARE_IMAGEVIEWER_DATA]: { payload: Partial<SquareImageViewerDataFields> };
  }
}

export { clearPlayMusicInfo, updatePlayMusicInfo, updatePlayMusicStatus } from './squareMediaActions';

/** With more ids than this, the list of ignored posts starts anew. */
const MAX_IGNORED = 5;

/**
 * Nothing is dispatched until storage has answered; if loading rejects, the returned promise
 * rejects and the held list stays as it was.
 */
export const initIgonreRecommend = (): AppThunk<Promise<void>> => async (dispatch) => {
  const ignoreRecommendList = await loadIgnoreList();
  // Five stored ids are still taken over; six go to `clearIgonreRecommend`, which empties both the
  // store and the storage.
  if (ignoreRecommendList.size > MAX_IGNORED) dispatch(clearIgonreRecommend());
  else dispatch({ type: actionType.INIT_SQUARE_IGNORE_RECOMMEND_LIST, payload: { ignoreRecommendList } });
};

/** The lists no longer show this post while it is pinned. */
export function addIgonreRecommend(param: HandleData): AppThunk {
  return (dispatch, getState) => {
    // A function rather than a value, because the set has to be read once before and once after
    // the dispatch.
    const heldIds = () => getState().square.get('ignoreRecommendList');
    const before = heldIds();
    dispatch({ type: actionType.ADD_SQUARE_IGNORE_RECOMMEND_LIST, payload: { param } });
    const ids = heldIds();
    // Compared by reference: when the reducer leaves the same set in place, for instance because
    // it took no new id, there is nothing to write.
    if (!ids || ids === before) return;
    // The time is written only when the list was empty before, so it dates from the first id. With
    // a first and then a second post ignored, the first call stores time and list, the second only
    // the list.
    if (!before?.size) storeIgnoreListTime();
    storeIgnoreList(ids);
  };
}

/**
 * Storage gets an empty set and a new time, so a later start loads no ids. `param` is only handed
 * on to the reducer.
 */
export function clearIgonreRecommend(param?: unknown): AppThunk {
  return (dispatch) => {
    dispatch({ type: actionType.CLEAR_SQUARE_IGNORE_RECOMMEND_LIST, payload: { param } });
    storeIgnoreList(ImmutableSet());
    storeIgnoreListTime();
  };
}

/** `intop` "1" shows that the post is pinned. */
export const updateFeedSetTop = (payload: PayloadOf<typeof actionType.UPDATE_FEED_SET_TOP>) =>
  actionCreator({ type: actionType.UPDATE_FEED_SET_TOP, payload });

/**
 * Needs just the id, whereas pinning also carries the minutes and `intop`.
 */
export const cancelFeedSetTop = (payload: PayloadOf<typeof actionType.CANCEL_FEED_SET_TOP>) =>
  actionCreator({ type: actionType.CANCEL_FEED_SET_TOP, payload });

/** 1: the author pinned the post on the own page, 0: took it off. */
export const updateFeedSelfSetTopStatus = (payload: PayloadOf<typeof actionType.UPDATE_FEED_SELF_SET_TOP>) =>
  actionCreator({ type: actionType.UPDATE_FEED_SELF_SET_TOP, payload });

/** Marks a post as featured. */
export const updateFeedSetQC = (payload: PayloadOf<typeof actionType.UPDATE_FEED_SET_QC>) =>
  actionCreator({ type: actionType.UPDATE_FEED_SET_QC, payload });

export const cancelFeedSetQC = (payload: PayloadOf<typeof actionType.CANCEL_FEED_SET_QC>) =>
  actionCreator({ type: actionType.CANCEL_FEED_SET_QC, payload });

/** The host's report of a gift, with the gift's name. */
export const updateMomentPopular =
  (payload: PayloadOf<typeof actionType.UPDATE_SQUARE_MOMENT_POPULAR>): AppThunk =>
  (dispatch, getState) => {
    // `gift_name` and `gift_type` are both optional; they are read here for the report, while the
    // whole payload goes on to the reducer.
    const { post_id, gift_name, gift_type } = payload;
    // The post is looked up in the square's tabs to learn its kind. One that is not found there
    // gives undefined, so no report is sent, but the gift is still dispatched below.
    if (postInTabs(getState().square, post_id)?.feed_type === feedTypes.video) {
      shushuReport(analyticsEvents.EVENT_VIDEO_CLICK_GIFT_SEND, {
        post_id,
        desc: gift_name || gift_type,
        app_square: '广场',
      });
    }
    // Runs for every kind of post; only the report above depends on its being a video.
    dispatch(actionCreator({ type: actionType.UPDATE_SQUARE_MOMENT_POPULAR, payload }));
  };

/** Takes one person or topic out of a card. */
export const deleteSquareRecommendSubItem = (
  payload: PayloadOf<typeof actionType.DELETE_SQUARE_RECOMMEND_SUB_ITEM>,
) => actionCreator({ type: actionType.DELETE_SQUARE_RECOMMEND_SUB_ITEM, payload });

export const updateAudioSortIndex = () => actionCreator({ type: actionType.UPDATE_SQUARE_AUDIO_SORT_INDEX });

/** The tab on which the square opens, as the device stored it. */
export const updateSquareActivityTabIndex = (index: string | number) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_CONFIG_ACTIVITY_TAB, payload: { index } });

export const updateViewedVideoIds = (
  payload: PayloadOf<typeof squareExtraActionTypes.UPDATE_VIEWED_VIDEO_IDS>,
) => actionCreator({ type: squareExtraActionTypes.UPDATE_VIEWED_VIDEO_IDS, payload });

export const updateNotifyRecruitVisible = (
  payload: PayloadOf<typeof squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE>,
) => actionCreator({ type: squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE, payload });

/**
 * Takes any part of the viewer's fields; those left out keep their value, because the reducer
 * merges the payload.
 */
export const updateSquareImageViewerData = (payload: Partial<SquareImageViewerDataFields>) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_IMAGEVIEWER_DATA, payload });

export const updateAppConfig = (payload: PayloadOf<typeof actionType.UPDATE_APP_CONFIG>) =>
  actionCreator({ type: actionType.UPDATE_APP_CONFIG, payload });
