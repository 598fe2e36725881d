/*
 * Checks that an action on one post reaches the copies of it all over the store, and that a slice
 * departs from this only by its own rules. One helper fills a fresh store with the same post in
 * nine places, another picks those copies out again, and a third reads one value from each. Most
 * tests dispatch an action and compare the whole table of places, so a copy that was missed, or
 * changed against its rule, is named in the failure. Actions pile up within a store, so their
 * order inside a test matters.
 */
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import { createTestStore, hua, installHost, ming, type TestStore } from '@/testing';
import { page, post, success, tab } from '@/testing/posts';
import {
  updateMomentConcernOneStatus,
  updateMomentDetails,
  updateMomentFavoriteStatus,
  updateMomentPraiseStatus,
  updateMomentShowedTo,
} from './momentActions';
import { updateMomentDetailData, updateMomentLikeComment } from './momentDetailActions';
import { offersFollow } from './postKinds';
import { Moment } from './records';
import { updateMomentPopular } from './squareActions';
import { updatePlayMusicMomentInfo } from './squareMediaActions';

/**
 * Serves as the payload of most actions. The shared updates take only its _id and flip the marks
 * of the stored copy, so this object can stay unliked while the same action is sent twice.
 */
const item = Moment(post('p'));
const others = [post('a', { poster: ming }), post('b', { poster: ming })];

/** One post in two tabs, a list of hot posts, a topic, its author's page, an open page and the player. */
function openFeed(fields: object = {}): TestStore {
  // The post stands in the middle, at index 1, so an update that misses its position by one
  // changes a neighbour and shows.
  const datas = [others[0], post('p', fields), others[1]];
  const store = createTestStore();
  // The logged-in user is ming, whose name and image the comments written below must carry.
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  for (const type of ['recommend', 'newest', 'follow', 'goodVoice'] as const) {
    store.dispatch(success(actionType.UPDATE_SQUARE_FEED_LIST, { datas, now: 50 }, tab(type)));
  }
  // This tab gets the neighbours without the post, so it can prove that a list without a copy is
  // left alone.
  store.dispatch(success(actionType.UPDATE_SQUARE_FEED_LIST, { datas: others, now: 50 }, tab('video')));
  store.dispatch(success(actionType.UPDATE_HOT_MOMENT_LIST, { datas, now: 50 }, page('hot')));
  store.dispatch(
    success(actionType.UPDATE_SUBJECT_MOMENT_LIST, { postData: { datas, now: 50 } }, page('subject1')),
  );
  store.dispatch(
    success(actionType.UPDATE_SQUARE_OTHER_USER_LIST, { datas, now: 50, poster: {} }, page('hua')),
  );
  // The open page and the player are handed records, while the lists above take plain posts out of
  // a server answer.
  store.dispatch(updateMomentDetailData({ item: Moment(post('p', fields)), pageKey: 'open' }));
  store.dispatch(updatePlayMusicMomentInfo(Moment(post('p', fields))));
  return store;
}

function copies(store: TestStore) {
  const { square, momentCommonList, moment, momentDetail, squareMedia } = store.getState();
  // Finds the first copy only. A list that is absent, or that has lost the post, gives undefined.
  const find = (list?: Iterable<any>) =>
    [...(list ?? [])].find(({ _id }) => _id === 'p') as Moment | undefined;
  // The keys name the places in each expected table. A place added here is expected at once by
  // every test that calls everywhere, and needs its exception wherever its rule differs.
  return {
    recommend: find(square.get('recommendList')),
    newest: find(square.get('newestList')),
    follow: find(square.get('followList')),
    goodVoice: find(square.get('goodVoiceList')),
    hot: find(momentCommonList.get('hot')!.momentList),
    subject: find(momentCommonList.get('subject1')!.momentList),
    personal: find(moment.get('hua')!.personalMomentList),
    detail: momentDetail.get('open')!.moment ?? undefined,
    player: squareMedia.currentMoment as Moment,
  };
}
type Place = keyof ReturnType<typeof copies>;
/**
 * Taken from the keys, not the values, of a throwaway store, so a place counts even when its copy
 * is undefined.
 */
const all = Object.keys(copies(openFeed())) as Place[];

/**
 * A missing copy is not read but stays undefined, and toEqual treats that like an absent key.
 */
const seen = (store: TestStore, read: (copy: Moment) => unknown) =>
  Object.fromEntries(Object.entries(copies(store)).map(([place, copy]) => [place, copy && read(copy)]));
/** The same value in every place, but for those named. */
const everywhere = (value: unknown, except: Partial<Record<Place, unknown>> = {}) => ({
  ...Object.fromEntries(all.map((place) => [place, value])),
  ...except,
});

test('a like reaches every copy of the post and leaves all else the same objects', () => {
  const store = openFeed();
  const before = store.getState();
  const like = updateMomentPraiseStatus({ data: { item, index: 1 } });
  const look = () => seen(store, ({ is_liked, likes }) => [is_liked, likes?.count]);

  store.dispatch(like);
  // The post starts with three likes: the first action gives [true, 4] and the second goes back to
  // [false, 3].
  expect(look()).toEqual(everywhere([true, 4]));
  const after = store.getState();
  // Compared by identity. The untouched tab, the neighbour inside a changed list and an unrelated
  // slice must all be the very objects from before.
  expect(after.square.get('videoList')).toBe(before.square.get('videoList'));
  expect(after.square.get('newestList')!.get(0)).toBe(before.square.get('newestList')!.get(0));
  expect(after.fansList).toBe(before.fansList);

  store.dispatch(like);
  expect(look()).toEqual(everywhere([false, 3]));

  const settled = store.getState();
  store.dispatch(updateMomentPraiseStatus({ data: { item: Moment(post('unknown')) } }));
  // An id that no place holds must return even the root state unchanged.
  expect(store.getState()).toBe(settled);
});

test('a later page and a deleted post do not lead a like to the wrong post', () => {
  const store = openFeed();
  const like = (id: string) => store.dispatch(updateMomentPraiseStatus({ data: { item: Moment(post(id)) } }));
  like('p');
  const next = success(
    actionType.UPDATE_SQUARE_FEED_LIST,
    { datas: [post('c'), post('p')], now: 50 },
    { ...tab('newest'), body: { from: 7 } },
  );
  // The tab held a, p, b and now holds a, p, b, c, p, because the repeated post is appended as a
  // second copy. Positions found for the first page no longer cover the list.
  store.dispatch(next);
  like('c');
  store.dispatch(actionCreator({ type: actionType.DELETE_ONE_MOMENT, payload: { item: Moment(post('a')) } }));
  // With a deleted, b has moved from index 2 to 1. A position remembered from before the deletion
  // would put this like on c.
  like('b');
  const newest = store.getState().square.get('newestList')!;
  // The second p came with the later page, after the like, so its mark is still false.
  expect(newest.map((entry) => [entry._id, (entry as Moment).is_liked]).toArray()).toEqual([
    ['p', true],
    ['b', true],
    ['c', true],
    ['p', false],
  ]);
});

test('an edited post belongs to the author that the server names now', () => {
  const store = openFeed();
  store.dispatch(updateMomentConcernOneStatus({ followId: hua.id }));
  store.dispatch(updateMomentDetails({ item, newPost: post('p', { poster: { user_id: ming.id } }) }));
  // The edit has made ming the author and reset the mark to null. This follow of hua must now pass
  // the post by; were the post still filed under hua, it would be marked again.
  store.dispatch(updateMomentConcernOneStatus({ followId: hua.id }));
  expect(copies(store).newest!.concerned).toBe(null);
  store.dispatch(updateMomentConcernOneStatus({ followId: ming.id }));
  expect(copies(store).newest!.concerned).toBe(true);
});

test('a follow from a button that was behind does not undo the copies that knew of it', () => {
  const store = openFeed({ is_followed: false });
  const follow = updateMomentConcernOneStatus({ followId: hua.id, follows: true });
  store.dispatch(follow);
  // The action states the outcome in follows, so sending it twice must leave the mark true and not
  // flip it back.
  store.dispatch(follow);
  expect(seen(store, ({ concerned }) => concerned)).toEqual(
    everywhere(true, { personal: null, player: null }),
  );
});

/**
 * Imitates the answer to a request: body is what was sent, echoed is what the caller attached for
 * the reducer. Which of the two holds the post's id differs by action.
 */
const request = (type: string, body: object, echoed: object, data: unknown = {}) =>
  success(type, data, { body, others: echoed });
/**
 * Stands for a copy that has left its list. Rows on visibility turn an unset value into null, so
 * that a post which is still there can be told from one that is gone.
 */
const gone = undefined;

// Each row gives an action, the value to read and the places that deviate. With showed_to 2 the
// post leaves the hot and topic lists; with 5 it leaves the tabs too, while the author's page and
// the open page keep it and take the value. In the refreshed row the answer brings nine likes and
// a favourite mark without a favourite count: the hot, topic and author lists raise that count
// from 1 to 2, the tabs keep 1, and the open page and the player take nothing.
test.each<[string, object, (copy: Moment) => unknown, object]>([
  [
    'favourite',
    updateMomentFavoriteStatus({ data: { item } }),
    ({ is_favorite, favorites }) => [is_favorite, favorites?.count],
    everywhere([true, 2], { player: [false, 1] }),
  ],
  [
    'song among the favourites',
    actionCreator({ type: actionType.UPDATE_SQUARE_FAVORITES_SONG_STATUS, payload: { data: { item } } }),
    ({ is_favorite_song }) => is_favorite_song,
    everywhere(true),
  ],
  [
    'published',
    updateMomentShowedTo({ item, showed_to: 2 }),
    ({ showed }) => showed?.showed_to ?? null,
    everywhere(null, { hot: gone, subject: gone, personal: 2, detail: 2 }),
  ],
  [
    'withdrawn',
    updateMomentShowedTo({ item, showed_to: 5 }),
    ({ showed }) => showed?.showed_to ?? null,
    everywhere(gone, { personal: 5, detail: 5, player: null }),
  ],
  [
    'deleted',
    actionCreator({ type: actionType.DELETE_ONE_MOMENT, payload: { item } }),
    ({ _id }) => _id,
    everywhere(gone, { detail: 'p', player: 'p' }),
  ],
  [
    'taken off the favourites page',
    request(actionType.REMOVE_ONE_FAVORITE_MOMENT, { post_id: 'p' }, {}),
    ({ _id }) => _id,
    everywhere('p', { hot: gone, subject: gone }),
  ],
  [
    'room card',
    request(actionType.UPDATE_SQUARE_MOMENT_ROOM_INFO, {}, { postId: 'p' }, { title: '深夜电台' }),
    ({ roomInfoDetail }) => roomInfoDetail?.title,
    everywhere('深夜电台', { goodVoice: undefined, player: undefined }),
  ],
  [
    'family card that fails',
    {
      type: actionType.UPDATE_SQUARE_MOMENT_GROUP_INFO_FAIL,
      payload: { others: { postId: 'p' } },
      error: { message: '家族已解散' },
    },
    ({ groupInfoDetail }) => groupInfoDetail,
    everywhere({ fail: true, failMessage: '家族已解散' }, { goodVoice: null, player: null }),
  ],
  [
    'refreshed',
    request(
      actionType.UPDATE_ONE_SQUARE_MOMENT_INFO,
      { post_id: 'p' },
      {},
      { post: { is_favorite: true, likes: { count: 9 } } },
    ),
    ({ likes, is_favorite, favorites, comments }) =>
      [likes, is_favorite, favorites, comments].map(countOrSelf),
    everywhere([9, true, 1, 2], {
      hot: [9, true, 2, 2],
      subject: [9, true, 2, 2],
      personal: [9, true, 2, 2],
      detail: [3, false, 1, 2],
      player: [3, false, 1, 2],
    }),
  ],
  [
    'follow',
    updateMomentConcernOneStatus({ followId: hua.id }),
    ({ concerned }) => concerned,
    everywhere(true, { personal: null, player: null }),
  ],
  [
    'comment deleted that is in no preview',
    request(actionType.DELETE_MOMENT_REPLY, { comment_id: 'c9' }, { _id: 'p' }),
    ({ comments }) => comments?.count,
    everywhere(1, { player: 2 }),
  ],
  [
    'edit without the server time',
    updateMomentDetails({ item, newPost: post('p', { text: '改过了', sort: 1, is_followed: true }) }),
    ({ text, set_top_timeout, concerned, momentListType }) => [
      text,
      set_top_timeout,
      concerned,
      momentListType,
    ],
    everywhere(['改过了', false, null, null], {
      hot: ['改过了', false, true, null],
      subject: ['改过了', false, true, null],
      detail: ['改过了', false, null, 'details'],
      player: ['今天也要开心呀', null, null, null],
    }),
  ],
])('%s: each list follows by its own rule', (_name, action, read, expected) => {
  // A fresh store for each row, so no row sees the effect of another.
  const store = openFeed();
  store.dispatch(action as any);
  expect(seen(store, read)).toEqual(expected);
});

test('a post that is refreshed after a follow elsewhere offers none', () => {
  const store = openFeed({ is_followed: false });
  store.dispatch(
    request(
      actionType.UPDATE_ONE_SQUARE_MOMENT_INFO,
      { post_id: 'p' },
      {},
      { post: { is_followed: true } },
    ) as any,
  );
  // The answer does not reach the open page or the player. They keep is_followed as false and go
  // on offering the follow.
  expect(seen(store, offersFollow)).toEqual(everywhere(false, { detail: true, player: true }));
});

function countOrSelf(value: any) {
  // Reduces { count: 9 } to 9 and lets a boolean through. A count of 0 stays 0, since ?? replaces
  // only null and undefined.
  return value?.count ?? value;
}

test('a post that is no favourite any more leaves the list of favourites', () => {
  const store = openFeed({ is_favorite: true });
  const favorites = { posts: [post('p', { is_favorite: true })], total: 1, skip: 0 };
  store.dispatch(success(actionType.UPDATE_FAVORITE_MOMENT_LIST, favorites, page('mine')));
  const inFavorites = () => store.getState().momentCommonList.get('mine')!.momentList.size;
  const favoriteMarks = () => seen(store, ({ is_favorite }) => is_favorite);

  store.dispatch(updateMomentFavoriteStatus({ data: { item } }));
  // The list of favourites drops its one post, while the hot and topic lists in the same slice
  // keep theirs with the mark taken off.
  expect(inFavorites()).toBe(0);
  expect(favoriteMarks()).toEqual(everywhere(false, { player: true }));

  const again = openFeed({ is_favorite: true });
  // With momentListType set to 'favorite', the hot and topic lists lose the post as well.
  again.dispatch(updateMomentFavoriteStatus({ data: { item, momentListType: 'favorite' } }));
  expect(seen(again, ({ is_favorite }) => is_favorite)).toEqual(
    everywhere(false, { hot: gone, subject: gone, player: true }),
  );
});

test('comments written here are counted and shown at once, and one can be deleted again', () => {
  // The clock is fixed with milliseconds, to show that created_at is written without them.
  jest.useFakeTimers({ now: new Date('2024-05-01T08:00:00.123Z') });
  const store = openFeed();
  for (const id of ['c1', 'c2']) {
    const commentData = { post_id: 'p', text: `评论${id}` };
    store.dispatch(updateMomentLikeComment({ item, commentData, new_comment_id: id, pageKey: 'open' }));
  }
  // Restored before the first expect, so that a failing one can't leave later tests with a fixed
  // clock.
  jest.useRealTimers();
  // Two comments on top of the fixture's two make 4. The player does not count them.
  expect(seen(store, ({ comments }) => comments?.count)).toEqual(everywhere(4, { player: 2 }));
  const { newest, personal } = copies(store);
  // The comment is assembled on the client, so its full shape is pinned here, down to the empty
  // lists and zero counts that commentData does not mention.
  expect(newest!.currentComments!.get(0)).toEqual({
    audios: [],
    can_comment: true,
    comments: { count: 0 },
    created_at: '2024-05-01T08:00:00Z',
    likes: { count: 0 },
    pictures: [],
    post_id: 'p',
    poster: { user_id: ming.id, name: ming.name, image: ming.image },
    text: '评论c1',
    mentions: [],
    videos: [],
    _id: 'c1',
  });
  // The preview keeps the order of writing, the newest last.
  expect(personal!.currentComments!.map(({ _id }) => _id).toArray()).toEqual(['c1', 'c2']);

  store.dispatch(request(actionType.DELETE_MOMENT_REPLY, { comment_id: 'c1' }, { _id: 'p' }));
  expect(
    copies(store)
      .newest!.currentComments!.map(({ _id }) => _id)
      .toArray(),
  ).toEqual(['c2']);
});

test('a gift for a video that stands in several tabs is reported once', () => {
  const host = installHost();
  const store = openFeed({ feed_type: 3 });
  const gifts = { count: 1, popular: 20 };
  store.dispatch(updateMomentPopular({ post_id: 'p', gifts, gift_type: 'rose', gift_name: '' }));
  expect(seen(store, (copy) => copy.gifts)).toEqual(everywhere(gifts, { player: null }));
  const report = { event: 'giftSent', properties: { post_id: 'p', desc: 'rose', app_square: '广场' } };
  // Eight copies take the gift, yet the array holds exactly one report. Its desc comes from
  // gift_type.
  expect(host.sent('ACTION_REPORT_EVENT')).toEqual([report]);
});

test("the other songs on a song's page follow a like, a follow and a deletion", () => {
  const store = openFeed();
  store.dispatch(updateMomentDetailData({ item: Moment(post('song')), pageKey: 'song' }));
  // Loaded under the key of the page opened just before. Here p stands only among the other works,
  // not as the page's own post.
  store.dispatch(success(actionType.UPDATE_MOMENT_USER_AUDIOS, { datas: [post('p')] }, page('song')));
  const works = () => store.getState().momentDetail.get('song')!.audiosList.toArray();

  store.dispatch(updateMomentPraiseStatus({ data: { item } }));
  store.dispatch(updateMomentConcernOneStatus({ followId: hua.id, follows: true }));
  expect(works().map(({ is_liked, concerned }) => [is_liked, concerned])).toEqual([[true, true]]);
  store.dispatch(actionCreator({ type: actionType.DELETE_ONE_MOMENT, payload: { item } }));
  // A deletion empties the list of works, whereas an open page goes on showing its own deleted
  // post, as the 'deleted' row above expects.
  expect(works()).toEqual([]);
});
