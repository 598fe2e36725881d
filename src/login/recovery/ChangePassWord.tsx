import { useRef } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { callApi, push } from '@/actions/app';
import { Loading, type LoadingHandle } from '@/components/Loading';
import { colors } from '@/components/theme';
import { apiPaths } from '@/constants/apiPaths';
import type { SignedInUser } from '@/socialdata/state/userInfoReducer';
import { useAppDispatch } from '@/store/connect';
import { checkPassWord } from '@/utils/commonUtils';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { useDialCode } from '../country/useDialCode';
import { FormPage } from '../forms/FormPage';
import { codeInput, passwordInput, phoneInput } from '../forms/inputs';
import { LoginButton } from '../forms/LoginButton';
import { LoginCode, type LoginCodeHandle } from '../forms/LoginCode';
import { LoginCountry } from '../forms/LoginCountry';
import { LoginInput } from '../forms/LoginInput';
import { requestCode } from '../forms/requestCode';
import { tellFirstProblem } from '../forms/tellFirstProblem';
import { completeRecovery } from './completeRecovery';

const ADVICE =
  '密码很重要，请不要过于简单；切勿将密码放置在其他人可见的地方，也不要用其他app的账号做为你的密码，以免发生帐号丢失，造成你的损失';

/** Sets a new password for a phone with the code of a text message, and signs in with it. */
export default function ChangePassWord() {
  const dispatch = useAppDispatch();
  const country = useDialCode();
  const codeField = useRef<LoginCodeHandle>(null);
  const loading = useRef<LoadingHandle>(null);
  /** What is typed; typing draws nothing. */
  const texts = useRef({ phone: '', code: '', password: '' }).current;
  const keep = (field: keyof typeof texts) => (text: string) => {
    texts[field] = text;
  };

  const onGetVerifyCode = () => {
    Keyboard.dismiss();
    if (tellFirstProblem([[!texts.phone, '请输入手机号']])) return;
    const phone = country.fullNumber(texts.phone);
    dispatch(requestCode(apiPaths.API_FORGET_PASSWORD_GET_CODE, { phone }, codeField));
  };

  const onSave = () => {
    Keyboard.dismiss();
    const { code, password } = texts;
    const hasProblem = tellFirstProblem([
      [!texts.phone, '请输入手机号'],
      [!code, '请输入验证码'],
      [!password, '请输入密码'],
      [!checkPassWord(password), '设置的密码需符合6~16的字母+数字'],
    ]);
    if (hasProblem) return;
    const phone = country.fullNumber(texts.phone);
    loading.current?.show();
    dispatch(
      callApi<SignedInUser>({
        api: apiPaths.API_FORGET_PASSWORD,
        body: { phone, password, code },
        success: ({ data }) => {
          if (data) dispatch(completeRecovery(data, phone, password));
        },
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <FormPage
      title={tranlationText('忘记密码')}
      overlays={<Loading ref={loading} loadingTitle={tranlationText('操作中...')} />}
    >
      <LoginCountry
        countryName={country.name}
        onPress={() => {
          Keyboard.dismiss();
          push('SelectCountry');
        }}
      />
      <LoginInput
        keyText={`+${country.code}`}
        inputProps={phoneInput()}
        onChangeText={keep('phone')}
        styleContainer={styles.row}
      />
      <LoginCode
        ref={codeField}
        inputProps={codeInput()}
        onChangeText={keep('code')}
        onPress={onGetVerifyCode}
        styleContainer={styles.row}
      />
      <LoginInput
        inputProps={passwordInput('请输入密码')}
        onChangeText={keep('password')}
        styleContainer={styles.row}
      />
      <LoginButton text="保存并登录" onPress={onSave} styleContainer={styles.button} />
      <Text style={styles.advice}>{tranlationText(ADVICE)}</Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: scaleSizeW(24) },
  button: { marginTop: scaleSizeW(56) },
  advice: {
    width: scaleSizeW(650),
    alignSelf: 'center',
    marginVertical: scaleSizeW(40),
    fontSize: setSpText(22),
    lineHeight: setSpText(36),
    color: colors.quiet,
  },
});
