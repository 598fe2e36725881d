/*
 * Turns the rows that the server sends for a tab of the square into the records that its list
 * holds. `arrivedFeedItems` sorts each row by its `feed_data_type`: cards of people or topics go
 * through `arrivedCard`, and everything else becomes a post through `arrivedPost`.
 */
import { List } from 'immutable';
import { readRows } from '@/core/store/answers';
import { recordList } from '@/core/store/recordList';
import { arrivedPost } from './arrivedPost';
import type { ServerCardUser, ServerFeedItem } from './postAnswers';
import type { FeedItem } from './postLists';
import {
  feedDataType,
  momentListType,
  RecommendUser,
  type ServerTime,
  SquareRecommend,
  Subject,
  type SubjectFields,
} from './records';

/** Topics as the server sends them, as records. */
export const arrivedSubjects = (subjects: readonly Partial<SubjectFields>[]): List<Subject> =>
  List(subjects.map((subject) => Subject({ ...subject, id: subject._id })));

const arrivedUser = (user: ServerCardUser) =>
  RecommendUser({ ...user, id: user.user_id, _id: user.user_id, concerned: user.is_followed });

/** A card that recommends nobody and nothing is left out. */
function arrivedCard(item: ServerFeedItem): SquareRecommend | null {
  // People lie one level deeper, in `userItem`, while topics are the list itself. Topics that
  // cannot be read as rows count as none.
  const data =
    item.feed_data_type === feedDataType.people
      ? recordList(item.recommend_user_list?.userItem, arrivedUser)
      : arrivedSubjects(readRows(item.recommend_subject_list) ?? []);
  return data.isEmpty() ? null : SquareRecommend({ ...item, data });
}

/** The rows of a page of one of the square's tabs: posts, with cards between them. */
export function arrivedFeedItems(
  items: readonly ServerFeedItem[],
  { tabType, viewerId, now }: { tabType: string; viewerId: string; now: ServerTime },
): FeedItem[] {
  // `flatMap` lets an empty card vanish: a post, an empty card and a post give two items.
  return items.flatMap((item): FeedItem[] => {
    if (item.feed_data_type === feedDataType.people || item.feed_data_type === feedDataType.hashtag) {
      const card = arrivedCard(item);
      return card ? [card] : [];
    }
    // On the follow tab a post counts as followed whatever its row says; elsewhere the row
    // decides.
    const is_followed = tabType === momentListType.follow || item.is_followed;
    const feed_data_type = item.feed_data_type || feedDataType.normal;
    return [arrivedPost(item, { viewerId, now }, { feed_data_type, is_followed, concerned: is_followed })];
  });
}
