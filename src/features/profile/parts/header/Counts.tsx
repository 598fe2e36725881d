import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GREY, lookOf } from '../look';

interface Count {
  caption: string;
  value?: number;
  onPress?: () => void;
}

interface CountsProps {
  counts: readonly Count[];
  mode: string;
  /** Each caption stands before its number, not under it. */
  inline?: boolean;
}

/** Equal columns between thin lines. */
export function Counts({ counts, mode, inline }: CountsProps) {
  const { text, line } = lookOf(mode);
  return (
    <View style={[styles.row, inline && styles.inlineRow]}>
      {counts.map(({ caption, value, onPress }, index) => (
        <Fragment key={caption}>
          {index > 0 ? <View style={[styles.line, { backgroundColor: line }]} /> : null}
          <Pressable
            accessibilityRole={onPress && 'button'}
            disabled={!onPress}
            onPress={onPress}
            style={[styles.count, inline && styles.inlineCount]}
          >
            <Text style={[styles.number, { color: text }]}>{value ?? 0}</Text>
            <Text style={styles.caption}>{tranlationText(caption)}</Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: scaleSizeW(22) },
  inlineRow: { paddingTop: scaleSizeW(30), paddingBottom: scaleSizeW(30) },
  line: { width: 1, height: scaleSizeW(32) },
  count: { flex: 1, alignItems: 'center' },
  inlineCount: { flexDirection: 'row-reverse', justifyContent: 'center', gap: scaleSizeW(12) },
  number: { fontSize: setSpText(34), fontWeight: '600' },
  caption: { fontSize: setSpText(22), color: GREY },
});
