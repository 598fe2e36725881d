/*
 * Checks how `windowFrame` joins the window's height with the insets, by faking both sources that
 * it reads. Each row is another way for a host to place the app on the same screen.
 */
import { Dimensions } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';
import { windowFrame } from './windowFrame';

let mockMetrics: Metrics;
// A getter, so that each row's metrics count although the module was imported before they were
// set.
jest.mock('react-native-safe-area-context', () => ({
  get initialWindowMetrics() {
    return mockMetrics;
  },
}));

// A screen of 800 points with a status bar of 24 and a navigation bar of 48.
test.each([
  ['reaches under both bars', { window: 800, y: 0, height: 800 }, { height: 800, bottom: 48 }],
  ['does so before Android 15', { window: 728, y: 0, height: 800 }, { height: 800, bottom: 48 }],
  ['ends above the navigation bar', { window: 752, y: 24, height: 728 }, { height: 752, bottom: 0 }],
  ['has the lower half of the screen', { window: 400, y: 0, height: 400 }, { height: 400, bottom: 48 }],
])('a host that %s', (_, { window, y, height }, expected) => {
  jest.spyOn(Dimensions, 'get').mockImplementation((of) => ({
    width: 360,
    height: of === 'screen' ? 800 : window,
    scale: 3,
    fontScale: 1,
  }));
  mockMetrics = {
    frame: { x: 0, y, width: 360, height },
    insets: { top: 24, bottom: 48, left: 0, right: 0 },
  };
  // Third row: 800 - 48 - (24 + 728) is 0, so the bottom inset goes. Fourth row: 800 - 48 - 400 is
  // 352, so it stays.
  expect(windowFrame()).toEqual({ top: 24, ...expected });
});
