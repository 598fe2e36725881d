import { Constant } from '@/constants/constant';
import type { TypeConfig, TypeRule } from '@/core/store/state/appConfig';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';

export interface Gate {
  canEnterRoom: boolean;
  minLevel: number;
  /** Set when it is this upper bound that refuses. */
  maxLevel?: number;
}

const noRules: TypeConfig = {};

export const getUserLevel = (state: RootState): number => state.userInfoReducer.data?.game?.level ?? 0;

export const getTypeConfig = (state: RootState): TypeConfig =>
  state.checkRegisterReducer.data?.type_config ?? noRules;

/** The exam, the lock badges and the level-gate dialog are on. */
export const isExamOpen = (state: RootState): boolean => isSwitchedOn(state, 'open_examination');

export function checkCanEnterGame(rule: TypeRule | undefined, level: number): Gate {
  const minLevel = rule?.min_level ?? 0;
  const maxLevel = rule?.max_level ?? -1;
  if (level < minLevel) return { canEnterRoom: false, minLevel };
  if (maxLevel !== -1 && level > maxLevel) return { canEnterRoom: false, minLevel, maxLevel };
  return { canEnterRoom: true, minLevel };
}

export type RuleLookup = (rules: TypeConfig, key: string) => TypeRule | undefined;

/** The rule of a tile on a board, which is always one room type. */
export const typeRule: RuleLookup = (rules, type) => rules[type];

/** The rule of a lobby tile, whose key may be a whole board: that one is as open as its easiest play. */
export function lobbyRule(rules: TypeConfig, key: string): TypeRule | undefined {
  if (key === Constant.GAME_TYPE_UNDERCOVER) return undefined;
  if (rules[key]) return rules[key];
  if (key === 'entertainment') return easiest([rules.simple_7, rules.simple_8]);
  if (key === 'arena') return rules.high_king;
  if (key !== 'advanced') return undefined;
  const rule = easiest([rules.simple_6, rules.simple_9, rules.simple_10, rules.normal]);
  return rule && { min_level: rule.min_level };
}

/** The first with the lowest level; none unless all have a rule. */
function easiest(rules: readonly (TypeRule | undefined)[]): TypeRule | undefined {
  if (!rules.every((rule): rule is TypeRule => !!rule)) return undefined;
  return rules.reduce((best, rule) => ((rule.min_level ?? 0) < (best.min_level ?? 0) ? rule : best));
}
