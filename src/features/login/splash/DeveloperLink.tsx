/*
 * Draws an underlined link in the upper right corner and passes its taps on; whether it appears
 * and where it leads is up to the owner.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';

/** For people who have chosen a host of their own on this device. */
export function DeveloperLink({ onPress }: { onPress: () => void }) {
  // `hitSlop` widens the touch area on each side without moving the text.
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={scaleSizeW(20)}
      onPress={onPress}
      style={[styles.link, { top: NAV_PADDING + scaleSizeW(20) }]}
    >
      <Text style={styles.text}>Developer</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { position: 'absolute', right: scaleSizeW(30) },
  text: { fontSize: setSpText(28), color: '#FFFFFF', textDecorationLine: 'underline' },
});
