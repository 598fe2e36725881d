import { tranlationText } from '@/core/language/tranlation';
import { RemindModal, type RemindModalProps } from '@/ui/dialog/RemindModal';

export const DELETE_CHATS_QUESTION = '你确定要删除选中的消息吗？删除后聊天记录将不再保留';

interface ConfirmDialogProps extends RemindModalProps {
  /** Neither text is translated yet. */
  question: string;
  confirmText?: string;
  onConfirm: () => void;
}

export function ConfirmDialog({ question, confirmText = '确定', onConfirm, ...dialog }: ConfirmDialogProps) {
  return (
    <RemindModal
      {...dialog}
      remindText={tranlationText(question)}
      leftButtonText={tranlationText('取消')}
      rightButtonText={tranlationText(confirmText)}
      rightButtonOnpress={onConfirm}
    />
  );
}
