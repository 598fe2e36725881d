/*
 * Opens a user's profile through `onPress`; an empty id does nothing.
 */
import { openProfile } from '@/profile/shared/openProfile';
import { onPress } from '@/utils/press';

export function openUserInfo(userId: string): void {
  if (userId) onPress(() => openProfile(userId));
}
