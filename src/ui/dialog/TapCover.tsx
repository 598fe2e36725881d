import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { coveredPlace, DOUBLE_TAP_REACH, watchCover } from '@/core/utils/taps';

/** Lies over a whole window, and catches the second tap of a double tap: see `coverLastTap`. */
export function TapCover() {
  const place = useSyncExternalStore(watchCover, coveredPlace);
  if (!place) return null;
  const corner = { left: place.x - DOUBLE_TAP_REACH, top: place.y - DOUBLE_TAP_REACH };
  // In a browser a tap on a plain view would go on to whatever has drawn the window.
  return <Pressable testID="tap-cover" accessible={false} style={[styles.cover, corner]} />;
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    width: 2 * DOUBLE_TAP_REACH,
    height: 2 * DOUBLE_TAP_REACH,
    // Without a colour, gestures on Android would pass through it.
    backgroundColor: '#00000001',
  },
});
