/*
 * Draws the singing row and the classic games of the game centre from fixed tables. An entry may
 * carry a condition, spread in by whenOn or withMiniGames; HalfTiles passes its table through
 * useShownTiles and draws what comes back. A tap sends the tile's id to onPress.
 */
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import type { OnPressModule } from '../modules/useDispatcher';
import { menuShapes, WolfFigure, zuvovereTile } from '../tiles/menuTiles';
import { Tile, type TileLook } from '../tiles/Tile';
import { type Switchable, useShownTiles, whenOn, withMiniGames } from '../tiles/useShownTiles';

/**
 * The id serves as the React key as well as the message of a tap, so it must be unique within a
 * table.
 */
type Tiles = readonly (TileLook & Switchable & { id: string })[];

/**
 * The KTV tile carries no condition, unlike the one before it.
 */
const singing: Tiles = [
  {
    id: 'solo_sing',
    title: '抢唱',
    message: '谁动了我的麦克风',
    picture: require('@assets/img/home/styleV3/solo_sing.png'),
    ...whenOn('solo_sing'),
  },
  {
    id: 'NEW_KTV',
    title: 'KTV',
    message: '精彩时刻 快乐欢唱',
    picture: require('@assets/img/home/styleV3/ktv_wide.png'),
  },
];

/**
 * Stacked in a column at the side of the large tile, each with a condition of its own.
 */
const besideZuvovere: Tiles = [
  {
    id: 'hig_rocket',
    title: 'Skarrow',
    message: '带你去天上看看',
    picture: require('@assets/img/home/styleV3/hig_rocket.png'),
    ...whenOn('hig_rocket'),
  },
  {
    id: 'block_elf',
    title: '方块精灵',
    message: '你的方块爱消除',
    picture: require('@assets/img/home/styleV3/block_elf.png'),
    ...withMiniGames,
  },
];

/**
 * A table even for one tile, so that its flag is handled by the same path as the others.
 */
const belowZuvovere: Tiles = [
  {
    id: 'ludo',
    title: '飞行棋',
    message: '王牌飞行员申请出战',
    picture: require('@assets/img/home/styleV3/ludo.png'),
    ...whenOn('hig_ludo'),
  },
];

interface TilesProps {
  onPress: OnPressModule;
}

/**
 * Returns the tiles without a view around them, so the parent's style places them: side by side in
 * a row, one above the other in the column.
 */
function HalfTiles({ tiles, onPress }: TilesProps & { tiles: Tiles }) {
  return useShownTiles(tiles).map((tile) => (
    <Tile key={tile.id} shape={menuShapes.medium} look={tile} onPress={() => onPress(tile.id)} />
  ));
}

export function SingingRow({ onPress }: TilesProps) {
  return (
    <View style={styles.row}>
      <HalfTiles tiles={singing} onPress={onPress} />
    </View>
  );
}

/** The classic games. */
export function HomeGameModuleV2({ onPress }: TilesProps) {
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Tile shape={menuShapes.large} look={zuvovereTile} onPress={() => onPress(zuvovereTile.id)}>
          <WolfFigure />
        </Tile>
        <View style={styles.column}>
          <HalfTiles tiles={besideZuvovere} onPress={onPress} />
        </View>
      </View>
      <View style={styles.row}>
        <HalfTiles tiles={belowZuvovere} onPress={onPress} />
      </View>
    </View>
  );
}

/**
 * A lone tile in a row stays at the left edge, since space-between has nothing to spread.
 */
const styles = StyleSheet.create({
  rows: { gap: scaleSizeW(10) },
  row: { paddingHorizontal: scaleSizeW(15), flexDirection: 'row', justifyContent: 'space-between' },
  column: { justifyContent: 'space-between' },
});
