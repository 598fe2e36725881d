/*
 * The search closes its dialog as soon as a number is confirmed, asks the server for that room,
 * and hands the host app the room's id and its `level` as the room type.
 */
import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { userIdOf } from '@/socialData/state/selectors';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { RoomNumberDialog, type RoomNumberSkin } from '@/ui/dialog/RoomNumberDialog';
import { LobbyPanel } from '../../shared/LobbyPanel';
import { apiSearchRoom } from '../../state/lobbyRequests';

/**
 * Defined outside the component so `Panel` is the same function on each render; React treats a new
 * function as a new component type and remounts its content.
 */
const skin: RoomNumberSkin = {
  Panel: ({ field, ...buttons }) => (
    <LobbyPanel title="搜索房间">
      {field}
      <DialogButtons {...buttons} />
    </LobbyPanel>
  ),
};

/** Finds a room by its number and enters it. */
export function SearchZuvovere({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const store = useAppStore();
  const dispatch = useAppDispatch();

  const searchRoom = ({ room_id }: { room_id: string }) => {
    onClose();
    dispatch(
      apiSearchRoom({ room_id, user_id: userIdOf(store.getState()) }, ({ data }, isInFront) => {
        // The answer may come after the player has moved on; a late one must neither pull them
        // into a room nor toast.
        if (!isInFront()) return;
        if (data?.room_id) newRnEnterNativeRoom({ room_id: data.room_id, room_type: data.level });
        else toast('房间不存在');
      }),
    );
  };

  return <RoomNumberDialog visible={visible} skin={skin} confirmFunc={searchRoom} cancelFunc={onClose} />;
}
