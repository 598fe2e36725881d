import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { dangerouslyGetState, navigate } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import { backPress, createTestStore, installHost, installHttp, setPlatform } from '@/testing';
import { App } from './App';

jest.mock('@/core/platform/network', () => ({ onNetworkChange: () => () => {} }));
jest.mock('./overlays', () => ({ Overlays: () => null }));
jest.mock('@/shell/navigation/screens', () => {
  const blank = () => () => null;
  return { screens: { Splash: blank, Setting: blank } };
});

test('the back button closes pages first; at the last one a second press within two seconds leaves the app', () => {
  jest.useFakeTimers();
  setPlatform('android');
  installHttp(() => ({ json: { code: 1001 } }));
  const host = installHost();
  const handlers: Array<Parameters<typeof BackHandler.addEventListener>[1]> = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, handler) => {
    handlers.push(handler);
    return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
  });
  /** As Android does it: who listened last is asked first. */
  const pressBack = () => {
    let isHandled: unknown = false;
    act(() => {
      isHandled = [...handlers].reverse().some((handler) => handler(backPress));
    });
    return isHandled;
  };
  const exits = () => host.calls.filter(({ name }) => name === 'exitApp').length;

  render(
    <Provider store={createTestStore()}>
      <App />
    </Provider>,
  );
  act(() => navigate('Setting'));
  expect([pressBack(), dangerouslyGetState()!.routes.length]).toEqual([true, 1]);

  expect([pressBack(), exits()]).toEqual([true, 0]);
  act(() => jest.advanceTimersByTime(2001));
  expect([pressBack(), exits()]).toEqual([true, 0]);
  // The clock is set back: a first press once more.
  jest.setSystemTime(Date.now() - 3_600_000);
  expect([pressBack(), exits()]).toEqual([true, 0]);
  act(() => jest.advanceTimersByTime(2000));
  expect([pressBack(), exits()]).toEqual([false, 1]);
  const toasts = host.toasts();
  expect(toasts.filter((message) => message === '再按一次退出应用')).toHaveLength(3);
});
