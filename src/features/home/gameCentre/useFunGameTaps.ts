/*
 * Decides what a tap on a fun game or a championship banner leads to. A game tap first tries the
 * pool championship, then follows the route given for the game's type: a page, the chooser dialog
 * or a quick start. The chooser's answer comes back through onChoice and starts the game.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { push } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import type { FunGameChoice } from '@/features/funGames/shared/FunGamesModal';
import {
  type FunGame,
  funGameRoute,
  isPoolMatchOpen,
  openChampionshipHall,
  openPoolChampionship,
  poolGame,
  reportFunGame,
} from '@/features/funGames/shared/funGameEntries';
import { useFunGameChooser } from '@/features/funGames/shared/useFunGameChooser';
import { quickStartHig, startSudTrain } from '@/features/funGames/state/gameStartActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';

const ENTRY = '游戏中心';

/** The game centre's taps on banners and fun games, and the chooser's answers, behind one guard of their own. */
export function useFunGameTaps() {
  const { dispatch, getState } = useAppStore();
  // The three handlers share this guard, so a tap on a banner and one on a game count against each
  // other.
  const guard = useTapGuard(500);
  const withAccount = useTouristGate();
  const { open, dialog } = useFunGameChooser();

  const checkFunGameItem = (game: FunGame) => {
    // The pool banner shows also while the list of games is missing.
    if (game.type === poolGame.type && isPoolMatchOpen(getState())) return openPoolChampionship(ENTRY, game);
    // The state is read at the moment of the tap, not of the render, so a switch that has changed
    // since then counts.
    const route = funGameRoute(getState(), game.type);
    if (route === 'vexor') return withAccount(() => push('VexorBattlePage'));
    if (route === 'chooser') return open(game);
    dispatch(quickStartHig(game.type));
    reportFunGame(analyticsEvents.EVENT_CLICK_QUICK_START, game.type);
  };
  // Any answer but "training" is a quick start.
  const onChoice = (choice: FunGameChoice, { type }: FunGame) =>
    guard(() => dispatch(choice === 'training' ? startSudTrain(type) : quickStartHig(type)));

  return {
    onPressGame: useEvent((game: FunGame) => guard(() => checkFunGameItem(game))),
    onPressHall: useEvent(() => guard(() => openChampionshipHall(ENTRY))),
    chooser: { ...dialog, onPress: onChoice },
  };
}
