/*
 * Draws a picture card with one message and one gold button inside TcModal. It keeps no state: the
 * caller controls visible and learns of a close through onClose. Both texts pass through
 * tranlationText.
 */
import { ImageBackground, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { gradients, radii, shadows, textStyles } from '@/ui/theme/theme';

interface VipExpiredModalProps
  extends Pick<TcModalProps, 'visible' | 'haveMask' | 'animationType' | 'onAnimationEnd'> {
  onClose: () => void;
  remindText: string;
  rightButtonText: string;
  /** After `onClose`. */
  rightButtonOnpress?: () => void;
}

export function VipExpiredModal(props: VipExpiredModalProps) {
  // What is left in frame are the window's own props, which go to TcModal untouched.
  const { onClose, remindText, rightButtonText, rightButtonOnpress, ...frame } = props;
  return (
    <TcModal {...frame} onClose={onClose} wrapStyle={styles.wrap}>
      <ImageBackground source={require('@assets/img/vip_expired.png')} style={styles.card}>
        <Text style={styles.message}>{tranlationText(remindText)}</Text>
        <ReactButton
          colorsArray={gradients.gold}
          style={styles.button}
          onPress={() => {
            // Closing comes first, so that the action can rely on it. VipExpired, for one,
            // dismisses the reminder here and then holds the opening of the VIP page until the
            // window has gone.
            onClose();
            rightButtonOnpress?.();
          }}
        >
          <Text style={textStyles.button}>{tranlationText(rightButtonText)}</Text>
        </ReactButton>
      </ImageBackground>
    </TcModal>
  );
}

/**
 * Message and button are placed by hand on the card's picture, so a new picture needs new numbers.
 * The button is centred by its left edge: 99 + 402 + 99 makes the card's 600. The message starts
 * at 290 and the button at 468, so a long text would run into the button.
 */
const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: { width: scaleSizeW(600), height: scaleSizeW(634) },
  message: {
    position: 'absolute',
    top: scaleSizeW(290),
    left: scaleSizeW(56),
    right: scaleSizeW(56),
    // The usual message breaks at its last comma.
    fontSize: setSpText(29),
    lineHeight: setSpText(48),
    textAlign: 'center',
    color: '#6B4A1E',
  },
  button: {
    position: 'absolute',
    top: scaleSizeW(468),
    left: scaleSizeW(99),
    width: scaleSizeW(402),
    height: scaleSizeW(92),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadows.card,
  },
});
