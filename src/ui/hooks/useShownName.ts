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

/** The reader's remark, else the name. Nothing anonymous gets a remark: it would unmask a friend. */
export function useShownName(userId: Maybe<string>, name: Maybe<string>, isAnonymous = false): string {
  return useRemark(isAnonymous ? null : userId) || textOf(name);
}
