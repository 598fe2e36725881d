import { type ReactNode, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateLoginHistoryNumber } from '@/core/store/state/appActions';
import { scaleSizeW } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { useTexts } from '@/ui/hooks/useTexts';
import { Aggrement } from '../agreement/Aggrement';
import { useAgreement } from '../agreement/useAgreement';
import { loadCaptchaConfigs } from '../flow/captchaConfigs';
import { LoginOverlays, useBanNotice } from '../flow/LoginOverlays';
import { LoginThirdParty } from '../flow/LoginThirdParty';
import type { AccountLoginParams } from '../flow/loginRequests';
import { useLogin } from '../flow/useLogin';
import { FormLink } from './forms/FormLink';
import { FormPage } from './forms/FormPage';
import { formRow } from './forms/formRow';
import { passwordInput, sendsForm } from './forms/inputs';
import { LoginButton } from './forms/LoginButton';
import { LoginInput, type LoginInputProps } from './forms/LoginInput';
import { tellFirstProblem } from './forms/tellFirstProblem';
import { loginForms } from './loginPages';
import { reportLoginClick, reportLoginPage } from './reports';

interface AccountLoginPageProps {
  title: string;
  /** Its name in usage reports. */
  page: string;
  loginType: string;
  /** Where the accounts that signed in here are remembered. */
  history: 'phone' | 'id';
  /** The field that names the account. */
  accountField: Pick<LoginInputProps, 'keyText' | 'inputProps' | 'regText'>;
  /** Told when that field is empty. */
  accountMissing: string;
  /** The account as the service knows it. */
  toParams: (account: string) => Omit<AccountLoginParams, 'password'>;
  passwordLabel?: string;
  /** The route that helps those who forgot the password. */
  recovery: 'ChangePassword' | 'ForgetPwdEmail';
  /** Above the fields. */
  top?: ReactNode;
  /** Beside the link to the recovery. */
  links?: ReactNode;
  /** An outside kit has authorised the user. */
  onKit: (loginType: string) => void;
}

/** A login with an account and its password, or by an outside kit. */
export function AccountLoginPage(props: AccountLoginPageProps) {
  const { title, page, loginType, history, accountField, accountMissing, toParams } = props;
  const { passwordLabel, recovery, top, links, onKit } = props;
  const dispatch = useAppDispatch();
  const historyList = useAppSelector(({ login }) => login[`${history}History` as const]);
  const thirdPartyList = useAppSelector(({ login }) => login.thirdPartyLogin);
  const agreement = useAgreement(page);
  const isBanned = useBanNotice();

  const [texts, keep] = useTexts({ account: '', password: '' });
  const sentAccount = useRef('');
  const login = useLogin({
    canDraw: !isBanned,
    onSignedIn: () =>
      dispatch(updateLoginHistoryNumber({ type: history, action: 'update', id: sentAccount.current })),
  });

  useMount(() => {
    dispatch(loadCaptchaConfigs({ isQuiet: false }));
    reportLoginPage(page);
  });

  const onPressLogin = () => {
    Keyboard.dismiss();
    reportLoginClick(page, loginType);
    if (!agreement.isAccepted()) return;
    const { account, password } = texts;
    const hasProblem = tellFirstProblem([
      [!account, accountMissing],
      [!password, '请输入密码'],
    ]);
    if (hasProblem) return;
    sentAccount.current = account;
    login.loginWithAccount(loginType, { ...toParams(account), password });
  };
  const onForgetPassword = () => {
    reportLoginClick(page, '去忘记密码页面');
    if (agreement.isAccepted()) push(recovery);
  };

  return (
    <FormPage
      title={tranlationText(title)}
      footer={
        <LoginThirdParty
          thirdPartyList={thirdPartyList}
          form={loginForms[loginType]}
          aggrement={agreement.row.aggrement}
          onOpenAggrement={agreement.isAccepted}
          onPress={(type, credential) => {
            login.loginWithKit(type, credential);
            onKit(type);
          }}
        />
      }
      overlays={<LoginOverlays login={login} />}
    >
      {top}
      <LoginInput
        {...accountField}
        showClear
        showHistoryMenu
        historyList={historyList}
        removeNumber={(id) => dispatch(updateLoginHistoryNumber({ type: history, action: 'delete', id }))}
        onChangeText={keep('account')}
        styleContainer={top ? formRow.next : undefined}
      />
      <LoginInput
        keyText={passwordLabel}
        inputProps={{
          ...passwordInput('请输入密码'),
          ...sendsForm(onPressLogin),
          autoComplete: 'current-password',
        }}
        onChangeText={keep('password')}
        styleContainer={formRow.next}
      />
      <View style={styles.links}>
        <FormLink text="忘记密码？" onPress={onForgetPassword} />
        {links}
      </View>
      <LoginButton text="登录" onPress={onPressLogin} styleContainer={styles.button} />
      <Aggrement {...agreement.row} styleContainer={styles.agreement} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  links: {
    width: scaleSizeW(630),
    marginTop: scaleSizeW(28),
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  button: { marginTop: scaleSizeW(56) },
  agreement: { marginTop: scaleSizeW(36) },
});
