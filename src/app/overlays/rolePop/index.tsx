/*
 * Shows the reward record held in the store while the app's view is in front, and on closing
 * reports it to the service and resets the record.
 */
import { resetRolePopInfo } from '@/actions/appState';
import { callApi } from '@/actions/callApi';
import { useMayShow } from '@/hooks/useMayShow';
import { useOnDemand } from '@/hooks/useOnDemand';
import { isIOS } from '@/platform/system';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { RolePopModal } from './RolePopModal';

/** Rewards that the service has pushed. They wait while another dialog or a screen of the host is in front. */
export function RolePop() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const info = useAppSelector(({ app }) => app.rolePopInfo);
  const { mounted, visible } = useOnDemand(isOnTop && !!info?.can_show);
  const mayShow = useMayShow('RolePopModal');
  // Off iOS the modal leaves the tree as soon as rnViewAppear turns false. On iOS this check does
  // not remove it, and useOnDemand decides.
  if (!mounted || !mayShow || (!isOnTop && !isIOS())) return null;
  return (
    <RolePopModal
      visible={visible}
      decorationInfo={info}
      dispatch={dispatch}
      onClose={() => {
        dispatch(
          callApi({
            api: '/some_pop/role_pop/finish_first_pop',
            body: { role_lvl: info?.role_lvl },
            success: () => {},
          }),
        );
        // Runs without waiting for the request's answer, so a failed report does not keep the
        // record.
        dispatch(resetRolePopInfo({}));
      }}
    />
  );
}
