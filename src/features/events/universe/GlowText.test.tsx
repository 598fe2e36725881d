import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { GradientText } from '@/ui/text/GradientText';
import { GlowText } from './GlowText';

/** Widths in font sizes, as phones' bold fonts draw them. */
test.each([
  ['星🚀', 2.25],
  ['⭐✨', 2.5],
  ['❤️', 1.25],
  ['👨‍👩‍👧', 1.25],
  ['Mmm', 2.65],
])('%s has room, and no gap behind it', (text, needed) => {
  render(<GlowText text={text} size={100} />);
  const { width = 0, style } = screen.UNSAFE_getByType(GradientText).props;
  const room = width / (StyleSheet.flatten(style).fontSize ?? 0);
  expect(room).toBeGreaterThanOrEqual(needed);
  expect(room).toBeLessThan(needed + 0.5);
});
