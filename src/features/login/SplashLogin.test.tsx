import { fireEvent, screen } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { updateAggrement, updateShareToSquareData } from '@/core/store/state/appActions';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { type HttpReply, ming, onEmptyPhone } from '@/testing';
import { openScreens, pass, tapLogin } from '@/testing/screens';
import { createNewTourist } from './tourist';

const user = { ...ming, token: { access_token: ming.token } };
const share = { text: '一起玩' };

async function start(reply: HttpReply = { json: { code: 1000, data: user } }) {
  standInForHost({
    QQKit: {
      isInstalled: async () => true,
      login: async () => ({ access_token: 'q', expires_in: 1, oauth_consumer_key: 'k', openid: 'o' }),
    },
  });
  const opened = await openScreens({
    real: ['SplashLogin'],
    stack: ['BottomTabScreen'],
    reply: ({ url }) => (url.includes('/auth/qq') ? reply : { json: { code: 1000, data: {} } }),
  });
  const { store } = opened;
  store.dispatch(userInfo(createNewTourist(), true));
  store.dispatch(updateTourist(true));
  store.dispatch(updateAggrement(true));
  store.dispatch(updateShareToSquareData(share));
  return opened;
}

onEmptyPhone();

test('after the login the tourist is back where they were, and the waiting share goes on', async () => {
  const { open, routes, store } = await start();
  await open('MomentDetail');
  await open('SplashLogin');
  expect(store.getState().configReducer.resetAppUIConfig).toEqual({ resetApp: false });
  expect(screen.queryByTestId('login-guest_login')).toBeNull();
  await tapLogin('qq_login');
  expect(routes()).toEqual(['BottomTabScreen', 'MomentDetail', 'PushMoment']);
  expect(store.getState().userInfoReducer).toMatchObject({ data: user, isTourist: false });
  expect(store.getState().app.shareSquareData).toBeNull();
});

test('a page that the answer names is not closed with the login', async () => {
  const page = 'action=openRNPage&pageName=GiftPackage&needLogin=false';
  const { open, routes } = await start({ json: { code: 1000, data: { ...user, page } } });
  await open('SplashLogin');
  await tapLogin('qq_login');
  expect(routes()).toEqual(['BottomTabScreen', 'GiftPackage', 'PushMoment']);
});

test('a refused login is explained; closing the page drops the waiting share', async () => {
  const { open, routes, store, toasts } = await start({ json: { code: 1002, message: '需要手势密码' } });
  store.dispatch(touristLoginResetAppUI({ resetApp: false, currentPageKey: 'page' }));
  await open('SplashLogin');
  await tapLogin('qq_login');
  expect(toasts()).toEqual(['需要手势密码']);
  await pass(1001);
  fireEvent.press(screen.getByLabelText('关闭'));
  await pass(500);
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(store.getState().app.shareSquareData).toBeNull();
  expect(store.getState().configReducer.resetAppUIConfig).toEqual({
    resetApp: false,
    currentPageKey: 'page',
  });
});

test('opened without a network it says so once', async () => {
  const { open, toasts } = await openScreens({
    real: ['SplashLogin'],
    stack: ['BottomTabScreen'],
    reply: () => 'offline',
  });
  await open('SplashLogin');
  expect(toasts()).toEqual(['当前网络不可用，请联网后重试']);
});
