/*
 * Draws the part of the lobby above the rooms: the optional banners, a title row and the grid of
 * games. `useListedGames` has already divided the games between banner, grid and the dialog of
 * further ones, and taps go back to the page's handlers with the name of the action and the game.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { bold, spread, typed } from '../parts/looks';
import { HallBanner, PoolBanner } from '../shared/ChampionshipBanners';
import { FunGameTile } from '../shared/FunGameTile';
import { isHallOpen } from '../shared/funGameEntries';
import { useListedGames } from './useListedGames';
import type { useLobbyTaps } from './useLobbyTaps';

/**
 * The props are derived from the hook's return type, so a handler renamed there fails to compile
 * here.
 */
export function LobbyHeader({
  onPress,
  openSudHig,
  openRank,
  openMoreGames,
}: ReturnType<typeof useLobbyTaps>['header']) {
  const { isEmpty, hasPoolBanner, grid, more } = useListedGames();
  const hasHall = useAppSelector(isHallOpen);
  // Comes after the hooks, which must run in the same order on each render.
  if (isEmpty) return null;
  // The banner's game starts directly with 'quickStartHig', while a tile goes through
  // 'checkAction'. The link to more games appears just when the grid left some over.
  return (
    <View style={styles.area}>
      {hasPoolBanner ? (
        <PoolBanner onPressPool={(game) => onPress('quickStartHig', game)} onPressRank={openRank} />
      ) : null}
      {hasHall ? <HallBanner onPress={openSudHig} /> : null}
      <View style={styles.titleRow}>
        <Text style={styles.title}>{tranlationText('热门游戏')}</Text>
        {more.length > 0 ? (
          <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={openMoreGames}>
            <Text style={styles.more}>{tranlationText('更多游戏 >')}</Text>
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={gameGrid}>
        {grid.map((game) => (
          <FunGameTile key={game.type} game={game} onPress={() => onPress('checkAction', game)} />
        ))}
      </View>
    </View>
  );
}

/**
 * Exported for other grids of game tiles. `as const` keeps 'row' and 'wrap' as literal types,
 * which a style requires. The gap falls between tiles and not after the last one.
 */
export const gameGrid = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  paddingLeft: scaleSizeW(21),
  columnGap: scaleSizeW(20),
} as const;

/**
 * The title row takes 70 + 2 × 10 = 90 units of height with or without the link, so the grid below
 * doesn't move when the link appears.
 */
const styles = StyleSheet.create({
  area: { backgroundColor: colors.card },
  titleRow: {
    ...spread,
    height: scaleSizeW(70),
    marginVertical: scaleSizeW(10),
    marginHorizontal: scaleSizeW(30),
  },
  title: bold(32, colors.strong),
  more: typed(24, colors.secondary),
});
