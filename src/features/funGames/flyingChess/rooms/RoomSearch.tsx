/*
 * The top row of the room list: a way back, a field for a room number and a button that enters
 * that room. The typed text lives in local state, and a search dispatches it to the store's
 * action. `guarded` wraps the handlers here and is exported for the list's tick boxes, so those
 * presses behave alike.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { DigitsField } from '@/ui/dialog/DigitsField';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { centred, colors, radii } from '@/ui/theme/theme';
import { bold, inRow } from '../../parts/looks';
import { PictureButton } from '../../parts/pictures';
import { searchRoom } from '../../state/flyingChessActions';

/** The list's buttons put the keyboard away, also when the app's guard then drops their tap. */
export const guarded = (action: () => void) => () => {
  // Stands outside `onPress`, which may drop the action. The returned handler takes no arguments,
  // so the press event is not handed on.
  Keyboard.dismiss();
  onPress(action);
};

/** The way back, and a room's number to enter by. */
export function RoomSearch() {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  // Kept as a string, so the number goes to the search as typed, up to ten characters.
  const [roomId, onChangeRoomId] = useState('');
  // An empty field asks for a number by toast and sends nothing. Any other text is dispatched, '0'
  // included, since a non-empty string is truthy.
  const search = () => (roomId ? dispatch(searchRoom(roomId)) : toast('请输入房间ID'));
  return (
    <View style={styles.row}>
      <PictureButton
        picture={require('@assets/img/fun_games/back.png')}
        label="返回"
        onPress={guarded(closeSelf)}
        style={styles.back}
      />
      <DigitsField
        maxLength={10}
        placeholder={tranlationText('输入房间ID')}
        value={roomId}
        onChangeText={onChangeRoomId}
        style={styles.field}
      />
      <PictureButton
        picture={require('@assets/img/fun_games/chess/button_orange.png')}
        onPress={guarded(search)}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{tranlationText('进入房间')}</Text>
      </PictureButton>
    </View>
  );
}

/**
 * Padding, gaps and the two buttons take 60 + 36 + 64 + 180 = 340 units. The field gets the rest,
 * and `minWidth: 0` lets it shrink so that the button stays in the row.
 */
const styles = StyleSheet.create({
  row: { ...inRow, height: scaleSizeW(104), paddingHorizontal: scaleSizeW(30), gap: scaleSizeW(18) },
  back: sized(64),
  field: {
    flex: 1,
    minWidth: 0,
    height: scaleSizeW(68),
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
  button: { ...sized(180, 68), ...centred },
  buttonText: bold(28),
});
