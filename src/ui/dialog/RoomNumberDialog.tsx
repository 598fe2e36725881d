import { type ComponentType, type ReactNode, type RefObject, useRef } from 'react';
import { Keyboard, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { DigitsField } from './DigitsField';
import { KeyboardDialog } from './KeyboardDialog';
import { useKeptState } from './useKeptState';

interface RoomNumberPanelProps {
  field: ReactNode;
  onCancel: () => void;
  onConfirm: () => void;
}

/** A lobby's own look. */
export interface RoomNumberSkin {
  /** Draws the title, the field and the buttons. */
  Panel: ComponentType<RoomNumberPanelProps>;
  fieldStyle?: StyleProp<TextStyle>;
  placeholderColor?: string;
  /** For another dimming of the window. */
  wrapStyle?: StyleProp<ViewStyle>;
}

export interface RoomNumberDialogProps {
  visible?: boolean;
  skin: RoomNumberSkin;
  /** Gets a number that is not empty. */
  confirmFunc?: (query: { room_id: string }) => void;
  cancelFunc?: () => void;
  onAnimationEnd?: (shown: boolean) => void;
}

/** Asks for a room's number. Its owner closes it; the back key only puts the keyboard away. */
export function RoomNumberDialog({ visible, onAnimationEnd, ...form }: RoomNumberDialogProps) {
  const field = useRef<TextFieldHandle>(null);
  return (
    <KeyboardDialog
      visible={visible}
      wrapStyle={form.skin.wrapStyle}
      onClose={Keyboard.dismiss}
      firstField={isIOS() ? undefined : field}
      onAnimationEnd={onAnimationEnd}
    >
      <RoomNumberForm {...form} field={field} />
    </KeyboardDialog>
  );
}

function RoomNumberForm(props: RoomNumberDialogProps & { field: RefObject<TextFieldHandle | null> }) {
  const { Panel, fieldStyle, placeholderColor } = props.skin;
  const [roomId, setRoomId] = useKeptState('number', '');

  const onConfirmModal = () => {
    Keyboard.dismiss();
    if (roomId) props.confirmFunc?.({ room_id: roomId });
    else toast('请输入房间号');
  };
  const cancelSearch = () => {
    Keyboard.dismiss();
    props.cancelFunc?.();
  };

  return (
    <Panel
      onConfirm={onConfirmModal}
      onCancel={cancelSearch}
      field={
        <DigitsField
          ref={props.field}
          autoFocus={isIOS()}
          placeholder={tranlationText('请输入房间号')}
          {...(placeholderColor && { placeholderTextColor: placeholderColor })}
          value={roomId}
          onChangeText={setRoomId}
          style={fieldStyle}
        />
      }
    />
  );
}
