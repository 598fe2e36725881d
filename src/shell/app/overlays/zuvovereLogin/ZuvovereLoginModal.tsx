/*
 * Draws a login prompt in TcModal: a gold tab with the title, and under it a box with the message
 * and two buttons. The left button just closes, while the right one closes and then runs the
 * caller's action. It keeps no state, so the window goes away when the caller reacts to onClose by
 * changing visible. Title, message and button labels pass through tranlationText.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { GradientView } from '@/ui/pictures/GradientView';
import { gradients, radii, shadows, textStyles } from '@/ui/theme/theme';

/**
 * The picked props go straight to TcModal; the rest fill the box.
 */
interface ZuvovereLoginModalProps
  extends Pick<TcModalProps, 'visible' | 'haveMask' | 'animationType' | 'onAnimationEnd'> {
  onClose: () => void;
  title?: string;
  /**
   * The one text without a fallback. Title and button labels may be left out.
   */
  remindText: string;
  leftButtonText?: string;
  rightButtonText?: string;
  /** After `onClose`. */
  rightButtonOnpress?: () => void;
}

/** A night-blue box with a tab for its title. */
export function ZuvovereLoginModal(props: ZuvovereLoginModalProps) {
  // Defaults apply when a text is undefined, not when it is an empty string, which would show as
  // an empty label or tab.
  const { onClose, title = '登录Lunvale', remindText, rightButtonOnpress, ...rest } = props;
  // The button texts are split off here, so that frame ends up holding just what TcModal takes.
  const { leftButtonText = '取消', rightButtonText = '登录', ...frame } = rest;
  return (
    <TcModal {...frame} onClose={onClose} wrapStyle={styles.wrap}>
      <GradientView colorsArray={['#FFE28A', '#FFB52E']} style={styles.tab}>
        <Text style={styles.title}>{tranlationText(title)}</Text>
      </GradientView>
      <GradientView colorsArray={['#5B46C9', '#2A1B6B']} style={styles.box}>
        <Image source={require('@assets/img/lable_left.png')} style={[styles.corner, styles.left]} />
        <Image source={require('@assets/img/lable_right.png')} style={[styles.corner, styles.right]} />
        <View style={styles.panel}>
          <Text style={styles.message}>{tranlationText(remindText)}</Text>
        </View>
        <View style={styles.buttons}>
          <ReactButton colorsArray={['#7D6BE8', '#6552D4']} style={styles.button} onPress={onClose}>
            <Text style={styles.label}>{tranlationText(leftButtonText)}</Text>
          </ReactButton>
          <ReactButton
            colorsArray={gradients.gold}
            style={styles.button}
            onPress={() => {
              // The same order as in the VIP dialog: the close is under way before the action
              // starts, so an action that opens something else does not run ahead of it.
              onClose();
              rightButtonOnpress?.();
            }}
          >
            <Text style={[styles.label, styles.highlighted]}>{tranlationText(rightButtonText)}</Text>
          </ReactButton>
        </View>
      </GradientView>
    </TcModal>
  );
}

/**
 * Tab and box are separate siblings, and the tab's 447 is centred over the box's 672. The box
 * fills from the bottom: 34 of padding, 62 of buttons, a gap of 30 and the panel's 205 make 331 of
 * its 426, and the rest stays free above the panel. Across, two buttons of 218 and a gap of 36
 * take 472. The corner pictures are out of this flow, and overflow clips them to the rounded edge.
 */
const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  tab: {
    width: scaleSizeW(447),
    height: scaleSizeW(70),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: scaleSizeW(36),
    borderTopRightRadius: scaleSizeW(36),
  },
  title: { ...textStyles.title, color: '#5A3A00' },
  box: {
    width: scaleSizeW(672),
    height: scaleSizeW(426),
    paddingBottom: scaleSizeW(34),
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSizeW(30),
    overflow: 'hidden',
    borderRadius: radii.sheet,
    borderWidth: scaleSizeW(5),
    borderColor: '#FFD67A',
    ...shadows.floating,
  },
  corner: { position: 'absolute', top: 0, width: scaleSizeW(120), height: scaleSizeW(120) },
  left: { left: 0 },
  right: { right: 0 },
  panel: {
    width: scaleSizeW(615),
    height: scaleSizeW(205),
    paddingHorizontal: scaleSizeW(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: 'rgba(20, 10, 66, 0.45)',
  },
  message: {
    ...textStyles.name,
    fontSize: setSpText(32),
    lineHeight: setSpText(50),
    color: '#F1EEFF',
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: scaleSizeW(36) },
  button: {
    width: scaleSizeW(218),
    height: scaleSizeW(62),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  label: { ...textStyles.button, fontSize: setSpText(28) },
  highlighted: { color: '#5A3A00' },
});
