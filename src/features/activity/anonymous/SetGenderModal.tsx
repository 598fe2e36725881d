/*
 * Asks for the user's gender before a first match. The selection lives here until it is confirmed,
 * and then goes to onPress as a number. Confirming doesn't close the dialog: the parent does that
 * through visible.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { SplitButtons } from '@/ui/dialog/SplitButtons';
import { TcModal } from '@/ui/dialog/TcModal';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { RoleTick } from '../shared/RoleTick';

/**
 * AnonymousPage compares the stored user's sex with these two numbers, so they must stay equal to
 * the values kept there.
 */
export const MALE = 1;
export const FEMALE = 2;

interface SetGenderModalProps {
  visible: boolean;
  isBusy: boolean;
  /** The first selection. */
  gender?: number;
  onPress: (gender: number) => void;
  /**
   * Also serves as the cancel button's action.
   */
  onClose: () => void;
  onAnimationEnd?: (shown: boolean) => void;
}

export function SetGenderModal({ gender = MALE, onPress, ...frame }: SetGenderModalProps) {
  // The gender prop counts only at the first mount. A later change of it doesn't move the tick,
  // and a selection outlives closing for as long as the parent keeps the component mounted.
  const [selected, select] = useState(gender);
  const confirm = () => onPress(selected);
  return (
    <TcModal {...frame} haveMask={false} wrapStyle={styles.backdrop} style={styles.panel}>
      <View style={styles.question}>
        <Text style={textStyles.title}>{tranlationText('提示')}</Text>
        <Text style={textStyles.body}>{tranlationText('首次匹配，需确认你的性别')}</Text>
        <View style={styles.choices}>
          <RoleTick role="radio" title="男生" isChosen={selected === MALE} onPress={() => select(MALE)} />
          <RoleTick role="radio" title="女生" isChosen={selected !== MALE} onPress={() => select(FEMALE)} />
        </View>
      </View>
      <SplitButtons confirmText="去匹配" onCancel={frame.onClose} onConfirm={confirm} />
    </TcModal>
  );
}

/**
 * The panel's size follows the window's width alone: 300 by 200 where the window is 400 wide.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  panel: {
    width: 0.75 * WINDOW_WIDTH,
    height: 0.5 * WINDOW_WIDTH,
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: colors.card,
  },
  question: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  choices: { flexDirection: 'row', gap: scaleSizeW(90) },
});
