/*
 * Reads the last login from the store and sends each tap on its way: a recent account signs in
 * with its stored password, some ways open a form, the tourist needs no server login and the rest
 * go through a kit. useLogin runs the attempts and keeps what they show; LoginWays draws it all.
 */
import { useEffect } from 'react';
import { Constant } from '@/constants/constant';
import { toast } from '@/core/host/toast';
import { push } from '@/core/routing/navigation';
import { secureStorage } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { LoginRecord } from '@/core/store/state/appActions';
import type { Credential } from '../shared/kits/thirdLogiManager';
import { loginForms, moduleOf, SPLASH_PAGE } from '../shared/loginPages';
import { reportLoginClick } from '../shared/reports';
import { forgetAccount } from '../shared/storedLogin';
import { loadCaptchaConfigs } from './captchaConfigs';
import { useBanNotice } from './LoginOverlays';
import { LoginWays } from './LoginWays';
import { signInTourist } from './touristSignIn';
import { isAccountLogin, useLogin } from './useLogin';

/** What the splash screen turns into when nobody is signed in. */
export function LoginFace() {
  const dispatch = useAppDispatch();
  const loginType = useAppSelector(({ login }) => login.loginType);
  const historyAccount = useAppSelector(({ login }) => login.historyAccount);
  const disableGuestMode = useAppSelector(
    ({ checkRegisterReducer }) => checkRegisterReducer.data?.guest_mode === false,
  );
  const isBanned = useBanNotice();

  // A pattern can be asked only for an account with a known id, and not while the notice of a ban
  // is up.
  const canDraw = isAccountLogin(loginType) && Boolean(historyAccount?.id) && !isBanned;
  const login = useLogin({ canDraw, onRefused: () => dispatch(forgetAccount(loginType)) });
  // Loaded once on opening, so that a later tap already finds out whether its way needs a captcha.
  useEffect(() => {
    dispatch(loadCaptchaConfigs());
  }, []);

  const loginAgain = async (type: string, { phone, uid }: LoginRecord) => {
    // The same field finds the password and goes into the login, so the two can't belong to
    // different accounts.
    const account = type === Constant.ID_LOGIN ? { uid } : { phone };
    const password = await secureStorage.getPassword({ loginType: type, ...account });
    if (password) {
      login.loginWithAccount(type, { ...account, password });
      return;
    }
    // The device has lost it, for example with a new screen lock.
    toast('请重新输入密码');
    push(loginForms[type]!);
  };

  const onPressLogin = (type: string, params: Credential) => {
    const form = loginForms[type];
    // Has to be asked first: a recent phone or ID account also has a form, which would open
    // instead of the quick login.
    if (params.isHistoryAccount) loginAgain(type, params);
    else if (form) push(form);
    else if (type === Constant.GUEST_LOGIN) dispatch(signInTourist());
    else login.loginWithKit(type, params);
    // Counts the tap, not the outcome: the login may still be running or fail later.
    reportLoginClick(SPLASH_PAGE, params.isHistoryAccount ? '一键登录' : moduleOf(type));
  };

  return <LoginWays {...{ login, historyAccount, disableGuestMode }} loginThirdParty={onPressLogin} />;
}
