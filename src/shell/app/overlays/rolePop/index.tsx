import { callApi } from '@/core/api/callApi';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { resetRolePopInfo } from '@/core/store/state/appActions';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { RolePopModal } from './RolePopModal';

declare global {
  interface Endpoints {
    '/some_pop/role_pop/finish_first_pop': { body: { role_lvl?: number } };
  }
}

const ROLE_POP = 'RolePopModal';

/** Rewards that the service has pushed. They wait while another dialog or a screen of the host is in front. */
export function RolePop() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const info = useAppSelector(({ app }) => app.rolePopInfo);
  const isUnseen = !!info?.can_show;
  const { mounted, visible } = useOnDemand(isOnTop && isUnseen);
  const mayShow = useMayShow(ROLE_POP);
  // The mark outlasts the frame: on Android that goes under a screen of the host, and the pop-up keeps its turn.
  useModalMark(ROLE_POP, mayShow && mounted && isUnseen && (isOnTop || !isIOS()));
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
        dispatch(resetRolePopInfo({}));
      }}
    />
  );
}
