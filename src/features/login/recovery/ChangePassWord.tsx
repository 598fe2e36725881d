import { useRef } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { checkPassWord } from '@/core/utils/commonUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { SignedInUser } from '@/socialData/serverUser';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { useTexts } from '@/ui/hooks/useTexts';
import { beginAttempt } from '../flow/signInAttempt';
import { FormPage } from '../shared/forms/FormPage';
import { formRow } from '../shared/forms/formRow';
import { passwordInput, sendsForm } from '../shared/forms/inputs';
import { LoginButton } from '../shared/forms/LoginButton';
import type { LoginCodeHandle } from '../shared/forms/LoginCode';
import { LoginInput } from '../shared/forms/LoginInput';
import { PhoneAndCode } from '../shared/forms/PhoneAndCode';
import { requestCode } from '../shared/forms/requestCode';
import { tellFirstProblem } from '../shared/forms/tellFirstProblem';
import { useDialCode } from '../shared/useDialCode';
import { completeRecovery } from './completeRecovery';

declare global {
  interface Endpoints {
    [apiPaths.API_FORGET_PASSWORD_GET_CODE]: { body: { phone: string } };
    [apiPaths.API_FORGET_PASSWORD]: {
      body: { phone: string; password: string; code: string };
      data: SignedInUser | null;
    };
  }
  interface RouteParams {
    ChangePassword: undefined;
  }
}

const ADVICE =
  '密码很重要，请不要过于简单；切勿将密码放置在其他人可见的地方，也不要用其他app的账号做为你的密码，以免发生帐号丢失，造成你的损失';

/** Sets a new password for a phone with the code of a text message, and signs in with it. */
export default function ChangePassWord() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { fullNumber } = useDialCode();
  const codeField = useRef<LoginCodeHandle>(null);
  const loading = useRef<LoadingHandle>(null);
  const [texts, keep] = useTexts({ phone: '', code: '', password: '' });

  const onGetVerifyCode = () => {
    Keyboard.dismiss();
    if (tellFirstProblem([[!texts.phone, '请输入手机号']])) return;
    const phone = fullNumber(texts.phone);
    dispatch(requestCode({ api: apiPaths.API_FORGET_PASSWORD_GET_CODE, body: { phone } }, codeField));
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
    const phone = fullNumber(texts.phone);
    const take = (stays: boolean) => (user: SignedInUser) =>
      dispatch(completeRecovery(user, phone, password, stays));
    loading.current?.show();
    dispatch(
      callApi({
        api: apiPaths.API_FORGET_PASSWORD,
        body: { phone, password, code },
        success: beginAttempt(store.getState).answer(take(false), take(true)),
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <FormPage
      title={tranlationText('忘记密码')}
      overlays={<Loading ref={loading} loadingTitle={tranlationText('操作中...')} />}
    >
      <PhoneAndCode codeField={codeField} keep={keep} onCode={onGetVerifyCode} />
      <LoginInput
        inputProps={{ ...passwordInput('请输入密码'), ...sendsForm(onSave) }}
        onChangeText={keep('password')}
        styleContainer={formRow.next}
      />
      <LoginButton text="保存并登录" onPress={onSave} styleContainer={styles.button} />
      <Text style={[formRow.note, styles.advice]}>{tranlationText(ADVICE)}</Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: scaleSizeW(56) },
  advice: { marginVertical: scaleSizeW(40) },
});
