import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { dangerouslyGetState, navigateByLink, navigationRef } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import type { AppThunk, RootState } from '@/core/store/types';
import { type Page as Route, type ScreenLoader, screens } from '@/shell/navigation/screens';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { installHost, type RecordingHost } from './host';
import { type HttpCall, type HttpReply, installHttp, ok } from './http';
import { createTestStore, type TestStore } from './store';
import type { ming } from './users';

interface Surroundings {
  /** Routes whose screens are real; every other one is blank. */
  real: readonly Route[];
  /** What is open at the start, the lowest first. */
  stack?: readonly (Route | 'BottomTabScreen')[];
  reply?: (call: HttpCall) => HttpReply | Promise<HttpReply>;
  host?: RecordingHost;
  state?: Partial<RootState>;
  /** Is drawn in place of the bottom tabs. */
  tab?: ScreenLoader;
  /** Runs before anything is drawn. */
  prepare?: (store: TestStore) => void;
}

// The first screen of a file loads much of the app, within its test: slow on a busy machine.
jest.setTimeout(60_000);

const Blank = () => null;
const Stack = createStackNavigator();

/** Time that passes, with everything that is due in it. */
export const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/** An answer that waits until the test gives it; `give` takes the requests in their order. */
export function heldAnswers() {
  const waiting: ((reply: HttpReply) => void)[] = [];
  return {
    answer: () => new Promise<HttpReply>((resolve) => waiting.push(resolve)),
    async give(request: number, reply: HttpReply = ok()) {
      waiting[request]?.(reply);
      await pass();
    },
  };
}

export const signIn =
  (user: typeof ming, isTourist = false): AppThunk =>
  (dispatch) => {
    dispatch(userInfo({ ...user, token: { access_token: user.token } }, true));
    dispatch(updateTourist(isTourist));
  };

let opened = 0;

/** Runs screens in a real navigator and store, against a server that answers with `reply`. Needs fake timers. */
export async function openScreens({
  real,
  stack = ['Splash'],
  reply,
  host = installHost(),
  state,
  tab = () => Blank,
  prepare,
}: Surroundings) {
  // The guard against double taps still knows those of the test before.
  opened += 1;
  jest.setSystemTime(Date.now() + opened * 60_000);
  const requests = installHttp(reply ?? (() => ({ json: { code: 1000, data: {} } })));
  const store = createTestStore(state, [apiMiddleware]);
  prepare?.(store);
  const isReal = (name: string) => (real as readonly string[]).includes(name);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator
          initialRouteName={stack[0]}
          screenOptions={{ headerShown: false, animation: 'none' }}
        >
          <Stack.Screen name="BottomTabScreen" getComponent={tab} />
          {Object.entries<ScreenLoader>(screens).map(([name, load]) => (
            <Stack.Screen key={name} name={name} getComponent={isReal(name) ? load : () => Blank} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass();
  const open = async (name: Route, params?: object) => {
    act(() => navigateByLink(name, params));
    await pass();
  };
  for (const name of stack.slice(1)) await open(name as Route);
  return {
    store,
    host,
    open,
    /** The requests to this path. */
    asked: (path: string) => requests.filter(({ url }) => new URL(url).pathname === path),
    routes: () => dangerouslyGetState()?.routes.map(({ name }) => name),
    toasts: host.toasts,
  };
}

/** A tap, after the time in which the app drops a second one. */
export async function tap(text: string): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByText(text));
  await pass();
}

/** `tap` on the button of a way to sign in. */
export async function tapLogin(type: string): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByTestId(`login-${type}`));
  await pass();
}

export function type(placeholder: string, text: string): void {
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
}
