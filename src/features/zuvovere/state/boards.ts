import { readRows } from '@/core/store/answers';
import type { BoardWolfType, RecommendMode } from './catalogue';

/** The key of the board for beginners. */
export const NOVICE = 'novice';

/** A board, a group of a recommended mode or a link's parameters: none of them has been checked. */
type PlayHolder = { wolf_types?: readonly BoardWolfType[] } | null | undefined;

const playsOf = (holder: PlayHolder): BoardWolfType[] => readRows(holder?.wolf_types) ?? [];

export const shownPlays = (holder: PlayHolder) => playsOf(holder).filter((play) => play.show);

export const creatablePlays = (holder: PlayHolder) => playsOf(holder).filter((play) => play.creatable);

/** The level limits that a new room of this play can have; 0 is no limit. */
export function levelLimits(play?: BoardWolfType): readonly number[] {
  return Array.isArray(play?.option_levels) && play.option_levels.length > 0 ? play.option_levels : [0];
}

/** The groups of a recommended mode that have something to show; a mode without any has no section. */
export const shownGroups = (mode: RecommendMode): RecommendMode['groups'] =>
  (readRows(mode.groups) ?? []).filter((group) => shownPlays(group).length > 0);
