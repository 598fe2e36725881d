/*
 * Puts the choice between training and a quick start in a `TwoTileDialog`, reports what was tapped
 * and passes the choice on together with the game.
 */
import { analyticsEvents as events } from '@/constants/analyticsEvents';
import { type FunGame, reportFunGame } from './funGameEntries';
import { TwoTileDialog } from './TwoTileDialog';

export type FunGameChoice = 'training' | 'quickStartHig';

interface FunGamesModalProps<Game> {
  visible?: boolean;
  /**
   * Has to stay set while the dialog closes, because the title and the held choice still read it.
   */
  funGame?: Game | null;
  cancelFunc?: () => void;
  /** After the dialog has gone. */
  onPress?: (choice: FunGameChoice, game: Game) => void;
}

/** Asks whether to train in a game or to start it at once. It starts nothing itself. */
export function FunGamesModal<Game extends FunGame>({
  visible,
  funGame,
  cancelFunc,
  onPress,
}: FunGamesModalProps<Game>) {
  // Returns the handler instead of running it, since the tile calls it after closing. Without a
  // game the tap is still reported, with an undefined type, but `onPress` isn't called.
  const choose = (choice: FunGameChoice, event: string) => () => {
    reportFunGame(event, funGame?.type);
    if (funGame) onPress?.(choice, funGame);
  };
  return (
    <TwoTileDialog
      name="FunGamesModal"
      visible={visible}
      title={funGame?.name}
      tiles={[
        {
          picture: require('@assets/img/fun_games/dialog/training.png'),
          label: '训练场',
          onChosen: choose('training', events.EVENT_CLICK_TRAINING_GROUND),
        },
        {
          picture: require('@assets/img/fun_games/dialog/quick_start.png'),
          label: '快速开始',
          onChosen: choose('quickStartHig', events.EVENT_CLICK_QUICK_START),
        },
      ]}
      onCancel={() => reportFunGame(events.EVENT_CLICK_TRAINING_CANCEL, funGame?.type)}
      cancelFunc={cancelFunc}
    />
  );
}
