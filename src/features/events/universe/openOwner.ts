import { openProfile } from '@/features/profile/shared/openProfile';
import type { PlanetOwner } from '../state/Planet';

export function openOwner(owner: PlanetOwner): void {
  if (owner.user_id) openProfile(owner.user_id, { userInfo: owner, isCompleteInfo: false });
}
