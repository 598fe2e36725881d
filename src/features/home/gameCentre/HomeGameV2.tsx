/*
 * Puts the game centre together and requests the data it needs. Taps take two ways: the tiles and
 * the rank button go to the shared dispatcher, while fun games and championship banners go to
 * useFunGameTaps. The chooser and the elf games are drawn beside the scroll view, not in it, and
 * each gets its state from the hook that opens it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { FunGamesModal } from '@/features/funGames/shared/FunGamesModal';
import type { FunGame } from '@/features/funGames/shared/funGameEntries';
import { apiHigTypes } from '@/features/funGames/state/gameStartActions';
import { hasAccount } from '@/socialData/state/selectors';
import { useMount } from '@/ui/hooks/useMount';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { Sections } from '@/ui/page/SectionGuard';
import { HomeScroll } from '../layers/HomeFrame';
import { type OnPressModule, useDispatcher } from '../modules/useDispatcher';
import { useElfGames } from '../modules/useElfGames';
import { SectionTitle } from '../sections/SectionTitle';
import { getRecommendUserConfig } from '../state/homeRequests';
import { ChampionshipBanner } from './ChampionshipBanner';
import { FunGamesGrid } from './FunGamesGrid';
import { HomeGameModuleV2, SingingRow } from './gameCentreTiles';
import { useFunGameTaps } from './useFunGameTaps';

/** The game centre: the second page of the menu home. */
export const HomeGameV2 = memo(function HomeGameV2() {
  const { dispatch, getState } = useAppStore();
  const { openElfGames, elfGames } = useElfGames('游戏中心');
  const onClick = useDispatcher('gameCentre', { openElfGames });
  const { onPressGame, onPressHall, chooser } = useFunGameTaps();

  // The game types are requested only when the store holds none, so coming back to the page with a
  // filled list sends no second request. The user config needs an account; someone who signs in
  // later is served by the sign-in hook below.
  useMount(() => {
    if (getState().higGame.quickStartTypes.size === 0) dispatch(apiHigTypes());
    if (hasAccount(getState())) dispatch(getRecommendUserConfig());
  });
  useOnSignIn(() => dispatch(getRecommendUserConfig()));

  return (
    <>
      <HomeScroll bounces>
        <Games onPress={onClick} onPressGame={onPressGame} onPressHall={onPressHall} />
      </HomeScroll>
      <FunGamesModal {...chooser} />
      {elfGames}
    </>
  );
});

/**
 * The pool banner's tap shares onPressGame with the grid, as it too passes a game.
 */
interface GamesProps {
  onPress: OnPressModule;
  onPressGame: (game: FunGame) => void;
  onPressHall: () => void;
}

/**
 * Takes nothing but handlers, so opening a dialog, which redraws the page around it, leaves the
 * games alone as long as the handlers stay the same functions. Inline handlers from the page would
 * undo that.
 */
const Games = memo(function Games({ onPress, onPressGame, onPressHall }: GamesProps) {
  return (
    <View style={styles.page}>
      <Sections>
        <ChampionshipBanner
          onPressHall={onPressHall}
          onPressPool={onPressGame}
          onPressRank={() => onPress('ZHUOQIU_RANK')}
        />
        <FunGamesGrid onPressGame={onPressGame} />
        <SectionTitle text="唱歌" />
        <SingingRow onPress={onPress} />
        <SectionTitle text="经典玩法" />
        <HomeGameModuleV2 onPress={onPress} />
      </Sections>
    </View>
  );
});

const styles = StyleSheet.create({ page: { paddingBottom: scaleSizeW(40) } });
