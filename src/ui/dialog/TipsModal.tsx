import { tranlationText } from '@/core/language/tranlation';
import { NoticeDialog, type NoticeDialogProps } from './NoticeDialog';

interface TipsModalProps
  extends Pick<
    NoticeDialogProps,
    'visible' | 'title' | 'message' | 'onClose' | 'onAnimationEnd' | 'contentStyle' | 'buttonStyle'
  > {
  confirmMessage?: string;
  confirmFunc?: () => void;
}

/** The notice in the app's usual look. It translates its texts. */
export function TipsModal({
  title = '',
  message = '',
  confirmMessage = '确定',
  confirmFunc,
  ...notice
}: TipsModalProps) {
  return (
    <NoticeDialog
      {...notice}
      title={tranlationText(title)}
      message={tranlationText(message)}
      buttonText={confirmMessage}
      onPress={confirmFunc}
    />
  );
}
