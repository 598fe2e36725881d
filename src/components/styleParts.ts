import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const corner = /^border.*Radius$/;

/** The entries of a style that round its corners, for a layer that fills the same box. */
export function cornersOf(style: StyleProp<ViewStyle>): ViewStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  return Object.fromEntries(Object.entries(flat).filter(([name]) => corner.test(name)));
}
