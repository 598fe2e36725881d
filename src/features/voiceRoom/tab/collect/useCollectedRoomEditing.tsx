/*
 * Runs the editing of a collected room, from the tap on its button to the reloaded list. It
 * remembers the chosen room and which dialog is open. The sheet leads either to the note dialog,
 * after a delay, or directly to the request that ends the collection. Both requests share one
 * function, which closes the dialog and reloads the rooms on success.
 */
import { useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import type { Question } from '@/core/api/apiTypes';
import { callOnce } from '@/core/api/callOnce';
import { useIsRunning } from '@/core/api/useIsRunning';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { useAppDispatch } from '@/core/store/connect';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { reloadCollectedRooms } from '../../state/roomSources';
import type { Room } from '../enterVoiceRoom';
import { CollectRoomModal } from './CollectRoomModal';
import { RoomSetNoteModal } from './RoomSetNoteModal';

/**
 * Declaration merging adds the two paths to the global Endpoints, which ties each path to its
 * body.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_COLLECT_ROOM_CANCEL]: { body: { room_id?: string } };
    [apiPaths.API_COLLECT_ROOM_NOTE]: { body: { note: string; room_id?: string } };
  }
}

type Change = Question<typeof apiPaths.API_COLLECT_ROOM_CANCEL | typeof apiPaths.API_COLLECT_ROOM_NOTE>;

/** The sheet has gone by then. */
const NOTE_DELAY = 500;

/** What the edit button of a collected room does. The page draws `dialogs`; `edit` never changes. */
export function useCollectedRoomEditing() {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const [room, setRoom] = useState<Room>({});
  // One value stands for both dialogs, so they are not asked to be visible at the same time.
  const [dialog, setDialog] = useState<'sheet' | 'note' | null>(null);
  const close = () => setDialog(null);
  const openNoteSoon = useDebounce(() => setDialog('note'), NOTE_DELAY);

  const edit = useEvent((chosen: Room) => {
    withAccount(() => {
      setRoom(chosen);
      setDialog('sheet');
    });
    // Stands outside the gate's callback, so the tap is reported whether or not the sheet opens.
    shushuReport(analyticsEvents.EVENT_COLLECTROOM_EDIT);
  });
  // close clears only the dialog, not the room, so the note dialog that opens 500 later still has
  // the room chosen on the sheet.
  const goToNote = () => {
    close();
    openNoteSoon();
    shushuReport(analyticsEvents.EVENT_COLLECTROOM_REMARK);
  };

  const { room_id } = room;
  // Room "9" gives "collectedRoom:9". Both requests for a room use this target, so either one
  // makes both dialogs busy, while another room has its own.
  const target = `collectedRoom:${room_id}`;
  const isBusy = useIsRunning(target);
  // Only success closes the dialog. After a failure nothing here touches it, so the user can try
  // again. The success handler comes after the spread and so takes precedence.
  const change = (request: Change, onChanged: () => void) => {
    const success = () => {
      onChanged();
      close();
      dispatch(reloadCollectedRooms());
    };
    dispatch(callOnce(target, { ...request, success }));
  };
  const cancelCollection = () =>
    change({ api: apiPaths.API_COLLECT_ROOM_CANCEL, body: { room_id } }, () => toast('操作成功'));
  const storeNote = (note: string) =>
    change({ api: apiPaths.API_COLLECT_ROOM_NOTE, body: { note, room_id } }, () =>
      shushuReport(analyticsEvents.EVENT_COLLECTROOM_REMARK_CONFIRM),
    );

  const dialogs = (
    <>
      <CollectRoomModal
        visible={dialog === 'sheet'}
        isBusy={isBusy}
        onPressNote={goToNote}
        onPressCancel={cancelCollection}
        onClose={close}
      />
      <RoomSetNoteModal
        visible={dialog === 'note'}
        isBusy={isBusy}
        roomData={room}
        onConfirm={storeNote}
        onClose={close}
      />
    </>
  );
  return { edit, dialogs };
}
