/*
 * Gives the lobby its two dialogs, a search by room number and a confirmation, with the same
 * dimmed background and pair of buttons. The search wraps the shared `RoomNumberDialog` and
 * supplies only a skin, while the confirmation fills a `TcModal` itself. Neither keeps its own
 * visibility: the caller passes `visible` and changes it in the callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import {
  RoomNumberDialog,
  type RoomNumberDialogProps,
  type RoomNumberSkin,
} from '@/ui/dialog/RoomNumberDialog';
import { TcModal } from '@/ui/dialog/TcModal';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { centred, radii } from '@/ui/theme/theme';
import { bold, inRow } from '../parts/looks';
import { PictureButton, Plate } from '../parts/pictures';

/**
 * These styles stand above the components because `skin` reads them while the module loads.
 * Further down, the constant would not be set yet and loading would throw.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  panel: { ...sized(600, 420), justifyContent: 'space-between', padding: scaleSizeW(50) },
  box: {
    width: scaleSizeW(580),
    padding: scaleSizeW(50),
    gap: scaleSizeW(56),
    borderWidth: 1,
    borderColor: '#7A2A3C',
    borderRadius: radii.card,
    backgroundColor: '#221A30',
  },
  title: { ...bold(34), textAlign: 'center' },
  field: { color: '#FFFFFF', backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  close: { ...sized(52), position: 'absolute', top: scaleSizeW(22), right: scaleSizeW(22) },
  buttons: { ...inRow, ...centred, gap: scaleSizeW(40) },
  button: { ...sized(210, 72), ...centred },
  buttonText: bold(28),
});

function Buttons({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) {
  // A plain function that returns elements, not a component: made anew on each render, a component
  // would be mounted afresh each time.
  const button = (text: string, onPress: () => void) => (
    <PictureButton
      picture={require('@assets/img/fun_games/vexor/join.png')}
      onPress={onPress}
      style={styles.button}
    >
      <Text style={styles.buttonText}>{tranlationText(text)}</Text>
    </PictureButton>
  );
  return (
    <View style={styles.buttons}>
      {button('取消', onCancel)}
      {button('确定', onConfirm)}
    </View>
  );
}

/**
 * One constant for all renders, so `Panel` keeps its identity. A new `Panel` on each redraw would
 * count as another component, and the field inside it would lose its state.
 */
const skin: RoomNumberSkin = {
  fieldStyle: styles.field,
  placeholderColor: '#FFFFFF',
  wrapStyle: styles.dim,
  // What remains beside `field` are the two button callbacks, which go on to `Buttons` together.
  // The closing cross shares `onCancel`, so it does the same as the cancel button.
  Panel: ({ field, ...buttons }) => (
    <Plate picture={require('@assets/img/fun_games/vexor/dialog.png')} style={styles.panel}>
      <Text style={styles.title}>{tranlationText('搜索房间')}</Text>
      <View>{field}</View>
      <Buttons {...buttons} />
      <PictureButton
        picture={require('@assets/img/fun_games/vexor/close.png')}
        label="关闭"
        onPress={buttons.onCancel}
        style={styles.close}
      />
    </Plate>
  ),
};

export function SearchVexorBattle(
  props: Pick<RoomNumberDialogProps, 'visible' | 'confirmFunc' | 'cancelFunc'>,
) {
  // Keeps the dialog's name in the store's `currentModal` while it is open, and the mark is gone
  // after closing. `visible` may be undefined, hence the conversion.
  useModalMark('SearchVexorBattle', Boolean(props.visible));
  return <RoomNumberDialog {...props} skin={skin} />;
}

interface VexorBattleConfirmModalProps {
  visible: boolean;
  /** Shown as it is. */
  message: string;
  cancelFunc: () => void;
  confirmFunc: () => void;
  /**
   * Called when the modal's animation ends. A caller can put off an action until then, as
   * `CrowdEntry` does with entering the chat.
   */
  onAnimationEnd: (shown: boolean) => void;
}

/** Only its buttons close it. */
export function VexorBattleConfirmModal({
  message,
  cancelFunc,
  confirmFunc,
  ...frame
}: VexorBattleConfirmModalProps) {
  // `frame` holds `visible` and `onAnimationEnd`, which reach the modal unchanged. The buttons
  // only call back, so the dialog stays open until the caller sets `visible` to false.
  return (
    <TcModal {...frame} wrapStyle={styles.dim} style={styles.box}>
      <Text style={styles.title}>{message}</Text>
      <Buttons onCancel={cancelFunc} onConfirm={confirmFunc} />
    </TcModal>
  );
}
