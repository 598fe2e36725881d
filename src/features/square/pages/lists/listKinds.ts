/*
 * Describes each kind of post list in one table and turns an entry into the page source that
 * `usePaging` works with. Requests carry the `pageKey`, and `rows` and `next` read the store's
 * page under that same key, so the cursor of one screen never serves another. A null in place of a
 * request means that there is nothing to ask for.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { freeText } from '@/core/api/queryText';
import { isDeletedPost, isPrivatePost } from '@/features/square/state/postKinds';
import type { ListCursor, Moment } from '@/features/square/state/records';
import { POST_PAGE } from '@/ui/list/skipPages';
import type { PageSource } from '@/ui/list/usePaging';

const isGone = (post: Moment) => isPrivatePost(post) || isDeletedPost(post);

const listKinds = {
  hot: {
    request: { api: apiPaths.API_FEED_HOT_RECOMMEND_LIST, success: actionType.UPDATE_HOT_MOMENT_LIST },
    hides: isGone,
    emptyText: '赶紧发布动态，抢热门咯~',
  },
  subject: {
    request: { api: apiPaths.API_FEED_SUBJECT_POST_LIST, success: actionType.UPDATE_SUBJECT_MOMENT_LIST },
    hides: isGone,
    emptyText: '赶紧发布该话题，抢沙发咯~',
  },
  favorite: {
    request: { api: apiPaths.API_GET_FAVORITE_LIST, success: actionType.UPDATE_FAVORITE_MOMENT_LIST },
    // A deleted post is drawn as such, or nobody could take it out of the favourites.
    hides: isPrivatePost,
    emptyText: '还没有任何收藏，去广场看看有趣的内容添加收藏吧~',
  },
};

/**
 * Looks through the table's own names because the type may come from a link:
 * `listKinds['constructor']` would find an inherited function. A missing type becomes "" and finds
 * nothing.
 */
export const kindOf = (momentType = '') =>
  Object.entries(listKinds).find(([name]) => name === momentType)?.[1];

/** A topic goes on from the server's cursor, the other lists from the `skip` that the server names. */
export function pagesOf(
  momentType: string | undefined,
  pageKey: string,
  topicName?: string | null,
): PageSource {
  const kind = kindOf(momentType);
  const isTopic = kind === listKinds.subject;
  // This source has no `rows` and no `next`, and its `first` asks for nothing.
  if (!kind || (isTopic && !topicName)) return { first: () => null };

  const { request } = kind;
  const common = { method: 'GET', others: { pageKey } } as const;
  // Takes a page from the store as it is, since that has both `to` and `skip`; the first request
  // passes null for both. A topic sends `to` as `from` along with its name, the other lists send
  // `skip`.
  const pageAfter = ({ to, skip }: { to: ListCursor; skip: number | null }): CallApiOptions =>
    request.api === apiPaths.API_FEED_SUBJECT_POST_LIST
      ? { ...request, ...common, body: { from: to, ...POST_PAGE, subject_name: freeText(String(topicName)) } }
      : { ...request, ...common, body: { skip, ...POST_PAGE } };
  return {
    rows: ({ momentCommonList }) => momentCommonList.get(pageKey)?.momentList,
    first: () => pageAfter({ to: null, skip: null }),
    next: ({ momentCommonList }) => {
      const page = momentCommonList.get(pageKey);
      // An empty list isn't continued either, even if it has a cursor.
      if (!page || page.noMoreData || page.momentList.isEmpty()) return null;
      const cursor = isTopic ? page.to : page.skip;
      // The loose comparison stops at undefined as well as null, but lets a cursor of 0 through.
      return cursor == null ? null : pageAfter(page);
    },
  };
}
