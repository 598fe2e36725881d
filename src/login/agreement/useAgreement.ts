import { useEffect, useRef, useState } from 'react';
import { updateAggrement } from '@/actions/app';
import { useAppDispatch, useAppSelector } from '@/store/connect';

const HINT_TIME = 3000;

/** The agreement as the pages that need it use it. */
export function useAgreement() {
  const dispatch = useAppDispatch();
  const aggrement = useAppSelector(({ login }) => login.userAggrement);
  const [aggrementPop, setPop] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    /** Properties of the agreement row. */
    row: {
      aggrement,
      aggrementPop,
      onPress: (accepted: boolean) => void dispatch(updateAggrement(accepted)),
    },
    /** Whether it is accepted. If not, the row asks for it, for three seconds. */
    isAccepted(): boolean {
      if (aggrement || aggrementPop) return aggrement;
      setPop(true);
      timer.current = setTimeout(() => setPop(false), HINT_TIME);
      return false;
    },
  };
}
