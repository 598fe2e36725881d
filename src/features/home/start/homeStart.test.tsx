import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { DAY } from '@/constants/time';
import { NavigationManager } from '@/core/routing/linkRouter';
import { DB } from '@/core/storage';
import {
  changeRNViewAppearStatus,
  showTokenCancellation,
  showUserBack,
  updateLoginType,
} from '@/core/store/state/appActions';
import { updateTourist } from '@/socialData/state/userActions';
import { ming, ok, setPlatform } from '@/testing';
import { openHome } from '@/testing/home';
import { pass } from '@/testing/screens';
import { madeAccount } from '../state/passwordPrompt';

const SQUARE = '/feed/list/newest_with_pic_or_audio';
const ROOMS = '/room/audio_room_at_main_screen';
const FRIENDS = '/friend/statuslist/2,3,1';
const MAKE_PASSWORD = '/ex_login_no_pw/set_pw';

beforeEach(async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await AsyncStorage.clear();
  NavigationManager.resetInitStatus();
});
afterEach(() => jest.useRealTimers());

describe('loading', () => {
  test.each([
    { style: 'classic', query: '', announcements: 1, friendsAtReturn: 2 },
    { style: 'tabbed', query: '', announcements: 1, friendsAtReturn: 2 },
    { style: 'menu', query: '?audioCount=4', announcements: 0, friendsAtReturn: 1 },
  ] as const)(
    'the $style home loads once, and again only after a minute away',
    async ({ style, ...expected }) => {
      const home = await openHome(style);
      expect(home.asked(ROOMS).map(({ url }) => new URL(url).search)).toEqual([expected.query]);
      expect(home.asked('/announcement/list')).toHaveLength(expected.announcements);
      expect(home.asked('/recommend/operator/getRecommendUserInfo')).toHaveLength(1);

      await home.tab('Square');
      await pass(60_000);
      await home.tab('Home');
      expect(home.asked(SQUARE)).toHaveLength(1);
      expect(home.asked(FRIENDS)).toHaveLength(expected.friendsAtReturn);

      await home.tab('Square');
      await pass(1);
      await home.tab('Home');
      expect([SQUARE, ROOMS, '/notify/list'].map((path) => home.asked(path).length)).toEqual([2, 2, 2]);
      expect(home.asked(FRIENDS)).toHaveLength(expected.friendsAtReturn + 1);
    },
  );

  test('a return does not bring back a task button that has gone', async () => {
    const home = await openHome('menu', { answers: { '/activity/operator': { status: true } } });
    expect(screen.getByText('回归奖励')).toBeTruthy();
    await home.run(() => home.store.dispatch(showUserBack(0)));
    await home.tab('Square');
    await home.tab('Home');
    expect(screen.queryByText('回归奖励')).toBeNull();
  });

  test("a tourist who signs in gets the account's data, and keeps the server's room types", async () => {
    const home = await openHome('classic', {
      isTourist: true,
      answers: { '/wolf/display/data': { zuvovere_room_types: [], zuvovere_list: [] } },
    });
    expect(home.asked(FRIENDS)).toEqual([]);
    expect(home.store.getState().zuvovereReducer.wolfDataUpdateSuccess).toBe(true);
    await home.run(() => home.store.dispatch(updateTourist(false)), 1000);
    expect(home.asked(FRIENDS)).toHaveLength(1);
    expect(home.store.actions.filter(({ type }) => type === actionType.INIT_ZUVOVERE_DATA)).toHaveLength(1);
  });

  test.each([
    { stays: true, rooms: 1 },
    { stays: false, rooms: 0 },
  ])('a waiting link runs after a second, if the home is still there ($stays)', async ({ stays, rooms }) => {
    const home = await openHome('menu');
    await home.run(() =>
      NavigationManager.navigationTool(1, 'action=enterRoom&room_id=7', home.store.dispatch),
    );
    expect(home.host.sent('enterRoom')).toEqual([]);
    if (!stays) home.unmount();
    await pass(1000);
    expect(home.host.sent('enterRoom')).toHaveLength(rooms);
  });

  test('the system message shows as often as it asks for, over several starts', async () => {
    const shown = [];
    for (let starts = 0; starts < 3; starts++) {
      const home = await openHome('classic', {
        answers: { '/game/warning': { id: 7, text: '今晚维护', time: 2 } },
      });
      shown.push(home.toasts());
      home.unmount();
    }
    expect(shown).toEqual([['今晚维护'], ['今晚维护'], []]);
  });

  test('an account without an e-mail address gets the prompts that are meant for the home', async () => {
    const bind_email_config = [{ type: 'shop' }, { type: 'home', is_force: true }];
    const { host } = await openHome('classic', { config: { bind_email_config } });
    expect(host.sent('ACTION_BIND_EMAIL')).toEqual([{ resetBind: false, type: 'home', is_force: true }]);
  });
});

describe('arriving', () => {
  test.each([
    ['classic', 3, 'MainMessage'],
    ['tabbed', 3, 'HomeGame'],
    ['menu', 9, 'Square'],
  ] as const)('a new user of the %s home with first_tab %i lands on %s', async (style, first_tab, tab) => {
    const home = await openHome(style, { user: { is_new_user: true }, config: { first_tab } });
    expect(home.top()?.name).toBe(tab);
  });

  test('a guide has the mark only while it shows, and leaves none behind', async () => {
    const home = await openHome('tabbed', { user: { is_new_user: true } });
    expect(home.store.getState().app.currentModal).toBe('');
    await home.tab('Home');
    expect(home.store.getState().app.currentModal).toBe('AppNewStyleGuide');
    home.unmount();
    expect(home.store.getState().app.currentModal).toBe('');
  });

  test('a tourist is asked to agree at the first start only, and signed out for a no', async () => {
    const first = await openHome('classic', { isTourist: true, config: { first_tab: 1 } });
    expect(first.top()?.name).toBe('Square');
    await first.tap('不同意并退出');
    expect(first.reports('reject_user_agreement')).toEqual([{}]);
    const told = first.host.messages.map(({ action }) => action);
    expect(told.lastIndexOf('ACTION_REPORT_EVENT')).toBeLessThan(told.indexOf('ACTION_LOGIN_OUT'));
    expect(first.top()?.name).toBe('Splash');
    first.unmount();

    await openHome('classic', { isTourist: true });
    expect(screen.queryByText('不同意并退出')).toBeNull();
  });
});

describe('an account without a password', () => {
  const lacking = (loginType: string, age = 0) => ({
    user: { has_pwd: false, reg_time: Date.now() - age },
    actions: [updateLoginType({ loginType })],
    answers: { [MAKE_PASSWORD]: { uid: 100001, new_pw: 'made4you' } },
  });

  test.each([
    ['phone_login', 3 * DAY - 1000, false],
    ['phone_login', 3 * DAY, true],
    ['apple_id_login', 9 * DAY, false],
    ['facebook_login', 0, true],
  ])('%s, %i ms old: prompt %s', async (loginType, age, isAsked) => {
    const { store } = await openHome('menu', lacking(loginType, age));
    expect(store.getState().app.setPasswordVisible).toBe(isAsked);
  });

  test('a new user who is sent on to another tab sees the made password there', async () => {
    const { user, ...account } = lacking('facebook_login');
    const home = await openHome('menu', { ...account, user: { ...user, is_new_user: true } });
    expect(home.top()?.name).toBe('Square');
    screen.getByText(/made4you/);
  });

  test('the prompt makes way for the notice of an expired sign-in', async () => {
    const home = await openHome('menu', lacking('facebook_login'));
    await home.run(() => home.store.dispatch(showTokenCancellation()), 400);
    expect(screen.queryByText(/made4you/)).toBeNull();
    expect(home.store.getState().app.currentModal).toBe('');
  });

  test('no password is made over one that was set on another device', async () => {
    const home = await openHome('menu', {
      ...lacking('facebook_login'),
      answers: { '/user/info': { ...ming, has_pwd: true } },
    });
    expect(home.asked(MAKE_PASSWORD)).toEqual([]);
  });

  test('a made password is out of reach after the sign-out', async () => {
    const home = await openHome('menu', lacking('facebook_login'));
    home.unmount();
    expect(madeAccount()).toMatchObject({ new_pw: 'made4you' });
    home.store.dispatch({ type: actionType.USER_LOGOUT });
    expect(madeAccount()).toBeUndefined();
  });

  test('waits for the guide of the tabbed home', async () => {
    const home = await openHome('tabbed', lacking('phone_login', 4 * DAY));
    for (let step = 0; step < 3; step++) {
      expect(home.store.getState().app.setPasswordVisible).toBe(false);
      await home.tap('我知道了');
    }
    await pass(1000);
    expect(home.store.getState().app).toMatchObject({
      setPasswordVisible: true,
      currentModal: 'SetPasswordModal',
    });
    expect(await DB.get(storageKeys.ON_FINISH_GUIDE_STYLE)).toEqual({ finished: true });
  });

  test.each([0, 300])(
    'a password made in %i ms outlives a change of the home style, outside the store',
    async (delay) => {
      const answer = () =>
        new Promise<ReturnType<typeof ok>>((done) =>
          setTimeout(done, delay, ok({ uid: 100001, new_pw: 'made4you' })),
        );
      const home = await openHome('menu', {
        ...lacking('facebook_login'),
        replies: { [MAKE_PASSWORD]: answer },
      });
      await pass(100);
      await home.restyle('classic');
      await pass(1000);
      expect(screen.getByText(/made4you/)).toBeTruthy();
      expect(home.asked(MAKE_PASSWORD)).toHaveLength(1);
      expect(JSON.stringify(home.store.actions)).not.toContain('made4you');

      // Right after a module's tap, whose guard must not swallow the prompt's end.
      await home.tap('谁是卧底');
      await home.tap('修改密码', 0);
      expect(home.store.getState().app).toMatchObject({ setPasswordVisible: false, currentModal: '' });
    },
  );
});

test('the host hears when the pet goes out of view and comes back', async () => {
  const home = await openHome('classic', {
    user: { pet: { id: 'p1' } },
    answers: { '/pet/opt/info': { _id: 'p1', type: 'pet_egg_cat' } },
  });
  await home.tap('宠物');
  await home.tab('Square');
  await home.run(() => home.store.dispatch(changeRNViewAppearStatus(false)));
  await home.run(() => home.store.dispatch(changeRNViewAppearStatus(true)));
  await home.tab('Home');
  await home.run(() => home.store.dispatch(changeRNViewAppearStatus(false)));

  const containerId = `Home-${ming.id}`;
  expect(home.host.sent('ACTION_ONCLICK_PET')).toEqual([{ containerId, petId: 'p1' }]);
  expect(home.host.sent('ACTION_PERSON_INFO_RESUME')).toEqual(
    [0, 1, 0].map((status) => ({ containerId, status })),
  );
});
