import { push } from '@/core/routing/navigation';

export interface ProfileParams {
  userId?: string;
  /** What the caller knows of the user; it is shown until the service has answered. */
  userInfo?: object | null;
  /** `userInfo` is the user's whole record. */
  isCompleteInfo?: boolean;
  /** Where the page is opened from; "recommendFriends" is reported with a friend request. */
  from?: string;
  /** Also ask for the user's places in the mini-games, and show them. */
  with_mg_ranks?: string | number | boolean;
  /** Accepted without effect. */
  showEditNote?: boolean;
  resetStatusBar?: boolean;
}

declare global {
  interface RouteParams {
    PersonalInfo: ProfileParams | undefined;
  }
}

/** Opens anybody's profile, the signed-in user's included, on top of what is open. */
export function openProfile(userId: string, known: Omit<ProfileParams, 'userId'> = {}): void {
  push('PersonalInfo', { userId, ...known });
}
