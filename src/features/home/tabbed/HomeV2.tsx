/*
 * Puts the tabbed home together. Hooks supply the start-up work, the dialogs and the handlers for
 * taps; the header and the grid share one dispatcher, and the dialogs lie beside the scroll view,
 * not in it.
 */
import { FunGamesModal } from '@/features/funGames/shared/FunGamesModal';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import { HomeFrame, HomeScroll } from '../layers/HomeFrame';
import { useDispatcher } from '../modules/useDispatcher';
import { useHomeDialogs } from '../modules/useHomeDialogs';
import { useTileTaps } from '../modules/useTileTaps';
import { useHomeStart } from '../start/useHomeStart';
import { HomeCustomUIV2 } from './HomeCustomUIV2';
import { HomeUserInfoViewV2 } from './HomeUserInfoViewV2';
import { StyleGuide, useStyleGuide } from './useStyleGuide';

/** The home of the tabbed style: a fixed grid, with the games in a tab of their own. */
export default function HomeV2() {
  const { checkGuide, guide } = useStyleGuide();
  // The guide's check is handed over here instead of being called, so the start routine decides
  // when it runs.
  useHomeStart('tabbed', checkGuide);
  const { openers, dialogs } = useHomeDialogs();
  const onClick = useDispatcher('tabbed', openers);
  // Tile taps build on the dispatcher, which in turn needs the dialogs' openers, hence the order
  // of these hooks.
  const { onPressTile, chooser } = useTileTaps(onClick);
  return (
    <HomeFrame withEffect>
      <ThemeBackground name="home_v2_bg" />
      <HomeScroll>
        <HomeUserInfoViewV2 onPress={onClick} />
        <HomeCustomUIV2 onPress={onClick} onPressTile={onPressTile} />
      </HomeScroll>
      {dialogs}
      <FunGamesModal {...chooser} />
      <StyleGuide {...guide} />
    </HomeFrame>
  );
}
