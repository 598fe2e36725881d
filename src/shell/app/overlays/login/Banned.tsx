/*
 * Shows the notice of a ban from the store and decides on closing whether the app signs out as
 * well. The right button opens the feedback and leaves the dialog up, so only closing reaches
 * endBannedSignIn. That thunk compares the banned id with the signed-in one, dismisses the notice
 * and then, if they match, signs out.
 */
import { StyleSheet } from 'react-native';
import { onFeedback } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { dismissBanCancellation } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { signOutFromDialog } from '@/features/login/shared/signOutFromDialog';
import { hasAccount, userIdOf } from '@/socialData/state/selectors';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { Urgent } from '@/ui/dialog/useIsCovered';
import { useOnDemand } from '@/ui/dialog/useOnDemand';

/** Tells why the account is banned. The user can write to the feedback as often as needed. */
export function Banned() {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ app }) => app.remindBanCancellationMessage);
  const { mounted, visible } = useOnDemand(
    useAppSelector(({ app }) => app.remindBanCancellationModalVisible),
  );
  if (!mounted) return null;
  return (
    <Urgent value>
      <RemindModal
        visible={visible}
        haveMask={false}
        title={tranlationText('提示')}
        remindText={tranlationText(message)}
        remindTextStyle={styles.message}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('去反馈')}
        rightButtonAndClose={false}
        onClose={() => dispatch(endBannedSignIn())}
        rightButtonOnpress={() => onFeedback()}
      />
    </Urgent>
  );
}

/** The host ends its sign-in with the notice, so the app does too, unless a login met the ban of another account. */
const endBannedSignIn = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  // A ban that names nobody counts as one of the signed-in account. With user 5 signed in, a ban
  // of 5 or without an id signs out, while a ban of 7 closes the notice alone.
  const bannedId = state.app.banUserTempData?.id || userIdOf(state);
  const signsOut = hasAccount(state) && bannedId === userIdOf(state);
  // Both ids are worked out before this dispatch, since closing also drops banUserTempData.
  dispatch(dismissBanCancellation(signsOut));
  if (signsOut) dispatch(signOutFromDialog());
};

const styles = StyleSheet.create({
  message: {
    width: scaleSizeW(558),
    marginBottom: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(50),
    fontSize: setSpText(26),
    color: '#191919',
  },
});
