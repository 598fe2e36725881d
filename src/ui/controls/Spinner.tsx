import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native';

/** Small and grey, in the middle of the box that it fills. Taps go through it. */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      size="small"
      color="#828182"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      {...props}
    />
  );
}
