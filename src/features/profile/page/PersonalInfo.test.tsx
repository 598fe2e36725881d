import { act, fireEvent, screen } from '@testing-library/react-native';
import { raiseAppEvent } from '@/core/platform/host';
import { imagePicker } from '@/core/platform/imagePicker';
import { updateGiftManifest } from '@/core/store/state/giftManifestActions';
import { insertAllData, isFriend } from '@/socialData/localDatabase';
import { deleteFriendData, initFriendRealm } from '@/socialData/state/friendActions';
import { type Answers, hua, installHost, ming, ok, refusal } from '@/testing';
import { after, openProfileScreens } from '@/testing/profiles';
import { elementsDrawnBy } from '@/testing/renders';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { openSocialData } from '@/testing/socialData';
import { leavePage, tapHeaderButton } from '@/testing/touches';
import * as look from '../parts/look';

jest.useFakeTimers();

async function openHua(record: object = {}, replies: Answers = {}, params: object = {}) {
  const app = await openProfileScreens({
    '/user/info': ok({ ...hua, privacy: { state: 0 }, ...record }),
    ...replies,
  });
  await app.open('PersonalInfo', { userId: hua.id, ...params });
  return app;
}

async function choose(option: string) {
  await tapHeaderButton();
  await tap(option);
  await pass(400);
}

test("a record of the opener's shows at once, and its actions name the route's user", async () => {
  const { asked } = await openHua({}, { '/user/info': 'offline' }, { userInfo: { name: '匿名' } });
  expect(screen.getAllByText('匿名')).not.toHaveLength(0);
  await tap('关注');
  expect(asked('/feed/follower/add')).toMatchObject([{ body: { user_id: hua.id } }]);
});

test("the side lists are the route's user's, whatever id the opener's record has", async () => {
  const { asked } = await openHua({}, {}, { userInfo: { id: 'entry' } });
  expect(asked('/rank_1/guard_gift/list')[0].url).toContain(`rank_user_id=${hua.id}`);
});

test("a link's text is no record: a failed load offers another try", async () => {
  let reply = refusal(1001, '出错了');
  await openHua({}, { '/user/info': () => reply }, { userInfo: 'text' });
  reply = ok(hua);
  await tap('重试');
  expect(screen.getByText('送礼物')).toBeTruthy();
});

test('an empty answer for the own page leaves the signed-in user alone', async () => {
  const { open, store } = await openProfileScreens();
  await open('PersonalInfo', { userId: ming.id });
  expect(store.getState().userInfoReducer.data?.name).toBe(ming.name);
});

test('only loaded pages count as blur layers, and only while they are open', async () => {
  let reply = () => Promise.resolve(ok(hua));
  const { open, store } = await openHua({}, { '/user/info': () => reply() });
  const count = () => store.getState().app.currentBlurCount;
  expect(count()).toBe(1);
  reply = after(5000, ok(hua));
  await open('PersonalInfo', { userId: 'other', userInfo: hua });
  expect(count()).toBe(1);
  await leavePage();
  expect(count()).toBe(1);
  await pass(5000);
  expect(count()).toBe(1);
  await leavePage();
  expect(count()).toBe(0);
});

test('the page closes when its user turns out to be a system role', async () => {
  const { store, routes } = await openHua();
  act(
    () =>
      void store.dispatch({ type: 'check_open_register', data: { system_message_roles: [{ id: hua.id }] } }),
  );
  await pass(100);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('a late answer brings no friend back who was removed meanwhile', async () => {
  const server = heldAnswers();
  const { store } = await openHua({}, { '/user/info': server.answer });
  store.dispatch(initFriendRealm(openSocialData()));
  insertAllData([hua]);
  store.dispatch(deleteFriendData(hua.id, 1));
  await server.give(0, ok({ ...hua, is_friend: true }));
  expect(screen.getByText('送礼物')).toBeTruthy();
  expect(isFriend(hua.id)).toBe(false);
});

test('a quick answer to a friend request is taken, whatever the fresh record says', async () => {
  openSocialData();
  await openHua({ has_be_friend_req: true });
  await tap('通过好友申请');
  fireEvent.press(screen.getByText('成为好友'));
  await pass(10);
  expect(screen.queryByText('关注')).toBeNull();
  expect(isFriend(hua.id)).toBe(true);
});

test('a typed remark outlives a redraw, is checked, and goes again when it is refused', async () => {
  const { asked, toasts } = await openHua(
    { is_friend: true },
    {
      '/friend/remark/set': after(2000, refusal(1001, '含有敏感词')),
      '/props/badge/get_show_data': after(4000, ok([{}])),
    },
  );
  await choose('修改备注');
  type('输入该好友的备注名称', '花'.repeat(21));
  await tap('确认备注');
  type('输入该好友的备注名称', '  ');
  await tap('确认备注');
  type('输入该好友的备注名称', '老\n花');
  await tap('确认备注');
  expect(asked('/friend/remark/set')).toMatchObject([{ body: { friend_id: hua.id, remark: '老花' } }]);
  await pass(500);
  expect(screen.getByTestId('profile-title-bar')).toHaveTextContent(/老花/);
  await pass(2000);
  expect(screen.getByTestId('profile-title-bar')).not.toHaveTextContent(/老花/);
  expect(toasts()).toEqual(['备注名称最长为20个字符', '输入该好友的备注名称', '含有敏感词']);
});

test('a block that succeeds late closes this page, not the one on top', async () => {
  const { open, routes, toasts } = await openHua({}, { [`/block/add/${hua.id}`]: after(3000, ok()) });
  await choose('拉黑');
  await open('Setting');
  await pass(3000);
  expect(toasts()).toEqual(['拉黑成功']);
  expect(routes()).toEqual(['BottomTabScreen', 'Setting']);
});

test.each([
  ['{"result":true}', 0, '设置封面失败'],
  ['no json', 0, '设置封面失败'],
  ['{"result":true,"file_url":"u"}', 1, '图片违规'],
])('after the upload answer %s and %i requests the old cover is back', async (answer, requests, toast) => {
  jest.spyOn(imagePicker, 'pick').mockResolvedValue({ path: 'file:new', width: 750, height: 500 });
  const host = installHost({
    uploadImageToQiNiu: (_path, _timeout, done) => void setTimeout(() => done(null, answer), 500),
  });
  const own = { image: 'https://old' };
  const replies = {
    '/user/info': ok({ ...ming, ...own }),
    '/user/profile/change_bg_img': refusal(1001, '图片违规'),
  };
  const { open, asked, toasts } = await openProfileScreens(replies, own, host);
  await open('PersonalInfo', { userId: ming.id });
  const cover = () => JSON.stringify(screen.getByTestId('profile-cover').props.source);

  fireEvent.press(screen.getByLabelText('更换封面'));
  await tap('从相册选择');
  expect(cover()).toContain('https://old');
  await pass(400);
  expect(cover()).toContain('file:new');
  await pass(600);
  expect(cover()).toContain('https://old');
  expect(asked('/user/profile/change_bg_img')).toHaveLength(requests);
  expect(toasts()).toEqual([toast]);
});

test('the pet follows its page, and goes when it is put away', async () => {
  const { open, host } = await openHua(
    { pet: { id: 'p' } },
    { '/pet/opt/info': ok({ _id: 'p', type: 'pet_egg_cat' }) },
  );
  await open('Setting');
  await leavePage();
  expect(host.sent('ACTION_PERSON_INFO_RESUME').map(({ status }) => status)).toEqual([0, 1]);
  act(() => raiseAppEvent('ACTION_UPDATE_PETINFO', { petId: 'other', type: 'unexport' }));
  expect(screen.getByTestId('float-pet')).toBeTruthy();
  act(() => raiseAppEvent('ACTION_UPDATE_PETINFO', { petId: 'p', type: 'unexport' }));
  expect(screen.queryByTestId('float-pet')).toBeNull();
});

test.each([
  [
    'audio',
    '进入房间',
    { room_id: '8', room_type: 'audio', where: 'profile', enter_room_from: 'profile跟房' },
  ],
  ['pair', '进入游戏大厅', { room_id: '8', room_type: 'pair', where: 'profile' }],
  ['game_jumps', '进入游戏大厅', { room_id: '', room_type: 'pair' }],
])('a friend in a room of the type %s is followed by "%s"', async (level, label, params) => {
  const { host } = await openHua({ is_friend: true, room_status: { level, room_id: '8' } });
  await tap(label);
  expect(host.sent('enterRoom')).toEqual([{ room_password: '', ...params }]);
});

describe('gifts', () => {
  const CARDS = '/special_record/birthday_card/receive_list';
  const gifts = (count: number) =>
    Array.from({ length: count }, (_, type) => ({ type, gift_name: `礼物${type}` }));
  const tabs = (...kinds: number[]) => kinds.map((cat_type) => ({ cat_type, enabled: true }));
  const cells = () => screen.queryAllByTestId('received-gift').length;
  /** Sections and gift cells ask for the colours of their mode when they draw. */
  const watchDrawings = () => jest.spyOn(look, 'lookOf').mockClear();
  const place = (y: number) => ({
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 800 }, contentSize: { height: 3000 } },
  });
  const flingTo = async (y: number) => {
    fireEvent(screen.getByTestId('profile-scroll'), 'momentumScrollEnd', place(y));
    await pass();
  };

  test('they wait for the manifest, grow at the end of the page, and end in the birthday cards', async () => {
    const { store, asked, host } = await openHua(
      { gift: gifts(75), gift_cat_meta: tabs(1) },
      { [CARDS]: ok({ list: [{ name: '贺卡' }] }) },
    );
    expect(host.sent('ACTION_GET_APP_SUPPORT_GIFTS')).toHaveLength(1);
    act(() => void store.dispatch(updateGiftManifest(gifts(75))));
    expect(screen.queryByText(/多增加好友互动/)).toBeNull();
    await pass(1000);
    await flingTo(2100);
    const counts = [cells()];
    for (let fling = 0; fling < 4; fling++) {
      await flingTo(2200);
      counts.push(cells());
    }
    expect(counts).toEqual([20, 70, 75, 76, 76]);
    expect(asked(CARDS)).toHaveLength(1);
  });

  test.each([[[1]], [[11]], [[]]])(
    'with the tabs %j, none are said to be missing before the manifest has come',
    async (kinds) => {
      const gift = gifts(2).map((each) => ({ ...each, cat_type: kinds[0] }));
      const { store } = await openHua({ gift, gift_cat_meta: tabs(...kinds) });
      const saysNone = () => screen.queryByText(/多增加好友互动|任何特殊礼物/) !== null;
      await pass(2000);
      expect(saysNone()).toBe(false);
      act(() => void store.dispatch(updateGiftManifest([{ type: 'another' }])));
      expect(saysNone()).toBe(true);
    },
  );

  test('the first twenty are revealed while another tab is shown, wherever their own stands', async () => {
    const { store } = await openHua({ gift: gifts(30), gift_cat_meta: tabs(4, 1) });
    act(() => void store.dispatch(updateGiftManifest(gifts(30))));
    await pass(1000);
    expect(screen.getByText('还没有获得勋章')).toBeTruthy();
    await flingTo(2200);
    await tap('经典礼物');
    await pass(100);
    expect(cells()).toBe(20);
  });

  test('a profile with 500 gifts opens with no more drawing than one with 20', async () => {
    let count = 0;
    const { store, open } = await openProfileScreens({
      '/user/info': () => ok({ ...hua, gift: gifts(count), gift_cat_meta: tabs(1) }),
    });
    act(() => void store.dispatch(updateGiftManifest(gifts(500))));
    const drawings = watchDrawings();
    const drawn: number[] = [];
    for (count of [20, 500]) {
      drawings.mockClear();
      await open('PersonalInfo', { userId: hua.id });
      await pass(2000);
      drawn.push(drawings.mock.calls.length);
      await leavePage();
    }
    expect(drawn[0]).toBeGreaterThan(20);
    expect(drawn[1]).toBe(drawn[0]);
  });

  test('scrolling draws nothing, and more gifts draw only their own cells', async () => {
    const { store } = await openHua({ gift: gifts(30), gift_cat_meta: tabs(1) });
    act(() => void store.dispatch(updateGiftManifest(gifts(30))));
    await pass(2000);
    const scroll = async () => {
      for (const y of [100, 200, 900]) fireEvent.scroll(screen.getByTestId('profile-scroll'), place(y));
      await pass(500);
    };
    expect(await elementsDrawnBy(scroll)).toBe(0);

    const drawings = watchDrawings();
    expect(await elementsDrawnBy(() => flingTo(2200))).toBeGreaterThan(0);
    expect(drawings.mock.calls.length).toBeGreaterThanOrEqual(10);
    expect(drawings.mock.calls.length).toBeLessThan(15);
  });
});
