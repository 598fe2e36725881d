import { tranlationText } from '@/utils/tranlation';
import { NoticeDialog, type NoticeDialogProps } from './NoticeDialog';

interface TipsModalProps
  extends Pick<NoticeDialogProps, 'visible' | 'title' | 'message' | 'onClose' | 'onAnimationEnd'> {
  confirmMessage?: string;
  confirmFunc?: () => void;
}

/** The notice in the app's usual look. Texts are shown as they are: give them translated. */
export function TipsModal({
  confirmMessage = tranlationText('确定'),
  confirmFunc,
  ...notice
}: TipsModalProps) {
  return <NoticeDialog {...notice} buttonText={confirmMessage} onPress={confirmFunc} />;
}
