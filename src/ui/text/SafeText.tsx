import { Children, useMemo } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { textChildren } from '@/core/platform/textChildren';

/** Marks that stand above or below letters, and scripts that stack them. */
const tallRanges = [
  '\\u0300-\\u036f', // combining marks
  '\\u0483-\\u0489', // of Cyrillic
  '\\u0f00-\\u0fff', // Tibetan
  '\\u1780-\\u17ff', // Khmer
  '\\u1ab0-\\u1aff', // further combining marks
  '\\u1cd0-\\u1cff', // Vedic
  '\\u1dc0-\\u1dff', // further combining marks
  '\\u20d0-\\u20ff', // marks of symbols
  '\\ua840-\\ua87f', // Phags-pa
  '\\ua980-\\ua9df', // Javanese
];
const tallText = new RegExp(`[${tallRanges.join('')}]`);

const DEFAULT_FONT_SIZE = 14;

/** A text as users wrote it: Android cuts off high marks, so such texts get higher lines there, whatever their style. */
export function SafeText(props: TextProps) {
  const content = isIOS() ? '' : Children.toArray(textChildren(props.children)).join('');
  const isTall = useMemo(() => tallText.test(content), [content]);
  if (!isTall) return <Text {...props} />;

  const { fontSize = DEFAULT_FONT_SIZE, lineHeight = 0 } = StyleSheet.flatten(props.style) ?? {};
  const tall = { lineHeight: Math.max(lineHeight, Math.ceil(fontSize * 2)) };
  return <Text {...props} style={[props.style, styles.room, tall]} />;
}

const styles = StyleSheet.create({ room: { paddingVertical: 2 } });
