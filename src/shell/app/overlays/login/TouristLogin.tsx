/*
 * Offers a tourist the way to the login in a dialog that the store switches on. Cancelling only
 * dismisses the reminder; the right button runs the sign-out, which leads to the login.
 */
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { dismissRemindTourist } from '@/core/store/state/appActions';
import { signOutFromDialog } from '@/features/login/shared/signOutFromDialog';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useOnDemand } from '@/ui/dialog/useOnDemand';

/** Invites a tourist to sign in. */
export function TouristLogin() {
  const dispatch = useAppDispatch();
  // When this is empty, the dialog falls back to its own invitation, so the text is never blank.
  const message = useAppSelector(({ app }) => app.remindTouristMessage);
  const { mounted, visible } = useOnDemand(useAppSelector(({ app }) => app.remindTouristModalVisible));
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
