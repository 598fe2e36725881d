/*
 * Shows the free birthday gift in a dimmed dialog, with its picture, its name, a wish and one
 * button. The dialog keeps no state: the caller passes the gift and `visible`, and the button
 * answers with `false` so that the caller can take the dialog down.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { dimmingMask, gradients, textStyles } from '@/ui/theme/theme';
import { Backdrop, GiftPicture } from '../../parts/pictures';
import type { BirthdayFreeGift } from '../../state/birthdayAnswers';
import { party } from '../look';

/**
 * Each prop may be missing. Without a gift the card still renders, with an empty name and no
 * picture address. The type of `onClick` admits no value but `false`, as the dialog has a single
 * outcome.
 */
interface BirthdayGiftModalProps {
  gift?: BirthdayFreeGift | null;
  visible?: boolean;
  onClick?: (visible: false) => void;
}

/** The offer's free gift. Only its button closes it. */
export function BirthdayGiftModal({ gift, onClick, ...frame }: BirthdayGiftModalProps) {
  // `visible` travels inside `frame`, so TcModal receives it untouched.
  return (
    <TcModal {...frame} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Backdrop source={require('@assets/img/birthday/gift_card.png')} />
        <GiftPicture url={gift?.image} size={220} />
        <Text numberOfLines={1} style={styles.name}>
          {tranlationText(gift?.name ?? '')}
        </Text>
        <Text style={styles.wish}>
          {tranlationText('美好时光，感恩相伴，Lunvale为\n您送上特别的生日祝福！')}
        </Text>
        <PillButton
          colors={gradients.pink}
          text="收下礼物"
          onPress={() => onClick?.(false)}
          style={styles.button}
        />
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(600),
    height: scaleSizeW(780),
    paddingTop: scaleSizeW(170),
    alignItems: 'center',
  },
  name: { ...textStyles.title, maxWidth: scaleSizeW(480), marginTop: scaleSizeW(40), color: party.accent },
  wish: { ...textStyles.body, marginTop: scaleSizeW(16), textAlign: 'center', color: party.ink },
  button: { position: 'absolute', bottom: scaleSizeW(70), width: scaleSizeW(380) },
});
