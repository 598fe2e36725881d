import type { ProfileUser } from '@/socialData/serverUser';

/** A link hands over texts, and an answer may be empty: what is no record is nobody. */
export function readProfileUser(value: unknown): ProfileUser | null {
  return value && typeof value === 'object' && !Array.isArray(value) ? value : null;
}

/** The entries of a list from the service, which may be missing, be no list or have holes. */
export function entriesOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  return Array.isArray(list) ? list.filter((entry) => entry !== null && entry !== undefined) : [];
}

export const hasPrivacyBit = (user: ProfileUser | null, bit: number) =>
  ((user?.privacy?.state ?? 0) & bit) !== 0;

export const isBlockedEitherWay = (user: ProfileUser | null) => !!(user?.isBlock || user?.isBeBlock);
