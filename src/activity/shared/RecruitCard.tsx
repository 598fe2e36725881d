/*
 * Draws a card with a title, the caller's content and a pair of buttons for cancelling and
 * confirming. It keeps no state and closes nothing: both buttons only call the handlers they were
 * given, so the dialog around it decides what follows.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, radii, textStyles } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

export const RECRUIT_PURPLE = '#8464FF';

interface RecruitCardProps {
  /**
   * Translated in the card, so callers pass the untranslated text.
   */
  title: string;
  onCancel: () => void;
  onConfirm: () => void;
  /**
   * Comes after the card's own style and wins over it. The card sets no height, so one given here
   * is what lets space-between spread the parts.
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
        <Pressable accessibilityRole="button" onPress={onCancel} style={[styles.button, styles.cancel]}>
          <Text style={[textStyles.button, styles.cancelText]}>{tranlationText('取消')}</Text>
        </Pressable>
        <Pressable accessibilityRole="button" onPress={onConfirm} style={styles.button}>
          <Text style={textStyles.button}>{tranlationText('确定')}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * In units before scaling, two buttons of 258 and the gap of 34 take 550 of the card's 630, which
 * leaves 40 on either side.
 */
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
  button: {
    width: scaleSizeW(258),
    height: scaleSizeW(70),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: RECRUIT_PURPLE,
  },
  cancel: { backgroundColor: '#F4F1FF' },
  cancelText: { color: RECRUIT_PURPLE },
});
