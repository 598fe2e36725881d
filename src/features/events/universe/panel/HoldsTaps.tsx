import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

/** A tap in here does not close the panel. */
export function HoldsTaps({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <Pressable accessible={false} focusable={false} onPress={() => {}} style={style}>
      {children}
    </Pressable>
  );
}
