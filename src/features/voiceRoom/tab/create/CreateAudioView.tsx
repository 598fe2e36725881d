/*
 * Hosts the create form and the search form in one keyboard dialog. The parent calls open through
 * the ref, and each call makes an Opening that its form uses to ask whether it is still current
 * and to close. When a form closes with a room, the entry is held back until the dialog has gone.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { useIsRunning } from '@/core/api/useIsRunning';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { CreateForm } from './CreateForm';
import { SearchForm } from './SearchForm';
import type { Opening } from './useOpeningRequest';

type DialogView = 'create' | 'search';

export interface CreateAudioViewHandle {
  open(view: DialogView): void;
}

/** Creates a room or finds one by its number. The room is entered once the dialog has gone. */
export function CreateAudioView({ ref }: { ref: Ref<CreateAudioViewHandle> }) {
  const afterClose = useAfterClose();
  const numberField = useRef<TextFieldHandle>(null);
  const [shown, setShown] = useState<{ view: DialogView; key: number; opening: Opening } | null>(null);
  // Counts the openings to give each form its key. The third opening has key 3, so React mounts a
  // new form even when the same view opens twice.
  const openings = useRef(0);
  // The path is also the target under which the create form sends its request. A running search
  // therefore does not make the dialog busy.
  const isCreating = useIsRunning(apiPaths.CREATE_AUDIO_ROOM);

  const open = (view: DialogView) => {
    // Belongs to one opening and changes at once, without waiting for a render. A late answer to
    // an old opening reads false here even when a newer dialog is open.
    let isOpen = true;
    const close = (room?: EnterRoomParams) => {
      // A second close must do nothing: it could hold another entry or hide a dialog opened since.
      if (!isOpen) return;
      isOpen = false;
      // The entry is held before the dialog is told to hide, so it is in place when the closing
      // animation ends.
      if (room) afterClose.hold(() => enterRoom(room));
      setShown(null);
    };
    openings.current += 1;
    setShown({ view, key: openings.current, opening: { isOpen: () => isOpen, close } });
  };
  useImperativeHandle(ref, () => ({ open }));

  return (
    <WaitingDialog name="CreateAudioView" wanted={shown !== null}>
      {(visible) => (
        <KeyboardDialog
          visible={visible}
          isBusy={isCreating}
          maskClosable
          onClose={() => shown?.opening.close()}
          firstField={numberField}
          onAnimationEnd={afterClose.onAnimationEnd}
        >
          {shown?.view === 'create' ? <CreateForm key={shown.key} opening={shown.opening} /> : null}
          {shown?.view === 'search' ? (
            <SearchForm key={shown.key} opening={shown.opening} field={numberField} />
          ) : null}
        </KeyboardDialog>
      )}
    </WaitingDialog>
  );
}
