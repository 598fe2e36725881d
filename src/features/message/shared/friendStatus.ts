/*
 * Turns a friend's status string and last-seen time into what a row may show. `describeStatus` has
 * the string parsed, lets `withMiniGame` add a missing game name, and then withholds the activity
 * and room number where the kind of room demands it. For somebody offline, the activity is the
 * time since they were last seen.
 */
import { Constant } from '@/constants/constant';
import { HOUR } from '@/constants/time';
import { tranlationText } from '@/core/language/tranlation';
import { formatGameStatusData, type GameStatusBadge } from '@/core/utils/gameStatus';

const MOST_DAYS = 15;

/** How long ago somebody was last online; "" when that is long ago or not known. */
export function lastActiveText(updateTime: string | undefined): string {
  // Cutting toward zero turns up to an hour in the future into -0, which passes the check below,
  // so a clock slightly behind still gives "just now".
  const hours = Math.trunc((Date.now() - Number(updateTime)) / HOUR);
  const days = Math.trunc(hours / 24);
  // Phrased as a negated condition on purpose: a missing or unreadable time becomes NaN, both
  // comparisons are then false, and the result is "". Testing for the opposite would let NaN
  // through.
  if (!(days <= MOST_DAYS && hours >= 0)) return '';
  if (hours < 1) return tranlationText('刚刚');
  return tranlationText(hours < 24 ? `${hours}小时前` : `${days}天前`);
}

interface Names {
  get(key: string): { name?: string } | undefined;
}

export interface StatusRules {
  miniGame: Names;
  themeChildTypes: Names;
  /** Room types in which nobody gets ready or plays. */
  silentTypes: readonly string[];
}

export interface FriendStatus extends GameStatusBadge {
  text: string;
  /** `roomId`, unless the room is not for others to know. */
  shownRoomId: string;
  /** Neither offline nor merely online. */
  canFollow: boolean;
}

/**
 * Keyed by `gameStatus`. 0 has no entry because `activityText` answers it with the last-seen time.
 */
const activities: Record<number, string | undefined> = { 1: '在线', 2: '准备中', 3: '游戏中' };

function activityText({ isWatching, gameStatus, updateTime }: GameStatusBadge): string {
  if (isWatching) return tranlationText('观战中');
  // A missing status is looked up as -1, which has no entry either.
  return gameStatus === 0 ? lastActiveText(updateTime) : tranlationText(activities[gameStatus ?? -1]);
}

/**
 * Steps in only when the parser found no name and the status is above 1. 'game_jumps' with status
 * 3 gets its name from the catalogue; a type the catalogue lacks returns the badge unchanged.
 */
function withMiniGame(badge: GameStatusBadge, catalogue: Names): GameStatusBadge {
  const game = !badge.gameName && (badge.gameStatus ?? 0) > 1 && catalogue.get(badge.gameType ?? '');
  if (!game) return badge;
  return {
    ...badge,
    gameName: game.name ?? '',
    icon: require('@assets/img/message/mini_game.png'),
    textColor: '#fff',
    gameBgColor: '#FF4EFB',
    isMiniGame: true,
  };
}

/** What a row tells of a friend's status text. */
export function describeStatus(status: string | null, rules: StatusRules): FriendStatus {
  // Has to come first, as the name chosen below falls back on the one filled in here.
  const badge = withMiniGame(formatGameStatusData(status), rules.miniGame);
  const { gameType = '', gameStatus, sceneType, childName } = badge;
  // Private rooms and mini games keep `roomId` but get an empty `shownRoomId` and no activity
  // text.
  const isSecret = gameType === Constant.GAME_TYPE_PRIVACY || gameType.includes('game_');
  // The name of the theme wins over that of the room type: an audio room with scene type 'school'
  // is called 开心学校.
  const name = tranlationText(sceneType && rules.themeChildTypes.get(sceneType)?.name) || badge.gameName;
  return {
    ...badge,
    gameName: name && gameType === Constant.GAME_TYPE_AUDIO && childName ? `${name}_${childName}` : name,
    text: isSecret || rules.silentTypes.includes(gameType) ? '' : activityText(badge),
    shownRoomId: isSecret ? '' : (badge.roomId ?? ''),
    canFollow: gameStatus !== 0 && gameStatus !== 1,
  };
}
