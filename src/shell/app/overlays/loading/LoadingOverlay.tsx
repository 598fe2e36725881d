import {
  ActivityIndicator,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useMount } from '@/ui/hooks/useMount';

interface LoadingOverlayProps {
  /** Darkens what lies beneath. */
  withMask?: boolean;
  /** Taps do nothing; otherwise they call `touchFunc`. */
  disabledTouch?: boolean;
  touchFunc?: () => void;
  spinnerStyle?: StyleProp<ViewStyle>;
}

/** A spinner over its parent, which keeps all touches and the keyboard from it. */
export function LoadingOverlay(props: LoadingOverlayProps) {
  const { withMask = true, disabledTouch = false, touchFunc, spinnerStyle } = props;
  // Who typed on would lose it when the answer closes or empties the form.
  useMount(() => Keyboard.dismiss());
  return (
    <Pressable
      testID="loading-overlay"
      accessible={false}
      onPress={() => {
        if (!disabledTouch) touchFunc?.();
      }}
      style={[styles.cover, withMask && styles.mask]}
    >
      <ActivityIndicator animating size="large" color="white" style={[styles.spinner, spinnerStyle]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mask: { backgroundColor: '#00000055' },
  spinner: { width: 28, height: 28 },
});
