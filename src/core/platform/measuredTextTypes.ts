import type { StyleProp, TextStyle } from 'react-native';

export interface MeasuredTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** The width of all lines one after the other, and the height of the tallest. */
  onMeasured(size: { width: number; height: number }): void;
}
