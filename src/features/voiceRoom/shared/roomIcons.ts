/*
 * Finds the packaged pictures for a room: the badge for its level and the icon for its kind. Both
 * tables are filled by `require` calls when the module loads, each with a literal path, since
 * React Native's bundler can't resolve a path built at run time. A level or kind without a picture
 * raises no error: the level lookup gives undefined and the kind lookup null.
 */
import type { PictureSource } from '@/ui/pictures/CachedImage';

/**
 * Position carries the meaning: level n stands at index n - 1, so level 1 reads index 0 and level
 * 20 index 19. A null level becomes 0 and reads index -1, which gives undefined, as level 21 does.
 */
const levelPictures: readonly PictureSource[] = [
  require('@assets/img/voiceRoom/level/ic_room_lv1.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv2.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv3.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv4.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv5.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv6.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv7.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv8.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv9.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv10.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv11.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv12.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv13.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv14.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv15.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv16.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv17.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv18.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv19.png'),
  require('@assets/img/voiceRoom/level/ic_room_lv20.png'),
];

/**
 * Keys are compared exactly, letter case included. A new kind needs its own entry here, or
 * `getItemIcon` gives null for it.
 */
const kindPictures = new Map<string, PictureSource>([
  ['sweety', require('@assets/img/voiceRoom/kind/ic_sweety.png')],
  ['seek', require('@assets/img/voiceRoom/kind/ic_seek.png')],
  ['ktv', require('@assets/img/voiceRoom/kind/ic_ktv.png')],
  ['fate', require('@assets/img/voiceRoom/kind/ic_fate.png')],
  ['chat', require('@assets/img/voiceRoom/kind/ic_chat.png')],
  ['merry', require('@assets/img/voiceRoom/kind/ic_merry.png')],
  ['love', require('@assets/img/voiceRoom/kind/ic_love.png')],
  ['undercover', require('@assets/img/voiceRoom/kind/ic_undercover.png')],
  ['sing', require('@assets/img/voiceRoom/kind/ic_sing.png')],
  ['all', require('@assets/img/voiceRoom/kind/ic_all.png')],
]);

/** The badge of a room's level; there is one for the levels 1 to 20. */
export const getLvSource = (level?: number | null): PictureSource | undefined =>
  levelPictures[Number(level) - 1];

/** The packaged icon of a kind of voice room. */
export const getItemIcon = (type: string): PictureSource | null => kindPictures.get(type) ?? null;

export const roomIcons = { getLvSource, getItemIcon };
