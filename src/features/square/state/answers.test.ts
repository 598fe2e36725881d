/*
 * Feeds malformed answers to the reducers of the square's feed and checks that none of them
 * throws. The action types are gathered from the handlers of the listed slices, so a new handler
 * in one of these is covered without a change here. Each row of the table gets a fresh store,
 * which then receives all the types one after another.
 */
import { slices } from '@/shell/store/slices';
import { createTestStore } from '@/testing';
import { page, post, success } from '@/testing/posts';

const feedSlices = [
  'square',
  'momentCommonList',
  'moment',
  'momentDetail',
  'momentReply',
  'fansList',
  'concernList',
  'moreFollow',
  'newUserRecommend',
  'squareMessage',
  'squareMessageLike',
  'squareMessageReply',
  'squareMessageAt',
  'squareMessageFollow',
  'squareHomeRecommend',
  'squareMedia',
  'squareCommon',
  'subjcet',
  'pushMoment',
  'shareConfig',
  'uploadMusic',
  'locations',
  'squareRemind',
] as const;
/**
 * Several slices may handle the same type; the set keeps it once, since one dispatch reaches the
 * whole store.
 */
const types = [...new Set(feedSlices.flatMap((key) => Object.keys(slices[key].handlers)))];

const lists = ['datas', 'posts', 'subjects', 'subscribedSubjects', 'viewedSubjects', 'topSubjects', 'data'];
/**
 * Puts the same rows under each list name, so a reducer meets them whichever name it reads:
 * `holding(null)` is `{datas: null, posts: null, …}`.
 */
const holding = (rows: unknown) => Object.fromEntries(lists.map((name) => [name, rows]));
const tabAndPage = { pageKey: 'open', type: 'recommend', _id: '0000', postId: 'p' };

/** Rows as a careless server sends them. */
const oddRows = [
  null,
  {},
  { _id: null, text: null, poster: null, likes: null, comments: null, addon_data: null, subjects: null },
  { feed_data_type: 2, recommend_user_list: null },
  { feed_data_type: 2, recommend_user_list: { userItem: [null, {}] } },
  { feed_data_type: 3 },
];

test.each([
  ['nothing at all', {}],
  ['no data', { payload: {}, response: { code: 1000 } }],
  ['null for data', success('', null, page('open'))],
  ['null for every list', success('', { ...holding(null), postData: null, bgImgs: null }, page('open'))],
  ['a text for every list', success('', { ...holding('x'), postData: 'x' }, page('open'))],
  ['an array for data', success('', oddRows, { others: tabAndPage })],
  [
    'odd rows',
    success(
      '',
      { ...holding(oddRows), postData: { datas: oddRows }, bgImgs: {}, post: {} },
      { others: tabAndPage },
    ),
  ],
  [
    'a later page of a closed screen',
    success('', holding([post('p')]), { others: tabAndPage, body: { skip: 10, from: 7 } }),
  ],
])('all slices of the feed read %s', (_name, answer) => {
  // Without this a broken collection of types would leave the loops empty and the test would pass
  // having tried nothing.
  expect(types.length).toBeGreaterThan(100);
  const store = createTestStore();
  // The second round meets the state that the first one left, so rows that were stored badly show
  // up when they are read again.
  for (const round of [1, 2]) {
    for (const type of types) {
      expect(() => store.dispatch({ ...answer, type, round })).not.toThrow();
    }
  }
});
