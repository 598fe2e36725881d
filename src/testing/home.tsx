import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { jumpToTab } from '@/core/routing/navigation';
import { navigationRef, pop } from '@/core/routing/navigationService';
import { type TabRow, tabRoutes } from '@/core/routing/tabRoutes';
import { Provider } from '@/core/store/connect';
import type { AppDispatch } from '@/core/store/types';
import { HomePrompts } from '@/features/home/start/HomePrompts';
import { screens } from '@/shell/navigation/screens';
import { tabScreens } from '@/shell/navigation/tabScreens';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { installHost } from './host';
import { type HttpReply, installHttp, ok } from './http';
import { pass } from './screens';
import type { TestAction } from './store';
import { createTestStore } from './store';
import { ming } from './users';

const tabSets = { classic: tabRoutes.routesV1, tabbed: tabRoutes.routesV2, menu: tabRoutes.routesV3 };

interface Surroundings {
  /** Laid over 小明's record. */
  user?: object;
  isTourist?: boolean;
  /** The server's configuration. */
  config?: object;
  /** The `data` of the service's answers by path; what they lack is answered without any. */
  answers?: Record<string, unknown>;
  /** Whole answers by path, for refusals and delays. */
  replies?: Record<string, () => HttpReply | Promise<HttpReply>>;
  /** What has reached the store before the home opens. */
  actions?: readonly TestAction[];
}

/**
 * Fills every route that isn't under test, and replaces the tab bar, so tabs are changed through
 * `tab` and not by a press.
 */
const Blank = () => null;
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

/**
 * The key makes a new style mount the prompts and tabs afresh instead of updating the old ones.
 * Only tabs whose name starts with "Home" get their real component.
 */
function Tabs({ style }: { style: keyof typeof tabSets }) {
  return (
    <HomePrompts key={style}>
      <Tab.Navigator tabBar={Blank} screenOptions={{ headerShown: false }}>
        {tabSets[style].map(({ name, component }) => (
          <Tab.Screen
            key={name}
            name={name}
            getComponent={name.startsWith('Home') ? tabScreens[component] : () => Blank}
          />
        ))}
      </Tab.Navigator>
    </HomePrompts>
  );
}

/** A real home in its tabs, among blank screens, on the real store. Needs fake timers. */
export async function openHome(style: keyof typeof tabSets, surroundings: Surroundings = {}) {
  const { isTourist = false, config = {}, replies = {}, actions = [] } = surroundings;
  // The token comes last, so `surroundings.user` can change any other field but not this one.
  const user = { ...ming, has_pwd: true, ...surroundings.user, token: { access_token: ming.token } };
  const answers: Record<string, unknown> = { '/user/info': user, ...surroundings.answers };
  const host = installHost();
  const requests = installHttp(({ url }) => {
    const { pathname } = new URL(url);
    // A whole reply wins over plain data for the same path. Both tables are read at each request,
    // so a test may change the `replies` or `answers` it passed in, though `answers` is copied
    // here and only its nested objects stay shared.
    return replies[pathname]?.() ?? ok(answers[pathname] ?? null);
  });
  const store = createTestStore({}, [apiMiddleware]);
  const dispatch = store.dispatch as AppDispatch;
  // Configuration first, then the user, then the test's own actions, which can therefore override
  // what the first two have set.
  dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, code: 1000, data: config });
  dispatch(userInfo(user, isTourist));
  dispatch(updateTourist(isTourist));
  for (const action of actions) store.dispatch(action);

  // Takes the style as an argument so that `restyle` can render the same tree again: store and
  // navigation container stay, and only the tabs are replaced.
  const app = (shown: typeof style) => (
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="BottomTabScreen">{() => <Tabs style={shown} />}</Stack.Screen>
          {Object.keys(screens).map((name) => (
            <Stack.Screen key={name} name={name} component={Blank} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
  const { rerender, unmount } = render(app(style));
  await pass();

  // The step's result is dropped, so a promise it returns is not awaited; its effects show only as
  // far as `pass` lets them finish.
  const run = async (step: () => unknown, wait = 0) => {
    act(() => void step());
    await pass(wait);
  };
  return {
    store,
    host,
    requests,
    unmount,
    run,
    /** As when the server names another home style. */
    restyle: (next: typeof style) => run(() => rerender(app(next))),
    tab: (name: TabRow['name']) => run(() => jumpToTab(name)),
    back: () => run(pop),
    /** A tap on what has this label or text, after every guard's time. */
    async tap(words: string, wait = 2000) {
      // The wait comes before the press, so a guard against quick repeated taps doesn't swallow
      // it; pass a smaller `wait` to test such a guard.
      await pass(wait);
      // A label wins over a text, and the first of several equal labels is pressed. Without a
      // label, the text must occur exactly once, or getByText throws.
      fireEvent.press(screen.queryAllByLabelText(words)[0] ?? screen.getByText(words));
      await pass();
    },
    /** The screen or tab on top. */
    top: () => navigationRef.current?.getCurrentRoute(),
    // Compares the path alone, so requests that differ only in their query are all included.
    asked: (path: string) => requests.filter(({ url }) => new URL(url).pathname === path),
    toasts: host.toasts,
    /** The properties of each report of this event. */
    reports: (name: string) =>
      host
        .sent('ACTION_REPORT_EVENT')
        .flatMap(({ event, properties }) => (event === name ? [properties] : [])),
  };
}
