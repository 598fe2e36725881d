import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { closeSystemMessageModal } from '@/core/store/state/appActions';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { ServerMessageModalView } from './ServerMessageModalView';

/** A warning of the service, such as after a game that the user left. */
export function ServerMessage() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ systemMessage }) => systemMessage.message);
  const { mounted, visible } = useOnDemand(message.visible);
  if (!mounted) return null;
  return (
    <ServerMessageModalView
      visible={visible}
      title={message.title}
      message={message.text}
      onClose={() => dispatch(closeSystemMessageModal())}
    />
  );
}
