import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { textOf } from '@/core/utils/values';
import { listOf } from '@/features/square/state/postKinds';
import type { MentionedUser } from '@/features/square/state/records';
import { remarkOf } from '@/ui/hooks/useShownName';

export type AtUsers = readonly (MentionedUser | null)[] | null | undefined;

const MAX_NAMES = 10;

export const idOfAtUser = (user: MentionedUser) => user.id ?? user.user_id;

/** "@A" for one mentioned user, "@A、B、C...3人" for more; friends go by the reader's remark. */
export function getAtUsersString(state: RootState, atUsers: AtUsers): string {
  const users = listOf(atUsers);
  const names = users
    .slice(0, MAX_NAMES)
    .map((user, place) =>
      user ? (place === 0 ? '@' : '、') + (remarkOf(state, idOfAtUser(user)) || textOf(user.name)) : '',
    )
    .join('');
  return users.length > 1 ? `${names}...${users.length}${tranlationText('人')}` : names;
}

export const useAtUsersString = (atUsers: AtUsers): string =>
  useAppSelector((state) => getAtUsersString(state, atUsers));
