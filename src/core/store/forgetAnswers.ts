import { isMap, isRecord } from 'immutable';
import type { ActionOf, RootState } from './types';

export const FORGET_ANSWERS = 'FORGET_ANSWERS';

declare global {
  interface Actions {
    [FORGET_ANSWERS]: { payload: readonly PropertyKey[] };
  }
}

/**
 * The slices whose lists a screen asks for when it opens. Not among them: the sign-in, the configuration, what
 * mirrors the device's database, and the slices that keep a page for each open screen and drop it with the screen.
 */
const askedAgain: ReadonlyArray<keyof RootState> = [
  'activity',
  'aiAvator',
  'announcement',
  'anonymousSource',
  'audioMainData',
  'avatorHistoryReducer',
  'birthday',
  'concernList',
  'eUniverse',
  'familyGroupReducer',
  'fansList',
  'friendRequest',
  'friendStatusDataReducer',
  'higGame',
  'locations',
  'moreFollow',
  'myFight',
  'newUserRecommend',
  'operaReducer',
  'pet',
  'rank',
  'rankingReducer',
  'recommendUser',
  'recommendUserReducer',
  'recreationReducer',
  'roomOwnedReducer',
  'roomUsersReducer',
  'security',
  'square',
  'squareHomeRecommend',
  'squareMessageAt',
  'squareMessageFollow',
  'squareMessageLike',
  'squareMessageReply',
  'squareRemind',
  'subjcet',
  'testList',
  'users',
  'voiceMainReducer',
  'voiceRoomReducer',
  'watchOthers',
  'words',
  'xiuxian',
  'zuvovereReducer',
];

/** Drops the lists and records that these slices hold, where they can be asked for again. */
export const forgetAnswers = (slices: readonly PropertyKey[]): ActionOf<typeof FORGET_ANSWERS> => ({
  type: FORGET_ANSWERS,
  payload: slices,
});

/** Ids and flags stay: nobody would tell the slice again who is signed in. */
function emptied(held: object, start: object): object {
  const fields = isMap(held) || isRecord(held) ? held.toObject() : held;
  const kept = Object.fromEntries(Object.entries(fields).filter(([, value]) => typeof value !== 'object'));
  return isMap(start) || isRecord(start) ? start.merge(kept) : { ...start, ...kept };
}

export function withoutAnswers(
  state: RootState,
  start: RootState,
  slices: readonly PropertyKey[],
): RootState {
  const keys = askedAgain.filter((key) => slices.includes(key));
  return { ...state, ...Object.fromEntries(keys.map((key) => [key, emptied(state[key], start[key])])) };
}
