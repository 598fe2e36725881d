/*
 * Collects the mode, play, level limit and password of a new room and starts its creation. The
 * three lists write to one `choice` through `pick`, with the functions of roomChoice filling in
 * what depends on the picked value. Confirming checks the password and the user's level, then
 * dispatches createRoom, which reports back through `onCreated`. The form never closes itself: it
 * calls `onCancel` or `onCreated`, and the owner of the dialog hides it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { chosenPassword, noPassword, PasswordRow } from '@/ui/dialog/PasswordRow';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { colors } from '@/ui/theme/theme';
import { creatablePlays, levelLimits, NOVICE } from '../../state/boards';
import { getUserLevel } from '../../state/levelGate';
import { LobbyPanel } from '../LobbyPanel';
import { createRoom, type NewRoom } from './createRoom';
import { DropDownRow } from './DropDownRow';
import {
  chooseMode,
  choosePlay,
  defaultChoice,
  levelName,
  modeName,
  offeredModes,
  type RoomChoice,
} from './roomChoice';

interface CreateFormProps {
  displayNovice: boolean;
  onCancel: () => void;
  /** With the room to enter, if there is one. */
  onCreated: (room: NewRoom | null) => void;
}

/**
 * Names the three lists, so that the open one can be held as a single value.
 */
type ListName = 'mode' | 'play' | 'level';

export function CreateForm({ displayNovice, onCancel, onCreated }: CreateFormProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const boards = useAppSelector((state) => state.zuvovereReducer.wolfCreateBoard);
  const [choice, setChoice] = useKeptState('choice', defaultChoice(boards, displayNovice));
  const [lock, setLock] = useKeptState('lock', noPassword);
  // One value for all three lists: unfolding one folds the others, and null means that all are
  // folded.
  const [openList, setOpenList] = useState<ListName | null>(null);
  const { activityGameMode, play, gameLimitLevel } = choice;

  // Each list ends here, with a whole new choice. The novice board shows no password row, so its
  // password is cleared too; otherwise one typed for another board would be sent unseen.
  const pick = (picked: RoomChoice) => {
    setChoice(picked);
    setOpenList(null);
    if (picked.activityGameMode === NOVICE) setLock(noPassword);
  };
  // Makes the two props that tie a DropDownRow to `openList`. Toggling the open list gives null,
  // toggling another one moves the opening there.
  const unfolding = (list: ListName) => ({
    isOpen: openList === list,
    onToggle: () => {
      // Puts away a keyboard that the password field may have left open, which would take room
      // from the list.
      Keyboard.dismiss();
      setOpenList(openList === list ? null : list);
    },
  });

  // Runs at a press of the confirm button. Either failed check shows its message and returns
  // before the dispatch, so nothing is sent and the input stays for correction.
  const onConfirmModal = () => {
    const password = chosenPassword(lock);
    // Only null means a wrong password. The empty string stands for a room without one and has to
    // pass, so don't test for falsiness here.
    if (password === null) return toast('密码为4位数字');
    // The level is read from the store at the press, so the form need not follow it. An equal
    // level passes: with a limit of 10, level 9 is refused and level 10 goes on.
    if (getUserLevel(store.getState()) < gameLimitLevel) {
      return toast('用户等级不能低于该房间的等级要求');
    }
    // `onCreated` is called only when the server has accepted; after a failure the form stays
    // open.
    dispatch(createRoom(choice, password, onCreated));
  };

  // Picking a mode or a play rebuilds the choice and so resets the limit, while picking a level
  // keeps the rest. Level names are translated in `nameOf` because DropDownRow leaves the options'
  // names as they are.
  return (
    <LobbyPanel title="创建房间" style={styles.panel}>
      <DropDownRow
        {...unfolding('mode')}
        label="设置游戏模式"
        value={modeName(boards, activityGameMode)}
        options={offeredModes(boards, displayNovice)}
        chosen={activityGameMode}
        nameOf={(key) => boards.get(key)?.title ?? ''}
        onPick={(key) => pick(chooseMode(boards, key))}
      />
      <DropDownRow
        {...unfolding('play')}
        label="设置游戏玩法"
        value={play?.name ?? ''}
        options={creatablePlays(boards.get(activityGameMode))}
        chosen={play}
        nameOf={({ name }) => name}
        onPick={(picked) => pick(choosePlay(activityGameMode, picked))}
      />
      <DropDownRow
        {...unfolding('level')}
        label="等级限制"
        value={levelName(gameLimitLevel)}
        options={levelLimits(play)}
        chosen={gameLimitLevel}
        nameOf={(level) => tranlationText(levelName(level))}
        onPick={(level) => pick({ ...choice, gameLimitLevel: level })}
      />
      {activityGameMode === NOVICE ? (
        <View style={styles.noPassword} />
      ) : (
        <PasswordRow
          label="设置房间密码"
          placeholder="设置密码（4位数字）"
          value={lock}
          onChange={setLock}
          blurWhenFull
          onSubmitEditing={onCancel}
          labelStyle={styles.label}
        />
      )}
      <DialogButtons confirmText="创建" onCancel={onCancel} onConfirm={() => onPress(onConfirmModal)} />
    </LobbyPanel>
  );
}

/**
 * `noPassword` is the small gap that stands in for the password row above the buttons.
 */
const styles = StyleSheet.create({
  panel: { width: scaleSizeW(620) },
  noPassword: { height: scaleSizeW(20) },
  label: { fontSize: setSpText(26), color: colors.secondary },
});
