/*
 * Derives what a room card shows from the room's fields: its cover, the label of its type and the
 * icon of its mini-game. The functions keep no state, and the caller passes in the theme and tab
 * entries. Cover and label both ask `zuvovereGame` first for rooms that aren't voice rooms, so the
 * two agree on which rooms count as such games.
 */
import { Constant } from '@/constants/constant';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import { tranlationText } from '@/core/language/tranlation';
import { getAudioTypes, zuvovereGame } from '@/core/utils/roomTypes';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import type { RoomMiniGame } from '../state/AudioRoom';
import type { ThemeChildType } from '../state/themeChildTypes';

/** What every list's rooms have in common, be they records or as the server sent them. */
export interface ListedRoom {
  level?: string;
  child_type?: string;
  cover?: { url?: string } | null;
  image?: string;
}

/** The configuration's entry for a kind of room; `t` is its name. */
export interface RoomTabConfig {
  k?: string;
  t?: string;
}

/**
 * A null or undefined theme is normal, for a room whose theme isn't known; cover and label then
 * fall back to the room's own data.
 */
export type ThemeSource = Partial<ThemeChildType> | null | undefined;

export const defaultCover: PictureSource = require('@assets/img/voice/defaultIcon/default_header_ic.png');

const isVoiceRoom = (room: ListedRoom) => room.level === Constant.GAME_TYPE_AUDIO;
const isThemeRoom = (room: ListedRoom) => room.child_type === Constant.VOICE_TYPE_SCENE;

export function getRoomCover(room: ListedRoom, theme?: ThemeSource): PictureSource {
  if (!isVoiceRoom(room) && zuvovereGame(room.level, room.child_type).isZuvovere) {
    return require('@assets/img/voiceRoom/zuvovere_cover.png');
  }
  // The first non-empty address wins, and `||` also passes over the "" that a record holds by
  // default. A theme room with theme cover "a" and own cover "b" shows "a"; a room of another kind
  // shows "b".
  const uri = (isThemeRoom(room) && theme?.cover) || room.cover?.url || room.image;
  return uri ? { uri } : defaultCover;
}

/** The translated name of the room's type, or "". */
export function getRoomTypeLabel(room: ListedRoom, tab?: RoomTabConfig, theme?: ThemeSource): string {
  const { level, child_type = '' } = room;
  if (!isVoiceRoom(room)) {
    const { isZuvovere, zuvovereName } = zuvovereGame(level, child_type);
    if (isZuvovere) return zuvovereName;
    if (level === Constant.GAME_TYPE_GAME_HALL) return tranlationText('游戏大厅');
    if (level === Constant.VOICE_TYPE_FM) return 'FM';
  }
  // The theme's name must be tried before the tab's, or a theme room would show the general name
  // of its kind.
  if (isThemeRoom(room) && theme?.name) return tranlationText(theme.name);
  if (child_type === Constant.VOICE_TYPE_VIDEO) return tranlationText('Lunvale影院');
  if (child_type === Constant.VOICE_TYPE_INTERACTIVE) return tranlationText('LIVE');
  // The tab's name comes first. The built-in audio types are consulted for voice rooms alone, and
  // an unknown kind yields undefined there instead of throwing.
  return tranlationText(tab?.t || (isVoiceRoom(room) ? getAudioTypes()[child_type]?.t : ''));
}

export const showsMiniGame = (game?: RoomMiniGame | null): boolean => game?.status === 1 && !!game.visible;

/** The address of the icon of a mini-game that is showing. */
export function getMiniGameIcon(game?: RoomMiniGame | null): string | undefined {
  if (!showsMiniGame(game)) return undefined;
  const { iconSmall, zhTwSmallIcon } = game?.higGame ?? {};
  return pictureByLanguage(iconSmall, zhTwSmallIcon);
}
