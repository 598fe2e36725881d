/*
 * Asks for the user's gender before a first match, in a dialog with two radio choices and two
 * buttons. A tap on a choice changes only the local selection. The confirming button hands that
 * selection to onPress by way of useDialogChoice, while the cancelling one calls onClose directly
 * and reports no gender.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TcModal } from '@/components/TcModal';
import { colors, radii, textStyles } from '@/components/theme';
import { useDialogChoice } from '@/hooks/useDialogChoice';
import { scaleSizeW } from '@/utils/screen';
import { WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { RoleTick } from '../shared/RoleTick';

/**
 * The dialog compares with MALE alone: any other value ticks the second choice, so exactly one of
 * the two is ticked.
 */
export const MALE = 1;
export const FEMALE = 2;

interface SetGenderModalProps {
  visible: boolean;
  /** The first selection. */
  gender?: number;
  onPress: (gender: number) => void;
  onClose: () => void;
  onAnimationEnd?: (shown: boolean) => void;
}

/**
 * What is left in frame goes to TcModal as it is; onPress is taken out because only the confirming
 * button may lead to it.
 */
export function SetGenderModal({ gender = MALE, onPress, ...frame }: SetGenderModalProps) {
  // The prop counts on the first render only. A later change of it does not move the tick, and a
  // tick outlives closing for as long as the component stays mounted.
  const [selected, select] = useState(gender);
  const confirm = useDialogChoice(frame.visible, () => onPress(selected));
  return (
    <TcModal {...frame} haveMask={false} wrapStyle={styles.backdrop} style={styles.panel}>
      <View style={styles.question}>
        <Text style={textStyles.title}>提示</Text>
        <Text style={textStyles.body}>首次匹配，需确认你的性别</Text>
        <View style={styles.choices}>
          <RoleTick role="radio" title="男生" isChosen={selected === MALE} onPress={() => select(MALE)} />
          <RoleTick role="radio" title="女生" isChosen={selected !== MALE} onPress={() => select(FEMALE)} />
        </View>
      </View>
      <View style={styles.buttons}>
        <Pressable role="button" onPress={frame.onClose} style={styles.button}>
          <Text style={[textStyles.button, styles.cancel]}>{tranlationText('取消')}</Text>
        </Pressable>
        <Pressable role="button" onPress={confirm} style={[styles.button, styles.confirm]}>
          <Text style={textStyles.button}>{tranlationText('去匹配')}</Text>
        </Pressable>
      </View>
    </TcModal>
  );
}

/**
 * The panel is measured by the window's width alone: 400 points give a panel of 300 by 200.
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
  buttons: { height: scaleSizeW(92), flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.line },
  cancel: { color: colors.secondary },
  confirm: { backgroundColor: colors.accent },
});
