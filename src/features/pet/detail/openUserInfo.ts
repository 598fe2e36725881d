/*
 * Opens a user's profile through the press helper, ignoring empty ids.
 */
import { onPress } from '@/core/utils/press';
import { openProfile } from '@/features/profile/shared/openProfile';

export function openUserInfo(userId: string): void {
  if (userId) onPress(() => openProfile(userId));
}
