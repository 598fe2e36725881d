import type { List } from 'immutable';
import { appendNew, changeAt, indexBy } from '@/core/store/listIndex';
import { isMoment, type Moment, type SquareRecommend } from './records';

/** An entry of a feed list: cards stand between the posts of the square. */
export type FeedItem = Moment | SquareRecommend;
type ChangePost = (post: Moment) => Moment;

const cardKey = (type: unknown, id: unknown) => `card ${type} ${id}`;

const positionsById = indexBy<FeedItem>((item) =>
  isMoment(item) ? item._id : cardKey(item.feed_data_type, item._id),
);
const positionsByAuthor = indexBy<FeedItem>((item) =>
  isMoment(item) && item.poster ? item.poster.user_id : undefined,
);

const changePostsAt = <Item extends FeedItem>(
  list: List<Item | Moment>,
  positions: readonly number[],
  change: ChangePost,
) => changeAt(list, positions, (item) => (isMoment(item) ? change(item) : item));

/** Changes the first copy of a post; a list without one stays the same object. */
export function changePost<Item extends FeedItem>(
  list: List<Item | Moment>,
  id: unknown,
  change: ChangePost,
): List<Item | Moment> {
  return changePostsAt(list, positionsById(list, id).slice(0, 1), change);
}

/** Changes every copy, for lists of comments. */
export function changePosts(list: List<Moment>, id: unknown, change: ChangePost): List<Moment> {
  return changeAt(list, positionsById(list, id), change);
}

/** Puts a page's posts behind those held. It may repeat some. */
export const appendPosts = (list: List<Moment>, posts: readonly Moment[]): List<Moment> =>
  appendNew(list, posts, ({ _id }) => _id);

export function removePost<Item extends FeedItem>(list: List<Item>, id: unknown): List<Item> {
  const [first] = positionsById(list, id);
  return first === undefined ? list : list.delete(first);
}

export function findPost<Item extends FeedItem>(list: List<Item>, id: unknown): Item | undefined {
  const [first] = positionsById(list, id);
  return first === undefined ? undefined : list.get(first);
}

/** Changes all posts that a user wrote. */
export function changePostsOfAuthor<Item extends FeedItem>(
  list: List<Item | Moment>,
  userId: unknown,
  change: ChangePost,
): List<Item | Moment> {
  return changePostsAt(list, positionsByAuthor(list, userId), change);
}

export function changeCard(
  list: List<FeedItem>,
  type: unknown,
  id: unknown,
  change: (card: SquareRecommend) => SquareRecommend,
): List<FeedItem> {
  const [first] = id == null ? [] : positionsById(list, cardKey(type, id));
  return first === undefined
    ? list
    : changeAt(list, [first], (card) => (isMoment(card) ? card : change(card)));
}
