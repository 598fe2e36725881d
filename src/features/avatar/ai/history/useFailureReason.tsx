import { useState } from 'react';
import { TipsModal } from '@/ui/dialog/TipsModal';
import { useEvent } from '@/ui/hooks/useEvent';
import type { AiAvator } from '../../state/AiAvator';

/** The dialog that tells why an order failed, and a function that opens it and never changes. */
export function useFailureReason() {
  const [errorMessage, setErrorMessage] = useState('');
  const [visible, setVisible] = useState(false);
  const askReason = useEvent((order: AiAvator) => {
    setErrorMessage(order.error_message ?? '');
    setVisible(true);
  });
  const close = () => setVisible(false);
  const reasonDialog = (
    <TipsModal
      visible={visible}
      title="失败原因"
      message={errorMessage}
      confirmMessage="我知道了"
      confirmFunc={close}
      onClose={close}
    />
  );
  return { askReason, reasonDialog };
}
