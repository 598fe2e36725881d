/*
 * Stacks the translated title, whatever the caller nests, and a row with a quiet "取消" and a plain
 * "确定" button. It keeps no state and closes nothing itself: each press goes straight to the
 * caller's callback, so hiding the dialog is the caller's job.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, textStyles } from '@/ui/theme/theme';

interface RecruitCardProps {
  /**
   * Passed untranslated, since the card runs it through `tranlationText` itself.
   */
  title: string;
  onCancel: () => void;
  onConfirm: () => void;
  /**
   * Applied after the card's own style, so a height or corner radius given here wins.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white card of both recruitment dialogs, with its title and its two buttons. */
export function RecruitCard({ title, onCancel, onConfirm, style, children }: RecruitCardProps) {
  return (
    <View style={[styles.card, style]}>
      <Text style={textStyles.title}>{tranlationText(title)}</Text>
      {children}
      <View style={styles.buttons}>
        <PillButton quiet text="取消" onPress={onCancel} style={styles.button} />
        <PillButton text="确定" onPress={onConfirm} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(630),
    paddingVertical: scaleSizeW(34),
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: scaleSizeW(24),
    backgroundColor: colors.card,
  },
  buttons: { flexDirection: 'row', gap: scaleSizeW(34) },
  button: { width: scaleSizeW(258), height: scaleSizeW(70) },
});
