/*
 * Draws the login choices on the splash screen and sends each tap the right way: a remembered
 * account signs in with its stored password, a type with a form opens that page, a guest gets a
 * tourist sign-in, and the rest go to a third-party kit. If a login is refused, the remembered
 * account of that type is forgotten.
 */
import { type LoginRecord, push } from '@/actions/app';
import { Constant } from '@/constants/constant';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { showToast } from '@/support/common/rnToNativeUtils';
import { secureStorage } from '@/utils/storage';
import { tranlationText } from '@/utils/tranlation';
import { useAgreement } from '../agreement/useAgreement';
import type { Credential } from '../kits/thirdLogiManager';
import { LoginGround } from './LoginGround';
import { LoginOverlays, useBanNotice } from './LoginOverlays';
import { loginForms, moduleOf, SPLASH_PAGE } from './loginPages';
import { reportAgreement, reportLoginClick } from './reports';
import { SplashLoginView } from './SplashLoginView';
import { forgetAccount } from './storedLogin';
import { signInTourist } from './touristSignIn';
import { useHuaweiMode } from './useHuaweiMode';
import { isAccountLogin, useLogin } from './useLogin';

/** What the splash screen turns into when nobody is signed in. */
export function LoginFace() {
  const dispatch = useAppDispatch();
  const loginType = useAppSelector(({ login }) => login.loginType);
  const historyAccount = useAppSelector(({ login }) => login.historyAccount);
  const thirdPartyList = useAppSelector(({ login }) => login.thirdPartyLogin);
  // Only an explicit false turns guests off; while the data is missing, the guest login stays
  // available.
  const disableGuestMode = useAppSelector(
    ({ checkRegisterReducer }) => checkRegisterReducer.data?.guest_mode === false,
  );
  const huaweiMode = useHuaweiMode();
  const isBanned = useBanNotice();
  const { row: agreement } = useAgreement();

  // Needs an account type of login, a remembered account with an id, and no ban notice.
  const canDraw = isAccountLogin(loginType) && Boolean(historyAccount?.id) && !isBanned;
  const login = useLogin({ canDraw, onRefused: () => dispatch(forgetAccount(loginType)) });

  const loginAgain = async (type: string, { phone, uid }: LoginRecord) => {
    // The same key finds the password and signs in: uid for a login by ID, phone for the other
    // types.
    const account = type === Constant.ID_LOGIN ? { uid } : { phone };
    const password = await secureStorage.getPassword({ loginType: type, ...account });
    if (password) {
      login.loginWithAccount(type, { ...account, password });
      return;
    }
    // The device has lost it, for example with a new screen lock.
    showToast(tranlationText('请重新输入密码'));
    push(loginForms[type]!);
  };

  const onPressLogin = (type: string, params: Credential) => {
    const form = loginForms[type];
    // The history test must come first. A remembered phone account has a type with a form too, and
    // would otherwise land on the empty form instead of signing in.
    if (params.isHistoryAccount) loginAgain(type, params);
    else if (form) push(form);
    else if (type === Constant.GUEST_LOGIN) dispatch(signInTourist());
    else login.loginWithKit(type, params);
    // loginAgain isn't awaited, so the report doesn't wait for the password to be read.
    reportLoginClick(SPLASH_PAGE, params.isHistoryAccount ? '一键登录' : moduleOf(type));
  };

  return (
    <>
      <LoginGround>
        <SplashLoginView
          {...{ loginType, historyAccount, thirdPartyList, disableGuestMode, huaweiMode, dispatch }}
          loginThirdParty={onPressLogin}
          useraggrement={agreement.aggrement}
          checkAgreement={(value) => {
            agreement.onPress(value);
            reportAgreement(SPLASH_PAGE);
          }}
        />
      </LoginGround>
      <LoginOverlays login={login} canDraw={canDraw} />
    </>
  );
}
