/*
 * Shows one dialog holding either the create form or the search form, opened by a parent through
 * the ref. Each `open` makes an `Opening` for the form to close, with or without a room. Closing
 * with a room leaves the entry with `afterClose` and hides the dialog; the end of the animation is
 * then reported to that same `afterClose`.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { showRNModal } from '@/actions/appState';
import { KeyboardDialog } from '@/components/dialog/KeyboardDialog';
import { useAfterClose } from '@/hooks/useAfterClose';
import { useMayShow } from '@/hooks/useMayShow';
import type { EnterRoomParams } from '@/platform/hostTypes';
import { useAppDispatch } from '@/store/connect';
import { enterRoom } from '@/support/common/rnToNativeUtils';
import { CreateForm } from './CreateForm';
import { SearchForm } from './SearchForm';
import type { Opening } from './useOpeningRequest';

const NAME = 'CreateAudioView';

type DialogView = 'create' | 'search';

export interface CreateAudioViewHandle {
  open(view: DialogView): void;
}

/** Creates a room or finds one by its number. The room is entered once the dialog has gone. */
export function CreateAudioView({ ref }: { ref: Ref<CreateAudioViewHandle> }) {
  const dispatch = useAppDispatch();
  const mayShow = useMayShow(NAME);
  const afterClose = useAfterClose();
  const numberField = useRef<TextInput>(null);
  const [shown, setShown] = useState<{ view: DialogView; key: number; opening: Opening } | null>(null);
  // Counts up to give each opening its own React key: opening the search twice in a row yields
  // keys 1 and 2, so the second form mounts with fresh state.
  const openings = useRef(0);

  const open = (view: DialogView) => {
    // Belongs to this opening alone. Once it is false, a late second `close` can neither enter a
    // room nor hide a dialog opened since.
    let isOpen = true;
    const close = (room?: EnterRoomParams) => {
      if (!isOpen) return;
      isOpen = false;
      if (room) afterClose.hold(() => enterRoom(room));
      setShown(null);
    };
    openings.current += 1;
    dispatch(showRNModal(NAME));
    setShown({ view, key: openings.current, opening: { isOpen: () => isOpen, close } });
  };
  useImperativeHandle(ref, () => ({ open }));

  // An overlay that was waiting takes the place of the closing dialog, whose animation then never ends.
  useEffect(() => {
    if (!mayShow) afterClose.onAnimationEnd(false);
  }, [mayShow, afterClose]);

  if (!mayShow) return null;
  return (
    <KeyboardDialog
      name={NAME}
      visible={shown !== null}
      maskClosable
      onClose={() => shown?.opening.close()}
      onAnimationEnd={(hasArrived) => {
        afterClose.onAnimationEnd(hasArrived);
        // Focus waits until the dialog has arrived. Only the search form is given this ref.
        if (hasArrived && shown) numberField.current?.focus();
      }}
    >
      {shown?.view === 'create' ? <CreateForm key={shown.key} opening={shown.opening} /> : null}
      {shown?.view === 'search' ? (
        <SearchForm key={shown.key} opening={shown.opening} field={numberField} />
      ) : null}
    </KeyboardDialog>
  );
}
