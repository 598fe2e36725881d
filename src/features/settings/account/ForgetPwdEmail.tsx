import { Keyboard, StyleSheet, Text } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import { showToast } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FormPage } from '@/features/login/shared/forms/FormPage';
import { idInput, sendsForm } from '@/features/login/shared/forms/inputs';
import { LoginButton } from '@/features/login/shared/forms/LoginButton';
import { LoginInput } from '@/features/login/shared/forms/LoginInput';
import { tellFirstProblem } from '@/features/login/shared/forms/tellFirstProblem';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useTexts } from '@/ui/hooks/useTexts';
import { colors } from '@/ui/theme/theme';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_BIND_EMAIL_CODE]: { body: { uid: string } };
  }
  interface RouteParams {
    ForgetPwdEmail: undefined;
  }
}

const EXPLANATION = '请输入您的ID，我们将给您该ID下绑定\n的邮箱发送邮件以完成密码的重置';

/** Has an e-mail sent with which the password of an account ID can be set anew, outside the app. */
export default function ForgetPwdEmail() {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const [texts, keep] = useTexts({ uid: '' });

  const onGetVerifyCode = () => {
    Keyboard.dismiss();
    const { uid } = texts;
    if (tellFirstProblem([[!uid, '请输入账号ID']])) return;
    dispatch(
      callApi({
        api: apiPaths.API_GET_BIND_EMAIL_CODE,
        body: { uid },
        loading: true,
        success({ message }) {
          showToast(message || tranlationText('邮件发送成功，请重置密码后再试'));
          closeSelf();
        },
        fail: (failure) => tellFailure(failure, '发送失败'),
      }),
    );
  };

  return (
    <FormPage title={tranlationText('忘记密码')}>
      <Text style={styles.explanation}>{tranlationText(EXPLANATION)}</Text>
      <LoginInput
        inputProps={{ ...idInput('请输入账号ID'), ...sendsForm(onGetVerifyCode) }}
        onChangeText={keep('uid')}
      />
      <LoginButton text="发送" onPress={onGetVerifyCode} styleContainer={styles.button} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  explanation: {
    marginBottom: scaleSizeW(48),
    fontSize: setSpText(28),
    lineHeight: setSpText(44),
    textAlign: 'center',
    color: colors.secondary,
  },
  button: { marginTop: scaleSizeW(56) },
});
