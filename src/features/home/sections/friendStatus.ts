/*
 * Turns a friend's status string into two short labels, a coloured badge and a pill text. Each
 * label parses the string for itself; the pill also looks up scene and mini-game names in the
 * store's state.
 */
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import type { RootState } from '@/core/store/types';
import { formatGameStatusData, getGameStatus } from '@/core/utils/gameStatus';
import { zuvovereGame } from '@/core/utils/roomTypes';

const PREPARING = 2;
const PLAYING = 3;

const badges = {
  [PREPARING]: { seated: ['准备中', '#ffb02f'], watching: ['观战中', '#3cb5fe'] },
  [PLAYING]: { seated: ['游戏中', '#fd6b42'], watching: ['观战中', '#30b0fe'] },
} as const;

/**
 * `statusBadge` indexes `badges` right after this check, so a status accepted here needs an entry
 * there.
 */
export const isInRoom = (status: number | undefined) => status === PREPARING || status === PLAYING;

/** One character for a friend in a zuvovere room. */
export function statusBadge(statusText: string): { text: string; color: string } | undefined {
  const { game_status, type, child_type, position } = getGameStatus(statusText);
  if (!isInRoom(game_status)) return undefined;
  if (type !== Constant.GAME_TYPE_PRE_SIMPLE && !zuvovereGame(type, child_type).isZuvovere) return undefined;
  // A position above the seat count means a watcher: with 11 seats, 12 is watching, while in a
  // clock tower room 12 is still seated. An empty or non-numeric position becomes 0 or NaN, which
  // is not greater, and so counts as seated.
  const seats = type === Constant.ROOM_TYPE_CLOCKTOWER ? 12 : 11;
  const [word, color] = badges[game_status][Number(position) > seats ? 'watching' : 'seated'];
  return { text: tranlationText(word).charAt(0), color };
}

export const miniGameName = ({ myFight }: RootState, type = ''): string | undefined =>
  myFight.miniGame.get(type)?.name;

/** What a friend is doing, in a few characters. */
export function formatGameType(state: RootState, statusText: string): string {
  const { gameName, childName, gameType, isMiniGame, sceneType } = formatGameStatusData(statusText);
  // An unknown scene key gives undefined and falls through to the game names.
  const scene = sceneType && state.voiceRoomReducer.get('themeChildTypes').get(sceneType)?.name;
  if (scene) return tranlationText(scene);
  if (gameType === Constant.GAME_TYPE_AUDIO && childName) return `${tranlationText('语音')}-${childName}`;
  return (isMiniGame && miniGameName(state, gameType)) || gameName || tranlationText('在线');
}
