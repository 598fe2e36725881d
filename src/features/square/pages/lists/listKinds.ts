// @ts-nocheck: its actions and answers have no types yet

import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { freeText } from '@/core/api/queryText';
import { isDeletedPost, isPrivatePost } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { POST_PAGE } from '@/ui/list/skipPages';
import type { PageSource } from '@/ui/list/usePaging';

const isGone = (post: Moment) => isPrivatePost(post) || isDeletedPost(post);

const listKinds = {
  hot: {
    api: apiPaths.API_FEED_HOT_RECOMMEND_LIST,
    success: actionType.UPDATE_HOT_MOMENT_LIST,
    hides: isGone,
    emptyText: '赶紧发布动态，抢热门咯~',
  },
  subject: {
    api: apiPaths.API_FEED_SUBJECT_POST_LIST,
    success: actionType.UPDATE_SUBJECT_MOMENT_LIST,
    hides: isGone,
    emptyText: '赶紧发布该话题，抢沙发咯~',
  },
  favorite: {
    api: apiPaths.API_GET_FAVORITE_LIST,
    success: actionType.UPDATE_FAVORITE_MOMENT_LIST,
    // A deleted post is drawn as such, or nobody could take it out of the favourites.
    hides: isPrivatePost,
    emptyText: '还没有任何收藏，去广场看看有趣的内容添加收藏吧~',
  },
};

export const kindOf = (momentType = '') =>
  Object.hasOwn(listKinds, momentType) ? listKinds[momentType as keyof typeof listKinds] : undefined;

/** A topic goes on from the server's cursor, the other lists from the `skip` that the server names. */
export function pagesOf(
  momentType: string | undefined,
  pageKey: string,
  topicName?: string | null,
): PageSource {
  const kind = kindOf(momentType);
  const isTopic = kind === listKinds.subject;
  if (!kind || (isTopic && !topicName)) return { first: () => null };

  const pageAt = (cursor: unknown): CallApiOptions => ({
    api: kind.api,
    method: 'GET',
    body: isTopic
      ? { from: cursor, ...POST_PAGE, subject_name: freeText(String(topicName)) }
      : { skip: cursor, ...POST_PAGE },
    success: kind.success,
    others: { pageKey },
  });
  return {
    first: () => pageAt(null),
    next: ({ momentCommonList }) => {
      const page = momentCommonList.get(pageKey);
      if (!page || page.noMoreData || page.momentList.isEmpty()) return null;
      const cursor = isTopic ? page.to : page.skip;
      return cursor == null ? null : pageAt(cursor);
    },
  };
}
