import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { coveredPart, noteRelease, watchCover } from '@/core/utils/taps';
import { keepFocus } from '@/ui/controls/keepFocus';

/** Lies over a whole window, and catches the second tap of a double tap: see `coverLastTap`. */
export function TapCover() {
  const part = useSyncExternalStore(watchCover, coveredPart);
  if (!part) return null;
  const { x, y, reach } = part;
  const place = { left: x - reach, top: y - reach, width: 2 * reach, height: 2 * reach };
  // In a browser a tap on a plain view would go on to whatever has drawn the window.
  return (
    <Pressable
      testID="tap-cover"
      {...keepFocus}
      accessible={false}
      onTouchEnd={noteRelease}
      style={[styles.cover, place]}
    />
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    // Without a colour, gestures on Android would pass through it.
    backgroundColor: '#00000001',
  },
});
