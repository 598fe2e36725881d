/*
 * Draws one person as a checkbox row whose mark is purple when selected and grey when not. The row
 * keeps no tick of its own: a tap passes its data up, and the new tick comes back in item.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { setSpText } from '@/core/utils/screen';
import type { Fans } from '@/features/square/state/records';
import { PersonRow } from '@/ui/list/PersonRow';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

interface RecommendUserCellProps {
  /**
   * index is the row's place in the list; it travels with the item so that the toggle action can
   * tell which row was tapped.
   */
  data: { item: Fans; index: number };
  onPress: (data: RecommendUserCellProps['data']) => void;
}

export const RecommendUserCell = memo(function RecommendUserCell({ data, onPress }: RecommendUserCellProps) {
  const { image, name, signature, selected } = data.item;
  return (
    <PersonRow
      {...{ image, name, signature }}
      diameter={100}
      accessibilityRole="checkbox"
      aria-checked={Boolean(selected)}
      onPress={() => onPress(data)}
      mark={
        <Text style={[styles.mark, { color: selected ? '#c460fd' : '#e9e9e9' }]}>{iconGlyphs.success}</Text>
      }
    />
  );
});

const styles = StyleSheet.create({ mark: { fontFamily: 'iconfont', fontSize: setSpText(48) } });
