import type { RootState } from '@/core/store/types';

/** A tourist counts as signed in too. */
export const isSignedIn = ({ userInfoReducer }: RootState): boolean => !!userInfoReducer.data?.id;

export const hasAccount = (state: RootState): boolean =>
  isSignedIn(state) && !state.userInfoReducer.isTourist;

export const userIdOf = ({ userInfoReducer }: RootState): string => userInfoReducer.data?.id ?? '';

/** How many conversations the list shows: it keeps this size when it changes. */
export const shownConversations = ({ chatReducer }: RootState): number => chatReducer.data?.list.length ?? 0;

export const shownFriendPage = ({ friendReducer }: RootState): number => friendReducer.data?.page ?? 1;
