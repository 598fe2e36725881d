/*
 * Invites a signed-in user without a win, loss or escape on record, unless storage holds a skip
 * mark. Confirming requests a room and hands it to the host; cancelling stores the mark, so later
 * mounts stay quiet. The dialog opens only after storage has answered, and both buttons close it
 * before they do anything else.
 */
import { useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { storageKeys } from '@/constants/storageKeys';
import { newRnEnterNativeRoom, shushuReport } from '@/core/host/rnToNativeUtils';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { homeConstants } from '@/features/home/shared/homeConstants';
import { CommonNormalModal } from '@/ui/dialog/CommonNormalModal';
import { useMount } from '@/ui/hooks/useMount';
import { getExaminationGame } from '../state/lobbyRequests';

const report = (action: 'show' | 'skip' | 'click_enter') =>
  shushuReport(analyticsEvents.EVENT_ROBOT_ROOM_GUIDE_POPUP, { action });

/** Invites a user who has never played into the tutorial room, at each visit until they skip it. */
export function RobotTutorial() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isTourist = useAppSelector((state) => state.userInfoReducer.isTourist);
  const [visible, setVisible] = useState(false);

  useMount(() => {
    const game = store.getState().userInfoReducer.data?.game;
    // Missing game data counts as never having played, while a single escape is enough to stop the
    // invitation.
    if (isTourist || game?.win || game?.lose || game?.escape) return;
    DB.get(storageKeys.SKIP_ROBOT_TUTORIAL_ROOM).then(
      (skipped) => {
        // A failed read ends in the empty handler below, so the dialog then stays hidden.
        if (skipped) return;
        setVisible(true);
        report('show');
      },
      () => {},
    );
  });

  const skip = () => {
    setVisible(false);
    report('skip');
    // A failed write is dropped: the dialog is closed already, and the invitation simply returns
    // at a later mount.
    DB.put(storageKeys.SKIP_ROBOT_TUTORIAL_ROOM, { skip: true }).catch(() => {});
  };

  const enter = () => {
    setVisible(false);
    dispatch(
      getExaminationGame(({ data }, isInFront) => {
        // The answer may come after the user has moved on, and must not pull them into a room from
        // there.
        if (!isInFront()) return;
        // Sent even when the answer names no room: what happens then is up to the host.
        newRnEnterNativeRoom({
          room_type: homeConstants.GAME_TYPE_PRE_SIMPLE_NEW,
          room_id: data?.roomId,
          room_password: data?.password,
        } as EnterRoomParams);
        report('click_enter');
      }),
    );
  };

  // Follows the store, so an open dialog also goes away if the user becomes a tourist.
  if (isTourist) return null;
  return (
    <CommonNormalModal
      visible={visible}
      title="欢迎来到zoz"
      message="你是首次参加zoz对战，请跟随教官一起来体验下游戏教程"
      confirmMessage="前往体验"
      cancelMessage="跳过教程"
      confirmFunc={enter}
      cancelFunc={skip}
    />
  );
}
