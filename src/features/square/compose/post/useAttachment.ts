/*
 * Keeps the one room or family attached to a new post and turns it into the addon_data of the
 * request. The candidates come from the store: the first room of the entered history and the
 * user's own family, both refreshed on mounting. Attaching a room shows it at once and then asks
 * for its share code, which is filled in when the answer comes.
 */
import { useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { updateRoomHistory } from '@/features/voiceRoom/state/voiceRoomActions';
import { updateGroupInfo } from '@/socialData/state/userActions';
import { useMount } from '@/ui/hooks/useMount';
import { customSpring } from '@/ui/theme/customSpring';

declare global {
  interface Endpoints {
    [apiPaths.API_SHARE_CODE]: {
      body: { room_id: string; share_type: 'squre' };
      data: { code?: string } | null;
    };
  }
}

interface AttachedRoom {
  room_id: string;
  child_type?: string;
  level?: string;
  title?: string;
  userCount?: number;
  grp_info?: object | null;
}

export type Attachment = ReturnType<typeof useAttachment>;

/** The room or the family that a new post invites to; never both. */
export function useAttachment() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const currentRoom = useAppSelector(
    ({ audioMainData }) => audioMainData.enteredHistorys?.entered_rooms?.[0],
  );
  const ownFamily = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.group);
  // One object for both kinds: attach replaces it whole, so choosing a family drops the room
  // together with its code, and an empty object means nothing is attached.
  const [attached, setAttached] = useState<{ room?: AttachedRoom; code?: string; family?: typeof ownFamily }>(
    {},
  );
  const { room, code = '', family } = attached;

  useMount(() => {
    if (ownFamily?.gid) dispatch(updateGroupInfo());
    // The room history is asked for only while enterRoomStatus is truthy; otherwise the history
    // already in the store is used.
    if (!store.getState().app.enterRoomStatus) return;
    dispatch(
      callApi({
        api: apiPaths.API_ROOM_ENTERED_HISTORYS,
        method: 'GET',
        body: {},
        success: ({ data }) => dispatch(updateRoomHistory(data)),
      }),
    );
  });

  const attach = (next: typeof attached) => {
    customSpring();
    setAttached(next);
  };
  const attachRoom = () => {
    if (!currentRoom?.room_id) return toast('暂无有效房间');
    const { room_id, child_type, level, title, userCount, grp_info } = currentRoom;
    // A copy, so later changes to the history leave the attached room alone. child_type is kept
    // only for level 'audio'; for another level, the level itself takes its place.
    const next = {
      room_id,
      child_type: level === 'audio' ? child_type : level,
      level,
      title,
      userCount,
      grp_info,
    };
    attach({ room: next });
    dispatch(
      callApi({
        api: apiPaths.API_SHARE_CODE,
        method: 'GET',
        body: { room_id, share_type: 'squre' },
        // Compares by identity with the object made for this very request. If the user has
        // detached the room, chosen the family or attached again meanwhile, the late code is
        // ignored.
        success: ({ data }) =>
          setAttached((now) => (now.room === next ? { room: next, code: data?.code ?? '' } : now)),
      }),
    );
  };

  // An absent room makes the first part undefined, and ?? then moves on to the family. Until the
  // code arrives, or if the answer has none, the room goes out with the default code.
  const addon =
    (room && { room_id: room.room_id, child_type: room.child_type, level: room.level, code }) ??
    (family && { gName: family.name, gid: family.gid, image: family.image });
  return {
    room,
    family,
    hasRoom: Boolean(currentRoom?.room_id),
    hasFamily: Boolean(ownFamily?.gid),
    attachRoom,
    attachFamily: () => attach({ family: ownFamily }),
    detach: () => attach({}),
    fields: addon ? { addon_data: addon } : null,
  };
}
