import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { pop } from '@/core/routing/navigationService';
import { type Answers, ok, refusal } from '@/testing';
import { openScreens, pass, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { doubleTap, leavePage, reachEnd, tapAsFinger, tapLabel } from '@/testing/touches';
import * as parts from './userParts';

beforeEach(() => void jest.useFakeTimers());

const path = (name: string) => `/recommend/operator/${name}`;
const TODAY = path('getTodayRecommendList');
const people = (length: number) =>
  Array.from({ length }, (_, n) => ({
    _id: `p${n}`,
    name: `人${n}`,
    voice_introduce: { url: `v${n}`, time: 3 },
  }));
const openDeck = (length: number) =>
  openSignedIn({
    route: 'RecommendFriends',
    answers: { [TODAY]: ok({ userInfoList: people(length), count: 20, iter: 20 - length }) },
  });

async function drag(...offsets: number[]) {
  const { props } = screen.getByTestId('top-card');
  const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0 } });
  props.onStartShouldSetResponderCapture(at(0));
  for (const offset of offsets) act(() => props.onResponderMove(at(offset)));
  act(() => props.onResponderRelease());
  await pass(600);
}

test('nobody is dealt twice, a short drag is no swipe, and the last card leads to the limit', async () => {
  const deck = await openDeck(2);
  await drag(40);
  expect(screen.getByText('19/20')).toBeTruthy();
  await drag(600);
  await tapLabel('跳过');
  await pass(600);
  expect(screen.getByText('请明天再来吧')).toBeTruthy();
  expect(deck.store.getState().recommendUser.recommendNewUserList.size).toBe(2);
  expect(deck.asked(path('setLikeRecommendUser'))).toHaveLength(1);
  expect(deck.asked(path('slippageTodayRecommendUser'))).toHaveLength(2);
});

test('a drag redraws the card only to light a button and to put it out', async () => {
  const drawn = jest.spyOn(parts, 'NameWithSex');
  await openDeck(10);
  drawn.mockClear();
  await drag(6, 12, 20, 30, 40, 50);
  expect(drawn).toHaveBeenCalledTimes(2);
  drawn.mockRestore();
});

test('a deck that has not come is not taken for the limit', async () => {
  await openSignedIn({ route: 'RecommendFriends', answers: { [TODAY]: refusal(500, '忙') } });
  expect(screen.getByTestId('no-recommendation')).toBeTruthy();
  expect(screen.queryByText('请明天再来吧')).toBeNull();
});

test.each(['opened again', 'come back to'])('a deck whose refills failed asks when it is %s', async (how) => {
  const answers: Answers = { [TODAY]: ok({ userInfoList: people(1), count: 20 }) };
  const deck = await openSignedIn({ route: 'RecommendFriends', answers });
  const returnToDeck = async () => {
    if (how === 'come back to') await deck.open('RecommendLikeList');
    await leavePage();
    if (how === 'opened again') await deck.open('RecommendFriends');
  };
  await returnToDeck();
  expect(deck.asked(TODAY)).toHaveLength(1);

  answers[TODAY] = 'offline';
  await drag(600);
  answers[TODAY] = ok({ userInfoList: people(2), count: 20, iter: 1 });
  await returnToDeck();
  expect(screen.getByText('人1')).toBeTruthy();
});

test('the voice is released however the deck closes', async () => {
  await openDeck(5);
  const heard = jest.fn();
  const listening = DeviceEventEmitter.addListener('PROFILE_VOICE_PLAYER', ({ status }) => heard(status));
  await tapLabel('播放');
  act(pop);
  await pass(1000);
  expect(heard).toHaveBeenLastCalledWith('release');
  listening.remove();
});

test('a double tap on an icon does not reach the button that the opened page has in its place', async () => {
  const deck = await openScreens({
    real: ['RecommendFriends', 'EditRecommendInfo'],
    stack: ['BottomTabScreen', 'RecommendFriends'],
  });
  await doubleTap(() => screen.queryByText('保存') ?? screen.getByLabelText('编辑'));
  expect(deck.routes()?.at(-1)).toBe('EditRecommendInfo');
});

test('after a withdrawn like the next page starts at the rows held', async () => {
  const LIKED = path('getLikeRecommendUserList');
  const list = await openSignedIn({
    route: 'RecommendLikeList',
    answers: { [LIKED]: ok({ userInfoList: people(20), total: 30 }) },
  });
  fireEvent.press(screen.getAllByLabelText('取消喜欢')[0]!);
  await tap('确定');
  await pass(400);
  expect(list.asked(path('removeLikeRecommendUser'))).toMatchObject([{ body: { likeId: 'p0' } }]);
  await reachEnd('liked-users');
  expect(JSON.stringify(list.asked(LIKED).at(-1)?.body)).toMatch(/start\\?":19/);
});

test('an empty page ends the liked users, whatever their total says', async () => {
  const LIKED = path('getLikeRecommendUserList');
  const answers = { [LIKED]: ok({ userInfoList: people(20), total: 30 }) };
  const list = await openSignedIn({ route: 'RecommendLikeList', answers });
  answers[LIKED] = ok({ userInfoList: [], total: 30 });
  await reachEnd('liked-users');
  await reachEnd('liked-users');
  expect(list.asked(LIKED)).toHaveLength(2);
  expect(screen.getByText('- 没有更多数据了 -')).toBeTruthy();
});

test.each([
  ['RecommendLikeList', () => screen.getByLabelText('取消喜欢'), '确定', path('removeLikeRecommendUser')],
  ['AnonymousPage', () => screen.getByTestId('anonymous-theme'), '去匹配', '/account/updateGender'],
] as const)('the question of %s sends nothing while it closes', async (route, opener, confirm, request) => {
  const answers = {
    [path('getLikeRecommendUserList')]: ok({ userInfoList: people(1), total: 1 }),
    '/anonymous/list': ok({ anonymouses: [{ _id: 't', child_type: 'school', cover: 'c' }] }),
  };
  const app = await openSignedIn({ route, user: { sex: 0 }, answers });
  fireEvent.press(opener());
  await pass(1100);
  fireEvent.press(screen.getByText('取消'));
  await tapAsFinger(confirm);
  await pass(500);
  expect(app.asked(request)).toEqual([]);
});

test('joining saves the signature, asks for the user again and puts the deck in place of the form', async () => {
  const app = await openSignedIn({ route: 'EditRecommendInfo' });
  act(pop);
  await app.open('EditRecommendInfo', { isFirst: true });
  fireEvent.changeText(screen.getByLabelText('个性签名'), '你好');
  await tap('加入探索');
  await pass(100);
  for (const asked of ['/account/changeProfile', path('openRecommendUserInfo')])
    expect(app.asked(asked)).toHaveLength(1);
  expect(app.asked('/user/info')).toHaveLength(1);
  expect(app.routes()).toEqual(['BottomTabScreen', 'RecommendFriends']);
});

test('the first match waits until a gender has been saved', async () => {
  const answers = {
    '/anonymous/list': ok({ anonymouses: [{ _id: 't', child_type: 'school', cover: 'c' }] }),
    '/account/updateGender': refusal(500, '忙'),
  };
  const { host } = await openSignedIn({ route: 'AnonymousPage', user: { sex: 0 }, answers });
  fireEvent.press(screen.getByTestId('anonymous-theme'));
  await tap('去匹配');
  await pass(1500);
  expect(host.sent('enterRoom')).toEqual([]);
  answers['/account/updateGender'] = ok();
  await tap('去匹配');
  await pass(10);
  await pass(500);
  expect(host.sent('enterRoom')).toMatchObject([
    { room_id: '', room_type: 'anonymous', child_type: 'school' },
  ]);
});
