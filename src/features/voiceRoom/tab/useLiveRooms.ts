import { useEffect, useRef } from 'react';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { useAppStore } from '@/core/store/connect';
import { isWithin } from '@/core/utils/isWithin';
import { useEvent } from '@/ui/hooks/useEvent';
import { useHostMessage } from '@/ui/hooks/useHostMessage';
import type { RoomMiniGame } from '../state/AudioRoom';
import { ktvRooms, reloadCollectedRooms, roomsIn, roomsOfKind } from '../state/roomSources';
import { roomStates, subscribeRooms, withdrawRooms } from '../state/roomStates';
import { updateKtvRooms } from '../state/voiceRoomActions';
import type { SongsUpdate } from '../state/voiceRoomReducer';

const RENEWAL_INTERVAL = 60_000;
/** One window for the songs of all rooms; what comes within it is dropped. */
const SONG_INTERVAL = 10_000;

type RoomStateUpdate =
  | { state?: typeof Constant.TYPE_MINI_GAME_UPDATE; roomId?: string; payload?: RoomMiniGame | null }
  | ({ state: typeof Constant.TYPE_KTV_UPDATE } & SongsUpdate);

/**
 * Keeps the songs and mini-games of the rooms on show up to date while the tab is active. `getLiveKey` names
 * that list: "ktv", a kind of voice room, or null for a page whose rooms get no pushes.
 */
export function useLiveRooms(isActive: boolean, getLiveKey: () => string | null): void {
  const { dispatch, getState } = useAppStore();
  const lastSongTime = useRef(0);
  const wasActive = useRef(false);

  const renew = useEvent(() => {
    const key = getLiveKey();
    if (key === null) return;
    const source = key === Constant.VOICE_TYPE_KTV ? ktvRooms : roomsOfKind(key);
    subscribeRooms(roomsIn(getState(), source), source.states ?? []);
  });
  useEffect(() => {
    if (wasActive.current && !isActive) withdrawRooms(roomStates.ktv);
    wasActive.current = isActive;
    if (!isActive) return;
    const timer = setInterval(renew, RENEWAL_INTERVAL);
    return () => clearInterval(timer);
  }, [isActive]);

  function apply(update: RoomStateUpdate, key: string) {
    const isKtv = key === Constant.VOICE_TYPE_KTV;
    if (update.state === Constant.TYPE_MINI_GAME_UPDATE) {
      const type = isKtv ? legacyActionTypes.RECREATION_UPDATE_KTV_MINIGAME : actionType.UPDATE_ROOM_MINIGAME;
      dispatch({ type, key, roomId: update.roomId, data: update.payload });
    } else if (
      update.state === Constant.TYPE_KTV_UPDATE &&
      isKtv &&
      !isWithin(SONG_INTERVAL, lastSongTime.current)
    ) {
      lastSongTime.current = Date.now();
      dispatch(updateKtvRooms(legacyActionTypes.RECREATION_UPDATE_KTV, update));
    }
  }

  useHostMessage('ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET', ({ type, payload }) => {
    const key = getLiveKey();
    if (!isActive || key === null || getState().app.appEnterStatus === 0) return;
    if (type === Constant.TYPE_NOTIFY_SERVER && payload?.type === Constant.TYPE_RM_ST_UP && payload.data)
      apply(payload.data, key);
  });
  useHostMessage('ACTION_UPDATE_COLLECT_ROOM', () => {
    if (isActive) dispatch(reloadCollectedRooms());
  });
}
