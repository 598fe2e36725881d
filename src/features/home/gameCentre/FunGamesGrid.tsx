/*
 * Lists the quick-start games from the store in rows of four under a title. It asks topBanner, the
 * selector that the banner itself uses, so the pool game leaves the grid just when its banner
 * appears.
 */
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { FunGameTile } from '@/features/funGames/shared/FunGameTile';
import { type FunGame, poolGame } from '@/features/funGames/shared/funGameEntries';
import { SectionTitle } from '../sections/SectionTitle';
import { isThemed } from '../state/homeSelectors';
import { topBanner } from './ChampionshipBanner';

/**
 * One right margin for each of the four columns, the last having none. The fifth game has place 4,
 * and 4 % 4 = 0 gives it the first column's margin again.
 */
const columnMargins = [14, 14, 13, 0].map((margin) => ({ marginRight: scaleSizeW(margin) }));

/** The games that start at once; the pool game only while it has no banner. */
export function FunGamesGrid({ onPressGame }: { onPressGame: (game: FunGame) => void }) {
  const listed = useAppSelector(({ higGame }) => higGame.quickStartTypes);
  // False also when the hall banner is up, so the pool game then stays in the grid.
  const hasPoolBanner = useAppSelector((state) => topBanner(state) === 'pool');
  const color = useAppSelector(isThemed) ? '#FFFFFF' : '#272727';
  const games = listed.toArray().filter(({ type }) => !(hasPoolBanner && type === poolGame.type));
  // Checked after the filter, so a list with only the pool game leaves no title without tiles.
  if (games.length === 0) return null;

  return (
    <>
      <SectionTitle text="3分钟小游戏" />
      <View style={styles.grid}>
        {games.map((game, place) => (
          <FunGameTile
            key={game.type}
            game={game}
            name={tranlationText(game.name)}
            color={color}
            onPress={onPressGame}
            style={columnMargins[place % 4]}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { marginLeft: scaleSizeW(30), marginBottom: -scaleSizeW(24), flexDirection: 'row', flexWrap: 'wrap' },
});
