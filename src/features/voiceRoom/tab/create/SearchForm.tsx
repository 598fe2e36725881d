/*
 * Asks for a room number, looks the room up on the server and closes the dialog with or without a
 * room to enter. Confirming runs through the guard, then the request, then onAnswer, and answers
 * that come after closing are dropped on the way. The room's level decides whether it can be
 * entered from here.
 */
import { type RefObject, useId } from 'react';
import { Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppStore } from '@/core/store/connect';
import { userIdOf } from '@/socialData/state/selectors';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { DigitsField } from '@/ui/dialog/DigitsField';
import { useKeptState } from '@/ui/dialog/useKeptState';
import type { AnsweredRoom } from '../../state/roomAnswers';
import { panelStyles } from '../panelStyles';
import { type Opening, useOpeningRequest } from './useOpeningRequest';

/** Rooms of any other type are game rooms, which have their own lobbies. */
const enterableTypes: ReadonlySet<unknown> = new Set([
  Constant.GAME_TYPE_AUDIO,
  Constant.GAME_TYPE_PRIVACY,
  Constant.GAME_TYPE_GAME_HALL,
  Constant.VOICE_TYPE_FM,
  Constant.ROOM_TYPE_CLOCKTOWER,
]);

export function SearchForm({
  opening,
  field,
}: {
  opening: Opening;
  /**
   * Belongs to CreateAudioView, which gives the same ref to the keyboard dialog as its first
   * field.
   */
  field: RefObject<TextFieldHandle | null>;
}) {
  const { getState } = useAppStore();
  // useId gives each mounted form its own target, so a search still running from a closed dialog
  // does not block the next one.
  const { send, guard } = useOpeningRequest(opening, `findRoom:${useId()}`);
  const [room_id, setRoomId] = useKeptState('number', '');

  // A "clocktower" room closes the dialog and is entered afterwards; a "pre_simple" room closes it
  // with a toast. Null closes it silently, since there is no room to speak of.
  const onAnswer = (room: AnsweredRoom | null) => {
    const mayEnter = enterableTypes.has(room?.level);
    opening.close(
      mayEnter ? { room_id, room_password: '', room_type: room?.level, where: 'search' } : undefined,
    );
    if (room && !mayEnter) toast('该房间为游戏房，请重新输入');
  };
  const confirmSearch = guard(() => {
    field.current?.blur();
    // Without a number nothing is sent, and the dialog stays open for another try.
    if (!room_id) return toast('请输入房间号');
    // The user and location are read at the moment of the tap, so the form need not render again
    // when they change.
    const body = { user_id: userIdOf(getState()), room_id, lc: getState().configReducer.location };
    send({ api: apiPaths.API_FIND_ROOM, body }, { onAnswer });
  });

  return (
    <View style={panelStyles.panel}>
      <Text style={panelStyles.title}>{tranlationText('搜索房间')}</Text>
      <DigitsField
        ref={field}
        value={room_id}
        onChangeText={setRoomId}
        placeholder={tranlationText('请输入房间号')}
        style={panelStyles.field}
      />
      <DialogButtons onCancel={() => opening.close()} onConfirm={confirmSearch} />
    </View>
  );
}
