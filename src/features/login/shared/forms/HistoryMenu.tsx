import { type RefObject, useLayoutEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { measureOnScreen } from '@/core/platform/measureOnScreen';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { DialogWindow } from '@/ui/dialog/DialogWindow';
import { shadows } from '@/ui/theme/theme';
import { formRow } from './formRow';

export interface HistoryEntry {
  /** What is shown and filled in. */
  id: string;
  time: number;
}

interface HistoryMenuProps {
  /** The row below which the menu hangs. */
  anchor: RefObject<View | null>;
  entries: readonly HistoryEntry[];
  onPick: (id: string) => void;
  onRemove: (id: string) => void;
  onClose: () => void;
}

/** What was entered before, to pick from or to remove. It closes by a tap anywhere else. */
export function HistoryMenu({ anchor, entries, onPick, onRemove, onClose }: HistoryMenuProps) {
  const [place, setPlace] = useState<{ left: number; top: number }>();
  useLayoutEffect(() => {
    measureOnScreen(anchor.current, ({ left, top, height }) => {
      setPlace({ left, top: top + height + scaleSizeW(12) });
    });
  }, [anchor]);

  const { row, words } = rowAndWords(true, { accessibilityRole: 'menuitem' });
  return (
    <DialogWindow animationType="fade" onRequestClose={onClose}>
      <Pressable testID="history-mask" accessible={false} style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={[styles.card, place ?? styles.unplaced]}>
        <ScrollView keyboardShouldPersistTaps="handled">
          {entries.map(({ id }, index) => (
            <Pressable
              key={id}
              {...row}
              onPress={() => onPick(id)}
              style={({ pressed }) => [styles.row, index > 0 && styles.line, pressed && formRow.pressed]}
            >
              <View {...words} style={styles.words}>
                <Text style={formRow.text} numberOfLines={1}>
                  {id}
                </Text>
              </View>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`${tranlationText('删除')} ${id}`}
                hitSlop={10}
                onPress={() => pressInPlace(() => onRemove(id))}
              >
                <Image source={require('@assets/img/close.png')} style={styles.icon} />
              </Pressable>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: scaleSizeW(650),
    maxHeight: scaleSizeW(380),
    borderRadius: scaleSizeW(20),
    backgroundColor: '#fff',
    ...shadows.floating,
  },
  unplaced: { opacity: 0 },
  row: {
    height: scaleSizeW(70),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: scaleSizeW(30),
  },
  line: { borderTopWidth: ONE_PIXEL_HEIGHT, borderTopColor: '#ECEBF4' },
  words: { flex: 1 },
  icon: { width: scaleSizeW(32), height: scaleSizeW(32) },
});
