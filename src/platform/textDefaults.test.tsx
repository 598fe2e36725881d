/*
 * Renders one unstyled text and one with its own font after `setTextDefaults` has swapped the
 * component. Platform and swap come before `render`, because the replacement asks for the platform
 * while rendering and must already be in place by then.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { setPlatform } from '@/testing';
import { setTextDefaults } from './textDefaults';

test.each([
  ['android', ''],
  ['ios', undefined],
] as const)('on %s texts ignore the font size of the system; their own style wins', (platform, font) => {
  setPlatform(platform);
  setTextDefaults();
  render(
    <>
      <Text>plain</Text>
      <Text style={{ fontFamily: 'iconfont' }}>sign</Text>
    </>,
  );
  expect(screen.getByText('plain').props.allowFontScaling).toBe(false);
  const family = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)?.fontFamily;
  expect([family('plain'), family('sign')]).toEqual([font, 'iconfont']);
});
