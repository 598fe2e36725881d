/*
 * Holds the fixed data of the tabbed home's grid: three tile shapes, and for each tile its texts,
 * bundled picture, theme key and, for most, a replaceable slot. The grid picks tiles and shapes by
 * name and resolves them against theme and slots before drawing.
 */
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { ReplaceableTile } from '../tiles/slots';
import { type TileShape, typed } from '../tiles/Tile';

/**
 * Sizes are in design units. The vertical margins of neighbouring rows add up, so 10 above and
 * below leaves 20 between two rows.
 */
const shape = (width: number, height: number, words: TileShape['words']): TileShape => ({
  frame: { ...sized(width, height), marginVertical: scaleSizeW(10) },
  words,
  title: typed(30),
  message: typed(20),
});

/**
 * Only tall tiles have their title drawn into the picture. In a small tile the two lines take 30 ×
 * 1.36 + 20 × 1.36 = 68, so starting at 43 they end at 111 and leave 43 below: the words stand in
 * the middle of 154. Changing a type size means moving `top` as well.
 */
export const shapes = {
  tall: {
    ...shape(226, 270, { left: 0, right: 0, bottom: scaleSizeW(24), alignItems: 'center' }),
    titleIsArt: true,
  },
  small: shape(345, 154, { left: scaleSizeW(26), top: scaleSizeW(43) }),
  big: shape(710, 154, { left: scaleSizeW(34), top: scaleSizeW(34), gap: scaleSizeW(8) }),
};

/**
 * Common to both sizes of the championship tile, which differ in picture, theme key and slot.
 */
const championship = { id: 'sud_hig', title: '全民锦标赛', message: '全民竞赛赢好礼' };

/**
 * The property names serve the code; `id` is where a tap leads unless a slot entry says otherwise,
 * and the two often differ, as with `funGames` and 'hig_game'. `satisfies` checks each entry yet
 * keeps the exact names, so a mistyped tile fails to compile.
 */
export const tiles = {
  zuvovere: {
    id: 'zuvovere',
    title: 'zoz',
    message: '竞技秀翻全场',
    picture: require('@assets/img/home/styleV2/home_zuvovere.png'),
    themeKey: 'home_v2_wolf_bg',
    slot: 'replaceable_1',
  },
  vexor: {
    id: 'VEXOR',
    title: 'Vexor',
    message: '午夜大逃亡',
    picture: require('@assets/img/home/styleV2/home_vexor.png'),
    themeKey: 'home_v2_vexor_bg',
    slot: 'replaceable_16',
  },
  treasures: {
    id: 'treasures',
    title: '秘宝',
    message: '福利大秘宝',
    picture: require('@assets/img/home/styleV2/home_treasures.png'),
    themeKey: 'home_v2_treasures_bg',
    slot: 'replaceable_3',
  },
  funGames: {
    id: 'hig_game',
    title: '趣味游戏',
    message: '相聚Lunvale游戏，共度欢乐时光',
    picture: require('@assets/img/home/styleV2/home_hig.png'),
    themeKey: 'home_v2_sud_game_bg',
    slot: 'replaceable_4',
  },
  cultivation: {
    id: 'xiu_xian',
    title: '修仙传',
    message: '登仙之路由此启程',
    picture: require('@assets/img/home/styleV2/home_xiuxian.png'),
    themeKey: 'home_v2_xiu_xian_bg',
    slot: 'replaceable_15',
  },
  smallChampionship: {
    ...championship,
    picture: require('@assets/img/home/styleV2/home_sud_hig_small.png'),
    themeKey: 'home_v2_championship_bg_small',
    slot: 'replaceable_11',
  },
  bigChampionship: {
    ...championship,
    picture: require('@assets/img/home/styleV2/home_sud_hig.png'),
    themeKey: 'home_v2_championship_bg',
    slot: 'replaceable_5',
  },
  giftGuard: {
    id: 'gifts_rank',
    title: '礼物守护',
    message: '守护你的荣耀',
    picture: require('@assets/img/home/styleV2/home_gifts_rank_small.png'),
    themeKey: 'home_v2_gifts_rank_bg_v2',
    slot: 'replaceable_13',
  },
  pet: {
    id: 'pet',
    title: '宠物',
    message: '你的小精灵',
    picture: require('@assets/img/home/styleV2/home_pet.png'),
    themeKey: 'home_v2_pet_bg',
    slot: 'replaceable_7',
  },
  activity: {
    id: 'square_activity',
    title: '活动预告',
    message: '精彩活动房间别错过',
    picture: require('@assets/img/home/styleV2/home_square_activity.png'),
    themeKey: 'home_v2_square_activity_bg',
  },
  // It shares its slot with the fun games.
  constellation: {
    id: 'constellation',
    title: '星座守护',
    message: '十二星座的庇护',
    picture: require('@assets/img/home/styleV2/home_constellation.png'),
    themeKey: 'home_v2_constellation_bg_v2',
    slot: 'replaceable_4',
  },
  couple: {
    id: 'cp',
    title: 'CP小屋',
    message: '浪漫爱情栖息地',
    picture: require('@assets/img/home/styleV2/home_cp.png'),
    themeKey: 'home_v2_cp_bg',
    slot: 'replaceable_9',
  },
} satisfies Record<string, ReplaceableTile>;
