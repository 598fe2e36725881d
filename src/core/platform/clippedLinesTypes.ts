import type { TextProps } from 'react-native';

/** The properties of a `Text` that ends after so many lines, without an ellipsis. */
export type ClippedLines = (
  lines: number,
  lineHeight: number,
) => Pick<TextProps, 'numberOfLines' | 'ellipsizeMode' | 'style'>;
