/*
 * Turns taps in the lobby into navigation, quick starts and dialogs, and returns ready-made props
 * for the header, the game chooser and the sheet of further games. These share one `onPress`,
 * which sorts by the kind of action: a plain tap on a game first has its route looked up, while a
 * choice made in a dialog starts at once. The store is read at the moment of the tap, so routes
 * and open matches are current without rendering again.
 */
import { useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { hideRNModal } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import type { FunGameChoice } from '../shared/FunGamesModal';
import {
  type FunGame,
  funGameRoute,
  isPoolMatchOpen,
  openChampionShipRank,
  openChampionshipHall,
  openPoolChampionship,
  poolGame,
  reportFunGame,
} from '../shared/funGameEntries';
import { useFunGameChooser } from '../shared/useFunGameChooser';
import { enterListedRoom, quickStartHig, startSudTrain } from '../state/gameStartActions';

const ENTRY = '趣味游戏';

/** A mark that was left behind would keep the lobby's dialogs from ever showing: it is cleared and logged. */
export const reportCurrentModalErrorLog =
  (occasion: string): AppThunk =>
  (dispatch, getState) => {
    // Taken before the dispatch that hides the modal, because the log message has to name it.
    const { currentModal } = getState().app;
    if (!currentModal) return;
    dispatch(hideRNModal());
    const error = `${occasion} 时检测到异常的currentModal为:${currentModal}`;
    sendMessage({
      action: 'ACTION_RN_LOGGER',
      params: { page_name: 'HigHomePage', error, time: Date.now() },
    });
  };

export type LobbyAction = FunGameChoice | 'checkAction';

/** All that can be tapped in the lobby, and its two dialogs. Each kind of action has a guard of its own. */
export function useLobbyTaps() {
  const { dispatch, getState } = useAppStore();
  const withAccount = useTouristGate();
  // With separate guards, a tap on one kind of action does not block another, such as entering a
  // room right after a quick start.
  const guards = {
    quickStart: useTapGuard(),
    training: useTapGuard(),
    room: useTapGuard(),
    hall: useTapGuard(500),
    rank: useTapGuard(500),
  };
  const chooser = useFunGameChooser();
  const [moreGamesModalVisible, setMoreGamesModalVisible] = useState(false);

  const quickStart = ({ type }: FunGame) =>
    guards.quickStart(() => {
      // While a pool match is open, the pool game leads to its championship and not to an ordinary
      // quick start. This holds for taps on the grid and for choices in the dialogs, since both
      // end here.
      if (type === poolGame.type && isPoolMatchOpen(getState())) openPoolChampionship(ENTRY);
      else dispatch(quickStartHig(type));
    });

  // The route decides: 'vexor' opens a page behind the account gate, 'chooser' opens the dialog,
  // and the others start the game.
  const checkAction = (game: FunGame) => {
    const route = funGameRoute(getState(), game.type);
    if (route === 'vexor') return withAccount(() => push('VexorBattlePage'));
    if (route === 'chooser') {
      // Has to come before the chooser opens, or a modal mark left from earlier could hold the
      // dialog back.
      dispatch(reportCurrentModalErrorLog('onPress headerList hig '));
      return chooser.open(game);
    }
    quickStart(game);
    // The 'championship' route is left out of the quick-start count, as it does not stand for an
    // ordinary start.
    if (route !== 'championship') reportFunGame(analyticsEvents.EVENT_CLICK_QUICK_START, game.type);
  };

  // Kinds other than 'checkAction' and 'training' fall through to a quick start, so a new member
  // of `FunGameChoice` would do so too until it gets a branch.
  const onPress = useEvent((kind: LobbyAction, game: FunGame) => {
    if (kind === 'checkAction') checkAction(game);
    else if (kind === 'training') guards.training(() => dispatch(startSudTrain(game.type)));
    else quickStart(game);
  });

  return {
    header: {
      onPress,
      openSudHig: useEvent(() => guards.hall(() => openChampionshipHall(ENTRY))),
      openRank: useEvent(() => guards.rank(() => openChampionShipRank(ENTRY, withAccount))),
      openMoreGames: useEvent(() => {
        dispatch(reportCurrentModalErrorLog('openMoreGames hig '));
        setMoreGamesModalVisible(true);
      }),
    },
    enterVoiceRoom: useEvent((room: AudioRoom) =>
      guards.room(() => withAccount(() => enterListedRoom(room))),
    ),
    chooser: { ...chooser.dialog, onPress },
    moreGames: { visible: moreGamesModalVisible, onClose: () => setMoreGamesModalVisible(false), onPress },
  };
}
