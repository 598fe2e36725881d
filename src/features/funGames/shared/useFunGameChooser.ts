import { useCallback, useState } from 'react';
import type { FunGame } from './funGameEntries';

/** `open(game)` shows `FunGamesModal`, whose properties are `dialog`; the game stays while the dialog leaves. */
export function useFunGameChooser<Game extends FunGame = FunGame>() {
  const [shown, setShown] = useState<{ visible: boolean; funGame?: Game }>({ visible: false });
  const open = useCallback((funGame: Game) => setShown({ visible: true, funGame }), []);
  const cancelFunc = useCallback(() => setShown((last) => ({ ...last, visible: false })), []);
  return { open, dialog: { ...shown, cancelFunc } };
}
