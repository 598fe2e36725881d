/*
 * Describes to the compiler what the endpoints for posts, comments, likes, gifts and views are
 * asked and what they answer; nothing here runs. Lists are paged in two ways: by offset, with
 * counts, or by a cursor that marks a place in the list. Most answers belong to a page found by
 * its pageKey, those of the tab feeds to a tab found by its type.
 */
import type { apiPaths } from '@/constants/apiPaths';
import type { PageAsked, PageCounts } from './countedPages';
import type { Covers } from './pageCovers';
import type {
  ListCursor,
  PosterFields,
  RecommendUserFields,
  ServerPost,
  ServerTime,
  SquareGiftFields,
  SubjectFields,
  UserLikeFields,
  ViewsFields,
} from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_MOMENT_LIST_RECOMMEND]: TabFeed;
    [apiPaths.API_MOMENT_LIST_PUBLIC]: TabFeed;
    [apiPaths.API_MOMENT_LIST_FOLLOWS]: TabFeed;

    /**
     * The hot list and the favourites are paged by offset, the topic and personal lists below by
     * cursor.
     */
    [apiPaths.API_FEED_HOT_RECOMMEND_LIST]: ForPage<PostsAsked & PageAsked, OffsetPage<ServerPost> & Timed>;
    [apiPaths.API_GET_FAVORITE_LIST]: ForPage<PostsAsked & PageAsked, Favorites>;
    [apiPaths.API_FEED_SUBJECT_POST_LIST]: ForPage<PostsAfter & { subject_name: string }, TopicPosts>;
    [apiPaths.API_SUBJECT_TOP_POST_LIST]: ForPage<PostsAfter & { subject_id: string }, TopicPosts>;
    [apiPaths.API_MOMENT_LIST_SELF]: ForPage<PersonalPostsAsked, PersonalPosts>;
    [apiPaths.API_MOMENT_LIST_USER]: ForPage<PersonalPostsAsked & { user_id: string }, PersonalPosts>;

    [apiPaths.API_MOMENT_GET_DETAIL]: ForPage<PostAsked & Previews, { post?: ServerPost | null } & Timed>;
    [apiPaths.API_COMMENT_POST_LIST]: ForPage<CommentsAsked, OffsetPage<ServerPost>>;
    /**
     * The reply reducer relies on this entry: a body without skip marks the first page, and
     * pageKey names the thread.
     */
    [apiPaths.API_COMMENT_COMMENT_LIST]: ForPage<
      PageAsked & { comment_id?: string | null },
      OffsetPage<ServerPost>
    >;
    [apiPaths.API_MOMENT_LIKE_LIST]: ForPage<PageAsked & { content_id?: string }, OffsetPage<ServerLike>>;
    [apiPaths.API_FEED_GIFT_LIST]: ForPage<PageAsked & PostAsked, OffsetPage<ServerGift>>;
    [apiPaths.API_FEED_VIEWS_LIST]: ForPage<PageAsked & PostAsked, OffsetPage<ServerView>>;
  }
}

/** A request whose answer goes to the page that a slice holds under `pageKey`. */
interface ForPage<Body, Data> {
  body: Body;
  /**
   * The data can be null even when an answer came, so a reducer has to check it before it reads
   * the rows.
   */
  data: Data | null;
  others: { pageKey: string };
}

type PostAsked = { post_id?: string };
type Timed = { now?: ServerTime };

/** How many comments come along with a post, and replies with a comment. */
type Previews = { comment_limit?: number; comment_feedback_limit?: number };
type CommentsAsked = PageAsked & PostAsked & Previews & { with_feedback: boolean };

type PostsAsked = Previews & { limit: number; comment_sort_type: number };
/** A first page is from null. */
type PostsAfter = PostsAsked & { from: ListCursor };
type PersonalPostsAsked = PostsAfter & { feed_type: number | null };

export interface OffsetPage<Row> extends PageCounts {
  datas?: Row[];
}

/**
 * `to` marks where this page ends and has the same type as `from` in a request.
 */
interface CursorPage<Row> extends Timed {
  datas?: Row[];
  to?: ListCursor;
}

/**
 * The rows are under `posts` here and not under `datas` as in the other pages.
 */
interface Favorites extends Timed {
  posts?: ServerPost[];
  skip?: number;
  total?: number;
}

/**
 * The page of posts sits one level deeper, under postData, because the answer describes the topic
 * as well.
 */
interface TopicPosts {
  postData?: CursorPage<ServerPost> | null;
  subject?: Partial<SubjectFields> | null;
  isSubscribe?: boolean;
}

interface PersonalPosts extends CursorPage<ServerPost> {
  is_followed?: boolean;
  /** not on the own page */
  poster?: Partial<PosterFields> | null;
  /**
   * Either half of the covers may be missing; coversOf puts null in its place.
   */
  bgImgs?: Partial<Covers> | null;
}

/**
 * Server rows may lack any field. The Immutable records built from them fill such gaps with their
 * defaults.
 */
export type ServerLike = Partial<UserLikeFields>;
export type ServerGift = Partial<SquareGiftFields>;
export type ServerView = Partial<ViewsFields> & { is_guest?: boolean };

/** What only some of the square's tabs ask for. */
export interface TabExtras {
  is_ai?: boolean;
  recommend?: boolean;
  use_sort?: number | null;
  list_sort_type?: number;
  /**
   * Entries may be null, so the length is not the number of known ids.
   */
  last_ids?: (string | null)[];
  from_id?: string;
}

interface TabFeed {
  body: PostsAfter & TabExtras & { apiver: number };
  /**
   * list_sort_type can be sent in the body and can also come back beside the rows.
   */
  data: (CursorPage<ServerFeedItem> & { list_sort_type?: number }) | null;
  /** the tab */
  others: { type: string };
}

export type ServerCardUser = Partial<RecommendUserFields> & { user_id?: string };

/** A post, or a card of people or topics. */
export type ServerFeedItem = ServerPost & {
  /**
   * No field says which kind an item is, so a reader has to look at which list is present. People
   * are one level down, under userItem, while topics stand directly in their array.
   */
  title?: string;
  recommend_user_list?: { userItem?: ServerCardUser[] };
  recommend_subject_list?: Partial<SubjectFields>[];
};
