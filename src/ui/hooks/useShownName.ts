import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';

type Maybe<Value> = Value | null | undefined;

/** The reader's own name for a friend; "" without one. */
export function remarkOf({ friendReducer }: RootState, userId: Maybe<string>): string {
  const remark = userId ? friendReducer.remarks[userId] : '';
  return typeof remark === 'string' ? remark : '';
}

export function useRemark(userId: Maybe<string>): string {
  return useAppSelector((state) => remarkOf(state, userId));
}

/** The reader's remark, else the name. Nothing anonymous gets a remark: it would unmask a friend. */
export function useShownName(userId: Maybe<string>, name: Maybe<string>, isAnonymous = false): string {
  return useRemark(isAnonymous ? null : userId) || (name ?? '');
}
