/*
 * Holds the wording of the rules page and fills in what varies: the daily hours from the config
 * and the score range of a level.
 */
import { getChampionshipPeriod } from '../../shared/championshipPeriod';
import type { ChampionshipConfig, ChampionshipLevel } from '../../state/higGameState';

export const rules = [
  {
    title: '规则一',
    message: '比赛时间为每天 %time$s，当天开赛前均可报名。比赛时间内，在赏金挑战赛页面匹配即可参赛。',
  },
  {
    title: '规则二',
    message: '比赛时间内可随时匹配，每场比赛8名玩家。比赛采用淘汰制，每轮一局定胜负，胜者晋级下一轮。',
  },
  { title: '规则三', message: '每次参赛需要消耗1张入场券，没有入场券的玩家可以使用钻石购买。' },
  { title: '规则四', message: '比赛中掉线或被托管的玩家，报名费用不予退还，请在参赛前确认网络状况良好。' },
];

export const leaderboardNotes = [
  '每场比赛按名次获得积分：第1名4分，第2名2分，第3、4名1分。',
  '赛季在固定时间结算，结算后所有积分归0。',
  '排行榜仅展示前100名玩家。',
  '等级与所需分数',
];

/**
 * Paired with the levels by position; a level beyond the sixth gets an empty name.
 */
const levelNames = ['撞球新星', '撞球达人', '撞球狂人', '撞球奇才', '撞球魔手', '撞球传奇'];

/**
 * Without a period the placeholder shrinks to a bare dash. `replace` with a string changes the
 * first occurrence only, so a message can hold one placeholder.
 */
export function withDailyHours(message: string, config: ChampionshipConfig | undefined): string {
  const period = getChampionshipPeriod(config);
  return message.replace('%time$s', period ? `${period.strStarTime}  - ${period.strEndTime} ` : ' - ');
}

/**
 * A level ends one point below the next, so scores 0 and 10 give 0~9; the last reads 以上. The index
 * must lie within `levels`.
 */
export function levelText(levels: readonly ChampionshipLevel[], index: number): string {
  const next = levels[index + 1];
  return `${levelNames[index] ?? ''} ${levels[index]?.score}${next ? `~${next.score - 1}` : '以上'}`;
}
