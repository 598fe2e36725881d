import type { RootState } from '@/store/types';

/** The texts of a list from outside; a number becomes one, anything else is left out. */
export function textsOf(value: unknown): string[] {
  return Array.isArray(value) ? value.map(textOf).filter((text) => text !== '') : [];
}

export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';
}

export const isRecord = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A tourist counts as signed in too. */
export const isSignedIn = ({ userInfoReducer }: RootState): boolean => !!userInfoReducer.data?.id;

export const hasAccount = (state: RootState): boolean =>
  isSignedIn(state) && !state.userInfoReducer.isTourist;

export const userIdOf = ({ userInfoReducer }: RootState): string => userInfoReducer.data?.id ?? '';

/** How many conversations the list shows: it keeps this size when it changes. */
export const shownConversations = ({ chatReducer }: RootState): number => chatReducer.data?.list.length ?? 0;

export const shownFriendPage = ({ friendReducer }: RootState): number => friendReducer.data?.page ?? 1;
