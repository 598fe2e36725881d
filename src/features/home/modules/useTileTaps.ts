import { analyticsEvents } from '@/constants/analyticsEvents';
import { useAppStore } from '@/core/store/connect';
import type { FunGameChoice } from '@/features/funGames/shared/FunGamesModal';
import { type FunGame, funGameRoute, reportFunGame } from '@/features/funGames/shared/funGameEntries';
import { useFunGameChooser } from '@/features/funGames/shared/useFunGameChooser';
import { useEvent } from '@/ui/hooks/useEvent';
import type { ModuleItem } from './moduleEffects';
import type { OnPressModule } from './useDispatcher';

/** A tile as the server's slots have left it. */
export interface TileTarget {
  type: string | undefined;
  /** The title of the chooser. */
  name?: string;
  item?: ModuleItem;
}

/** A tile may stand for a fun game: one that can be trained asks first. `chooser` is for `FunGamesModal`. */
export function useTileTaps(onPress: OnPressModule) {
  const { getState } = useAppStore();
  const { open, dialog } = useFunGameChooser();

  const onPressTile = useEvent(({ type, name, item }: TileTarget) => {
    const route = funGameRoute(getState(), type);
    if (!route || !type) return onPress(type, item);
    if (route === 'chooser') return open({ type, name });
    onPress(type);
    if (route === 'quickStart') reportFunGame(analyticsEvents.EVENT_CLICK_QUICK_START, type);
  });
  const onChoice = (choice: FunGameChoice, game: FunGame) =>
    choice === 'training' ? onPress('training', game) : onPress(game.type);

  return { onPressTile, chooser: { ...dialog, onPress: onChoice } };
}
