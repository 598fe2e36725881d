/*
 * Turns a tap on a fun game or banner into a navigation, a dialog or a game start. A game tap goes
 * through checkFunGameItem, which may open the chooser; the chooser's answer comes back through
 * onChoice.
 */
import { push } from '@/actions/navigation';
import { analyticsEvents } from '@/constants/analyticsEvents';
import type { FunGameChoice } from '@/fun_games/shared/FunGamesModal';
import {
  type FunGame,
  funGameRoute,
  isPoolMatchOpen,
  openChampionshipHall,
  openPoolChampionship,
  poolGame,
  reportFunGame,
} from '@/fun_games/shared/funGameEntries';
import { useFunGameChooser } from '@/fun_games/shared/useFunGameChooser';
import { quickStartHig, startSudTrain } from '@/fun_games/state/gameStartActions';
import { useEvent } from '@/hooks/useEvent';
import { useTapGuard } from '@/hooks/useTapGuard';
import { useTouristGate } from '@/hooks/useTouristGate';
import { useAppStore } from '@/store/connect';

const ENTRY = '游戏中心';

/** The game centre's taps on banners and fun games, and the chooser's answers, behind one guard of their own. */
export function useFunGameTaps() {
  const { dispatch, getState } = useAppStore();
  // One guard serves game taps, the hall banner and the chooser's answers, so a tap on one counts
  // against the others too.
  const guard = useTapGuard(500);
  const withAccount = useTouristGate();
  const { open, dialog } = useFunGameChooser();

  // The order matters: an open pool match comes before the normal route of the pool game. Each
  // special case returns, so the quick-start event is reported only for a game started directly
  // from here.
  const checkFunGameItem = (game: FunGame) => {
    // The pool banner shows also while the list of games is missing.
    if (game.type === poolGame.type && isPoolMatchOpen(getState())) return openPoolChampionship(ENTRY, game);
    const route = funGameRoute(getState(), game.type);
    if (route === 'vexor') return withAccount(() => push('VexorBattlePage'));
    if (route === 'chooser') return open(game);
    dispatch(quickStartHig(game.type));
    reportFunGame(analyticsEvents.EVENT_CLICK_QUICK_START, game.type);
  };
  // The game arrives with the answer, so nothing here has to remember which one was tapped. A
  // choice other than 'training' is a normal quick start.
  const onChoice = (choice: FunGameChoice, { type }: FunGame) =>
    guard(() => dispatch(choice === 'training' ? startSudTrain(type) : quickStartHig(type)));

  return {
    onPressGame: useEvent((game: FunGame) => guard(() => checkFunGameItem(game))),
    onPressHall: useEvent(() => guard(() => openChampionshipHall(ENTRY))),
    chooser: { ...dialog, onPress: onChoice },
  };
}
