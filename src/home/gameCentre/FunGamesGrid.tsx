/*
 * Draws the quick-start games as a wrapping grid of four columns under a section title. The list
 * comes from the store and loses the pool game while the pool banner is up; a tap hands the whole
 * game object to onPressGame, which decides what happens. The grid starts nothing itself.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FastImage } from '@/components/FastImage';
import { type FunGame, poolGame } from '@/fun_games/shared/funGameEntries';
import { useAppSelector } from '@/store/connect';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { SectionTitle } from '../sections/SectionTitle';
import { isThemed } from '../state/homeSelectors';
import { sized, typed } from '../tiles/Tile';
import { topBanner } from './ChampionshipBanner';

/**
 * Right margins by column, built once and shared by the cells. The index is place % 4, so place 5
 * takes 14 and places 3 and 7, the ends of their rows, take 0. A change in the number of columns
 * must change this list and the divisor together.
 */
const columnMargins = [14, 14, 13, 0].map((margin) => ({ marginRight: scaleSizeW(margin) }));

/** The games that start at once; the pool game only while it has no banner. */
export function FunGamesGrid({ onPressGame }: { onPressGame: (game: FunGame) => void }) {
  const listed = useAppSelector(({ higGame }) => higGame.quickStartTypes);
  // This asks for 'pool' and not just for a banner: while the hall banner shows, the pool game has
  // no other entry here and stays in the grid.
  const hasPoolBanner = useAppSelector((state) => topBanner(state) === 'pool');
  const color = useAppSelector(isThemed) ? '#FFFFFF' : '#272727';
  // The filter runs in the render and not in a selector, where it would give a new array at every
  // store change. It also comes before the map, so the margins follow the places that are really
  // drawn.
  const games = listed.toArray().filter(({ type }) => !(hasPoolBanner && type === poolGame.type));
  // The title goes with the cells, so no heading stands over an empty grid, for example when the
  // pool game is the sole entry and has the banner.
  if (games.length === 0) return null;

  return (
    <>
      <SectionTitle text="3分钟小游戏" />
      <View style={styles.grid}>
        {games.map((game, place) => (
          <TouchableOpacity
            key={game.type}
            accessibilityRole="button"
            activeOpacity={0.7}
            onPress={() => onPressGame(game)}
            style={[styles.cell, columnMargins[place % 4]]}
          >
            <FastImage
              source={game.icon ? { uri: game.icon } : null}
              defaultSource={require('@assets/img/home/styleV3/game_placeholder.png')}
              style={styles.icon}
            >
              {game.trainable === true ? (
                <View style={styles.trainable}>
                  <Text style={styles.trainableText}>{tranlationText('练')}</Text>
                </View>
              ) : null}
            </FastImage>
            <Text numberOfLines={1} style={[styles.name, { color }]}>
              {tranlationText(game.name)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
}

/**
 * Cells have a bottom margin of 30 and the grid takes 24 back, so about 6 units stay below the
 * last row.
 */
const styles = StyleSheet.create({
  grid: { marginLeft: scaleSizeW(30), marginBottom: -scaleSizeW(24), flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    ...sized(162, 142),
    marginBottom: scaleSizeW(30),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icon: { ...sized(102, 102), borderRadius: scaleSizeW(20) },
  trainable: {
    ...sized(30, 30),
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: scaleSizeW(14),
    borderBottomLeftRadius: scaleSizeW(12),
    backgroundColor: '#FFE03A',
  },
  trainableText: { fontSize: setSpText(18), fontWeight: 'bold', color: '#6B4300' },
  name: typed(24),
});
