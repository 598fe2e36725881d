/*
 * Opens a page, a link's page and a bottom tab in turn, each right after a touch at (90, 300), and
 * checks that this spot stays covered for a while, so that a second tap can't land on what has
 * just appeared.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act } from '@testing-library/react-native';
import { openScreens, pass } from '@/testing/screens';
import { touchAt } from '@/testing/touches';
import { coveredPart } from '../utils/taps';
import { jumpToTab, push } from './navigation';
import { navigate } from './navigationService';

jest.useFakeTimers();

const Tab = createBottomTabNavigator();
const Blank = () => null;
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Blank} />
    <Tab.Screen name="Square" component={Blank} />
  </Tab.Navigator>
);

test.each<[string, () => void]>([
  ['a page', () => push('Setting')],
  ['the page of a link', () => navigate('GiftsRank')],
  ['another tab', () => jumpToTab('Square')],
])('the second tap of a double tap does not reach %s', async (_what, open) => {
  await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Tabs });
  touchAt(90, 300);
  act(open);
  await pass(300);
  expect(coveredPart()).toMatchObject({ x: 90, y: 300 });
  // The cover still lies there after 300 and must be gone by 300 + 200 = 500, or the user's next
  // deliberate tap would be lost.
  await pass(200);
  expect(coveredPart()).toBeUndefined();
});
