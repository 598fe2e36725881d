import { useThrottle } from '@/components/useThrottle';
import { openProfile } from '@/profile/shared/openProfile';
import type { Fans } from '@/square/state/records';

/** A row's tap: the profile opens with what the row knows. */
export function useOpenPerson(person: Fans): () => void {
  return useThrottle(() => openProfile(person.id ?? '', { userInfo: person }), 1000);
}
