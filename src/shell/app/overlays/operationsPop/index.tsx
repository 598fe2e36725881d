/*
 * Connects the operations pop-up to the store: it shows when the app is on top, the service allows
 * it and no other dialog has the turn. Seen pages are sent to the service, and closing clears the
 * stored info.
 */
import { callApi } from '@/core/api/callApi';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { resetOperationsPopInfo } from '@/core/store/state/appActions';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { OperationsPopModal } from './OperationsPopModal';

declare global {
  interface Endpoints {
    '/recommend_pop/finish': { body: { pop_ids: unknown[] } };
  }
}

/** What the service promotes. It waits while another dialog or a screen of the host is in front. */
export function OperationsPop() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const info = useAppSelector(({ app }) => app.operationsPopInfo);
  const { mounted, visible } = useOnDemand(isOnTop && !!info?.can_show);
  const mayShow = useMayShow('OperationsPopModal');
  // Under a screen of the host, Android removes the pop-up at once. An open one was last drawn as
  // visible, so its removal reports nothing and it can come back. iOS leaves the removal to
  // useOnDemand.
  if (!mounted || !mayShow || (!isOnTop && !isIOS())) return null;
  return (
    <OperationsPopModal
      visible={visible}
      operations={info?.pop_list ?? []}
      operationsId={info?.operations_id ?? 0}
      dispatch={dispatch}
      onReportPop={(pop_ids) =>
        dispatch(callApi({ api: '/recommend_pop/finish', body: { pop_ids }, success: () => {} }))
      }
      onClose={() => dispatch(resetOperationsPopInfo({}))}
    />
  );
}
