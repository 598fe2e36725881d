import { useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { useIsRunning } from '@/core/api/useIsRunning';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { CreateForm } from './create/CreateForm';
import { enterNewRoom, type NewRoom } from './create/createRoom';

interface CreateZuvovereProps {
  createModalVisible?: boolean;
  /** The dialog wants to close: set `createModalVisible` to false. */
  cancelFunc: () => void;
  /** The back key. */
  onClose?: () => void;
  /** Where it was opened, for the statistics. */
  appPage?: string;
}

/** Creates a game room, and enters it once the dialog has gone. */
export function CreateZuvovere(props: CreateZuvovereProps) {
  const { createModalVisible = false, cancelFunc, onClose, appPage = 'home' } = props;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const afterClose = useAfterClose();
  const [displayNovice] = useState(
    () => !!store.getState().checkRegisterReducer.data?.open_create_pre_simple,
  );

  const isCreating = useIsRunning(apiPaths.CREATE_AUDIO_ROOM);

  const onCreated = (room: NewRoom | null) => {
    afterClose.hold(room && (() => dispatch(enterNewRoom(room, appPage))));
    cancelFunc();
  };

  return (
    <KeyboardDialog
      visible={createModalVisible}
      isBusy={isCreating}
      onClose={onClose}
      onAnimationEnd={afterClose.onAnimationEnd}
    >
      <CreateForm displayNovice={displayNovice} onCancel={() => cancelFunc()} onCreated={onCreated} />
    </KeyboardDialog>
  );
}
