/*
 * Renders the dialog with a photo area and the buttons to cancel or confirm. It holds no state:
 * the photo, the visibility and the reactions all come in as props, which useAcceptance supplies.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { card, dimmingMask, gradients, textStyles } from '@/ui/theme/theme';
import { BigButton, ButtonRow } from '../../BigButton';
import { PhotoArea } from '../parts/PhotoArea';
import type { Photo } from '../usePhotoPick';

interface AcceptCpAvatorModalProps extends Pick<TcModalProps, 'visible' | 'onAnimationEnd'> {
  /**
   * While undefined, the photo area is left with its empty text. The confirm button stays active
   * even then, so onConfirm has to cope with a missing photo.
   */
  sourceImage: Photo | undefined;
  onClose: () => void;
  onOpenPicker: () => void;
  onConfirm: () => void;
}

/** Asks for the photo with which the user joins a couple photo. */
export function AcceptCpAvatorModal({
  sourceImage,
  onOpenPicker,
  onConfirm,
  ...frame
}: AcceptCpAvatorModalProps) {
  // onClose stays inside frame because two places need it: the modal itself and the cancel button.
  // A tap on the mask does not close the dialog.
  return (
    <TcModal {...frame} maskClosable={false} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Text style={styles.title}>{tranlationText('选择合照图片')}</Text>
        <PhotoArea photo={sourceImage} emptyText="上传图片" onPress={onOpenPicker} />
        <ButtonRow>
          <BigButton text="取消" quiet onPress={frame.onClose} />
          <BigButton text="确认" colors={gradients.pink} onPress={onConfirm} />
        </ButtonRow>
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card,
    width: scaleSizeW(600),
    gap: scaleSizeW(28),
    paddingTop: scaleSizeW(40),
    paddingBottom: scaleSizeW(20),
  },
  title: { ...textStyles.title, textAlign: 'center' },
});
