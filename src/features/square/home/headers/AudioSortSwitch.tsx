/*
 * Draws the sort orders side by side as one button and marks the chosen one. It keeps no choice of
 * its own: a tap hands the present index to the parent, which has to work out the next one and
 * pass it back as `selectIndex`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { SortOption } from '@/features/square/state/squareReducer';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { colors } from '@/ui/theme/theme';

interface AudioSortSwitchProps {
  feedType2SortArray: readonly SortOption[];
  selectIndex?: number;
  /** Gets the index that is chosen now, wherever the switch is tapped. */
  onPress: (selectIndex: number) => void;
}

/**
 * Without `selectIndex` the second of two options is marked. An index outside the array marks
 * none.
 */
export function AudioSortSwitch({ feedType2SortArray, selectIndex = 1, onPress }: AudioSortSwitchProps) {
  // A tap can start a request for another order, so repeated taps go through the guard first.
  const guard = useTapGuard(1000);
  return (
    <Pressable
      testID="audio-sort"
      accessibilityRole="button"
      onPress={() => guard(() => onPress(selectIndex))}
      style={styles.switch}
    >
      {feedType2SortArray.map(({ title }, index) => (
        <View key={index} aria-selected={index === selectIndex} style={styles.part}>
          {index === selectIndex ? <View style={styles.bar} /> : null}
          <Text style={[styles.title, index === selectIndex && styles.chosen]}>{title}</Text>
        </View>
      ))}
    </Pressable>
  );
}

/**
 * Two parts of 100 fill the switch's width of 200. The bar is placed absolutely, so marking a part
 * does not shift its title, and a radius of half its height rounds the ends.
 */
const styles = StyleSheet.create({
  switch: {
    width: scaleSizeW(200),
    height: scaleSizeW(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  part: { width: scaleSizeW(100), height: scaleSizeW(48), alignItems: 'center' },
  title: { fontSize: setSpText(30), lineHeight: scaleSizeW(40), color: colors.quiet },
  chosen: { fontSize: setSpText(32), fontWeight: '500', color: colors.strong },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: scaleSizeW(38),
    height: scaleSizeW(6),
    borderRadius: scaleSizeW(3),
    backgroundColor: 'rgba(124, 110, 251, 0.7)',
  },
});
