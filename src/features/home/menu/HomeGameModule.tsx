import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { wornTheme } from '@/features/settings/state/wornTheme';
import type { TileTarget } from '../modules/useTileTaps';
import { showsMiniGames } from '../state/homeSelectors';
import { menuShapes, WolfFigure, zuvovereTile } from '../tiles/menuTiles';
import { type ReplaceableTile, resolveGameTile } from '../tiles/slots';
import { Tile, type TileShape } from '../tiles/Tile';
import { WorldBattleLabel, ZellopLogo } from '../tiles/TileMarks';

const tiles = {
  zuvovere: { ...zuvovereTile, slot: 'replaceable_1', themeKey: 'home_v3_wolf_bg' },
  funGames: {
    id: 'hig_game',
    title: '趣味游戏',
    picture: require('@assets/img/home/styleV3/hig_game.png'),
    slot: 'replaceable_2',
    themeKey: 'home_v3_sud_game_bg_v2',
  },
  vexor: {
    id: 'VEXOR',
    title: 'Vexor',
    message: '午夜大逃亡',
    untranslated: 'message',
    picture: require('@assets/img/home/styleV3/vexor.png'),
    slot: 'replaceable_15',
    themeKey: 'home_v3_vexor_bg',
  },
  championship: {
    id: 'sud_hig',
    title: '全民锦标赛',
    message: '全民竞赛赢好礼',
    picture: require('@assets/img/home/styleV3/sud_hig.png'),
    slot: 'replaceable_4',
    themeKey: 'home_v3_championship_bg',
  },
  petHome: {
    id: 'pet_home',
    title: '家园',
    message: '属于你的小天地',
    picture: require('@assets/img/home/styleV3/pet_home.png'),
    slot: 'replaceable_5',
    themeKey: 'home_v3_pet_home_bg',
  },
  ktv: {
    id: 'NEW_KTV',
    title: 'KTV',
    message: '精彩时刻\n快乐欢唱',
    picture: require('@assets/img/home/styleV3/ktv.png'),
    slot: 'replaceable_6',
    themeKey: 'home_v3_ktv_bg',
  },
  cultivation: {
    id: 'xiu_xian',
    title: '修仙传',
    message: '登仙之路\n由此启程',
    untranslated: 'message',
    picture: require('@assets/img/home/styleV3/xiu_xian.png'),
    slot: 'replaceable_14',
    themeKey: 'home_v3_xiu_xian_bg',
  },
  miniGame: {
    id: 'mini_game',
    title: '小游戏',
    message: '等你来挑战',
    picture: require('@assets/img/home/styleV3/mini_game.png'),
    slot: 'replaceable_8',
    themeKey: 'home_v3_mini_game_bg',
  },
} satisfies Record<string, ReplaceableTile>;

const { large, medium, small } = menuShapes;

/** The game tiles of the menu home, as theme and slots have left them. */
export function HomeGameModule({ onPressTile }: { onPressTile: (target: TileTarget) => void }) {
  const theme = useAppSelector(wornTheme);
  const slots = useAppSelector(({ appTheme }) => appTheme.styleV3ReplaceableMap);
  const showPetHome = useAppSelector((state) => isSwitchedOn(state, 'pet_home'));
  const showMiniGame = useAppSelector(showsMiniGames);

  const draw = (tile: ReplaceableTile, shape: TileShape) => {
    const { look, target } = resolveGameTile(tile, tile.slot && slots.get(tile.slot), theme);
    const isLarge = shape === large;
    return (
      <Tile
        shape={shape}
        look={look}
        onPress={() => onPressTile(target)}
        style={isLarge && look.address ? styles.taller : null}
      >
        {isLarge && !look.address ? (
          <>
            <WolfFigure />
            <ZellopLogo style={styles.logo} />
          </>
        ) : null}
        {tile === tiles.cultivation ? <WorldBattleLabel /> : null}
      </Tile>
    );
  };

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {draw(tiles.zuvovere, large)}
        <View style={styles.column}>
          {draw(tiles.funGames, medium)}
          {draw(tiles.vexor, medium)}
        </View>
      </View>
      <View style={styles.row}>
        {draw(tiles.championship, medium)}
        {showPetHome ? draw(tiles.petHome, medium) : null}
      </View>
      <View style={styles.smallRow}>
        {draw(tiles.ktv, small)}
        {draw(tiles.cultivation, small)}
        {showMiniGame ? draw(tiles.miniGame, small) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSizeW(15), gap: scaleSizeW(10) },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  column: { gap: scaleSizeW(12) },
  smallRow: { flexDirection: 'row', gap: scaleSizeW(6) },
  taller: { height: scaleSizeW(377) },
  logo: { ...sized(126, 92), right: scaleSizeW(38), bottom: scaleSizeW(25) },
});
