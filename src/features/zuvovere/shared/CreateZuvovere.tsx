import { useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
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

  const [showing, setShowing] = useState({ visible: createModalVisible, count: 0 });
  if (showing.visible !== createModalVisible) {
    setShowing({ visible: createModalVisible, count: showing.count + Number(createModalVisible) });
  }

  // An answer counts only in the showing that asked for it: not after a cancel, nor in the next one.
  const onCreated = useEvent((room: NewRoom | null, askedIn: number) => {
    if (!createModalVisible || askedIn !== showing.count) return;
    afterClose.hold(room && (() => dispatch(enterNewRoom(room, appPage))));
    cancelFunc();
  });

  return (
    <KeyboardDialog visible={createModalVisible} onClose={onClose} onAnimationEnd={afterClose.onAnimationEnd}>
      <CreateForm
        key={showing.count}
        displayNovice={displayNovice}
        onCancel={() => cancelFunc()}
        onCreated={(room) => onCreated(room, showing.count)}
      />
    </KeyboardDialog>
  );
}
