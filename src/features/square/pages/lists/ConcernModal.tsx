/*
 * Shows a message on a card with a cancel and a confirm button. It keeps no state: a press only
 * calls the owner's function, and the dialog stays until the owner takes `visible` back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { TcModal } from '@/ui/dialog/TcModal';
import { card, textStyles } from '@/ui/theme/theme';

interface ConcernModalProps {
  visible?: boolean;
  /**
   * Goes through `tranlationText` here, so callers hand over the untranslated text. Without it the
   * notice in the defaults below is shown.
   */
  message?: string;
  /**
   * May be left out, like `cancelFunc`; its button then does nothing.
   */
  confirmFunc?: () => void;
  cancelFunc?: () => void;
}

/** A question that only its two buttons answer; its owner closes it. */
export function ConcernModal({
  visible,
  message = '提交成功！法官会在7个工作日内告知您审核结果',
  confirmFunc,
  cancelFunc,
}: ConcernModalProps) {
  return (
    <TcModal visible={visible} maskStyle={styles.mask}>
      <View style={styles.card}>
        <Text style={styles.message}>{tranlationText(message)}</Text>
        <DialogButtons onCancel={() => cancelFunc?.()} onConfirm={() => confirmFunc?.()} />
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: '#000' },
  card: { ...card, width: scaleSizeW(612), padding: scaleSizeW(40) },
  message: { ...textStyles.title, marginVertical: scaleSizeW(20), fontWeight: '700', textAlign: 'center' },
});
