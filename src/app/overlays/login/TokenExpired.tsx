/*
 * Draws the dialog that sends the user back to the login, driven by a flag and a message in the
 * app's state. Closing it only dispatches the dismissal, while its button tells the host about the
 * logout and then signs out in the store.
 */
import { dismissTokenCancellation } from '@/actions/appState';
import { RemindModal } from '@/components/RemindModal';
import { useMayShow } from '@/hooks/useMayShow';
import { useOnDemand } from '@/hooks/useOnDemand';
import { signOutFromDialog } from '@/login/shared/signOutFromDialog';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { sendMessage } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

/** The service no longer knows the user's access token. */
export function TokenExpired() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ app }) => app.remindTokenCancellationMessage);
  const { mounted, visible } = useOnDemand(
    useAppSelector(({ app }) => app.remindTokenCancellationModalVisible),
  );
  const mayShow = useMayShow('RemindModal');
  // Has to stay below the hooks, which React needs in the same order on each render. The flag
  // alone is not enough: useMayShow must agree as well.
  if (!mounted || !mayShow) return null;
  return (
    <RemindModal
      visible={visible}
      haveMask={false}
      title={tranlationText('提示')}
      remindText={tranlationText(message || '账号过期请重新登录')}
      rightButtonText={tranlationText('去登录')}
      onClose={() => dispatch(dismissTokenCancellation())}
      rightButtonOnpress={() => {
        sendMessage({ action: 'ACTION_USER_LOGIN_OUT', params: null, options: null });
        dispatch(signOutFromDialog());
      }}
    />
  );
}
