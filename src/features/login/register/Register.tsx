import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { watchScreen } from '@/core/routing/watchScreen';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { checkPassWord } from '@/core/utils/commonUtils';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { useTexts } from '@/ui/hooks/useTexts';
import { useAgreement } from '../agreement/useAgreement';
import type { LoginCodeHandle } from '../shared/forms/LoginCode';
import { tellFirstProblem } from '../shared/forms/tellFirstProblem';
import { useDialCode } from '../shared/useDialCode';
import { checkCode, OFFLINE } from './checkCode';
import { RegisterForm } from './RegisterForm';
import { saveRegisterData } from './registerActions';
import { useRegisterCode } from './useRegisterCode';

declare global {
  interface RouteParams {
    Register: undefined;
  }
}

/** The first step of a registration: whose phone it is, and a password. The profile step registers. */
export default function Register() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const agreement = useAgreement();
  const { fullNumber } = useDialCode();
  const codeField = useRef<LoginCodeHandle>(null);
  const loading = useRef<LoadingHandle>(null);
  const [texts, keep] = useTexts({ phone: '', code: '', password: '', confirmPassword: '' });
  const sendCode = useRegisterCode(codeField);

  const askForCode = () => {
    if (tellFirstProblem([[!texts.phone, '请输入手机号']])) return;
    sendCode(fullNumber(texts.phone));
  };

  const onRegister = () => {
    Keyboard.dismiss();
    if (!agreement.isAccepted()) return;
    const { code, password, confirmPassword } = texts;
    const hasProblem = tellFirstProblem([
      [!texts.phone, '请输入手机号'],
      [!code, '请输入验证码'],
      [!password, '请输入密码'],
      [!checkPassWord(password), '设置的密码需符合6~16的字母+数字'],
      [!confirmPassword, '请确认输入的密码'],
      [password !== confirmPassword, '两次密码不一致'],
      [!store.getState().net.isNetConnected, OFFLINE],
    ]);
    if (hasProblem) return;
    const phone = fullNumber(texts.phone);
    loading.current?.show();
    const isInFront = watchScreen(store.getState);
    checkCode(phone, code, (isRight) => {
      // Without its overlay the screen has been left meanwhile.
      if (!loading.current) return;
      loading.current.hide();
      if (!isRight || !isInFront()) return;
      dispatch(saveRegisterData({ phone, code, password, gender: 1, name: '' }));
      push('RegisterUserInfo');
    });
  };

  return (
    <RegisterForm
      codeField={codeField}
      keep={keep}
      agreement={agreement.row}
      onCode={askForCode}
      onNext={onRegister}
      overlay={<Loading ref={loading} loadingTitle={tranlationText('登录中...')} />}
    />
  );
}
