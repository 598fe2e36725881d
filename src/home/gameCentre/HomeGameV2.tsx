/*
 * Lays out the game centre page and connects its taps. Banner and grid taps go to useFunGameTaps,
 * while the singing row, the classic games and the rank button send module names to the
 * dispatcher. The chooser and the elf games dialog are drawn beside the scroll view, not inside
 * it, so they don't scroll with the content. Mounting requests the data that the sections read
 * from the store.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sections } from '@/components/SectionGuard';
import { FunGamesModal } from '@/fun_games/shared/FunGamesModal';
import type { FunGame } from '@/fun_games/shared/funGameEntries';
import { apiHigTypes } from '@/fun_games/state/gameStartActions';
import { useMount } from '@/hooks/useMount';
import { hasAccount } from '@/socialdata/state/selectors';
import { useAppStore } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';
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

  // State is read once through getState, so these checks don't subscribe the page to the store.
  useMount(() => {
    // The list outlives the page in the store: a later visit asks again only if it is still empty.
    if (getState().higGame.quickStartTypes.size === 0) dispatch(apiHigTypes());
    if (hasAccount(getState())) dispatch(getRecommendUserConfig());
  });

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

interface GamesProps {
  onPress: OnPressModule;
  onPressGame: (game: FunGame) => void;
  onPressHall: () => void;
}

/**
 * Memoised so that opening the chooser, whose state lives in HomeGameV2, needn't redraw the
 * sections. That holds only while the three callbacks keep their identity; an inline arrow passed
 * from the parent would undo it.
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
