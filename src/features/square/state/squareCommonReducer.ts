/*
 * Holds what the full-screen picture viewer shows: the post, its pictures, the place to open at
 * and which parts are visible. Updates are merged into the held record, so a caller sends just the
 * fields that change. The viewer keeps its own copy of the post, which is why a change of follow
 * status is applied here too. Sign-out returns everything to the defaults.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { takeFollow } from './postChanges';
import { isMoment, type Moment } from './records';

interface ViewerImage {
  url: string;
  defaultUrl?: string;
}

export interface SquareImageViewerDataFields {
  /** the post whose pictures are shown */
  moment: Moment | null;
  visible: boolean;
  /** The post's panel lies over the bottom of the pictures. */
  momentVisible: boolean;
  /** Where the viewer opens; after closing, the picture last seen. */
  startIndex: number;
  /**
   * Either form may be held, so readers can't rely on methods that only one of them has.
   */
  images: List<ViewerImage> | readonly ViewerImage[];
}

export const SquareImageViewerData = Record<SquareImageViewerDataFields>(
  { moment: null, visible: false, momentVisible: true, startIndex: 0, images: List() },
  'SquareImageViewerData',
);
export type SquareImageViewerData = RecordOf<SquareImageViewerDataFields>;

export interface SquareCommonFields {
  squareImageViewerData: SquareImageViewerData;
}

const SquareCommon = Record<SquareCommonFields>(
  { squareImageViewerData: SquareImageViewerData() },
  'SquareCommon',
);
export type SquareCommonState = RecordOf<SquareCommonFields>;

/** The picture viewer in front of all screens. */
export const squareCommonReducer = createReducer<SquareCommonState>(SquareCommon(), {
  // With `{ visible: false }` the viewer closes while post, pictures and `startIndex` stay. A
  // missing payload merges nothing.
  [actionType.UPDATE_SQUARE_IMAGEVIEWER_DATA]: (state, { payload }) =>
    state.set('squareImageViewerData', state.squareImageViewerData.merge(payload ?? {})),
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) => {
    const { moment } = state.squareImageViewerData;
    // The post may be null or have no poster; both are ruled out before the ids are compared. If
    // another user's post is shown, the same state object is returned and nothing counts as
    // changed.
    const isShown = isMoment(moment) && moment.poster && moment.poster.user_id === payload?.followId;
    return isShown ? state.setIn(['squareImageViewerData', 'moment'], takeFollow(payload)(moment)) : state;
  },
  [actionType.USER_LOGOUT]: () => SquareCommon(),
});
