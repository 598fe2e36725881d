/*
 * Draws a login invitation whose visibility and text come from the app's state. Closing dispatches
 * the dismissal; the login button dispatches the same sign-out action as the dialog for an expired
 * token, but sends the host no message of its own.
 */
import { dismissRemindTourist } from '@/actions/appState';
import { RemindModal } from '@/components/RemindModal';
import { useOnDemand } from '@/hooks/useOnDemand';
import { signOutFromDialog } from '@/login/shared/signOutFromDialog';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { tranlationText } from '@/utils/tranlation';

/** Invites a tourist to sign in. */
export function TouristLogin() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ app }) => app.remindTouristMessage);
  const { mounted, visible } = useOnDemand(useAppSelector(({ app }) => app.remindTouristModalVisible));
  // Waits for useOnDemand, and stands below the hooks so that their order never changes.
  if (!mounted) return null;
  return (
    <RemindModal
      visible={visible}
      haveMask={false}
      title={tranlationText('登录Lunvale')}
      remindText={tranlationText(message || '登录后与Lunvale好友一起相爱相杀')}
      leftButtonText={tranlationText('取消')}
      rightButtonText={tranlationText('去登录')}
      onClose={() => dispatch(dismissRemindTourist())}
      rightButtonOnpress={() => dispatch(signOutFromDialog())}
    />
  );
}
