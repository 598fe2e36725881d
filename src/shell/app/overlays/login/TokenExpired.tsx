/*
 * Tells the user that the sign-in has expired and leads to a new login. The flag and the message
 * come from the store, and useMayShow can hold the dialog back although it was asked for. Closing
 * it dismisses the notice, while the right button signs out of the host and the app.
 */
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { dismissTokenCancellation } from '@/core/store/state/appActions';
import { signOutFromDialog } from '@/features/login/shared/signOutFromDialog';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { Urgent } from '@/ui/dialog/useIsCovered';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useOnDemand } from '@/ui/dialog/useOnDemand';

/** The service no longer knows the user's access token. */
export function TokenExpired() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ app }) => app.remindTokenCancellationMessage);
  const { mounted, visible } = useOnDemand(
    useAppSelector(({ app }) => app.remindTokenCancellationModalVisible),
  );
  // Called before the early return, because hooks must run in the same order at each draw.
  const mayShow = useMayShow('RemindModal');
  if (!mounted || !mayShow) return null;
  return (
    <Urgent value>
      <RemindModal
        visible={visible}
        haveMask={false}
        title={tranlationText('提示')}
        remindText={tranlationText(message || '账号过期请重新登录')}
        rightButtonText={tranlationText('去登录')}
        onClose={() => dispatch(dismissTokenCancellation())}
        rightButtonOnpress={() => {
          // The host gets its own message besides the sign-out that the app dispatches next.
          sendMessage({ action: 'ACTION_USER_LOGIN_OUT', params: null, options: null });
          dispatch(signOutFromDialog());
        }}
      />
    </Urgent>
  );
}
