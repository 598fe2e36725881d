import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateAggrement } from '@/core/store/state/appActions';
import { reportAgreement } from '../shared/reports';
import { useAgreementHint } from './useAgreementHint';

/** The agreement as the pages that need it use it. A page with a name reports each change. */
export function useAgreement(page?: string) {
  const dispatch = useAppDispatch();
  const aggrement = useAppSelector(({ login }) => login.userAggrement);
  const [aggrementPop, showHint] = useAgreementHint();
  return {
    /** Properties of the agreement row. */
    row: {
      aggrement,
      aggrementPop,
      onPress(accepted: boolean) {
        dispatch(updateAggrement(accepted));
        if (page) reportAgreement(page);
      },
    },
    /** Whether it is accepted. If not, the row asks for it, for three seconds. */
    isAccepted(): boolean {
      if (!aggrement) showHint();
      return aggrement;
    },
  };
}
