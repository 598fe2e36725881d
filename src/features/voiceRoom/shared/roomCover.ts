import { settings } from '@/constants/settings';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { formatGameStatusData } from '@/core/utils/gameStatus';
import { getWolfName } from '@/core/utils/roomTypes';
import { textOf } from '@/core/utils/values';
import type { PictureSource } from '@/ui/pictures/CachedImage';

export interface FoundRoom {
  room_id?: string | number;
  /** The room type. */
  level?: string | null;
  child_type?: string | null;
  title?: string | null;
  cover?: { url?: string } | null;
}

/** Rooms that people open for themselves, with a title and often a cover of their own. */
const ownRooms: ReadonlySet<string> = new Set(['', 'fm', 'audio', 'privacy', 'sud_match', 'sud_high']);

const gamePictures = new Map<string, () => PictureSource>([
  ['undercover', () => require('@assets/img/profile/undercover_profile.png')],
  ['solo_sing', () => require('@assets/img/profile/solo_sing.png')],
  ['hig_rocket', () => require('@assets/img/profile/hig_rocket.png')],
  ['clocktower', () => require('@assets/img/profile/clocktower.png')],
]);

const onImageHost = (file: string) => ({ uri: `${settings.imageHost}/default_avatar/${file}` });
const zuvovereCover = () => onImageHost('wolf_default_cover_v2.jpg');

/** The picture and the name that stand for a room. With `packaged`, that picture stands for the image host's two. */
export function getCoverSource(
  room: FoundRoom,
  packaged?: PictureSource,
): { source: PictureSource; name: string } {
  const { cover } = room;
  const level = textOf(room.level);
  const child_type = textOf(room.child_type);
  if (ownRooms.has(level)) {
    const source = cover?.url
      ? { uri: updateImageWithLimit(cover.url) }
      : require('@assets/img/voice/defaultIcon/default_header_ic.png');
    return { source, name: textOf(room.title) };
  }
  return {
    source: gamePicture(level, child_type, cover?.url, packaged),
    name: formatGameStatusData(`:::${level}:${child_type}`).gameName,
  };
}

/** `getCoverSource` where only people's own rooms show their cover: every other has a picture that comes with the app. */
export function getPackagedCover(room: FoundRoom): { source: PictureSource; name: string } {
  const packaged = require('@assets/img/profile/zuvovere_profile.png');
  if (!room.level) return { source: packaged, name: '' };
  return getCoverSource(ownRooms.has(room.level) ? room : { ...room, cover: null }, packaged);
}

export const isMiniGame = (level?: string | null): boolean =>
  level === 'pair' || textOf(level).includes('game_');

function gamePicture(
  level: string,
  childType: string,
  coverAddress?: string,
  packaged?: PictureSource,
): PictureSource {
  if (isMiniGame(level)) {
    return require('@assets/img/profile/mini_game_profile.png');
  }
  const own = gamePictures.get(level);
  if (own) return own();
  if (level === 'hig_ludo' && !packaged) return onImageHost('ludo_default_cover_v2.jpg');
  return coverAddress && !getWolfName(level, childType)
    ? { uri: coverAddress }
    : (packaged ?? zuvovereCover());
}
