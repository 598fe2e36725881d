/** From the first step before a screen is drawn to the day after. */

import { storageKeys } from '@/constants/storageKeys';
import { DAY } from '@/constants/time';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { DB, legacyStorage } from '@/core/storage';
import { checkNotifyAuthority } from '@/core/store/state/notifyAuthority';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import { musicPlayer, setMusicPlayer } from '@/features/square/shared/music';
import { Moment } from '@/features/square/state/records';
import { updatePlayMusicMomentInfo } from '@/features/square/state/squareMediaActions';
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, type HttpCall, hua, installHost, installHttp, ming, setPlatform } from '@/testing';
import { reportContinuedLogin } from './continuedLogin';
import { prepareRoot, startRoot } from './rootSteps';

let setConnected: (isConnected: boolean) => void = () => {};
jest.mock('@/core/platform/network', () => ({
  onNetworkChange: (listener: typeof setConnected) => {
    setConnected = listener;
    return () => {
      setConnected = () => {};
    };
  },
}));

const settled = () => jest.advanceTimersByTimeAsync(50);

let requests: HttpCall[];
let answers: { [path: string]: unknown };
const asked = (path: string) => requests.filter(({ url }) => url.includes(path)).length;

beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
  answers = {};
  requests = installHttp(({ url }) => {
    const path = Object.keys(answers).find((part) => url.includes(part));
    return { json: { code: path ? 1000 : 1001, data: path && answers[path] } };
  });
});
afterEach(() => jest.useRealTimers());

test('the app starts offline with what the device kept, and loads its configuration once it is online', async () => {
  await DB.put(storageKeys.APP_UI_STYLE, { style: 'appStyleV2' });
  await DB.put(storageKeys.LOGIN_ID_HISTORY, [['makes no sense']]);
  await DB.put(storageKeys.SWITCH_ROOM_STATUS, { status: false });
  await DB.put(storageKeys.WELCOME_EFFECT_STATUS, {});
  await DB.put(storageKeys.PLAYER_FAVORITES_HINT, 'true');
  await DB.put(storageKeys.SIGNED_ON_DEVICE_ID, '507199254740993123456789');
  const host = installHost();
  const store = createTestStore({}, [apiMiddleware]);
  const { getState } = store;
  prepareRoot(store);
  const end = startRoot(store);
  await settled();

  expect(getState().app).toMatchObject({ appHomeStyle: 'appStyleV2', isLocalAppHomeStyle: true });
  expect(getState().squareMedia.favoritesHintStatus).toBe(1);
  expect(getState().login.signedId).toBe('507199254740993123456789');
  expect(host.sent('ACTION_UPDATE_SWITCH_ROOM_STATUS')).toEqual([{ status: false }]);
  expect(host.sent('ACTION_UPDATE_WELCOME_EFFECT_STATUS')).toEqual([{ status: true }]);
  expect(host.sent('ACTION_UPDATE_JUDGE_SOUND')).toEqual([{ type: 'classic' }]);

  const loads = ['/hig/typeList', '/app/theme/config', '/config?platform', '/config/audio'];
  const counts = () => loads.map(asked);
  setConnected(false);
  await settled();
  expect([counts(), getState().net.isNetConnected]).toEqual([[0, 0, 0, 0], false]);
  for (const isConnected of [true, false, true]) setConnected(isConnected);
  await settled();
  expect([counts(), getState().net.isNetConnected]).toEqual([[1, 1, 1, 1], true]);

  const download = jest.spyOn(LauncherTool, 'on').mockReturnValue();
  const launch = { urls: [{ jump_to: 'action=feedback' }], defaultUrl: 'http://img/default.png' };
  answers = { '/config/launcherImg': launch };
  await jest.advanceTimersByTimeAsync(2000);
  expect(await DB.get(storageKeys.LAUNCHER_CONFIG)).toEqual(launch);
  expect(download.mock.calls.map(([{ uri }]) => uri)).toEqual(['http://img/default.png']);
  expect(host.calls.map(({ name }) => name)).toContain('reactNativeInitDone');

  end();
  host.push('ACTION_GLOBAL_SOCKET_DISCONNECT');
  expect(getState().app.lobalSocketConnection).toBe(true);
});

test.each([
  ['the same day', '2026-05-31T08:00', '2026-05-31T23:00', 0, ming.id],
  ['the next day, in a new month', '2026-05-31T23:00', '2026-06-01T01:00', 1, ming.id],
  ['a clock that had been set ahead', '2027-05-31T08:00', '2026-05-30T08:00', 1, ming.id],
  ['the same day, but another account', '2026-05-31T08:00', '2026-05-31T23:00', 1, hua.id],
  ['never before', undefined, '2026-05-31T08:00', 1, ming.id],
])('a visit counts once a day: %s', async (_when, last, now, reports, id) => {
  installHost();
  const store = createTestStore();
  answers = { '/task/do': {} };
  legacyStorage.saveLoginState(last ? JSON.stringify({ time: new Date(last).getTime(), ids: [id] }) : '');
  jest.setSystemTime(new Date(now));

  reportContinuedLogin(store);
  await settled();
  expect(asked('/task/do')).toBe(0);
  store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }, true));
  reportContinuedLogin(store);
  await settled();
  reportContinuedLogin(store);
  await settled();
  expect(asked('/task/do')).toBe(reports);
});

test.each([
  ['allowed', true, null, [true, false]],
  ['never reminded', false, null, [false, true]],
  ['closed 14 days ago, shown 16 days ago', false, { closeTime: 14, showModalTime: 16 }, [true, true]],
  ['closed 16 days ago, shown 14 days ago', false, { closeTime: 16, showModalTime: 14 }, [false, false]],
])('notifications: %s', async (_case, allowed, daysAgo, expected) => {
  installHost({ isNotifyEnabled: (answer) => answer(null, allowed) });
  const { dispatch, getState } = createTestStore();
  const record = daysAgo && {
    closeTime: Date.now() - daysAgo.closeTime * DAY,
    showModalTime: Date.now() - daysAgo.showModalTime * DAY,
  };
  await DB.put(storageKeys.NOTIFY_SETTINGS_DATA, record);
  checkNotifyAuthority(dispatch);
  await settled();
  const { authority, notifyModalVisible } = getState().configReducer;
  expect([authority.notify, notifyModalVisible]).toEqual(expected);
});

test('the player does what screens ask for, and lets go when the user enters a room', async () => {
  const host = installHost();
  const store = createTestStore();
  const end = startRoot(store);
  const player = { ...musicPlayer(), playMusic: jest.fn(), releaseAudio: jest.fn() };
  setMusicPlayer(player);
  const post = Moment({ _id: 'p1' });
  store.dispatch(updatePlayMusicMomentInfo(post));
  await settled();
  store.dispatch(updatePlayMusicMomentInfo(post));
  expect(player.playMusic.mock.calls).toEqual([[post], [post]]);
  host.push('ENTER_ROOM_SUCCESS');
  host.push('ACTION_SQUARE_VIDEO_STATUS', { visible: true });
  expect(player.releaseAudio).toHaveBeenCalledTimes(2);
  end();
});
