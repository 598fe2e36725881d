/*
 * Takes pages of comments, likes, gifts and views into the state of an open post. `detailLists`
 * describes each list by the names of its fields and a `build` function, and `takeListPage` works
 * from such a description alone, without a branch for each list. A further list therefore needs
 * its fields, their starting values and a description that names them.
 */
import { List } from 'immutable';
import { isLastPage, readRows } from '@/core/store/answers';
import { append } from '@/core/store/listIndex';
import { checkedPost, isAuthor } from './arrivedPost';
import type { DetailPage } from './momentDetailReducer';
import type { OffsetPage, ServerGift, ServerLike, ServerView } from './postAnswers';
import { Moment, momentListType, type ServerPost, SquareGift, UserLike, Views } from './records';

/** The lists under an open post that page by offset, each with its own paging fields. */
export interface DetailListFields {
  /**
   * The comments' paging fields bear no prefix: plain `skip`, `limit`, `total` and `noMoreData`
   * speak of comments, not of the page as a whole.
   */
  commentsList: List<Moment>;
  noMoreData: boolean;
  skip: number | null;
  limit: number | null;
  total: number | null;

  likesList: List<UserLike>;
  likeNoMoreData: boolean;
  likeSkip: number | null;
  likeLimit: number | null;
  likeTotal: number | null;

  giftsList: List<SquareGift>;
  giftsNoMoreData: boolean;
  giftsSkip: number | null;
  giftsLimit: number | null;
  giftsTotal: number | null;

  browseList: List<Views>;
  browseNoMoreData: boolean;
  browseSkip: number | null;
  browseLimit: number | null;
  browseTotal: number | null;
}

/**
 * The `noMore` flags start false because an empty list is not yet a finished one. The paging
 * numbers are null until an answer brings some.
 */
export const noDetailLists: DetailListFields = {
  commentsList: List(),
  noMoreData: false,
  skip: null,
  limit: null,
  total: null,
  likesList: List(),
  likeNoMoreData: false,
  likeSkip: null,
  likeLimit: null,
  likeTotal: null,
  giftsList: List(),
  giftsNoMoreData: false,
  giftsSkip: null,
  giftsLimit: null,
  giftsTotal: null,
  browseList: List(),
  browseNoMoreData: false,
  browseSkip: null,
  browseLimit: null,
  browseTotal: null,
};

/**
 * What `build` may need beside the rows. Comments use it to find out whether the viewer wrote the
 * comment or the post.
 */
interface Place {
  page: DetailPage;
  userId: string;
}

type Field = keyof DetailListFields;
type Row = Moment | UserLike | SquareGift | Views;

export interface ListAnswer<Sent> {
  body: { skip?: number | null };
  data: OffsetPage<Sent> | null;
  others: { pageKey?: string };
}

/** The fields of a page that hold one list, and how its rows are made of those that the server sent. */
export interface DetailList<Sent, Held extends Row = Row> {
  /**
   * Narrower than `Field`, so that `page[kind.list]` is known to be a list and not a number or a
   * flag.
   */
  list: 'commentsList' | 'likesList' | 'giftsList' | 'browseList';
  noMore: Field;
  skip: Field;
  limit: Field;
  total: Field;
  /**
   * Gets the rows of the new answer, not those already held.
   */
  build: (rows: readonly Sent[], place: Place) => Held[];
}

interface DetailLists {
  comments: DetailList<ServerPost, Moment>;
  likes: DetailList<ServerLike>;
  gifts: DetailList<ServerGift>;
  views: DetailList<ServerView>;
}

export const detailLists: DetailLists = {
  comments: {
    list: 'commentsList',
    noMore: 'noMoreData',
    skip: 'skip',
    limit: 'limit',
    total: 'total',
    /** A comment can be managed by its writer and by the author of the post. */
    build: (rows, { page, userId }) =>
      rows.map((comment) =>
        Moment({
          ...checkedPost(comment),
          momentListType: momentListType.details,
          isMaster: isAuthor(comment, userId) || page.moment?.isMaster === true,
        }),
      ),
  },
  likes: {
    list: 'likesList',
    noMore: 'likeNoMoreData',
    skip: 'likeSkip',
    limit: 'likeLimit',
    total: 'likeTotal',
    build: (rows) => rows.map((user) => UserLike(user)),
  },
  gifts: {
    list: 'giftsList',
    noMore: 'giftsNoMoreData',
    skip: 'giftsSkip',
    limit: 'giftsLimit',
    total: 'giftsTotal',
    build: (rows) => rows.map((gift) => SquareGift(gift)),
  },
  views: {
    list: 'browseList',
    noMore: 'browseNoMoreData',
    skip: 'browseSkip',
    limit: 'browseLimit',
    total: 'browseTotal',
    // The server's `is_guest` is held under the name `isTourist`.
    build: (rows) => rows.map((view) => Views({ ...view, isTourist: view.is_guest })),
  },
};

/** Puts an answer's rows after those held, or in their place when a first page was asked for. */
export function takeListPage<Sent>(
  kind: DetailList<Sent>,
  { page, userId, data, skip }: Place & { data: OffsetPage<Sent>; skip: number | null | undefined },
): DetailPage {
  // Null or undefined means a first page, and the held rows are dropped. A `skip` of 0 is not
  // null, so its rows would be added to those held.
  const held: List<Row> = skip == null ? List() : page[kind.list];
  const rows = readRows(data.datas);
  // Without readable rows a first page leaves the list empty and a later one leaves it as it was.
  // The paging fields do not change in either case.
  if (!rows) return page.merge({ [kind.list]: held });
  const list = append(held, kind.build(rows, { page, userId }));
  // The end is judged by the size after appending: 20 held rows and 5 further ones against a total
  // of 25 are compared as 25 and 25, not as 5 and 25.
  const next = page.merge({
    [kind.list]: list,
    [kind.noMore]: isLastPage(data.total, list.size, rows),
    [kind.skip]: data.skip,
    [kind.limit]: data.limit,
    [kind.total]: data.total,
  });
  // Comments are the one list whose total is also shown on the post itself. An answer without a
  // total keeps the count that the post has.
  if (kind.list !== 'commentsList' || !page.moment || data.total == null) return next;
  // The count is the server's total, not the rows held: 10 loaded comments of 25 give 25. The
  // spread keeps the other fields of `comments`.
  return next.set('moment', page.moment.set('comments', { ...page.moment.comments, count: data.total }));
}
