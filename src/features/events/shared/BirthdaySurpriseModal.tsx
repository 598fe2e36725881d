import { ImageBackground, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { CloseCross } from '@/ui/dialog/CloseCross';
import { TcModal } from '@/ui/dialog/TcModal';
import { gradients, radii, shadows, textStyles } from '@/ui/theme/theme';

interface BirthdaySurpriseModalProps {
  visible?: boolean;
  /** Gets whether the user wants to see the gifts. */
  onClick?: (go: boolean) => void;
  onAnimationEnd?: (visible: boolean) => void;
}

/** Gifts around the user's birthday. Only its buttons close it. */
export function BirthdaySurpriseModal({ visible, onClick, onAnimationEnd }: BirthdaySurpriseModalProps) {
  return (
    <TcModal visible={visible} wrapStyle={styles.wrap} onAnimationEnd={onAnimationEnd}>
      <ImageBackground source={require('@assets/img/birthday_surprise.png')} style={styles.card}>
        <Text style={styles.message}>{tranlationText('送你一份专属生日礼包感恩有你，一路相伴')}</Text>
        <ReactButton
          colorsArray={gradients.pink}
          gradientDirection="row"
          style={styles.button}
          onPress={() => onClick?.(true)}
        >
          <Text style={textStyles.button}>{tranlationText('立即查看')}</Text>
        </ReactButton>
        <CloseCross onPress={() => onClick?.(false)} style={styles.close} />
      </ImageBackground>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: { width: scaleSizeW(600), height: scaleSizeW(760) },
  message: {
    position: 'absolute',
    top: scaleSizeW(400),
    // Ten characters fit, so that the line ends with the first half of the sentence.
    left: scaleSizeW(108),
    right: scaleSizeW(108),
    fontSize: setSpText(36),
    lineHeight: setSpText(60),
    fontWeight: '600',
    textAlign: 'center',
    color: '#8A3A7A',
  },
  button: {
    position: 'absolute',
    top: scaleSizeW(590),
    left: scaleSizeW(110),
    width: scaleSizeW(380),
    height: scaleSizeW(92),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    ...shadows.card,
  },
  close: { position: 'absolute', top: -scaleSizeW(20), right: 0 },
});
