import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ONE_PIXEL_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';

interface MeSeparatorProps {
  /** A hairline between rows, not a band between sections. */
  isLine?: boolean;
  /** Of the hairline. */
  style?: StyleProp<ViewStyle>;
  /** Of the band. */
  separatorStyle?: StyleProp<ViewStyle>;
}

export function MeSeparator({ isLine = false, style, separatorStyle }: MeSeparatorProps) {
  return <View style={isLine ? [styles.line, style] : [styles.band, separatorStyle]} />;
}

const styles = StyleSheet.create({
  line: { height: ONE_PIXEL_HEIGHT, margin: ONE_PIXEL_HEIGHT, backgroundColor: '#e1dfe4' },
  band: {
    width: WINDOW_WIDTH,
    height: 8,
    backgroundColor: '#f2f2f2',
    borderTopWidth: ONE_PIXEL_HEIGHT,
    borderTopColor: '#e1dfe4',
  },
});
