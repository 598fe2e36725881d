// @ts-nocheck: its actions and answers have no types yet

import { List } from 'immutable';
import { readRows } from '@/core/store/answers';
import { arrivedPost } from './arrivedPost';
import type { FeedItem } from './postLists';
import {
  feedDataType,
  momentListType,
  RecommendUser,
  type RecommendUserFields,
  type ServerPost,
  type ServerTime,
  SquareRecommend,
  Subject,
  type SubjectFields,
} from './records';

/** A post, or a card of people or topics. */
type ServerItem = ServerPost & {
  title?: string;
  recommend_user_list?: { userItem?: unknown };
  recommend_subject_list?: unknown;
};

/** Topics as the server sends them, as records. */
export const arrivedSubjects = (subjects: readonly Partial<SubjectFields>[]): List<Subject> =>
  List(subjects.map((subject) => Subject({ ...subject, id: subject._id })));

const arrivedUser = (user: Partial<RecommendUserFields> & { user_id?: string }) =>
  RecommendUser({ ...user, id: user.user_id, _id: user.user_id, concerned: user.is_followed });

/** A card that recommends nobody and nothing is left out. */
function arrivedCard(item: ServerItem): SquareRecommend | null {
  const isPeople = item.feed_data_type === feedDataType.people;
  const rows = readRows(isPeople ? item.recommend_user_list?.userItem : item.recommend_subject_list);
  if (!rows?.length) return null;
  return SquareRecommend({ ...item, data: isPeople ? List(rows.map(arrivedUser)) : arrivedSubjects(rows) });
}

/** The rows of a page of one of the square's tabs: posts, with cards between them. */
export function arrivedFeedItems(
  items: readonly ServerItem[],
  { tabType, viewerId, now }: { tabType: string; viewerId: string; now: ServerTime },
): FeedItem[] {
  return items.flatMap((item): FeedItem[] => {
    if (item.feed_data_type === feedDataType.people || item.feed_data_type === feedDataType.hashtag) {
      const card = arrivedCard(item);
      return card ? [card] : [];
    }
    const is_followed = tabType === momentListType.follow || item.is_followed;
    const feed_data_type = item.feed_data_type || feedDataType.normal;
    return [arrivedPost(item, { viewerId, now }, { feed_data_type, is_followed, concerned: is_followed })];
  });
}
