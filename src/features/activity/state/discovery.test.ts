/*
 * Runs the discovery and anonymous theme reducers inside a real test store, feeding them made-up
 * server answers. The helpers wrap an answer together with the request body it belongs to, since
 * some handlers read both. Steps within a test build on one another, so their order matters;
 * between tests the store is made anew.
 */
import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { updateMomentConcernOneStatus } from '@/features/square/state/momentActions';
import { insertAllData } from '@/socialData/localDatabase';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { openSocialData } from '@/testing/socialData';
import { anonymousSourceReducer } from './anonymousSourceReducer';
import { selectedRecommendUserIDs } from './recommendActions';
import { recommendFriendsReducer } from './recommendFriendsReducer';

let store: ReturnType<typeof createTestStore>;
beforeEach(() => {
  store = createTestStore();
});
const now = () => store.getState().recommendUser;
/**
 * The third argument stands for what was sent: paging and removal take start and likeId from it,
 * not from the answer.
 */
const take = (type: string, data?: unknown, body: object = {}) =>
  store.dispatch(success(type, data, { body }));
const deal = (data: object) => take(types.UPDATE_RECOMMEND_TODAY_USER_LIST, data);
/**
 * Both ids are filled because the reducer finds liked users by _id and those of the follow tab by
 * id.
 */
const users = (...names: string[]) => names.map((_id) => ({ _id, id: _id }));

// With 20 of 20 swiped the last card, 19, stays on top; a missing iter counts as 0.
test.each([
  [{ iter: 5, count: 20 }, 5],
  [{ iter: 20, count: 20 }, 19],
  [{ count: 20 }, 0],
  [{}, 0],
])('after %j, card %i of the deck is on top', (answer, cardIter) => {
  deal({ userInfoList: users('a'), ...answer });
  expect(now().cardIter).toBe(cardIter);
});

test('the deck holds strangers only and grows behind the card on top', () => {
  openSocialData();
  // The friend has to be stored before the deal, because the reducer looks friends up while it
  // handles the answer.
  insertAllData([{ id: 'friend' }]);
  deal({ userInfoList: users('friend'), count: 30, iter: 4 });
  expect(now()).toMatchObject({ cardIter: 4, realRecommendSize: 30 });
  // The friend is left out of the deck yet still counts in realRecommendSize.
  expect(now().recommendNewUserList.size).toBe(0);

  const photos = Array.from({ length: 12 }, (_, i) => ({ url: `${i}.png` }));
  deal({ userInfoList: [{ _id: 'a', gallery: { photos } }, ...users('friend', 'b')], count: 30, iter: 4 });
  store.dispatch(selectedRecommendUserIDs({ cardIndex: 1 }));
  // The deck now holds a and b, so iter 9 is ignored and cardIter stays 4, while the new count of
  // 31 is taken.
  deal({ userInfoList: users('c'), count: 31, iter: 9 });
  expect(now()).toMatchObject({ cardIter: 4, cardIndex: 1, realRecommendSize: 31 });
  const [a, b, c] = now().recommendNewUserList;
  // Twelve photos are cut to nine, and a user without a gallery gets an empty list.
  expect([a!.photos.length, b!.photos, c!._id]).toEqual([9, [], 'c']);
  expect(b!.voice_introduce).toMatchObject({ url: '', status: 1 });
});

test('liked users, settings and the people of the follow tab', () => {
  // The total is 3, so two users held leave more to fetch and the third ends the list.
  const liked = (start: number, ...names: string[]) =>
    take(types.GET_LIKE_RECOMMEND_USER_LIST, { userInfoList: users(...names), total: 3 }, { start });
  const look = () => [
    now()
      .recommendLikeUserList.map(({ _id }) => _id)
      .join(''),
    now().recommendLikeNoMore,
  ];
  liked(0, 'a', 'b');
  expect(look()).toEqual(['ab', false]);
  liked(20, 'c');
  expect(look()).toEqual(['abc', true]);
  take(types.REMOVE_LIKE_RECOMMEND_USER, {}, { likeId: 'b' });
  // The second removal finds nobody and must change nothing.
  take(types.REMOVE_LIKE_RECOMMEND_USER, {}, { likeId: 'b' });
  expect(look()[0]).toBe('ac');
  // A page that starts at 0 replaces the list, which reopens paging.
  liked(0, 'd');
  expect(look()).toEqual(['d', false]);

  take(types.UPDATE_RECOMMEND_USER_CONFIG, { status: 1, public: false });
  expect(now().recommendUserConfig).toMatchObject({ status: 1, public: false });
  // An answer without data puts the defaults back.
  take(types.UPDATE_RECOMMEND_USER_CONFIG);
  expect(now().recommendUserConfig).toMatchObject({ status: 2, public: true });

  take(actionType.UPDATE_FEED_USERLIST_RECOMMENDS_10, { datas: users('a', 'b') });
  const followed = () =>
    now()
      .recommendUser10.map(({ concerned }) => concerned)
      .toArray();
  store.dispatch(updateMomentConcernOneStatus({ followId: 'b' }));
  expect(followed()).toEqual([false, true]);
  store.dispatch(updateMomentConcernOneStatus({ followId: 'b' }));
  expect(followed()).toEqual([false, false]);

  store.dispatch({ type: actionType.USER_LOGOUT });
  // Compares by identity: logging out gives back the very record the reducer starts with.
  expect(now()).toBe(recommendFriendsReducer(undefined, { type: '' }));
});

test('the themes of anonymous rooms stay until the server sends others', () => {
  const themes = () => store.getState().anonymousSource.anonymousList.length;
  take(actionType.UPDATE_ANONYMOUS_SOURCE, { anonymouses: [{ _id: 'school' }] });
  take(actionType.UPDATE_ANONYMOUS_SOURCE, {});
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(themes()).toBe(1);
  take(actionType.UPDATE_ANONYMOUS_SOURCE, { anonymouses: [] });
  expect(themes()).toBe(0);
});

test('whatever the server answers, nothing breaks', () => {
  sendOddAnswers(recommendFriendsReducer, ['userInfoList', 'datas'], [{}, { start: 0, likeId: 'a' }]);
  sendOddAnswers(anonymousSourceReducer, ['anonymouses']);
});
