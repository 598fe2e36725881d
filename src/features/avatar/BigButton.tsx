import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton, type PillButtonProps } from '@/ui/controls/PillButton';
import { textStyles } from '@/ui/theme/theme';

/** Shares the width of a `ButtonRow` with its neighbours. `note` is a second, smaller line. */
export function BigButton({ note, children, ...button }: PillButtonProps & { note?: string }) {
  return (
    <PillButton {...button} style={[styles.button, !note && styles.oneLine]}>
      {note ? <Text style={styles.note}>{tranlationText(note)}</Text> : null}
      {children}
    </PillButton>
  );
}

export function ButtonRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(40),
    paddingVertical: scaleSizeW(20),
  },
  button: { flex: 1 },
  oneLine: { flexDirection: 'row' },
  note: { ...textStyles.caption, color: 'rgba(255, 255, 255, 0.9)' },
});
