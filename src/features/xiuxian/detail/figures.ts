/*
 * Turns raw achievement and artifact numbers into the labels and texts that the detail cards
 * print, with a fallback for each absent value.
 */
import type { XiuXianAchievementFields } from '../state/XiuXianInfo';

export function achievementTiles(
  reached: XiuXianAchievementFields,
): [label: string, value: string | number][] {
  const { po_jing_success, po_jing_total } = reached;
  // 3 successes of 8 give 37.5, rounded to 38. The test on the total avoids a division by zero.
  const rate = po_jing_total > 0 ? Math.round((po_jing_success * 100) / po_jing_total) : 0;
  // The card uses the labels as React keys, so they must stay distinct. A rate of 0 is shown
  // without a percent sign.
  return [
    ['参与修仙纪元', reached.participate_era || 0],
    ['破镜成功率', rate ? `${rate}%` : 0],
    ['最高境界', reached.max_realm_name || ''],
    ['炼器次数', reached.refine_count || 0],
    ['炼丹次数', reached.lianzhi_count || 0],
    ['参与诛妖', reached.kill_monster_total || 0],
    ['问鼎乾坤前8', reached.wending_top3_count || 0],
    ['挑战次数', reached.challenge_count || 0],
    ['被挑战次数', reached.be_challenged_count || 0],
  ];
}

export interface Artifact {
  type?: number;
  refine_value?: number;
  /** 1 is the best */
  grade?: number;
  refiner_value_info?: Partial<Record<(typeof percentFields)[number], number>>;
}

/**
 * Ordered by grade, best first: grade 1 reads index 0, grade 4 index 3.
 */
const percentFields = [
  'valuePercentShen',
  'valuePercentXian',
  'valuePercentLing',
  'valuePercentFan',
] as const;

/**
 * Type 1 gives `[攻击力]`; an absent or unknown type falls outside the array and gives an empty
 * string.
 */
const getAdditionalPropertyTypeStr = (type = -1) => ['[血上限]', '[攻击力]', '[防御力]'][type] ?? '';

export const getBasicPropertyDesc = ({ type, refine_value }: Artifact) =>
  `${getAdditionalPropertyTypeStr(type)} + ${refine_value || 0}`;

/**
 * An absent grade looks up index -1 and finds no field, so the percentage is 0 and the text says
 * there is none.
 */
export function getAdditionalPropertyDesc({ type, grade = 0, refiner_value_info }: Artifact): string {
  const field = percentFields[grade - 1];
  const percent = (field && refiner_value_info?.[field]) || 0;
  return percent > 0 ? `${getAdditionalPropertyTypeStr(type)} + ${percent}%` : '暂无';
}
