/*
 * Drives the store through the life of the post pages: common lists, personal pages, post details
 * and comment threads. Each test signs a user in, feeds in made-up server answers and dispatched
 * actions, and reads the pages back from the state. Many of them share post ids between two pages
 * on purpose, to show which pages a change reaches and which it must leave alone. Several also
 * close a page and let a late answer arrive, which must not open it again.
 */
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createTestStore, hua, ming, type TestStore } from '@/testing';
import { page, post, success } from '@/testing/posts';
import { clearMomentData, updateMomentConcernOneStatus } from './momentActions';
import {
  clearMomentDetailData,
  updateCommentPraiseStatus,
  updateMomentDetailData,
  updateMomentLikeComment,
} from './momentDetailActions';
import { clearCommonMomentPageData, updateSubjectConcernOneStatus } from './momentEditActions';
import { clearMomentReplyData, updateCommentReplyHeaderData } from './momentReplyActions';
import { Moment } from './records';
import { updateFeedSelfSetTopStatus } from './squareActions';

/**
 * Ownership flags depend on the signed-in user, so this runs before any answer is fed in.
 */
function signedIn(): TestStore {
  const store = createTestStore();
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  return store;
}
/**
 * The ids are consecutive numbers as strings: many(3, 9) makes posts 9, 10 and 11.
 */
const many = (count: number, first = 0, fields: object = {}) =>
  Array.from({ length: count }, (_, i) => post(`${first + i}`, fields));
/**
 * Joins the ids with commas, so one string comparison checks both content and order.
 */
const ids = (list: Iterable<any>) => [...list].map(({ _id }) => _id).join();

describe('common lists', () => {
  const pageOf = (store: TestStore, key: string) => store.getState().momentCommonList.get(key);

  test('hot posts, favourites and topics end each in their own way', () => {
    const store = signedIn();
    const hot = (datas: object[], skip: number | null) =>
      store.dispatch(
        success(actionType.UPDATE_HOT_MOMENT_LIST, { datas, skip, total: 99 }, page('hot', { skip })),
      );
    // Two posts and then one more are held. The total of 99 plays no part in what follows: the
    // list stays open until an empty answer comes.
    hot(many(2), null);
    hot(many(1, 2), 2);
    expect([ids(pageOf(store, 'hot')!.momentList), pageOf(store, 'hot')!.noMoreData]).toEqual([
      '0,1,2',
      false,
    ]);
    // The empty answer ends the list and leaves its three posts in place.
    hot([], 3);
    expect([pageOf(store, 'hot')!.momentList.size, pageOf(store, 'hot')!.noMoreData]).toEqual([3, true]);

    const favorites = (posts: object[], skip: number | null) =>
      store.dispatch(
        success(actionType.UPDATE_FAVORITE_MOMENT_LIST, { posts, skip, total: 12 }, page('mine', { skip })),
      );
    favorites(many(10), null);
    expect(pageOf(store, 'mine')!.noMoreData).toBe(false);
    // One's own post left the list when its visibility was changed; the server still counts it.
    favorites(many(3, 9), 9);
    // Post 9 arrives twice, once in each answer. The end is reached because skip 9 and the 3 new
    // rows make up the total of 12.
    expect(pageOf(store, 'mine')).toMatchObject({ noMoreData: true, skip: 9, total: 12 });

    store.dispatch(clearCommonMomentPageData({ pageKey: 'hot' }));
    hot(many(1), 3);
    // The answer with skip 3 came after closing and opened nothing. The favourites hold 12 posts,
    // 0 to 11, so the repeated post 9 was stored once.
    expect([pageOf(store, 'hot'), pageOf(store, 'mine')!.momentList.size]).toEqual([undefined, 12]);
  });

  test('a topic without further posts can still be followed', () => {
    const store = signedIn();
    const topic = (data: object, from: number | null) =>
      store.dispatch(success(actionType.UPDATE_SUBJECT_MOMENT_LIST, data, page('subject1', { from })));
    const subject = { _id: '1', name: '时尚', subscribeCount: 0 };
    topic({ postData: { datas: many(2), to: 9, now: 50 }, subject, isSubscribe: false }, null);
    // An answer without any data ends the list but must not wipe the cursor, the time or the posts
    // from the first one.
    topic({}, 9);
    expect(pageOf(store, 'subject1')).toMatchObject({ noMoreData: true, to: 9, now: 50 });
    expect(pageOf(store, 'subject1')!.momentList.size).toBe(2);

    // The topic arrives with _id alone, and the page is expected to offer it as id too.
    const followed = () => {
      const { isSubscribe, subscribeCount, id } = pageOf(store, 'subject1')!.subject!;
      return [isSubscribe, subscribeCount, id];
    };
    store.dispatch(updateSubjectConcernOneStatus({ followId: '1' }));
    expect(followed()).toEqual([true, 1, '1']);
    // The second dispatch flips the follow back, and the subscriber count goes from 0 to 1 and
    // back to 0.
    store.dispatch(updateSubjectConcernOneStatus({ followId: '1' }));
    expect(followed()).toEqual([false, 0, '1']);
  });
});

describe('personal pages', () => {
  const pageOf = (store: TestStore, key: string) => store.getState().moment.get(key)!;
  const own = (store: TestStore, data: object, from: number | null = null) =>
    store.dispatch(success(actionType.UPDATE_SQUARE_PERSONAL_LIST, data, page('own', { from })));
  const theirs = (store: TestStore, data: object) =>
    store.dispatch(success(actionType.UPDATE_SQUARE_OTHER_USER_LIST, data, page('hua')));

  test('an own page from its first answer to its end; pins and follows change only the pages they concern', () => {
    const store = signedIn();
    // The answer for the own page names no poster; the page is expected to take it from the
    // signed-in user.
    own(store, { datas: many(3), to: 3, now: 50, is_followed: null });
    own(store, { datas: many(1, 3), to: 4, now: 50 }, 3);
    // The other user's page gets the same ids 0 to 2, so pinning post 2 would show there if it
    // reached too far.
    theirs(store, { datas: many(3), now: 50, is_followed: false, poster: { _id: hua.id, name: hua.name } });
    expect(pageOf(store, 'own')).toMatchObject({
      isMaster: true,
      noMoreData: false,
      personalMomentListTo: 4,
    });
    expect([pageOf(store, 'own').poster!._id, pageOf(store, 'hua').poster!._id]).toEqual([ming.id, hua.id]);

    // The own list was 0, 1, 2, 3; pinning moves post 2 to the front and keeps the order of the
    // rest.
    store.dispatch(updateFeedSelfSetTopStatus({ postId: '2', status: 1 }));
    expect(ids(pageOf(store, 'own').personalMomentList)).toBe('2,0,1,3');
    expect(ids(pageOf(store, 'hua').personalMomentList)).toBe('0,1,2');
    // Unpinning clears the mark but does not move the post back: it is still first.
    store.dispatch(updateFeedSelfSetTopStatus({ postId: '2', status: 0 }));
    expect(pageOf(store, 'own').personalMomentList.get(0)).toMatchObject({ _id: '2', self_top: 0 });

    const ownPage = pageOf(store, 'own');
    store.dispatch(updateMomentConcernOneStatus({ followId: hua.id }));
    // This id matches the poster of the own page, yet that page must stay equal to what it was,
    // since it has no follow state to flip.
    store.dispatch(updateMomentConcernOneStatus({ followId: ming.id }));
    expect([pageOf(store, 'hua').concerned, pageOf(store, 'own')]).toEqual([true, ownPage]);

    store.dispatch(clearMomentData({ pageKey: 'own' }));
    const closed = store.getState().moment;
    // The answer to a request for a later page, from 4, arrives after closing. The state must
    // remain the very same object, hence toBe.
    own(store, { datas: many(1), now: 50 }, 4);
    expect(store.getState().moment).toBe(closed);
    expect(closed.get('userInfo')).toEqual(ming);

    // A request without a from may open the page again, and an empty first answer ends it at once.
    own(store, { datas: [], now: 60 });
    expect(pageOf(store, 'own')).toMatchObject({
      noMoreData: true,
      isMaster: true,
      personalMomentListNow: 60,
    });
  });

  const system = { default: 'sys.png', feed_type_2: 'sys2.png' };
  // The user's own picture shows only if it is not switched off and its address is not empty. The
  // other rows, with no choice at all among them, fall back to the system's default.
  test.each([
    [{ use_sys: false, url: 'my.png' }, 'my.png'],
    [{ use_sys: true, url: 'my.png' }, 'sys.png'],
    [{ use_sys: false, url: '' }, 'sys.png'],
    [undefined, 'sys.png'],
  ])('the cover for the choice %j', (choice, expected) => {
    const store = signedIn();
    own(store, { datas: [], now: 1, bgImgs: { defaultBgImgs: system, userBgImgs: { default: choice } } });
    expect(pageOf(store, 'own').defaultCoverImg).toBe(expected);
  });

  test('a new cover shows at once, on the kind of page it is for', () => {
    const store = signedIn();
    const userBgImgs = { default: { url: 'my.png' }, feed_type_2: { url: 'song.png' } };
    own(store, { datas: [], now: 1, bgImgs: { defaultBgImgs: system, userBgImgs } });
    // Returns both covers after each change, so every step also shows that the other kind of page
    // kept its picture.
    const change = (body: object) => {
      store.dispatch(success(actionType.UPDATE_ADMIN_MOMENT_COVER_IMAGE, {}, { body }));
      return [pageOf(store, 'own').defaultCoverImg, pageOf(store, 'own').audioCoverImg];
    };
    // With feed_type 2 only the song cover changes, here to the system's picture.
    expect(change({ feed_type: 2, use_sys: '1' })).toEqual(['my.png', 'sys2.png']);
    // No url is sent, so the user's earlier song picture must have been remembered while the
    // system's was showing.
    expect(change({ feed_type: 2, use_sys: '0' })).toEqual(['my.png', 'song.png']);
    // Without a feed_type the default cover takes the new picture.
    expect(change({ feed_type: null, use_sys: '0', image_id: 'i', url: 'new.png' })).toEqual([
      'new.png',
      'song.png',
    ]);
  });
});

describe('post detail', () => {
  const pageOf = (store: TestStore, key = 'open') => store.getState().momentDetail.get(key)!;
  // The default body has a null skip, which marks the request for a first page.
  const answer = (store: TestStore, type: string, data: object, body: object = { skip: null }) =>
    store.dispatch(success(type, data, page('open', body)));

  test('opens on a copy of the tapped post, with its comment previews', () => {
    const store = signedIn();
    const comments = { count: 1, datas: [{ _id: 'c1', text: '好看', poster: { user_id: hua.id } }] };
    const item = Moment(post('p', { comments, isMaster: true }));
    store.dispatch(updateMomentDetailData({ item, pageKey: 'open' }));
    // Equal in content but not the same object: the page works on a copy of the tapped post.
    expect(pageOf(store).moment!.comments).toEqual(comments);
    expect(pageOf(store).moment!.comments).not.toBe(comments);
    expect(ids(pageOf(store).commentsList)).toBe('c1');

    // The row is still there but the count is 0, so no preview may appear.
    const none = Moment(post('q', { comments: { ...comments, count: 0 } }));
    store.dispatch(updateMomentDetailData({ item: none, pageKey: 'other' }));
    expect(pageOf(store, 'other').commentsList.size).toBe(0);
    store.dispatch(clearMomentDetailData({ pageKey: 'other' }));
    expect([pageOf(store, 'other'), pageOf(store).moment!._id]).toEqual([undefined, 'p']);
  });

  test('comments page by page, then a reply and a comment deleted', () => {
    const store = signedIn();
    answer(store, actionType.UPDATE_MOMENT_DETAIL_HEADER_DATA, {
      post: post('p', { poster: { user_id: ming.id } }),
      now: 50,
    });
    const replies = { count: 2, datas: [{ _id: 'r1' }, { _id: 'r2' }] };
    // There are 25 comments in pages of 10, 10 and 5. The first one carries two replies, which the
    // deletion below needs.
    const pages = [many(10, 0, { comments: replies }), many(10, 10), many(5, 20)];
    const ends = pages.map((datas, i) => {
      // The first request sends null where its answer says 0, so both spellings of the beginning
      // are covered.
      const skip = i * 10;
      answer(
        store,
        actionType.UPDATE_MOMENT_COMMENTS,
        { datas, total: 25, skip, limit: 10 },
        { skip: skip || null },
      );
      return pageOf(store).noMoreData;
    });
    // After 10 and 20 comments more are to come; 20 + 5 reaches the total of 25 and ends the list.
    expect(ends).toEqual([false, false, true]);
    expect(pageOf(store).moment).toMatchObject({
      comments: { count: 25 },
      isMaster: true,
      momentListType: 'details',
    });
    expect(pageOf(store).commentsList.get(0)!.isMaster).toBe(true);

    const removed = (type: string, comment_id: string, others: object) =>
      store.dispatch(success(type, {}, { body: { comment_id }, others }));
    // The parent here is comment 0, so its reply count falls from 2 to 1 and only r2 is left.
    removed(actionType.DELETE_MOMENT_REPLY_REPLY, 'r1', { _id: '0' });
    expect(pageOf(store).commentsList.get(0)!.comments).toEqual({ count: 1, datas: [{ _id: 'r2' }] });
    // The parent is now the post: the loaded comments and the post's count both go from 25 to 24.
    removed(actionType.DELETE_MOMENT_REPLY, '0', { _id: 'p', pageKey: 'open' });
    expect([pageOf(store).commentsList.size, pageOf(store).moment!.comments!.count]).toEqual([24, 24]);

    const written = {
      item: Moment(post('p')),
      new_comment_id: 'c',
      commentData: { post_id: 'p', text: '嗨' },
    };
    // No page has this key, so nothing is counted; only the next dispatch raises 24 to 25.
    store.dispatch(updateMomentLikeComment({ ...written, pageKey: 'another' }));
    store.dispatch(updateMomentLikeComment({ ...written, pageKey: 'open' }));
    expect(pageOf(store).moment!.comments!.count).toBe(25);
  });

  test('likes, gifts and viewers', () => {
    const store = signedIn();
    // One row of one ends the likes and the views. The gifts raise the total to 2, so their single
    // row leaves the list open.
    const rows = { total: 1, skip: 0, limit: 10 };
    answer(store, actionType.UPDATE_MOMENT_LIKES, { ...rows, datas: [{ id: 'u1', name: '小岛' }] });
    answer(store, actionType.UPDATE_MOMENT_GIFTS, {
      ...rows,
      total: 2,
      datas: [{ _id: 'g1', gift_type: 'rose' }],
    });
    answer(store, actionType.UPDATE_MOMENT_VIEWS, { ...rows, datas: [{ content_id: 'p', is_guest: true }] });
    const opened = pageOf(store);
    expect(opened.likesList.get(0)).toMatchObject({ id: 'u1', name: '小岛' });
    // The row names no count, and the gift is expected to stand for one.
    expect(opened.giftsList.get(0)!.cost_count).toBe(1);
    expect(opened.browseList.get(0)!.isTourist).toBe(true);
    expect([opened.likeNoMoreData, opened.giftsNoMoreData, opened.browseNoMoreData]).toEqual([
      true,
      false,
      true,
    ]);
    // A first page without rows empties the list instead of keeping the like from before.
    answer(store, actionType.UPDATE_MOMENT_LIKES, {});
    expect(pageOf(store).likesList.size).toBe(0);
  });

  // The open post is 0. Songs 0 to 9 contain it, which leaves 9, below a page of 10, and so the
  // last page; songs 1 to 10 all stay, and more may follow.
  test.each([
    ['with the open post', many(10), 9, true],
    ['without it', many(10, 1), 10, false],
    ['empty', [], 0, true],
  ])("a first page of the author's songs %s", (_name, datas, size, isLast) => {
    const store = signedIn();
    store.dispatch(updateMomentDetailData({ item: Moment(post('0')), pageKey: 'open' }));
    answer(store, actionType.UPDATE_MOMENT_USER_AUDIOS, { datas, to: 7, now: 50 }, { from: null });
    expect([pageOf(store).audiosList.size, pageOf(store).audioNoMoreData]).toEqual([size, isLast]);
    // The cursor is taken over from the empty answer as well.
    expect(pageOf(store).audiosMomentListTo).toBe(7);
  });
});

test('a comment thread: replies, a like in two threads, a deletion, and a late answer after closing', () => {
  const store = signedIn();
  const thread = (key: string) => store.getState().momentReply.get(key)!;
  const load = (pageKey: string, datas: object[], skip: number | null) =>
    store.dispatch(
      success(
        actionType.UPDATA_COMMENT_CONTENT,
        { datas, total: 12, skip, limit: 10 },
        page(pageKey, { skip }),
      ),
    );
  // Both threads have the same head and the same first ten comments, so a change to one id can
  // show up in each.
  for (const key of ['a', 'b']) {
    store.dispatch(updateCommentReplyHeaderData({ moment: Moment(post('head')), pageKey: key }));
    load(key, many(10, 0, { poster: { user_id: ming.id } }), null);
  }
  // Thread a now holds 12 of 12 and is complete; thread b still has 10 of 12.
  load('a', many(2, 10), 10);
  expect([thread('a').noMoreData, thread('b').noMoreData]).toEqual([true, false]);
  expect(thread('a').commentsList.get(0)!.isMaster).toBe(true);

  // Post 3 is a comment in both threads, and head is the comment both are about, so one action has
  // to find either place.
  for (const id of ['3', 'head']) {
    store.dispatch(updateCommentPraiseStatus({ data: { item: Moment(post(id)), index: 0 } }));
  }
  expect([thread('a').moment, thread('b').commentsList.get(3)]).toMatchObject([
    { is_liked: true, likes: { count: 4 } },
    { is_liked: true, likes: { count: 4 } },
  ]);

  const b = thread('b');
  store.dispatch(
    success(
      actionType.DELETE_MOMENT_REPLY_REPLY,
      {},
      { body: { comment_id: '11' }, others: { _id: 'head' } },
    ),
  );
  // Only thread a had loaded comment 11, so it drops from 12 to 11 while b stays equal to what it
  // was.
  expect([thread('a').commentsList.size, thread('b')]).toEqual([11, b]);

  store.dispatch(clearMomentReplyData({ pageKey: 'a' }));
  // The answer for skip 10 comes after closing and must not bring the thread back, while the
  // user's id stays in the state.
  load('a', many(1), 10);
  expect(thread('a')).toBeUndefined();
  expect(store.getState().momentReply.get('userId')).toBe(ming.id);
});
