// @ts-nocheck: its actions and answers have no types yet

import { type Ref, useImperativeHandle, useState } from 'react';
import { SimulateModal } from '@/square/shared/SimulateModal';
import { SquareModal } from '@/square/shared/SquareModal';
import type { HandleData } from '@/square/state/momentActions';
import { updateEditMomentData } from '@/square/state/momentEditActions';
import { showedTo } from '@/square/state/postKinds';
import { changeVisibility } from '@/square/state/postRequests';
import { useAppDispatch } from '@/store/connect';
import { tranlationText } from '@/utils/tranlation';

export interface SongDialogsHandle {
  /**
   * A change of this value doesn't render the parent again; it has to be read from the ref when
   * needed.
   */
  isEditing: boolean;
  edit(song: HandleData): void;
  send(song: HandleData): void;
}

/** For a song that only its singer sees: the dialog that edits it, and the question before it is published. */
export function SongDialogs({ ref }: { ref: Ref<SongDialogsHandle> }) {
  const dispatch = useAppDispatch();
  const [isEditing, setEditing] = useState(false);
  // The song that the question is about; null keeps the question closed.
  const [toSend, setToSend] = useState<HandleData | null>(null);

  // There is no dependency list, so the handle is rebuilt at each render. With an empty list
  // isEditing would stay false for the parent.
  useImperativeHandle(ref, () => ({
    isEditing,
    // SimulateModal isn't given the song as a prop, so the song is put into the store before the
    // dialog opens.
    edit({ item }) {
      dispatch(updateEditMomentData(item));
      setEditing(true);
    },
    send: setToSend,
  }));
  // Closing first doesn't lose the song: toSend is a constant of this render and keeps its value
  // after the state is set to null.
  const sendMoment = () => {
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
