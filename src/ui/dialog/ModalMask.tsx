import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ModalMaskProps {
  opacity: number | Animated.Value;
  /** What dims the window; without it the mask only catches taps. */
  style?: StyleProp<ViewStyle>;
  closable: boolean;
  onClose?: () => void;
  testID: string;
}

/** Lies between a dialog and the app, over the whole window. */
export function ModalMask({ opacity, style, closable, onClose, testID }: ModalMaskProps) {
  return (
    <Pressable
      testID={testID}
      accessible={false}
      style={StyleSheet.absoluteFill}
      onPress={() => {
        if (closable) onClose?.();
      }}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <View style={[StyleSheet.absoluteFill, style]} />
      </Animated.View>
    </Pressable>
  );
}
