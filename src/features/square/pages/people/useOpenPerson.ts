import { openProfile } from '@/features/profile/shared/openProfile';
import type { Fans } from '@/features/square/state/records';
import { useThrottle } from '@/ui/hooks/useThrottle';

/** A row's tap: the profile opens with what the row knows. */
export function useOpenPerson(person: Fans): () => void {
  return useThrottle(() => openProfile(person.id ?? '', { userInfo: person }), 1000);
}
