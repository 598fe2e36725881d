/** The module reads the window when it is loaded, so each screen needs a fresh one. */
function screenOf(width: number, height: number, os = 'android'): typeof import('./screen') {
  jest.resetModules();
  const { Dimensions, Platform } = require('react-native') as typeof import('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 2 });
  Platform.OS = os as typeof Platform.OS;
  return require('./screen');
}

test('sizes follow the design of 750 by 1334', () => {
  const { scaleSizeW, scaleSize, setSpText, scaleSizeHIgnore } = screenOf(1080, 1920);
  expect(scaleSizeW(100)).toBeCloseTo(144);
  expect(scaleSize(100)).toBe(144);
  expect(setSpText(28)).toBeCloseTo(40.2998, 3);
  expect(scaleSizeHIgnore(1334)).toBe(1920);
});

test.each([
  ['ios', 375, 812, 50],
  ['android', 375, 812, 60.87],
  ['ios', 390, 844, 63.27],
])('height of 100 on %s at %d by %d', (os, width, height, expected) => {
  expect(screenOf(width, height, os).scaleSizeH(100)).toBeCloseTo(expected, 2);
});
