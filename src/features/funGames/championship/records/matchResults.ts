/*
 * Reads placings out of a match record. The index into `reward_user` is the placing: 0 for 3~4名, 1
 * for the runner-up, 2 for the champion.
 */
import type { MatchRecord } from '../../state/higGameState';

const places = ['3~4名', '亚军', '冠军'];

/**
 * Ids may arrive as numbers, so 7 becomes '7'; whatever is not an array counts as no ids.
 */
const idsOf = (ids: unknown): string[] => (Array.isArray(ids) ? ids.map(String) : []);

const rewarded = (record: MatchRecord, place: number) => idsOf(record.info?.result?.reward_user?.[place]);

export const playerIdsOf = (record: MatchRecord): string[] => idsOf(record.info?.result?.ranks);

/** How far this user came. */
export const getRewardInfo = (record: MatchRecord, userId: string): string =>
  places.find((_label, place) => rewarded(record, place).includes(userId)) ?? '首轮淘汰';

/** The champion's id. */
export const getNumberOne = (record: MatchRecord): string | undefined => rewarded(record, 2)[0];
