import type { List } from 'immutable';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface SearchHistoryProps {
  numbers: List<string>;
  onChoose: (number: string) => void;
  onForget: () => void;
}

/** Numbers that found something, newest first. */
export function SearchHistory({ numbers, onChoose, onForget }: SearchHistoryProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title}>{tranlationText('历史搜索')}</Text>
        <GlyphButton
          glyph={iconGlyphs.delete}
          label="删除"
          size={32}
          testID="forget-numbers"
          hitSlop={scaleSizeW(20)}
          onPress={() => setAsking(true)}
        />
      </View>
      <View style={styles.chips}>
        {numbers.map((number) => (
          <Pressable
            key={number}
            accessibilityRole="button"
            onPress={() => onChoose(number)}
            style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
          >
            <Text style={styles.number}>{number}</Text>
          </Pressable>
        ))}
      </View>
      <RemindModal
        visible={isAsking}
        animationType="fade"
        remindText={tranlationText('是否确定删除历史搜索记录')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('确定')}
        onClose={close}
        rightButtonOnpress={onForget}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: scaleSizeW(30), paddingTop: scaleSizeW(14) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...textStyles.name, fontSize: setSpText(28) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(18), paddingTop: scaleSizeW(18) },
  chip: {
    paddingHorizontal: scaleSizeW(28),
    paddingVertical: scaleSizeW(12),
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  pressed: { opacity: 0.6 },
  number: { fontSize: setSpText(26), lineHeight: setSpText(36), color: colors.deep },
});
