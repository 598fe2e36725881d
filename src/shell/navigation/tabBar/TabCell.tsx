import { type ReactNode, useRef } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { NAV_BOTTOM_H, TABBAR_WIDTH, USE_NATIVE_DRIVER } from '@/core/utils/sizes';

interface Props {
  name: string;
  /** For screen readers. */
  label: string;
  selected: boolean;
  /** Answers whether the tab opens. */
  onSelect: () => boolean;
  children: ReactNode;
}

/** One place of the bar. Its content gives way for a moment when the tab opens. */
export function TabCell({ name, label, selected, onSelect, children }: Props) {
  const scale = useRef(new Animated.Value(1)).current;
  const turn = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 50, useNativeDriver: USE_NATIVE_DRIVER });
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={selected}
      testID={`tab-${name}`}
      onPress={() => {
        if (onSelect()) Animated.sequence([turn(0.8), turn(1)]).start();
      }}
    >
      <Animated.View style={[styles.content, { transform: [{ scale }] }]}>{children}</Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { width: TABBAR_WIDTH, height: NAV_BOTTOM_H, alignItems: 'center', justifyContent: 'center' },
});
