import { Constant } from '@/constants/constant';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { showRemindTourist } from '@/core/routing/navigation';
import type { AppThunk } from '@/core/store/types';
import { press } from '@/core/utils/press';
import type { AudioRoomFields } from '../state/AudioRoom';

export type Room = Partial<AudioRoomFields>;

const enter =
  (guard: string, { room_id, level }: Room, from: string | undefined): AppThunk =>
  (_dispatch, getState) => {
    if (getState().userInfoReducer.isTourist)
      showRemindTourist(tranlationText('登录后即可体验线上语音娱乐功能'));
    // Without a number the host would match the user into any room.
    else if (room_id)
      press(guard, () => enterRoom({ room_id, room_password: '', room_type: level, enter_room_from: from }));
  };

/** From a list, which is named to the host for voice rooms only. */
export const enterVoiceRoom = (room: Room, from = ''): AppThunk =>
  enter('VoiceRoomManager_enterVoiceRoom', room, room.level === Constant.GAME_TYPE_AUDIO ? from : undefined);

export const enterRecommendedRoom = (room: Room, from = ''): AppThunk =>
  enter('RecommendVoiceHome_enterVoiceRoom', room, from);
