import { useRef } from 'react';
import { closeSystemMessageModal } from '@/actions/appState';
import { useOnDemand } from '@/hooks/useOnDemand';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { ServerMessageModalView } from './ServerMessageModalView';

/** A warning of the service, such as after a game that the user left. */
export function ServerMessage() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ systemMessage }) => systemMessage.message);
  const { mounted, visible } = useOnDemand(message.visible);
  // Closing empties the record at once, while the dialog still takes its time to leave.
  const shown = useRef(message);
  if (message.visible) shown.current = message;
  if (!mounted) return null;
  return (
    <ServerMessageModalView
      visible={visible}
      title={shown.current.title}
      message={shown.current.text}
      onClose={() => dispatch(closeSystemMessageModal())}
    />
  );
}
