/*
 * Starts a payment that the server refuses for a low balance, moves the user before the answer has
 * been handled, and counts what reaches the host. The recharge panel may open only for a user who
 * is still, or again, where the payment began, while the message appears in every case. Real
 * navigators are mounted on the shared `navigationRef`, so the moves go through the same functions
 * as in the app.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import { failPayment } from '@/core/api/failPayment';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import { installHost, type RecordingHost } from '@/testing';
import { madeUp, signedInStore } from '@/testing/requests';
import { pass } from '@/testing/screens';
import { callApi } from '../api/callApi';
import { jumpToTab } from './navigation';
import { navigateByLink, navigationRef, pop } from './navigationService';

jest.useFakeTimers();

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const Blank = () => null;
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Blank} />
    <Tab.Screen name="Me" component={Blank} />
  </Tab.Navigator>
);

let host: RecordingHost;
// Each case gets a new recording host and newly mounted navigators, so it starts on the Home tab
// with nothing sent.
beforeEach(() => {
  host = installHost();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="BottomTabScreen" component={Tabs} />
        <Stack.Screen name="Page" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

type Store = ReturnType<typeof signedInStore>;

test.each<[string, boolean, (store: Store) => void]>([
  ['stays', true, () => {}],
  [
    'looks at a page and returns',
    true,
    () => {
      // Popping uncovers the same route with its old key, so the user counts as not having left.
      navigateByLink('Page');
      pop();
    },
  ],
  ['opens a page', false, () => navigateByLink('Page')],
  ['goes to another tab', false, () => jumpToTab('Me')],
  ['opens a page of the host', false, ({ dispatch }) => dispatch(changeRNViewAppearStatus(false))],
])('a user who %s: the recharge panel opens is %s', async (_does, opens, move) => {
  // The order matters: the request goes out from Home, then the user moves, and only `pass` lets
  // the answer through.
  const store = signedInStore(() => ({ json: { code: BALANCE_TOO_LOW, message: '钻石不足' } }));
  store.dispatch(callApi(madeUp({ api: '/buy', success: () => {}, fail: failPayment })));
  act(() => move(store));
  await pass();
  expect(host.sent('SHOW_QUICK_RECHARGE')).toHaveLength(opens ? 1 : 0);
  expect(host.sent('ACTION_SHOW_NATIVE_TOAST')).toMatchObject([{ message: '钻石不足' }]);
});
