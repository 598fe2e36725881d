/*
 * Gathers the lobby's artwork: button pictures, chosen by language at each call of `imageSource`,
 * and room icons, looked up by level. Paths are written out in full because the React Native
 * bundler resolves `require` from literal strings.
 */
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import type { PictureSource } from '@/ui/pictures/CachedImage';

/**
 * This set defines the valid picture names: `LobbyImage` is derived from its keys. The traditional
 * set starts as a copy of it, so a picture without an entry there, such as `ZUVOVERE_SEARCH`, is
 * shared by both.
 */
const lobbyImagesSimplified = {
  ZUVOVERE_SEARCH: require('@assets/img/zuvovere/2.0/zhuye_an_sousuo.png'),
  ZUVOVERE_CREATE: require('@assets/img/zuvovere/2.0/zhuye_an_chuangjian.png'),
  ZUVOVERE_RECORD: require('@assets/img/zuvovere/2.0/zhuye_an_zhanji.png'),
  ZUVOVERE_RANK: require('@assets/img/zuvovere/2.0/zhuye_an_bangdan.png'),
  ZUVOVERE_HELP_NEW: require('@assets/img/zuvovere/2.0/zhuye_an_bangzhu_j_1.png'),
};

export type LobbyImage = keyof typeof lobbyImagesSimplified;

/** Places for artwork with lettering. Ours has none (`LobbyHeader` writes the labels), so both sets look alike. */
const lobbyImagesTraditional = {
  ...lobbyImagesSimplified,
  ZUVOVERE_CREATE: require('@assets/img/zuvovere/2.0/zhuye_an_chuangjian_f.png'),
  ZUVOVERE_RECORD: require('@assets/img/zuvovere/2.0/zhuye_an_zhanji_f.png'),
  ZUVOVERE_RANK: require('@assets/img/zuvovere/2.0/zhuye_an_bangdan_f.png'),
  ZUVOVERE_HELP_NEW: require('@assets/img/zuvovere/2.0/zhuye_an_bangzhu_f_1.png'),
};

/** The pictures of the lobby's buttons in the reader's script. */
export const imageSource = (): Record<LobbyImage, PictureSource> =>
  pictureByLanguage(lobbyImagesSimplified, lobbyImagesTraditional);

/**
 * Several levels share a picture on purpose of layout here: `simple_6`, `simple_7` and `simple_8`
 * all map to one file. The map built from this returns undefined for a level that is not listed,
 * so its readers need to handle a missing icon. Each value repeats its key as `type`.
 */
const roomIcons: Record<string, PictureSource> = {
  pre_simple_new: require('@assets/img/zuvovere/2.0/icon_hunter6.png'),
  pre_simple: require('@assets/img/zuvovere/2.0/icon_people6_10.png'),
  simple_6: require('@assets/img/zuvovere/2.0/icon_guard6.png'),
  simple_7: require('@assets/img/zuvovere/2.0/icon_guard6.png'),
  simple_8: require('@assets/img/zuvovere/2.0/icon_guard6.png'),
  simple_9: require('@assets/img/zuvovere/2.0/icon_people9.png'),
  simple_10: require('@assets/img/zuvovere/2.0/icon_massacre10.png'),
  hunters: require('@assets/img/zuvovere/2.0/icon_massacre10.png'),
  normal: require('@assets/img/zuvovere/2.0/icon_cupid12.png'),
  normal_guard: require('@assets/img/zuvovere/2.0/icon_guard12.png'),
  high_king: require('@assets/img/zuvovere/2.0/icon_wolf_king12.png'),
  holygirl_play: require('@assets/img/zuvovere/2.0/icon_wolf_king12.png'),
  swordman_play: require('@assets/img/zuvovere/2.0/icon_wolf_king12.png'),
  bear_play: require('@assets/img/zuvovere/2.0/icon_wolf_king12.png'),
  gargoyle_play: require('@assets/img/zuvovere/2.0/icon_wolf_king12.png'),
  undercover: require('@assets/img/zuvovere/2.0/icon_undercover.png'),
};

/** By a room's `level` alone. */
export const zuvovereRoomTypeIcons = new Map(
  Object.entries(roomIcons).map(([type, roomIcon]) => [type, { type, roomIcon }]),
);
