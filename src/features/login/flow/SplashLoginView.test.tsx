import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from '@/core/store/connect';
import { createTestStore, hua, installHost, setPlatform } from '@/testing';
import { defaultLoginButtons } from '../state/loginButtons';
import { LoginThirdParty } from './LoginThirdParty';
import { SplashLoginView, type SplashLoginViewProps } from './SplashLoginView';

const hint = '请先勾选同意后再进行登录';
const buttons = () => screen.queryAllByTestId(/^login-/).map(({ props }) => props.testID.slice(6));

function show(props: Partial<SplashLoginViewProps> = {}) {
  const store = createTestStore();
  const loginThirdParty = jest.fn();
  const view = () => (
    <Provider store={store}>
      <SplashLoginView
        thirdPartyList={store.getState().login.thirdPartyLogin}
        dispatch={store.dispatch}
        checkAgreement={() => {}}
        loginThirdParty={loginThirdParty}
        useraggrement
        {...props}
      />
    </Provider>
  );
  const { rerender } = render(view());
  // The host screen passes what the view has changed in the store.
  rerender(view());
  return loginThirdParty;
}

let day = 0;
beforeEach(() => {
  jest.useFakeTimers();
  day += 1;
  jest.setSystemTime(day * 86_400_000);
  installHost();
  setPlatform('android');
});
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const icons = ['phone_login', 'we_chat_login', 'line_login', 'google_login', 'qq_login'];

test.each([
  ['usually', {}, ['facebook_login', 'id_login', 'guest_login', ...icons]],
  ['without tourists', { disableGuestMode: true }, ['facebook_login', 'id_login', ...icons]],
  [
    'with a wide button of Huawei',
    { huaweiMode: 'large' },
    ['huawei_login', 'facebook_login', 'id_login', 'guest_login', ...icons],
  ],
  [
    'with an icon of Huawei',
    { huaweiMode: 'small' },
    ['facebook_login', 'id_login', 'guest_login', 'huawei_login', ...icons],
  ],
])('the ways to sign in on Android, %s', (_name, props, expected) => {
  show(props as Partial<SplashLoginViewProps>);
  expect(buttons()).toEqual(expected);
});

test('on an iPhone Apple has a wide button here and an icon on the other login pages', () => {
  setPlatform('ios');
  const version = jest.spyOn(Platform, 'Version', 'get').mockReturnValue('17.2');
  const thirdPartyList = defaultLoginButtons();
  show({ thirdPartyList });
  expect(buttons()).toEqual([
    ...['facebook_login', 'id_login', 'guest_login', 'apple_id_login'],
    ...['phone_login', 'line_login', 'google_login'],
  ]);
  render(
    <Provider store={createTestStore()}>
      <LoginThirdParty form="IDLogin" thirdPartyList={thirdPartyList} />
    </Provider>,
  );
  expect(buttons()).toEqual(['apple_id_login', 'facebook_login', 'line_login', 'google_login']);
  version.mockRestore();
});

test('without the agreement a tap only shows the hint, for three seconds', () => {
  const loginThirdParty = show({ useraggrement: false });
  fireEvent.press(screen.getByTestId('login-guest_login'));
  wait(2000);
  fireEvent.press(screen.getByTestId('login-phone_login'));
  expect(screen.getByText(hint)).toBeTruthy();
  wait(1000);
  expect(screen.queryByText(hint)).toBeNull();
  expect(loginThirdParty).not.toHaveBeenCalled();
});

test('of two quick taps on different ways the first counts', () => {
  const loginThirdParty = show();
  fireEvent.press(screen.getByTestId('login-guest_login'));
  wait(900);
  fireEvent.press(screen.getByTestId('login-phone_login'));
  expect(loginThirdParty.mock.calls).toEqual([['guest_login', {}]]);
});

const recent = { loginType: 'phone_login', phone: '+8861', id: hua.id, name: hua.name, account: true };

test.each([
  ['a remembered account', 'phone_login', recent, true],
  ['after a tourist', 'guest_login', recent, false],
  ['a record without an account', 'phone_login', { loginType: 'phone_login', account: true }, false],
])('one-tap login is offered: %s', (_name, loginType, historyAccount, isOffered) => {
  const loginThirdParty = show({ loginType, historyAccount });
  expect(screen.queryByText('一键登录') !== null).toBe(isOffered);
  if (!isOffered) {
    expect(screen.queryAllByText('最近登录')).toHaveLength(1);
    return;
  }
  fireEvent.press(screen.getByText('一键登录'));
  expect(loginThirdParty.mock.calls).toEqual([
    ['phone_login', { ...recent, type: 'phone_login', isHistoryAccount: true }],
  ]);
});
