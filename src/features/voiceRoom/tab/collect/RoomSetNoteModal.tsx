/*
 * Shows a dialog with one text field for the note name of a collected room. The outer component
 * decides whether the dialog is drawn, and the inner form holds the typed text. Confirming runs
 * that text through checkedRoomName and hands the result to the parent, or shows a hint and leaves
 * the dialog open. The parent sends the note and closes the dialog.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { keepFocus } from '@/ui/controls/keepFocus';
import { TextField } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { checkedRoomName } from '../../state/roomName';
import type { Room } from '../enterVoiceRoom';
import { panelStyles } from '../panelStyles';

const NAME = 'RoomSetNoteModal';
/**
 * Stands below the field and is also the toast after a failed check, so both state the same rule.
 */
const HINT = '房间备注须在4～10个字之间';

interface NoteFormProps {
  roomData: Room;
  /** Gets a checked note. */
  onConfirm: (note: string) => void;
  onClose: () => void;
}

/**
 * What the dialog takes out for itself is listed here, and the rest is spread into NoteForm. A
 * property added here must also be named in the destructuring below, or it travels on to the form.
 */
interface RoomSetNoteModalProps extends NoteFormProps {
  visible: boolean;
  isBusy: boolean;
}

/** Asks what the user wants to call a collected room. */
export function RoomSetNoteModal({ visible, isBusy, ...form }: RoomSetNoteModalProps) {
  const mayShow = useMayShow(NAME);
  useModalMark(NAME, visible && mayShow);
  // The hooks above must run on each render, so this return cannot move up.
  if (!mayShow) return null;
  return (
    <KeyboardDialog visible={visible} isBusy={isBusy} maskClosable onClose={form.onClose}>
      <NoteForm {...form} />
    </KeyboardDialog>
  );
}

function NoteForm({ roomData, onConfirm, onClose }: NoteFormProps) {
  // The first name that is not empty wins: without a note, a subject "Jazz" gives "Jazz" whatever
  // the title is. The operator is || so that an empty string falls through as well.
  const shownName = textOf(roomData.note) || textOf(roomData.subject) || textOf(roomData.title);
  // The shown name is both the starting text and the placeholder. After clearing, it is still in
  // view as the placeholder, but roomNote is then '' and confirming checks that empty text.
  const [roomNote, setRoomNote] = useKeptState('note', shownName);
  // The parent gets what checkedRoomName returns, not the raw input. A falsy result means the name
  // was refused, and then nothing is sent.
  const confirm = useThrottle(() => {
    Keyboard.dismiss();
    const note = checkedRoomName(roomNote);
    if (note) onConfirm(note);
    else toast(HINT);
  }, 500);

  return (
    <View style={panelStyles.panel}>
      <Text style={panelStyles.title}>{tranlationText('设置备注名')}</Text>
      <View>
        <TextField
          accessibilityLabel={tranlationText('备注名')}
          value={roomNote}
          onChangeText={setRoomNote}
          placeholder={shownName}
          placeholderTextColor={colors.quiet}
          underlineColorAndroid="transparent"
          style={[panelStyles.field, styles.field]}
        />
        {roomNote ? (
          <GlyphButton
            {...keepFocus}
            glyph={iconGlyphs.clear}
            label="清除"
            size={32}
            onPress={() => setRoomNote('')}
            style={styles.clear}
          />
        ) : null}
      </View>
      <Text style={textStyles.note}>{tranlationText(HINT)}</Text>
      <DialogButtons confirmText="修改" onCancel={onClose} onConfirm={confirm} />
    </View>
  );
}

/**
 * Used as the button's width and as the field's right padding, so a long name ends where the clear
 * button begins.
 */
const CLEAR_WIDTH = scaleSizeW(76);

const styles = StyleSheet.create({
  field: { paddingRight: CLEAR_WIDTH },
  clear: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: CLEAR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
