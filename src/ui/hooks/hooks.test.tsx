import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { callOnce } from '@/core/api/callOnce';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { freeText, pathSegment, requireParam } from '@/core/api/queryText';
import { useIsRunning } from '@/core/api/useIsRunning';
import { askForText } from '@/core/host/askForText';
import { raiseHostEvent } from '@/core/platform/host';
import { dangerouslyGetState, navigateByLink, navigationRef, pop } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import { installHost } from '@/testing/host';
import { installHttp } from '@/testing/http';
import { madeUp } from '@/testing/requests';
import { pass } from '@/testing/screens';
import { createTestStore } from '@/testing/store';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useCloseSelf } from './useCloseSelf';
import { useControllerSwitch } from './useControllerSwitch';
import { useHostMessage } from './useHostMessage';
import { useOnRefocus } from './useOnRefocus';
import { usePolling } from './useScreenVisible';

jest.useFakeTimers();

const Stack = createStackNavigator();
const Blank = () => null;
const routes = () => dangerouslyGetState()?.routes.map(({ name }) => name);

/** Opens a screen that runs the hook, above a first one. */
async function openWith(useHook: () => void) {
  const store = createTestStore();
  // biome-ignore lint/correctness/noComponentHookFactories: made once for a test, never while drawing
  const Tried = () => {
    useHook();
    return null;
  };
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="First" component={Blank} />
          <Stack.Screen name="Tried" component={Tried} />
          <Stack.Screen name="Above" component={Blank} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await go(() => navigateByLink('Tried'));
  return store;
}

async function go(step: () => void) {
  act(step);
  await pass();
}

test('a poll rests under another screen, and only the return counts as a regained focus', async () => {
  const [tick, onRefocus] = [jest.fn(), jest.fn()];
  await openWith(() => {
    usePolling(tick, 1000);
    useOnRefocus(onRefocus);
  });
  await pass(2000);
  await go(() => navigateByLink('Above'));
  await pass(5000);
  expect([tick.mock.calls.length, onRefocus.mock.calls.length]).toEqual([2, 0]);

  await go(pop);
  await pass(1000);
  await go(pop);
  await pass(5000);
  expect([tick.mock.calls.length, onRefocus.mock.calls.length]).toEqual([3, 1]);
});

test('a screen closes itself from under another one, and nothing once it has gone', async () => {
  let close = () => {};
  await openWith(() => {
    close = useCloseSelf();
  });
  await go(() => navigateByLink('Above'));
  await go(close);
  expect(routes()).toEqual(['First', 'Above']);
  await go(close);
  expect(routes()).toEqual(['First', 'Above']);
});

test.each([
  ['when its dialog has gone, once', ['came', 'hold', 'draw', 'went', 'went'], 1],
  ['also after a choice that was quicker than a second opening', ['came', 'hold', 'came', 'draw', 'went'], 1],
  ['never when the dialog was removed while it closed', ['came', 'hold', 'draw', 'came', 'went'], 0],
])('a held action runs %s', (_, steps, times) => {
  const { result, rerender } = renderHook(useAfterClose);
  const { hold, onAnimationEnd } = result.current;
  const action = jest.fn();
  for (const step of steps) {
    if (step === 'hold') hold(action);
    else if (step === 'draw') rerender({});
    else onAnimationEnd(step === 'came');
    if (step !== 'went') expect(action).not.toHaveBeenCalled();
  }
  expect(action).toHaveBeenCalledTimes(times);
});

test('a target takes one request at a time, tells whether it runs, and takes another after a refusal', async () => {
  installHost();
  const requests = installHttp(() => ({ json: { code: 1004 } }));
  const store = createTestStore({}, [apiMiddleware]);
  const like = (id: string) =>
    store.dispatch(callOnce(`like:${id}`, madeUp({ api: '/like', success: () => {} })));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = () => renderHook(() => useIsRunning('like:a'), { wrapper }).result;
  const early = open();
  expect(early.current).toBe(false);
  act(() => expect([like('a'), like('a'), like('b')]).toEqual([true, false, true]));
  const late = open();
  expect([early.current, late.current]).toEqual([true, true]);
  await pass(100);
  expect([early.current, late.current]).toEqual([false, false]);
  expect(requests).toHaveLength(2);
  expect(like('a')).toBe(true);
});

test('a listener hears its own message and survives bad text', () => {
  const listener = jest.fn();
  renderHook(() => useHostMessage('LEAVE_AUDIO_ROOM', listener));
  const texts = ['{LEAVE_AUDIO_ROOM', undefined, '{"action":"x","params":"LEAVE_AUDIO_ROOM"}'];
  for (const Data of [...texts, '{"action":"LEAVE_AUDIO_ROOM"}'])
    raiseHostEvent('ReactNativeBridge', { Data });
  expect(listener.mock.calls).toEqual([[{}]]);
});

test.each([
  ['true', [{ operate: 'closeRN' }]],
  [undefined, []],
])('with switch_controller %s the host is handed back %j', (given, sent) => {
  const host = installHost();
  const { result, unmount } = renderHook(() => useControllerSwitch(given));
  result.current();
  unmount();
  jest.advanceTimersByTime(1000);
  expect(host.sent('ACTION_SWITCH_CONTROLLER')).toEqual(sent);
});

test('an unreadable answer of the text input is a toast', async () => {
  const host = installHost({ openMentionsTextInput: (_options, answer) => answer(null, '<html>') });
  const onText = jest.fn();
  askForText('评论', onText);
  await pass();
  expect(onText).not.toHaveBeenCalled();
  expect(host.sent('ACTION_SHOW_NATIVE_TOAST')).toMatchObject([{ message: '打开输入框失败' }]);
});

test('outside values change neither path nor query', () => {
  expect(['a-1_B', 60001, '../x', 'a?b', '', null].map(pathSegment)).toEqual([
    'a-1_B',
    '60001',
    null,
    null,
    null,
    null,
  ]);
  const query = new URLSearchParams(requireParam({ name: freeText('C++ 100% &😀\ud83d') }));
  expect(query.get('name')).toBe('C++ 100% &😀');
});
