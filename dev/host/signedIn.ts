import type { HostUser } from '@/core/platform/hostTypes';

let user: Partial<HostUser> = {};

/** Who the app last said is signed in. */
export const signedInUser = () => user;

export function setSignedInUser(next: Partial<HostUser>): void {
  user = next;
}
