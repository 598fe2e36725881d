import { StyleSheet, Text } from 'react-native';
import type { MeasuredTextProps } from './measuredTextTypes';

/** An invisible text that tells how much room it needs. */
export function MeasuredText({ text, style, onMeasured }: MeasuredTextProps) {
  return (
    <Text
      accessible={false}
      importantForAccessibility="no"
      style={[style, styles.hidden]}
      onTextLayout={({ nativeEvent: { lines } }) =>
        onMeasured({
          width: lines.reduce((sum, line) => sum + line.width, 0),
          height: Math.max(0, ...lines.map((line) => line.height)),
        })
      }
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', color: 'transparent' } });
