import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import { entriesOf } from './ProfileUser';

/** Whether the configuration offers guards for this user. */
export function hasGuards(state: RootState, userId: string): boolean {
  const early = entriesOf<string>(state.checkRegisterReducer.data?.open_guard_gift_white_list);
  return early.includes(userId) || isSwitchedOn(state, 'open_guard_gift');
}

/** The senders of the service's own messages have no profile. */
export function isSystemRole(state: RootState, userId: string): boolean {
  const roles = entriesOf<{ id?: string }>(state.checkRegisterReducer.data?.system_message_roles);
  return userId !== userIdOf(state) && roles.some(({ id }) => id === userId);
}
