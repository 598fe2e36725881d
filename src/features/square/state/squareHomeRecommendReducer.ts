/*
 * Keeps a short list of posts taken from a server answer. Each raw post passes through
 * `checkedPost`, becomes a `Moment` and is wrapped as `{ item }`. The result is compared with the
 * held list before it is stored, and sign-out empties it.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { readAnswer } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import { keepSame } from '@/core/utils/isSameValue';
import { checkedPost } from './arrivedPost';
import { Moment } from './records';

export interface SquareHomeRecommendFields {
  /**
   * The post sits under `item`, not directly in the list, so readers have to unwrap it.
   */
  squareHomeRecommends: List<{ item: Moment }>;
}

const SquareHomeRecommend = Record<SquareHomeRecommendFields>(
  { squareHomeRecommends: List() },
  'SquareHomeRecommend',
);
export type SquareHomeRecommendState = RecordOf<SquareHomeRecommendFields>;

/** The latest posts with a picture or a song, for the square's entrance on the home screens. */
export const squareHomeRecommendReducer = createReducer<SquareHomeRecommendState>(SquareHomeRecommend(), {
  [actionType.SQUARE_HOME_RECOMMEND]: (state, action) => {
    const { data } = readAnswer(action);
    // An answer without data leaves the posts already held instead of emptying the list.
    if (!data) return state;
    const posts = recordList(data.datas, (post) => ({ item: Moment(checkedPost(post)) }));
    // If `keepSame` hands back the held list, `update` returns the same record, so an equal answer
    // causes no change of state.
    return state.update('squareHomeRecommends', (held) => keepSame(held, posts));
  },
  [actionType.USER_LOGOUT]: () => SquareHomeRecommend(),
});
