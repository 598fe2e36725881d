/*
 * Builds the lobby's three dialogs: creating a room, quick match and search by number. For the
 * first two an outer component handles visibility, while the form inside keeps the choices and
 * turns them into parameters on confirmation; the search borrows a shared dialog and gives it this
 * game's look. They differ in who closes them: creating and searching call `cancelFunc` before
 * they pass the choice on, the quick match only reports it.
 */
import { Keyboard } from 'react-native';
import { Constant } from '@/constants/constant';
import { toast } from '@/core/host/toast';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { chosenPassword, noPassword, PasswordRow } from '@/ui/dialog/PasswordRow';
import { RoomNumberDialog, type RoomNumberSkin } from '@/ui/dialog/RoomNumberDialog';
import { useKeptState } from '@/ui/dialog/useKeptState';
import type { NewRoom } from '../../state/flyingChessActions';
import { ChessPanel, ChoiceRow, playerChoices, sectionLabel } from './dialogParts';

/**
 * `Choice` is a type parameter here, the shape a dialog hands over, and has nothing to do with the
 * interface of that name in the dialog parts.
 */
interface DialogProps<Choice> {
  visible: boolean;
  cancelFunc: () => void;
  confirmFunc: (choice: Choice) => void;
}

/**
 * The value only identifies the entry within the row; the label is shown and `dices` is what the
 * server gets.
 */
const takeOffs = [
  { value: 1, label: '6', dices: '6' },
  { value: 2, label: '5、6', dices: '5,6' },
  { value: 3, label: '2、4、6', dices: '2,4,6' },
];

/**
 * Number 2 gives '5,6'; a number outside the list falls back to '6'.
 */
const getStartDices = (flyNumber: number) => takeOffs.find(({ value }) => value === flyNumber)?.dices ?? '6';

/**
 * `onClose` only puts the keyboard away; whether the dialog shows stays with the owner's
 * `visible`.
 */
export function CreateModal(props: DialogProps<NewRoom>) {
  return (
    <KeyboardDialog visible={props.visible} onClose={Keyboard.dismiss}>
      <CreateForm {...props} />
    </KeyboardDialog>
  );
}

function CreateForm({ cancelFunc, confirmFunc }: DialogProps<NewRoom>) {
  const [startCount, setStartCount] = useKeptState('players', 2);
  const [flyNumber, setFlyNumber] = useKeptState('takeOff', 1);
  const [lock, setLock] = useKeptState('lock', noPassword);
  const confirm = () => {
    const password = chosenPassword(lock);
    // Null marks a password that cannot be used, and returning here keeps the dialog open for
    // another try. The check is against null and not falsiness, so an empty string would pass. The
    // toast tells apart a field left empty and one without four digits.
    if (password === null) return toast(lock.password ? '密码为4位数字' : '请输入设置的密码');
    // Hidden before the request starts, so the dialog does not wait for the answer.
    cancelFunc();
    confirmFunc({ password, start_dices: getStartDices(flyNumber), active_count: startCount });
  };
  return (
    <ChessPanel title="创建房间" onCancel={cancelFunc} onConfirm={confirm}>
      <ChoiceRow title="游戏人数" choices={playerChoices} chosen={startCount} onChoose={setStartCount} />
      <ChoiceRow title="起飞点数" choices={takeOffs} chosen={flyNumber} onChoose={setFlyNumber} />
      <PasswordRow value={lock} onChange={setLock} labelStyle={sectionLabel} />
    </ChessPanel>
  );
}

/** A confirmation leaves it open: its owner hides it. */
export function QuickMatchModal(props: DialogProps<EnterRoomParams>) {
  return (
    <KeyboardDialog visible={props.visible}>
      <QuickMatchForm {...props} />
    </KeyboardDialog>
  );
}

function QuickMatchForm({ cancelFunc, confirmFunc }: DialogProps<EnterRoomParams>) {
  const [startCount, setStartCount] = useKeptState('players', 2);
  // The number of players is the only part the user decides; the other fields are the same for
  // each quick match.
  const confirm = () =>
    confirmFunc({
      room_id: '',
      room_password: '',
      room_type: Constant.ROOM_TYPE_FLYING_CHESS,
      active_count: startCount,
    });
  return (
    <ChessPanel title="快速匹配" onCancel={cancelFunc} onConfirm={confirm}>
      <ChoiceRow title="游戏人数" choices={playerChoices} chosen={startCount} onChoose={setStartCount} />
    </ChessPanel>
  );
}

/**
 * Kept outside the component so that `Panel` stays the same type between renders. Created anew
 * each time, it would remount the field and lose the focus while typing.
 */
const searchSkin: RoomNumberSkin = {
  Panel: ({ field, ...buttons }) => (
    <ChessPanel title="搜索房间" {...buttons}>
      {field}
    </ChessPanel>
  ),
};

export function SearchModal({ visible, cancelFunc, confirmFunc }: DialogProps<{ room_id: string }>) {
  // Closes first, as in the create dialog, and then hands over the number.
  const confirm = (query: { room_id: string }) => {
    cancelFunc();
    confirmFunc(query);
  };
  return (
    <RoomNumberDialog visible={visible} skin={searchSkin} cancelFunc={cancelFunc} confirmFunc={confirm} />
  );
}
