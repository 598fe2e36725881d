import type { List } from 'immutable';
import { changeAt, indexBy } from '@/core/store/listIndex';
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

/** Changes the first copy of a post; a list without one stays the same object. */
export function changePost<Item extends FeedItem>(
  list: List<Item>,
  id: unknown,
  change: ChangePost,
): List<Item> {
  const [first] = positionsById(list as List<FeedItem>, id);
  return first === undefined ? list : changeAt(list, [first], (post) => change(post as Moment) as Item);
}

/** Changes every copy, for lists of comments. */
export function changePosts(list: List<Moment>, id: unknown, change: ChangePost): List<Moment> {
  return changeAt(list, positionsById(list as List<FeedItem>, id), change);
}

export function removePost<Item extends FeedItem>(list: List<Item>, id: unknown): List<Item> {
  const [first] = positionsById(list as List<FeedItem>, id);
  return first === undefined ? list : list.delete(first);
}

export function findPost(list: List<Moment>, id: unknown): Moment | undefined {
  const [first] = positionsById(list as List<FeedItem>, id);
  return first === undefined ? undefined : list.get(first);
}

/** Changes all posts that a user wrote. */
export function changePostsOfAuthor<Item extends FeedItem>(
  list: List<Item>,
  userId: unknown,
  change: ChangePost,
): List<Item> {
  return changeAt(
    list,
    positionsByAuthor(list as List<FeedItem>, userId),
    (post) => change(post as Moment) as Item,
  );
}

export function changeCard(
  list: List<FeedItem>,
  type: unknown,
  id: unknown,
  change: (card: SquareRecommend) => SquareRecommend,
): List<FeedItem> {
  const [first] = id == null ? [] : positionsById(list, cardKey(type, id));
  return first === undefined ? list : changeAt(list, [first], (card) => change(card as SquareRecommend));
}
