/*
 * Draws a modal with a message and two buttons, both of which close it; the first then runs the
 * caller's action as well. It keeps no state: visibility comes from the parent, and the props not
 * used for the texts or the first action pass on to `TcModal` as `frame`.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { gradients, radii, textStyles } from '@/ui/theme/theme';
import { Plate } from '../parts/Plate';

interface ZuvovereCombatProps
  extends Pick<TcModalProps, 'visible' | 'haveMask' | 'animationType' | 'onAnimationEnd'> {
  /**
   * Appears in the usual message only, so it has no effect beside a `remindText`.
   */
  minLevel: number;
  /** In place of the usual message. */
  remindText?: string;
  /**
   * The buttons stand one above the other: this text is on the upper, gold one and
   * `leftButtonText` on the lower.
   */
  rightButtonText?: string;
  leftButtonText?: string;
  /** The first button, after `onClose`. */
  rightButtonOnpress: () => void;
  onClose: () => void;
}

/** Tells that the user's level is too low, and offers the test that unlocks the mode. */
export function ZuvovereCombat(props: ZuvovereCombatProps) {
  // `onClose` stays in `frame`, so the modal and both buttons share one handler.
  const {
    minLevel,
    remindText,
    rightButtonText = '【战力检测】',
    leftButtonText = '取消',
    rightButtonOnpress,
    ...frame
  } = props;
  // The level is filled in before translation: 6 gives a sentence starting with 当前等级不足6级. An empty
  // `remindText` falls back to it too.
  return (
    <TcModal {...frame} wrapStyle={styles.dim}>
      <Plate source={require('@assets/img/zuvovere/combat_bg.png')} style={styles.panel}>
        <Text style={styles.message}>
          {tranlationText(remindText || `当前等级不足${minLevel}级，是否通过\n战力检测解锁该权限？`)}
        </Text>
        <ReactButton
          colorsArray={gradients.gold}
          style={styles.button}
          onPress={() => {
            // Closing goes first because the action may open another dialog, as in `ExamFlow`,
            // where it sets the 'fight' step.
            frame.onClose();
            rightButtonOnpress();
          }}
        >
          <Text style={[textStyles.button, styles.firstText]}>{tranlationText(rightButtonText)}</Text>
        </ReactButton>
        <ReactButton style={[styles.button, styles.second]} onPress={frame.onClose}>
          <Text style={textStyles.button}>{tranlationText(leftButtonText)}</Text>
        </ReactButton>
      </Plate>
    </TcModal>
  );
}

/**
 * The panel has a `minHeight`, not a height, so a longer message makes it grow.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: {
    width: scaleSizeW(560),
    minHeight: scaleSizeW(500),
    paddingTop: scaleSizeW(156),
    paddingBottom: scaleSizeW(40),
    paddingHorizontal: scaleSizeW(50),
    gap: scaleSizeW(22),
  },
  message: {
    fontSize: setSpText(30),
    lineHeight: setSpText(50),
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#fff',
  },
  button: {
    height: scaleSizeW(80),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  firstText: { color: '#4A2600' },
  second: { backgroundColor: 'rgba(255, 255, 255, 0.18)' },
});
