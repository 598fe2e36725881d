import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { push, showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { homeConstants } from '@/features/home/shared/homeConstants';
import { useEvent } from '@/ui/hooks/useEvent';
import { matchInto, reportModeTap } from '../../parts/matching';
import { NOVICE } from '../../state/boards';
import { isExamOpen } from '../../state/levelGate';
import { needsVideoGuide } from '../../state/videoGuide';

/** What a tile of the lobby stands for. */
export interface GameMode {
  /** A room type, or the key of a board. */
  key: string;
  childType?: string;
  /** How many plays; with several the user picks one on the board. */
  count?: number;
  /** Of its section. */
  title: string;
  name: string;
}

export type EnterMode = (mode: GameMode) => void;

const openToTourists: readonly string[] = [
  homeConstants.GAME_TYPE_PRE_SIMPLE,
  homeConstants.GAME_TYPE_PRE_SIMPLE_NEW,
  homeConstants.GAME_TYPE_UNDERCOVER,
];

/** Takes a tap on a tile through the gate to its board, its video or a match. */
export function useModeEntry(
  passGate: (key: string) => boolean,
  showVideoGuide: (entry: EnterRoomParams) => void,
): EnterMode {
  const store = useAppStore();
  return useEvent(function doEnterGameModel({ key, childType, count = 1, title, name }: GameMode) {
    const state = store.getState();
    if (isExamOpen(state)) {
      if (!passGate(key)) return;
    } else if (state.userInfoReducer.isTourist && !openToTourists.includes(key)) {
      return showRemindTourist('', false);
    }
    if (key !== NOVICE && count > 1) return push('ZuvovereGameBoard', { type: key, title });

    reportModeTap(title, name);
    const entry = matchInto(key, childType);
    if (needsVideoGuide(state, key)) showVideoGuide(entry);
    else newRnEnterNativeRoom(entry);
  });
}
