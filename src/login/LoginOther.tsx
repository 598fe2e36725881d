/*
 * Draws the phone login page and runs its checks before anything is sent. A press on the button or
 * the keyboard's submit key goes through onPressLogin to useLogin, which also handles the
 * third-party kits. After a successful sign-in the phone number goes into the login history that
 * the phone field offers as its menu. Most handlers report the tap for statistics as well, whether
 * or not it leads anywhere.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { push, updateLoginHistoryNumber } from '@/actions/app';
import { colors } from '@/components/theme';
import { Constant } from '@/constants/constant';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { onStatistics, showToast } from '@/support/common/rnToNativeUtils';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { Aggrement } from './agreement/Aggrement';
import { useAgreement } from './agreement/useAgreement';
import { useDialCode } from './country/useDialCode';
import { loadCaptchaConfigs } from './flow/captchaConfigs';
import { LoginOverlays, useBanNotice } from './flow/LoginOverlays';
import { LoginThirdParty } from './flow/LoginThirdParty';
import { PHONE_PAGE } from './flow/loginPages';
import { reportLoginClick, reportLoginKit, reportLoginPage } from './flow/reports';
import { useLogin } from './flow/useLogin';
import { FormPage } from './forms/FormPage';
import { formRow } from './forms/formRow';
import { passwordInput, phoneInput, sendsForm } from './forms/inputs';
import { LoginButton } from './forms/LoginButton';
import { LoginCountry } from './forms/LoginCountry';
import { LoginInput } from './forms/LoginInput';
import { useTexts } from './forms/useTexts';
import type { Credential } from './kits/thirdLogiManager';

/** The login with a phone number and a password. */
export default function LoginOther() {
  const dispatch = useAppDispatch();
  const phoneHistory = useAppSelector(({ login }) => login.phoneHistory);
  const thirdPartyList = useAppSelector(({ login }) => login.thirdPartyLogin);
  const agreement = useAgreement(PHONE_PAGE);
  const isBanned = useBanNotice();

  const country = useDialCode();
  const [texts, keep] = useTexts({ phone: '', password: '' });
  // Keeps the number as it was when sent, since the field can be edited before the answer comes.
  // It is the typed form: for '5551234' the history gets '5551234', while the request carries
  // country.fullNumber('5551234'). A ref is enough because nothing drawn depends on it.
  const sentPhone = useRef('');
  const login = useLogin({
    canDraw: !isBanned,
    onSignedIn: () =>
      dispatch(updateLoginHistoryNumber({ type: 'phone', action: 'update', id: sentPhone.current })),
  });

  // Runs once for the page, so returning from a pushed page that left this one mounted neither
  // loads the configs nor reports the page again.
  useEffect(() => {
    dispatch(loadCaptchaConfigs({ isQuiet: false }));
    reportLoginPage(PHONE_PAGE);
  }, []);

  // The click is reported before the checks, so refused attempts are counted too. The checks stop
  // at the first failure: with nothing accepted or filled in, the user is asked for the agreement
  // first, then for the phone number, then for the password.
  const onPressLogin = () => {
    Keyboard.dismiss();
    reportLoginClick(PHONE_PAGE, Constant.PHONE_LOGIN);
    const { phone, password } = texts;
    // isAccepted is more than a question: a refusal also brings up the hint at the agreement row.
    // Call it in answer to a tap, never while rendering.
    if (!agreement.isAccepted()) return;
    if (!phone) showToast(tranlationText('请输入手机号'));
    else if (!password) showToast(tranlationText('请输入密码'));
    else {
      // Must be set before the login starts, because onSignedIn reads it.
      sentPhone.current = phone;
      login.loginWithAccount(Constant.PHONE_LOGIN, { phone: country.fullNumber(phone), password });
    }
  };
  const onSelectCountry = () => {
    Keyboard.dismiss();
    reportLoginClick(PHONE_PAGE, '去选取国家页面');
    push('SelectCountry');
  };
  // Resetting a password needs the agreement; registering, below, opens its page without asking.
  const onForgetPassword = () => {
    reportLoginClick(PHONE_PAGE, '去忘记密码页面');
    if (agreement.isAccepted()) push('ChangePassword');
  };
  const onRegister = () => {
    push('Register');
    reportLoginClick(PHONE_PAGE, '去注册页面');
  };
  // The agreement isn't tested here. LoginThirdParty gets its value and isAccepted as props, and
  // this handler goes straight on to the kit.
  const onLoginThirdParty = (type: string, credential: Credential) => {
    if (type === Constant.FACEBOOK_LOGIN) onStatistics(type);
    login.loginWithKit(type, credential);
    reportLoginKit(PHONE_PAGE, type);
  };

  // The phone field allows 11 characters without the country code, which stands before it as
  // separate text. In the password field the order of the spreads matters: later properties win,
  // so 'current-password' replaces an autoComplete set by either helper.
  return (
    <FormPage
      title={tranlationText('手机号登录')}
      footer={
        <LoginThirdParty
          thirdPartyList={thirdPartyList}
          form="LoginOther"
          aggrement={agreement.row.aggrement}
          onOpenAggrement={agreement.isAccepted}
          onPress={onLoginThirdParty}
        />
      }
      overlays={<LoginOverlays login={login} />}
    >
      <LoginCountry countryName={country.name} onPress={onSelectCountry} />
      <LoginInput
        keyText={`+${country.code}`}
        inputProps={{ ...phoneInput(), maxLength: 11 }}
        showClear
        showHistoryMenu
        historyList={phoneHistory}
        removeNumber={(id) => dispatch(updateLoginHistoryNumber({ type: 'phone', action: 'delete', id }))}
        onChangeText={keep('phone')}
        styleContainer={formRow.next}
      />
      <LoginInput
        inputProps={{
          ...passwordInput('请输入密码'),
          ...sendsForm(onPressLogin),
          autoComplete: 'current-password',
        }}
        onChangeText={keep('password')}
        styleContainer={formRow.next}
      />
      <View style={styles.links}>
        <Link text="忘记密码？" onPress={onForgetPassword} />
        <Link text="去注册" onPress={onRegister} />
      </View>
      <LoginButton text="登录" onPress={onPressLogin} styleContainer={styles.button} />
      <Aggrement {...agreement.row} styleContainer={styles.agreement} />
    </FormPage>
  );
}

/**
 * Translates its text itself, so callers pass the untranslated words; passing a translated text
 * would look it up twice. The hitSlop widens the touch area by 12 on every side without moving the
 * layout.
 */
function Link({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="link" hitSlop={12} onPress={onPress}>
      <Text style={styles.link}>{tranlationText(text)}</Text>
    </Pressable>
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
  link: { fontSize: setSpText(26), color: colors.deep },
  button: { marginTop: scaleSizeW(56) },
  agreement: { marginTop: scaleSizeW(36) },
});
