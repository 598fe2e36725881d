import { StyleSheet, Text } from 'react-native';
import type { MeasuredTextProps } from './measuredTextTypes';

/** Browsers report no lines, so the text stands on a single one and its box is measured. */
export function MeasuredText({ text, style, onMeasured }: MeasuredTextProps) {
  return (
    <Text
      aria-hidden
      style={[style, styles.hidden]}
      // Below another screen it has no box yet; it gets one when its screen shows.
      onLayout={({ nativeEvent: { layout } }) =>
        layout.height > 0 && onMeasured({ width: layout.width, height: layout.height })
      }
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    color: 'transparent',
    width: 'auto',
    maxWidth: 'none' as 'auto',
    // @ts-expect-error a style of browsers only
    whiteSpace: 'pre',
  },
});
