/*
 * Asks the server for a new room and, in a separate step, has the host enter it. createRoom sends
 * the form's choice and gives the room, or null, to its callback. enterNewRoom is to be dispatched
 * later, once the dialog has closed. Each of them sends its own statistics, so a room that is
 * created but not entered counts only for the first.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { DAY } from '@/constants/time';
import { callOnce } from '@/core/api/callOnce';
import { enterRoom, showToast, shushuReport, uMengReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import type { AppThunk } from '@/core/store/types';
import { modeName, type RoomChoice } from './roomChoice';

export type NewRoom = EnterRoomParams;

/** `onCreated` gets the new room to enter, unless the server named none or the user has gone on. */
export const createRoom =
  (choice: RoomChoice, password: string, onCreated: (room: NewRoom | null) => void): AppThunk =>
  (dispatch, getState) => {
    const { activityGameMode, play, gameLimitLevel } = choice;
    // Read before the request, so the report names the board as it was at the press, even if the
    // boards change meanwhile.
    const { configReducer, zuvovereReducer } = getState();
    const type = play?.type ?? '';
    const child_type = play?.child_type ?? '';
    // Spreading `false` adds nothing, so no limit means no field at all: 0 leaves `limit_level`
    // out, 3 sends `limit_level: 3`.
    const limit = gameLimitLevel !== 0 && { limit_level: gameLimitLevel };
    // Another press while the request is under way sends no second one.
    dispatch(
      callOnce(apiPaths.CREATE_AUDIO_ROOM, {
        api: apiPaths.CREATE_AUDIO_ROOM,
        body: { type, password, lc: configReducer.location, child_type, ...limit },
        success: ({ data }, isInFront) => {
          const room_id = data?.room_id;
          // Closes the dialog without entering, and skips the report, as there is no room to
          // count.
          if (!room_id) return onCreated(null);
          const room = { room_id, room_password: password, room_type: type, child_type };
          // If the user is elsewhere by now, null closes the dialog without pulling them into the
          // room. The room exists all the same, so the report below is still sent.
          onCreated(isInFront() ? room : null);
          shushuReport(analyticsEvents.EVENT_CREATE_CHAT_ROOM, {
            level_limit: gameLimitLevel,
            card_game_name: play?.name ?? '',
            room_id,
            room_type: tranlationText(modeName(zuvovereReducer.wolfCreateBoard, activityGameMode)),
            is_password: password !== '',
          });
        },
        // `onCreated` is not called, so the dialog stays open for another try. An empty message
        // gives way to the general text.
        fail: ({ message }) => showToast(message || tranlationText('创建失败')),
      }),
    );
  };

const NEW_USER_SPAN = 30 * DAY;

export const enterNewRoom =
  (room: NewRoom, appPage: string): AppThunk =>
  (_dispatch, getState) => {
    enterRoom(room);
    // Without a registration time the count starts at 0, the year 1970, so such a user is reported
    // as old. Exactly 30 days still counts as new.
    const isOld = Date.now() - (getState().userInfoReducer.data?.reg_time ?? 0) > NEW_USER_SPAN;
    uMengReport(analyticsEvents.EVENT_CREATE_WOLF, {
      key: isOld ? analyticsEvents.OLD_USERS : analyticsEvents.NEW_USERS,
      value: `${appPage}_${room.room_type}`,
    });
  };
