import { createContext, type ReactNode, useContext, useState } from 'react';
import { Constant } from '@/constants/constant';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { showRemindTourist } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateAggrement } from '@/core/store/state/appActions';
import { AggrementModal } from '@/features/login/shared/prompts/AggrementModal';
import { LoginGiftModal } from '@/features/login/shared/prompts/LoginGiftModal';
import { SetPasswordModal } from '@/features/login/shared/prompts/SetPasswordModal';
import { SetPasswordModalV2 } from '@/features/login/shared/prompts/SetPasswordModalV2';
import { signOutFromDialog } from '@/features/login/shared/signOutFromDialog';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { reportModule } from '../shared/reportModule';
import { endPasswordPrompt, madeAccount } from '../state/passwordPrompt';
import { useTimers } from './useTimers';

type TouristDialog = 'agreement' | 'loginGift' | undefined;

interface TouristDialogsProps {
  touristDialog: TouristDialog;
  setTouristDialog: (dialog: TouristDialog) => void;
}

const Greeting = createContext<(dialog: TouristDialog) => void>(() => {});

/** Lets a home choose the dialog that greets a tourist. */
export const useTouristGreeting = () => useContext(Greeting);

/** The dialog has begun to leave by then. */
const LOGIN_DELAY = 200;

/**
 * What a home asks of whoever arrives: a tourist to agree and to sign up, a user to set a password. It goes around
 * the tabs, since the home may have sent the user on to another one, and a tab that is not in front shows no dialog.
 */
export function HomePrompts({ children }: { children: ReactNode }) {
  const [touristDialog, setTouristDialog] = useState<TouristDialog>();
  const isTourist = useAppSelector((state) => state.userInfoReducer.isTourist);
  // The prompt ends only by a request, which cannot succeed then: the notice of that must not wait for it.
  const asksForPassword = useAppSelector(
    ({ app }) =>
      app.setPasswordVisible &&
      !app.remindBanCancellationModalVisible &&
      !app.remindTokenCancellationModalVisible,
  );
  return (
    <>
      <Greeting value={setTouristDialog}>{children}</Greeting>
      {isTourist ? (
        <TouristDialogs {...{ touristDialog, setTouristDialog }} />
      ) : (
        <WaitingDialog name="SetPasswordModal" wanted={asksForPassword}>
          {(visible) => <PasswordPrompt visible={visible} />}
        </WaitingDialog>
      )}
    </>
  );
}

function TouristDialogs({ touristDialog, setTouristDialog }: TouristDialogsProps) {
  const dispatch = useAppDispatch();
  const later = useTimers();
  const offersGift = useAppSelector(({ login, net }) => !login.signedId && net.isNetConnected);
  const mustAgree = useAppSelector(({ login }) => !isIOS() && !login.userAggrement);

  const onClickLoginGift = (receive = true) => {
    setTouristDialog(undefined);
    if (receive) later(LOGIN_DELAY, () => showRemindTourist());
  };
  const onClickAggrement = (choice: 'confirm' | 'cancel') => {
    if (choice === 'confirm') {
      dispatch(updateAggrement(true));
      setTouristDialog('loginGift');
      return;
    }
    setTouristDialog(undefined);
    shushuReport('reject_user_agreement');
    dispatch(signOutFromDialog());
  };

  return (
    <>
      {offersGift ? (
        <LoginGiftModal
          visible={touristDialog === 'loginGift'}
          dispatch={dispatch}
          onClick={onClickLoginGift}
        />
      ) : null}
      {mustAgree ? (
        <AggrementModal visible={touristDialog === 'agreement'} onClick={onClickAggrement} />
      ) : null}
    </>
  );
}

function PasswordPrompt({ visible }: { visible: boolean }) {
  const dispatch = useAppDispatch();
  const hasMadePassword = useAppSelector(({ login }) => login.loginType === Constant.FACEBOOK_LOGIN);
  const uid = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.uid);
  const adjustData = useAppSelector(({ adjust }) => adjust.adjustData);

  // Past the home's tap guard: a prompt without a close button must not stay after a success.
  const onPress = (result: string) => {
    reportModule(result);
    dispatch(endPasswordPrompt());
  };
  return hasMadePassword ? (
    <SetPasswordModalV2 {...{ visible, dispatch, onPress }} pwData={madeAccount()} />
  ) : (
    <SetPasswordModal {...{ visible, dispatch, onPress, uid, adjustData }} />
  );
}
