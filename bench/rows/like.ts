/*
 * Puts the same 500 posts into ten lists by running the reducer once for each list, then times the
 * reducer alone on a like for one of those posts.
 */
import { actionType } from '@/constants/actionTypes';
import { updateMomentPraiseStatus } from '@/features/square/state/momentActions';
import { Moment } from '@/features/square/state/records';
import { rootReducer, startState } from '@/shell/store/configureStore';
import { type BenchRow, timeOf } from '../row';

const lists = 10;
const posts = 500;
const liked = 'post 250';

const datas = Array.from({ length: posts }, (_, i) => ({
  _id: `post ${i}`,
  feed_type: 1,
  text: '今天也要开心呀',
  poster: { user_id: `user ${i % 50}` },
  likes: { count: i },
}));

const row: BenchRow = {
  name: `a like on a post held by ${lists} lists of ${posts}`,
  goal: 'under 1 ms',
  run() {
    let state = startState();
    for (let list = 0; list < lists; list++) {
      // A page key of its own, "page 0" to "page 9", keeps each response a separate list.
      const others = { pageKey: `page ${list}` };
      state = rootReducer(state, {
        type: actionType.UPDATE_HOT_MOMENT_LIST,
        payload: { body: { skip: null }, others },
        response: { code: 1000, data: { datas }, others },
      });
    }
    const like = updateMomentPraiseStatus({ data: { item: Moment({ _id: liked }) } });
    const value = timeOf(() => {
      // Each call starts from the state the last one left. The action is made once above, so
      // making it is not timed.
      state = rootReducer(state, like);
    });
    return { value, unit: 'ms' };
  },
};
export default row;
