/*
 * Stacks the body of the tabbed home: rows of tiles in a fixed order, with the banner, square, hot
 * rooms and contacts between them. The store supplies the worn theme, the entries for replaceable
 * slots and two switches that change which rows appear. For each tile these are resolved into a
 * look and a target, and a tap hands that target to `onPressTile`. `onPress` serves the hot rooms
 * alone.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/constants/settings';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { Sections } from '@/ui/page/SectionGuard';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors } from '@/ui/theme/theme';
import { useAnimates } from '../layers/useAnimates';
import type { OnPressModule } from '../modules/useDispatcher';
import type { TileTarget } from '../modules/useTileTaps';
import { HomeBanner } from '../sections/HomeBanner';
import { HomeHotRooms } from '../sections/HomeHotRooms';
import { OnLineContact } from '../sections/OnLineContact';
import { SquareEntrance } from '../sections/SquareEntrance';
import { type ReplaceableTile, resolveTabbedTile } from '../tiles/slots';
import { Tile, type TileShape } from '../tiles/Tile';
import { WorldBattleLabel, ZellopLogo } from '../tiles/TileMarks';
import { shapes, tiles } from './tabbedTiles';

interface GridProps {
  onPress: OnPressModule;
  /**
   * Gets the resolved target instead of the tile's id, since a slot entry can lead somewhere else.
   */
  onPressTile: (target: TileTarget) => void;
}

/**
 * The marks in `row` compare shapes by identity, so rows must be given these very objects, not
 * copies.
 */
const { tall, small, big } = shapes;

/** The body of the tabbed home. */
export const HomeCustomUIV2 = memo(function HomeCustomUIV2({ onPress, onPressTile }: GridProps) {
  const theme = useAppSelector(wornTheme);
  const slots = useAppSelector(({ appTheme }) => appTheme.styleV2ReplaceableMap);
  const openQuickHig = useAppSelector((state) => isSwitchedOn(state, 'open_quick_enter_hig'));
  const internalTestVoravu = useAppSelector(({ square }) => square.get('internalTestVoravu'));

  // The rows are 710 wide and the space left over becomes the gaps: three tall tiles take 678 and
  // leave two gaps of 16, two small ones take 690 and leave one of 20, a big one fills the row.
  const row = (shape: TileShape, ...inRow: ReplaceableTile[]) => (
    <View style={styles.row}>
      {inRow.map((tile) => {
        // A tile without a slot, such as `activity`, passes undefined here, so only the theme can
        // change it.
        const { look, target } = resolveTabbedTile(tile, tile.slot && slots.get(tile.slot), theme);
        // The wolf belongs to the built-in picture and goes as soon as another address replaces
        // it. The other two marks follow the target, not the tile, so they also appear on a
        // different tile of that shape whose entry leads there.
        return (
          <Tile key={tile.id} shape={shape} look={look} onPress={() => onPressTile(target)}>
            {tile === tiles.zuvovere && !look.address ? <WolfFrame /> : null}
            {shape === tall && target.type === 'treasures' ? <TreasuresDot /> : null}
            {shape === small && target.type === 'xiu_xian' ? <WorldBattleLabel /> : null}
          </Tile>
        );
      })}
    </View>
  );

  // Both championship tiles have the same id, but the switch shows just one of them at a time.
  return (
    <View style={styles.grid}>
      <Sections>
        <HomeBanner />
        {row(tall, tiles.zuvovere, tiles.vexor, tiles.treasures)}
        {openQuickHig ? row(big, tiles.funGames) : null}
        {internalTestVoravu
          ? row(small, tiles.cultivation, tiles.smallChampionship)
          : row(big, tiles.bigChampionship)}
        {row(small, tiles.giftGuard, tiles.pet)}
        {row(big, tiles.activity)}
        <SquareEntrance variant="tabbed" />
        {row(small, tiles.constellation, tiles.couple)}
        <HomeHotRooms onPress={onPress} />
        <OnLineContact />
      </Sections>
    </View>
  );
});

function WolfFrame() {
  // Without animation the source is null and the bundled still picture stands in.
  const source = useAnimates() ? { uri: `${settings.imageHost}/webp/wolfframe.webp` } : null;
  // Fills the tile without taking touches, so a tap on the figure still reaches the tile. The
  // figure is as high as the tall tile, 270, and raised by 60, so it stands out 60 above the top
  // edge.
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <FastImage
        source={source}
        defaultSource={require('@assets/img/home/styleV2/wolfframe.png')}
        resizeMode="contain"
        style={styles.wolf}
      />
      <ZellopLogo small style={styles.logo} />
    </View>
  );
}

/**
 * Reads the store by itself, so a change of the flag redraws the dot and not the whole grid.
 */
function TreasuresDot() {
  return useAppSelector(({ app }) => app.miBaoState) ? <View style={styles.dot} /> : null;
}

/**
 * `logo` sets no position, as `ZellopLogo` already makes itself absolute. The dot is not scaled;
 * its radius of 3 is half its size, which makes it round.
 */
const styles = StyleSheet.create({
  grid: { alignItems: 'center' },
  row: { width: scaleSizeW(710), flexDirection: 'row', justifyContent: 'space-between' },
  wolf: { ...sized(226, 270), position: 'absolute', bottom: scaleSizeW(60) },
  logo: { ...sized(88.2, 64.4), top: scaleSizeW(30), right: scaleSizeW(15) },
  dot: {
    position: 'absolute',
    top: scaleSizeW(25),
    right: scaleSizeW(25),
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.danger,
  },
});
