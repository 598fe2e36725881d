import type { PictureSource } from '@/components/CachedImage';
import { settings } from '@/settings';
import { updateImageWithLimit } from '@/utils/formatUtils';
import { formatGameStatusData } from '@/utils/gameStatus';
import { getWolfName } from '@/utils/roomTypes';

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
  const level = room.level ?? '';
  const child_type = room.child_type ?? '';
  if (ownRooms.has(level)) {
    const source = cover?.url
      ? { uri: updateImageWithLimit(cover.url) }
      : require('@assets/img/voice/defaultIcon/default_header_ic.png');
    return { source, name: room.title ?? '' };
  }
  return {
    source: gamePicture(level, child_type, cover?.url, packaged),
    name: formatGameStatusData(`:::${level}:${child_type}`).gameName,
  };
}

function gamePicture(
  level: string,
  childType: string,
  coverAddress?: string,
  packaged?: PictureSource,
): PictureSource {
  if (level.includes('game_') || level === 'pair') {
    return require('@assets/img/profile/mini_game_profile.png');
  }
  const own = gamePictures.get(level);
  if (own) return own();
  if (level === 'hig_ludo' && !packaged) return onImageHost('ludo_default_cover_v2.jpg');
  return coverAddress && !getWolfName(level, childType)
    ? { uri: coverAddress }
    : (packaged ?? zuvovereCover());
}
