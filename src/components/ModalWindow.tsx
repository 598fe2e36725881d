import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ModalWindowProps {
  /** No tap reaches the content: a second one on a dialog that is leaving would send or pay again. */
  isShut: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The whole window of a dialog. */
export function ModalWindow({ isShut, style, children }: ModalWindowProps) {
  return (
    <View
      pointerEvents={isShut ? 'box-only' : 'auto'}
      // A busy phone has aimed the second tap before it learns that the window is shut.
      onStartShouldSetResponderCapture={() => isShut}
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
      {/* In a browser "box-none" further down would let taps in again. */}
      {isShut ? <View pointerEvents="auto" style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}
