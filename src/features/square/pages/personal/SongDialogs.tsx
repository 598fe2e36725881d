/*
 * Lets a parent open two dialogs through a ref instead of props. Editing first puts the song's
 * item into the store and then shows the edit dialog. Sending only remembers the song, which opens
 * the question; the request that changes its visibility leaves when the right button confirms it.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { SimulateModal } from '@/features/square/shared/SimulateModal';
import { SquareModal } from '@/features/square/shared/SquareModal';
import type { HandleData } from '@/features/square/state/momentActions';
import { updateEditMomentData } from '@/features/square/state/momentEditActions';
import { showedTo } from '@/features/square/state/postKinds';
import { changeVisibility } from '@/features/square/state/postRequests';

export interface SongDialogsHandle {
  isEditing: boolean;
  edit(song: HandleData): void;
  send(song: HandleData): void;
}

/** For a song that only its singer sees: the dialog that edits it, and the question before it is published. */
export function SongDialogs({ ref }: { ref: Ref<SongDialogsHandle> }) {
  const dispatch = useAppDispatch();
  const [isEditing, setEditing] = useState(false);
  const [toSend, setToSend] = useState<HandleData | null>(null);

  // Without a dependency list the handle is rebuilt on each draw, so isEditing stays current; with
  // an empty list it would remain false.
  useImperativeHandle(ref, () => ({
    isEditing,
    edit({ item }) {
      dispatch(updateEditMomentData(item));
      setEditing(true);
    },
    send: setToSend,
  }));
  const sendMoment = () => {
    // Closing first is harmless: toSend still holds this draw's song in the line below.
    setToSend(null);
    if (toSend) dispatch(changeVisibility(toSend, showedTo.everyone));
  };

  return (
    <>
      <SquareModal
        visible={toSend !== null}
        remindText={tranlationText('确定要发布到广场')}
        onClose={() => setToSend(null)}
        rightButtonOnpress={sendMoment}
      />
      <SimulateModal visible={isEditing} onClose={() => setEditing(false)} />
    </>
  );
}
