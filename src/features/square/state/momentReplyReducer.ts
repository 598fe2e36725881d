/*
 * Keeps the comment threads that are open, one page under each route key, beside the id of the
 * signed-in user. A thread gets its head from the header action and its replies from list answers,
 * in either order, until the clear action deletes it. Likes and deletions name a comment and not a
 * page, so they run over all threads.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { append } from '@/core/store/listIndex';
import type { Answered } from '@/core/store/types';
import { checkedPost, isAuthor } from './arrivedPost';
import { changePages, type PageMap, pageMap } from './pageMap';
import { toggleLike } from './postChanges';
import { changePosts, removePost } from './postLists';
import { isMoment, Moment } from './records';
import { viewerIdUpdates } from './viewerFields';

declare global {
  interface Actions {
    [actionType.UPDATA_COMMENT_CONTENT]: Answered<typeof apiPaths.API_COMMENT_COMMENT_LIST>;
  }
}

export interface ThreadFields {
  /** the comment that heads the thread */
  moment: Moment | null;
  /** the replies to it */
  commentsList: List<Moment>;
  /**
   * The last accepted answer's paging, null until one has come.
   */
  skip: number | null;
  limit: number | null;
  total: number | null;
  noMoreData: boolean;
}

const Thread = Record<ThreadFields>(
  { moment: null, commentsList: List(), skip: null, limit: null, total: null, noMoreData: false },
  'CommentThread',
);
type Thread = RecordOf<ThreadFields>;

export type MomentReplyState = PageMap<{ userId: string }, Thread>;

function takeReplies(
  state: MomentReplyState,
  action: Answered<typeof apiPaths.API_COMMENT_COMMENT_LIST>,
): MomentReplyState {
  const { body, data, others } = readAnswer(action);
  const key = others.pageKey;
  // A first page is one asked without a skip; the loose comparison takes undefined and null alike.
  // A skip of 0 counts as a later page.
  const isFirst = body.skip == null;
  // Only a first page may create a thread. A later page that arrives after its thread was cleared
  // is dropped; otherwise it would bring back a list that lacks its beginning.
  const thread = key && (state.get(key) ?? (isFirst ? Thread() : undefined));
  if (!data || !key || !thread) return state;

  const held = isFirst ? List<Moment>() : thread.commentsList;
  const replies = readRows(data.datas);
  // Without a list of rows, a first page still empties the replies and a later one keeps them. The
  // paging and noMoreData stay as they were.
  if (!replies) return state.set(key, thread.set('commentsList', held));
  const userId = state.get('userId');
  // isMaster is worked out here from the user id held at this moment, so that id has to be in the
  // state before the replies arrive.
  const commentsList = append(
    held,
    replies.map((reply) => Moment({ ...checkedPost(reply), isMaster: isAuthor(reply, userId) })),
  );
  const { total, skip, limit } = data;
  // The size counts the replies already held as well as the new ones, since total is about the
  // whole list.
  const noMoreData = isLastPage(total, commentsList.size, replies);
  return state.set(key, thread.merge({ commentsList, noMoreData, total, skip, limit }));
}

const start: MomentReplyState = pageMap({ userId: '' });

export const momentReplyReducer = createReducer<MomentReplyState>(start, {
  ...viewerIdUpdates,

  [actionType.UPDATE_COMMENT_REPLY_HEADER_DATA]: (state, { payload }) => {
    const { moment, pageKey } = payload ?? {};
    if (!moment || !pageKey) return state;
    // A thread whose replies came first is kept, and only its head changes.
    const thread = state.get(pageKey) ?? Thread();
    return state.set(pageKey, thread.set('moment', isMoment(moment) ? moment : Moment(moment)));
  },
  [actionType.UPDATA_COMMENT_CONTENT]: takeReplies,
  [actionType.CLEAR_MOMENT_COMMENTS_DATA]: (state, { payload }) => state.delete(payload?.pageKey),

  [actionType.UPDATE_COMMENT_PRAISE_STATUS]: (state, { payload }) => {
    const id = payload?.data?.item?._id;
    if (!id) return state;
    return changePages(state, (thread) => {
      // The same comment can head one thread and be a reply in another, so both places are
      // compared with the id on each page.
      const { moment, commentsList } = thread;
      return thread
        .set('moment', moment?._id === id ? toggleLike(moment) : moment)
        .set('commentsList', changePosts(commentsList, id, toggleLike));
    });
  },
  [actionType.DELETE_MOMENT_REPLY_REPLY]: (state, action) => {
    const { body } = readAnswer(action);
    return changePages(state, (thread) =>
      thread.set('commentsList', removePost(thread.commentsList, body.comment_id)),
    );
  },
  [actionType.USER_LOGOUT]: () => start,
});
