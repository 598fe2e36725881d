import { type AboutTarget, afterTap, isRevealed, untouched } from './hiddenSequence';

test.each<[AboutTarget[], boolean]>([
  [['line', 'facebook', 'icon'], true],
  [['email', 'line', 'facebook', 'icon'], true],
  [['line', 'facebook', 'icon', 'email', 'email'], true],
  [['facebook', 'line', 'icon'], false],
  [['email', 'email', 'email', 'line', 'facebook', 'icon'], false],
])('%j uncovers the row: %s', (taps, shows) => {
  expect(isRevealed(taps.reduce(afterTap, untouched))).toBe(shows);
});
