/*
 * Puts a line of text into the feed's dialog card and shows it in a `TcModal`. `onClose` serves
 * both the modal and the left button. The right button calls only `rightButtonOnpress`, so an
 * owner that wants the notice gone after confirming must clear `visible` there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { colors } from '@/ui/theme/theme';
import { SquareModalView, type SquareModalViewProps } from './SquareModalView';

interface SquareModalProps
  extends Pick<TcModalProps, 'visible' | 'animationType' | 'haveMask'>,
    Omit<SquareModalViewProps, 'children' | 'leftButtonOnpress'> {
  /** 0: the right button only. */
  type?: number;
  remindText?: string;
  onClose: () => void;
}

/** A notice of the feed, to confirm or to cancel. Its owner hides it. */
export function SquareModal({
  visible,
  animationType,
  haveMask,
  onClose,
  type = 1,
  remindText,
  ...card
}: SquareModalProps) {
  // The card decides by the handler whether to draw a left button, so `type` 0 leaves the handler
  // out. `onClose` still reaches the modal. Text under a title is set smaller, at 30 instead of
  // 34.
  return (
    <TcModal {...{ visible, animationType, haveMask, onClose }} wrapStyle={styles.wrap}>
      <SquareModalView {...card} leftButtonOnpress={type === 0 ? undefined : onClose}>
        <View style={styles.notice}>
          <Text style={[styles.text, card.title ? styles.underTitle : null]}>{remindText}</Text>
        </View>
      </SquareModalView>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  notice: { minHeight: scaleSizeW(130), justifyContent: 'center' },
  text: { fontSize: setSpText(34), lineHeight: setSpText(44), textAlign: 'center', color: colors.strong },
  underTitle: { fontSize: setSpText(30), lineHeight: setSpText(40) },
});
