import { act, render } from '@testing-library/react-native';
import { Provider } from '@/core/store/connect';
import { setAppStyle } from '@/core/store/state/appActions';
import { openLocalData } from '@/features/login/state/signInSteps';
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, installHost, installHttp, ming } from '@/testing';
import { App } from './App';

const draws = { screens: 0, overlays: 0 };
jest.mock('@/core/platform/network', () => ({ onNetworkChange: () => () => {} }));
jest.mock('@/shell/navigation/AppNavigator', () => ({
  AppNavigator: () => {
    draws.screens += 1;
    return null;
  },
}));
jest.mock('./overlays', () => ({
  Overlays: () => {
    draws.overlays += 1;
    return null;
  },
}));

beforeAll(() => jest.useFakeTimers());

test('a chat message draws neither the root nor the screens again, another home style only the screens', async () => {
  installHttp(() => ({ json: { code: 1001 } }));
  const host = installHost();
  const store = createTestStore();
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  );
  await act(async () => {
    const user = { ...ming, token: { access_token: ming.token } };
    store.dispatch(userInfo(user, true));
    store.dispatch(openLocalData(user));
  });
  const before = { ...draws };
  act(() => host.emit('EVENT_CHAT', { MSG_TYPE: 'SINGLE', CONVERSATION_ID: 'c', CHAT_MESSAGE: '在吗' }));
  expect(store.getState().chatReducer.messageNumber).toBe(1);
  expect(draws).toEqual(before);
  act(() => void store.dispatch(setAppStyle({ style: 'appStyleV1' })));
  expect(draws).toEqual({ ...before, screens: before.screens + 1 });
});
