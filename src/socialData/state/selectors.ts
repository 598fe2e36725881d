import type { RootState } from '@/core/store/types';

/** A tourist counts as signed in too. */
export const isSignedIn = ({ userInfoReducer }: RootState): boolean => !!userInfoReducer.data?.id;

export const hasAccount = (state: RootState): boolean =>
  isSignedIn(state) && !state.userInfoReducer.isTourist;

export const userIdOf = ({ userInfoReducer }: RootState): string => userInfoReducer.data?.id ?? '';

export const shownFriendPage = ({ friendReducer }: RootState): number => friendReducer.data?.page ?? 1;
