import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { textOf } from '@/core/utils/values';

type Maybe<Value> = Value | null | undefined;

/** The reader's own name for a friend; "" without one. */
export function remarkOf({ friendReducer }: RootState, userId: Maybe<string>): string {
  return userId ? textOf(friendReducer.remarks[userId]) : '';
}

export function useRemark(userId: Maybe<string>): string {
  return useAppSelector((state) => remarkOf(state, userId));
}

/** Lists keep the names of when they came, and the reader may have another one since. */
function ownNameOf({ userInfoReducer: { data: reader } }: RootState, userId: Maybe<string>): string {
  return userId && reader?.id === userId ? textOf(reader.name) : '';
}

/** The reader's remark or own name, else the name. Nothing anonymous gets either: it would unmask them. */
export function useShownName(userId: Maybe<string>, name: Maybe<string>, isAnonymous = false): string {
  const id = isAnonymous ? null : userId;
  return useAppSelector((state) => remarkOf(state, id) || ownNameOf(state, id)) || textOf(name);
}
