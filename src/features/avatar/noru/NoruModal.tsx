/*
 * Puts the normal dialog card into a modal with a dimmed background and gives it a second form.
 * With a subtitle the card gets a body made of that subtitle and a fixed piece of advice; without
 * one the body is undefined and the card has just the message.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { type CommonNormalModalProps, NormalModalCard } from '@/ui/dialog/CommonNormalModal';
import { TcModal } from '@/ui/dialog/TcModal';
import { colors, dimmingMask, textStyles } from '@/ui/theme/theme';

interface NoruModalProps extends Omit<CommonNormalModalProps, 'dispatch'> {
  /** With it, a fixed message stands in place of `message`. */
  subtitle?: string;
}

/**
 * TcModal alone gets onClose; what is left, such as the confirm and cancel functions, goes to the
 * card.
 */
export function NoruModal({ visible, onClose, subtitle, message = '', ...card }: NoruModalProps) {
  // The sentence is translated in three pieces so that the middle one can have its accent. The
  // spaces around that piece are part of the text to look up.
  const advice = (
    <>
      <Text style={styles.subtitle}>{tranlationText(subtitle)}</Text>
      <Text style={styles.message}>
        {tranlationText('在Noru')}
        <Text style={styles.accent}>{tranlationText(' 装扮中拍照 ')}</Text>
        {tranlationText('即可同步至Lunvale')}
      </Text>
    </>
  );
  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <NormalModalCard {...card} message={message} body={subtitle ? advice : undefined} />
    </TcModal>
  );
}

const styles = StyleSheet.create({
  subtitle: { ...textStyles.note, marginTop: scaleSizeW(-12), color: colors.secondary },
  message: {
    ...textStyles.body,
    marginTop: scaleSizeW(24),
    marginBottom: scaleSizeW(38),
    textAlign: 'center',
  },
  accent: { fontWeight: '700', color: colors.accent },
});
