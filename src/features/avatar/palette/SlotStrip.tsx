import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ColorSlot, DecorItem } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import { DecorView } from './DecorView';
import { BASE_SLOT, defaultTextColorOf, neutral, slots } from './decorColors';

const SIZE = 126;

interface SlotStripProps {
  item: DecorItem;
  using: ColorSlot;
  onSelect: (slot: ColorSlot) => void;
}

export const SlotStrip = memo(({ item, using, onSelect }: SlotStripProps) => (
  <View style={styles.strip}>
    <Text style={styles.title}>{tranlationText('调色效果')}</Text>
    <View style={styles.cells}>
      {slots.map((slot, index) => (
        <Pressable
          key={slot}
          accessibilityRole="button"
          onPress={() => onSelect(slot)}
          style={[styles.cell, slot === using && styles.selected]}
        >
          <View testID={slot} style={styles.picture}>
            <SavedColor item={item} slot={slot} />
          </View>
          <Text style={[styles.label, slot === using && styles.selectedLabel]}>
            {tranlationText(index ? `调色效果${index}` : '原色')}
          </Text>
          <View style={[styles.bar, slot === using && styles.shownBar]} />
        </Pressable>
      ))}
    </View>
  </View>
));

function SavedColor({ item, slot }: { item: DecorItem; slot: ColorSlot }) {
  if (slot === BASE_SLOT)
    return <DecorView item={item} color={neutral} textColor={defaultTextColorOf(item)} width={SIZE} />;
  const color = item.color_info?.data?.[slot];
  return color ? (
    <DecorView item={item} color={color} textColor={item.color_info?.text_data?.[slot]} width={SIZE} />
  ) : (
    <Image source={require('@assets/img/avatar/palette_add.png')} style={styles.picture} />
  );
}

const styles = StyleSheet.create({
  strip: { ...card, marginHorizontal: scaleSizeW(25), marginTop: scaleSizeW(8), padding: scaleSizeW(16) },
  title: { ...textStyles.name, fontWeight: '600', marginLeft: scaleSizeW(8), marginBottom: scaleSizeW(8) },
  cells: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingTop: scaleSizeW(14), borderRadius: radii.medium },
  selected: { backgroundColor: colors.soft },
  picture: { width: scaleSizeW(SIZE), height: scaleSizeW(SIZE), justifyContent: 'center' },
  label: { ...textStyles.note, marginTop: scaleSizeW(6), color: colors.secondary },
  selectedLabel: { fontWeight: '600', color: colors.deep },
  bar: { width: scaleSizeW(44), height: scaleSizeW(6), marginTop: scaleSizeW(8), borderRadius: radii.round },
  shownBar: { backgroundColor: colors.main },
});
