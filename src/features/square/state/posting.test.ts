/*
 * Tests the state behind writing a post, from mentions, text limits and the post under edit to
 * recorded songs and topics, along with two helpers for addresses and video links. The store tests
 * each start from a new store, send actions or server answers, and read the slice back. Their
 * steps build on one another, so moving one changes what the later expectations mean. The two
 * tables at the end call plain functions and need no store.
 */
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createTestStore, type TestStore } from '@/testing';
import { post, success } from '@/testing/posts';
import { longLocation, shortLocation } from '../shared/locationFormat';
import { youtubeParser } from '../shared/youtube/youtubeParser';
import { updateEditMomentData, updateEditMomentDataValue } from './momentEditActions';
import { Moment } from './records';
import { updateAppConfig } from './squareActions';
import {
  clearRemindSelectedUser,
  initRemindSelectedList,
  removeRemindSelectedUser,
  updateMomentRemindedList,
  updateRemindFriendList,
  updateRemindSelectedStatus,
  updateRemindSelectedStatusFromSearch,
  updateSearchRemindFriendList,
} from './squareRemindActions';
import { removeSubjectViewed, updateClearingViewedStatus } from './subjectActions';
import {
  deleteLocalMusic,
  updateLocalMusicList,
  updateLocalMusicUploadProgress,
  updateLocalMusicUploadStatus,
} from './uploadMusicActions';

describe('mentions', () => {
  const friends = ['a', 'b', 'c'].map((id) => ({ id, name: id, petHomeLv: 3 }));
  // Gives two strings of ids: the friends marked in the list, in list order, and the chosen ones,
  // in the order of choosing.
  const look = (store: TestStore) => {
    const { remindUserList, selectedRemindUserList } = store.getState().squareRemind;
    const marked = remindUserList.filter(({ selected }) => selected);
    return [marked, selectedRemindUserList].map((users) => users.map(({ id }) => id).join(''));
  };

  test('are chosen in the list and in the search, and taken back', () => {
    const store = createTestStore();
    // The choice of c comes before the friends are loaded, and the list must mark c when it
    // arrives. Tapping index 0 then adds a, hence 'ac' in the list but 'ca' in the selection.
    store.dispatch(initRemindSelectedList([{ id: 'c', name: 'c' }]));
    store.dispatch(updateRemindFriendList(friends));
    store.dispatch(updateRemindSelectedStatus({ index: 0 }));
    expect(look(store)).toEqual(['ac', 'ca']);

    store.dispatch(updateSearchRemindFriendList(friends.slice(0, 2)));
    const [first, second] = store.getState().squareRemind.searchUserList.toArray();
    // The search result must already show a as chosen, although it was chosen in the other list.
    expect([first!.selected, second!.selected]).toEqual([true, false]);
    store.dispatch(updateRemindSelectedStatusFromSearch({ item: second! }));
    // The same action as before now takes a back. With b added by the search and c removed in the
    // next step, only b is left in both strings.
    store.dispatch(updateRemindSelectedStatus({ index: 0 }));
    store.dispatch(removeRemindSelectedUser({ item: store.getState().squareRemind.remindUserList.get(2)! }));
    expect(look(store)).toEqual(['b', 'b']);
    store.dispatch(updateRemindFriendList([]));
    store.dispatch(clearRemindSelectedUser());
    expect(look(store)).toEqual(['', '']);
  });

  test('of one post do not reach the next one when the friends were never loaded', () => {
    const store = createTestStore();
    store.dispatch(initRemindSelectedList(friends));
    store.dispatch(clearRemindSelectedUser());
    store.dispatch(initRemindSelectedList(null));
    // With no friends loaded, the selection is still there after the clear and after an init with
    // null. Setting the reminded list to null is the step that empties it.
    expect(look(store)[1]).toBe('abc');
    store.dispatch(updateMomentRemindedList(null));
    expect(look(store)[1]).toBe('');
  });
});

test('limits of a post: the server sets them, an administrator has others until the next configuration', () => {
  const store = createTestStore();
  // Reads the limits by position, so these expectations depend on the order of the fields in
  // feedLimit.
  const limits = () => Object.values(store.getState().pushMoment.feedLimit.toJS());
  const administrator = (flag: boolean) =>
    store.dispatch({ type: legacyActionTypes.ADMINISTRATOR, administrator: flag });
  store.dispatch(updateAppConfig({ feed: { text_limit: { post_max: 800, at_limit: null } } }));
  // The post_max of 800 lands in fourth place, and an at_limit of null does not put null among the
  // limits.
  expect(limits()).toEqual([100, 300, 0, 800, 0]);
  administrator(true);
  store.dispatch(updateAppConfig({ feed: { text_limit: { post_max: 800 } } }));
  administrator(false);
  // The configuration that arrived in between did not bring back 800, and giving up the role does
  // not change the limits by itself. The next configuration does.
  expect(limits()).toEqual([10000, 50000, 0, 50000, 0]);
  // With post_max absent from text_limit, the one beside it counts: 700.
  store.dispatch(updateAppConfig({ feed: { text_limit: {}, post_max: 700 } }));
  expect(limits()).toEqual([100, 300, 0, 700, 0]);
});

test('an edited post shows its text without the first mark of each topic', () => {
  const store = createTestStore();
  const subjects = [{ name: '时尚' }, { name: '$&' }];
  store.dispatch(updateEditMomentDataValue({ subjects: [] }));
  // With no post under edit there is nothing to change, and the state must stay null instead of
  // gaining a half-filled post.
  expect(store.getState().pushMoment.updateMoment).toBeNull();
  // The name '$&' has a meaning of its own in regular expressions and replacement strings, so it
  // shows that names are taken literally. The first '#时尚#' and the '#$&#' go, while the second
  // '#时尚#' stays as part of the text.
  store.dispatch(updateEditMomentData(Moment(post('p', { text: '#时尚##$&#你好#时尚#', subjects }))));
  store.dispatch(updateEditMomentDataValue({ subjects: [] }));
  expect(store.getState().pushMoment.updateMoment).toMatchObject({ text: '你好#时尚#', subjects: [] });
  store.dispatch(updateEditMomentData());
  expect(store.getState().pushMoment.updateMoment).toBeNull();
});

test('a recorded song from the list over a failed upload to its deletion', () => {
  const store = createTestStore();
  const song = (id = 'a') =>
    store.getState().uploadMusic.uploadMusicList.find(({ local_id }) => local_id === id);
  store.dispatch(updateLocalMusicList({ datas: [{ local_id: 'a', size: 5 }, { local_id: 'b' }] }));
  store.dispatch(updateLocalMusicUploadProgress({ local_id: 'a', progress: 0.4 }));
  expect(song()).toMatchObject({ fileSize: 5, uploadProgress: 0.4 });
  store.dispatch(updateLocalMusicUploadStatus({ local_id: 'a', status: 3 }));
  // A new status ends the progress: 0.4 becomes null.
  expect(song()).toMatchObject({ status: 3, uploadProgress: null });
  const before = store.getState();
  store.dispatch(updateLocalMusicUploadProgress({ local_id: 'x', progress: 1 }));
  // Neither an unknown id nor a missing one may match a song, and the root state must remain the
  // same object.
  store.dispatch(deleteLocalMusic({} as any));
  expect(store.getState()).toBe(before);
  store.dispatch(deleteLocalMusic({ local_id: 'a' }));
  expect([song(), song('b')?.local_id]).toEqual([undefined, 'b']);
});

test('topics: an exact match comes first, featured tabs fill by themselves, and viewed ones can be removed', () => {
  const store = createTestStore();
  const topics = () => store.getState().subjcet;
  const names = (list: Iterable<any> | undefined) => [...(list ?? [])].map(({ name }) => name).join();
  // The keyword travels in the request's body, where the reducer finds it to compare with the
  // names in the answer.
  const search = (keyword: string, subjects?: object[]) =>
    store.dispatch(success(actionType.UPDATE_SEARCH_SUBJECT_LIST, { subjects }, { body: { keyword } }));
  const found = ['R&B歌曲', 'R&B', '说唱'].map((name) => ({ _id: name, name }));
  search('R&B', found);
  // 'R&B' equals the keyword and moves from second place to the front; the others keep their
  // order.
  expect([names(topics().get('searchSubjectList')), topics().get('hashtagMatch')]).toEqual([
    'R&B,R&B歌曲,说唱',
    true,
  ]);
  expect(topics().get('searchSubjectList').get(0)).toMatchObject({ id: 'R&B', status: 1 });
  // 'R' only begins two of the names, so the server's order stands and no match is reported.
  search('R', found);
  expect([names(topics().get('searchSubjectList')), topics().get('hashtagMatch')]).toEqual([
    'R&B歌曲,R&B,说唱',
    false,
  ]);

  // The tab's id is echoed in others and becomes the prefix of the tab's own keys, such as
  // '0000subjectList'.
  const featured = (datas: object[], skip: number | null, topSubjects?: object[]) =>
    store.dispatch(
      success(
        actionType.UPDATE_SUBJECT_TOP_LIST,
        { datas, skip: skip ?? 0, limit: 10, topSubjects },
        { body: { skip }, others: { _id: '0000' } },
      ),
    );
  featured(found.slice(0, 2), null, [{ _id: '0000', name: '全部', is_all: true }]);
  featured(found.slice(2), 2);
  // An empty page keeps the three topics already held and marks the tab as having no more.
  featured([], 3);
  expect(names(topics().get('0000subjectList'))).toBe('R&B歌曲,R&B,说唱');
  expect([topics().get('0000noMoreData'), names(topics().get('subjectTabs'))]).toEqual([true, '全部']);

  store.dispatch(success(actionType.UPDATE_SUBJECT_VIEWED_LIST, { viewedSubjects: found.slice(0, 1) }));
  store.dispatch(
    success(actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST, { subscribedSubjects: found, skip: 0, limit: 10 }),
  );
  store.dispatch(updateClearingViewedStatus({ cleaing: true }));
  // Removing an unknown topic must not end the clearing mode. It ends below, when the last viewed
  // topic goes.
  store.dispatch(removeSubjectViewed({ id: 'unknown' }));
  expect(topics().get('clearingViewedList')).toBe(true);
  store.dispatch(removeSubjectViewed({ id: 'R&B歌曲' }));
  expect([topics().get('clearingViewedList'), topics().get('subjectViewedList').size]).toEqual([false, 0]);

  store.dispatch({ type: actionType.USER_LOGOUT, payload: {} });
  // Both lists held three topics before the logout.
  expect([topics().get('subjectSubscribeList').size, topics().get('searchSubjectList').size]).toEqual([0, 0]);
});

// The long form names the county only when the city is absent. The short form is the last part of
// the long one, so '中国·浙江省·西湖区' gives '西湖区'.
test.each([
  [{ country: '中国', state: '浙江省', city: '杭州市', county: '西湖区' }, '中国·浙江省·杭州市', '杭州市'],
  [{ country: '中国', state: '浙江省', county: '西湖区' }, '中国·浙江省·西湖区', '西湖区'],
  [{ country: '中国', state: '浙江省' }, '中国·浙江省', '浙江省'],
  [{ country: '中国' }, '中国', '中国'],
  [null, '', ''],
])('the address %j', (address, long, short) => {
  expect([longLocation(address), shortLocation(address)]).toEqual([long, short]);
});

// An id has exactly 11 characters: the rows with 10 and 12 fail. Text may precede the link on the
// same line, but text after it or a line break makes the result false. The id that begins with v
// must come back whole, not be cut like the 'v=' or '/v/' in front of other ids.
test.each([
  ['https://www.youtube.com/watch?v=abcdefghijk&t=3', 'abcdefghijk'],
  ['https://www.youtube.com/watch?app=desktop&v=abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/watch?app=desktop', false],
  ['看这个 https://youtu.be/abcdefghijk?t=20', 'abcdefghijk'],
  ['https://www.youtube.com/embed/abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/v/abcdefghijk#top', 'abcdefghijk'],
  ['https://youtu.be/abcdefghij', false],
  ['https://youtu.be/abcdefghijkl', false],
  ['https://youtu.be/vbcdefghijk', 'vbcdefghijk'],
  ['https://youtu.be/abcdefghijk 好听', false],
  ['https://youtu.be/abcdefghijk\n好听', false],
  ['好听\nhttps://youtu.be/abcdefghijk', false],
  [null, false],
])('the video in %j', (text, id) => {
  // Compared with toBe, so a failure must be false itself, not null or undefined.
  expect(youtubeParser(text)).toBe(id);
});
