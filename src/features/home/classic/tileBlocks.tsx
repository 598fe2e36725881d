/*
 * Builds the ready-made blocks of the classic home from one table of tiles. A block reads switches
 * from the store, chooses its tiles and draws them as one wide tile or as a pair of halves. A tap
 * hands the tile's id to onPress, so the ids are the link to the dispatcher and can't be changed
 * here alone.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { type ConfigFlag, isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { OnPressModule } from '../modules/useDispatcher';
import { homeConstants } from '../shared/homeConstants';
import { showsMiniGames } from '../state/homeSelectors';
import { Tile, type TileLook, type TileShape, typed } from '../tiles/Tile';
import { WorldBattleLabel, ZellopLogo } from '../tiles/TileMarks';

/**
 * The handler is all that a block is given, which lets the layout draw any of them in the same
 * way.
 */
export interface BlockProps {
  onPress: OnPressModule;
}

type ClassicTile = TileLook & { id: string };

/**
 * `satisfies` checks each entry against ClassicTile but keeps the exact keys, so a misspelt tile
 * name fails to compile. The two activity tiles share an id on purpose of their taps: both send
 * the same message and differ only in look.
 */
const tiles = {
  zuvovere: {
    id: 'zuvovere',
    title: 'zoz',
    message: '高手绝对发言，竞技秀翻全场',
    picture: homeConstants.HomeZuvovereKing,
  },
  funGames: {
    id: 'hig_game',
    title: '趣味游戏',
    message: '相聚Lunvale游戏，共度欢乐时光',
    picture: require('@assets/img/home/home_hig.png'),
  },
  vexor: {
    id: 'VEXOR',
    title: 'Vexor',
    message: '午夜大逃亡',
    untranslated: 'both',
    picture: require('@assets/img/home/home_vexor.png'),
  },
  championship: {
    id: 'sud_hig',
    title: '全民锦标赛',
    message: '全民竞赛赢好礼',
    picture: require('@assets/img/home/home_sud_hig.png'),
  },
  gameWorld: {
    id: 'mini_game',
    title: '游戏世界',
    message: '等你来挑战',
    picture: require('@assets/img/home/home_mini_game.png'),
  },
  cultivation: {
    id: 'xiu_xian',
    title: '修仙传',
    message: '登仙之路由此启程',
    picture: require('@assets/img/home/home_xiuxian.png'),
  },
  soloSing: {
    id: 'solo_sing',
    title: '抢唱',
    message: '谁动了我的麦克风',
    picture: require('@assets/img/home/home_solo_sing_small.png'),
  },
  rocket: {
    id: 'hig_rocket',
    title: 'Skarrow',
    message: '带你上天去看看',
    picture: require('@assets/img/home/home_hig_rocket_small.png'),
  },
  petHome: {
    id: 'pet_home',
    title: '家园',
    message: '属于你的小天地！',
    picture: require('@assets/img/home/home_petHome.png'),
  },
  undercover: {
    id: homeConstants.GAME_MODEL_UNDERCOVER,
    title: '谁是卧底',
    message: '经典玩法迅速开局',
    picture: homeConstants.HomeZuvovereUndercover,
  },
  blockElf: {
    id: 'block_elf',
    title: '方块精灵',
    message: '你的方块爱消除',
    picture: require('@assets/img/home/home_elf_game.png'),
  },
  activity: {
    id: 'square_activity',
    title: '活动预告',
    message: '精彩活动房间别错过',
    picture: require('@assets/img/home/home_activity_report_small.png'),
  },
  wideActivity: {
    id: 'square_activity',
    label: '活动预告',
    picture: require('@assets/img/home/home_activity_report_big.png'),
  },
  ludo: {
    id: 'ludo',
    title: '飞行棋',
    message: '王牌飞行员出战',
    picture: require('@assets/img/home/home_flying.png'),
  },
} satisfies Record<string, ClassicTile>;

/**
 * The words stand further in on wide tiles: a width of 718 gives 34, one of 344 gives 22.
 */
const shape = (width: number, height: number): TileShape => ({
  frame: { ...sized(width, height), marginVertical: scaleSizeW(8) },
  words: { left: scaleSizeW(width > 400 ? 34 : 22), top: 0, bottom: 0, justifyContent: 'center' },
  title: typed(38),
  message: typed(24),
});
/**
 * Two halves take 688 of the 718 that a pair is wide, which leaves a gap of 30 between them.
 */
const half = shape(344, 144);

/**
 * Being a hook, it has to run on every render, so blocks read their flags before any early return
 * and don't chain calls with &&.
 */
const useFlag = (flag: ConfigFlag) => useAppSelector((state) => isSwitchedOn(state, flag));

/**
 * The tile is compared by id, not by identity, because ZuvovereBlock may pass a copy with another
 * message. The shape is worked out here since the height differs from block to block.
 */
function Wide({ tile, height, onPress }: BlockProps & { tile: ClassicTile; height: number }) {
  return (
    <Tile shape={shape(718, height)} look={tile} onPress={() => onPress(tile.id)}>
      {tile.id === tiles.zuvovere.id ? <ZellopLogo style={styles.logo} /> : null}
    </Tile>
  );
}

/**
 * The battle label depends on identity: it appears only for the table's own cultivation entry, and
 * a spread copy would lose it. The ids serve as keys, so the tiles of one pair must have different
 * ones.
 */
function Pair({ of, onPress }: BlockProps & { of: readonly ClassicTile[] }) {
  return (
    <View style={styles.pair}>
      {of.map((tile) => (
        <Tile key={tile.id} shape={half} look={tile} onPress={() => onPress(tile.id)}>
          {tile === tiles.cultivation ? <WorldBattleLabel raised={10} /> : null}
        </Tile>
      ))}
    </View>
  );
}

/**
 * The flag swaps only the message. The copy keeps its id, so the tap and the logo check in Wide
 * work as before.
 */
export function ZuvovereBlock({ onPress }: BlockProps) {
  // The logo takes the room of the slogan's second half.
  const tile = useFlag('zellop_display')
    ? { ...tiles.zuvovere, message: '高手绝对发言\n竞技秀翻全场' }
    : tiles.zuvovere;
  return <Wide tile={tile} height={214} onPress={onPress} />;
}

/**
 * The flag governs just the wide tile; the pair below it is drawn either way.
 */
export function FunGamesBlock({ onPress }: BlockProps) {
  const openQuickHig = useFlag('open_quick_enter_hig');
  return (
    <View>
      {openQuickHig ? <Wide tile={tiles.funGames} height={146} onPress={onPress} /> : null}
      <Pair of={[tiles.vexor, tiles.championship]} onPress={onPress} />
    </View>
  );
}

/**
 * Both tiles stand or fall together with the mini games; without them the block draws nothing.
 */
export function GameWorldBlock({ onPress }: BlockProps) {
  return useAppSelector(showsMiniGames) ? (
    <Pair of={[tiles.gameWorld, tiles.cultivation]} onPress={onPress} />
  ) : null;
}

/**
 * With both flags on, the two tiles share a strip with their small pictures. With one on, that
 * tile fills the strip and takes a larger picture through a copy of its entry. With neither,
 * nothing is drawn.
 */
export function SoloRocketBlock({ onPress }: BlockProps) {
  const showSoloSing = useFlag('solo_sing');
  const showHigRocket = useFlag('hig_rocket');
  if (showSoloSing && showHigRocket) return <Pair of={[tiles.soloSing, tiles.rocket]} onPress={onPress} />;
  if (!showSoloSing && !showHigRocket) return null;
  // Exactly one flag is on at this point, so a missing solo_sing means hig_rocket.
  const tile = showSoloSing
    ? { ...tiles.soloSing, picture: require('@assets/img/home/home_solo_sing.png') }
    : { ...tiles.rocket, picture: require('@assets/img/home/home_hig_rocket.png') };
  return <Wide tile={tile} height={145} onPress={onPress} />;
}

/**
 * The undercover tile stands in when the pet home is off, so the pair keeps two tiles in either
 * case. The pet home needs both its own flag and the mini games.
 */
export function PetHomeBlock({ onPress }: BlockProps) {
  const showPetHome = useAppSelector((state) => isSwitchedOn(state, 'pet_home') && showsMiniGames(state));
  return <Pair of={[showPetHome ? tiles.petHome : tiles.undercover, tiles.blockElf]} onPress={onPress} />;
}

/**
 * With ludo on, the activity tile gives up half the strip to it; otherwise it has the full width.
 */
export function ActivityBlock({ onPress }: BlockProps) {
  return useFlag('hig_ludo') ? (
    <Pair of={[tiles.activity, tiles.ludo]} onPress={onPress} />
  ) : (
    <Wide tile={tiles.wideActivity} height={144} onPress={onPress} />
  );
}

/**
 * A pair is as wide as a wide tile, 718, so their outer edges line up in a block that stacks them.
 */
const styles = StyleSheet.create({
  pair: { width: scaleSizeW(718), flexDirection: 'row', justifyContent: 'space-between' },
  logo: { ...sized(163.8, 122.2), top: scaleSizeW(45), right: scaleSizeW(270) },
});
