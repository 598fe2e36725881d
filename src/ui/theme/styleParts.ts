import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const corner = /^border.*Radius$/;
const contentLayout =
  /^(padding.*|flexDirection|flexWrap|justifyContent|align(Items|Content)|gap|rowGap|columnGap|overflow)$/;

function pick(style: StyleProp<ViewStyle | ImageStyle>, names: RegExp): ViewStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  return Object.fromEntries(Object.entries(flat).filter(([name]) => names.test(name)));
}

/** The entries of a style that round its corners, for a layer that fills the same box. */
export const cornersOf = (style: StyleProp<ViewStyle | ImageStyle>): ViewStyle => pick(style, corner);

/** The entries that place what is inside, for a layer that holds the children of the same box. */
export const contentLayoutOf = (style: StyleProp<ViewStyle | ImageStyle>): ViewStyle =>
  pick(style, contentLayout);
