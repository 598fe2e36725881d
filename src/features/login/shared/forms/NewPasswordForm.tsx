import type { RecordOf } from 'immutable';
import type { Ref, RefObject } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import type { AdjustFields } from '@/core/store/state/adjustReducer';
import { updateLoginType } from '@/core/store/state/appActions';
import type { AppDispatch } from '@/core/store/types';
import { checkPassWord } from '@/core/utils/commonUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { LoadingHandle } from '@/ui/dialog/Loading';
import { useTexts } from '@/ui/hooks/useTexts';
import { type StoredLogin, storeLogin } from '../storedLogin';
import { formRow } from './formRow';
import { passwordInput, sendsForm } from './inputs';
import { LoginButton } from './LoginButton';
import { LoginInput, type LoginInputHandle } from './LoginInput';
import { tellFirstProblem } from './tellFirstProblem';

declare global {
  interface Endpoints {
    '/auth/login/set_password': { body: { password: string } & Partial<AdjustFields> };
  }
}

export const PASSWORD_ADVICE =
  '密码很重要，请不要过于简单（设置的密码需符合6~16的字母+数字）；切勿将密码放置在其他人可见的地方，也不要用其他app的账号做为你的密码，以免发生帐号丢失，造成你的损失。';

interface NewPasswordFormProps {
  /** The first field. */
  field?: Ref<LoginInputHandle>;
  /** The page's overlay, which is up while the server is asked. */
  loading: RefObject<LoadingHandle | null>;
  adjustData?: RecordOf<AdjustFields>;
  dispatch: AppDispatch;
  onSet: () => void;
}

/** Two fields and a button that give the signed-in account a new password. */
export function NewPasswordForm({ field, loading, adjustData, dispatch, onSet }: NewPasswordFormProps) {
  const [texts, keep] = useTexts({ password: '', repeat: '' });

  const setPassword = () => {
    Keyboard.dismiss();
    if (loading.current?.isShowing()) return;
    const { password, repeat } = texts;
    const hasProblem = tellFirstProblem([
      [!password, '请输入密码'],
      [!checkPassWord(password), '设置的密码需符合6~16的字母+数字'],
      [!repeat, '请再次输入密码'],
      [password !== repeat, '两次密码不一致'],
    ]);
    if (hasProblem) return;
    loading.current?.show();
    dispatch(
      callApi({
        api: '/auth/login/set_password',
        body: { password, ...adjustData?.toJS() },
        success: ({ message }) => {
          if (message) showToast(message);
          rememberPassword(password, dispatch);
          onSet();
        },
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <>
      <LoginInput
        ref={field}
        inputProps={passwordInput('请输入密码')}
        onChangeText={keep('password')}
        styleContainer={formRow.next}
      />
      <LoginInput
        inputProps={{ ...passwordInput('请再次输入密码'), ...sendsForm(setPassword) }}
        onChangeText={keep('repeat')}
        styleContainer={formRow.next}
      />
      <LoginButton text="确定" onPress={setPassword} styleContainer={styles.button} />
    </>
  );
}

/** For one-tap login, where the user signed in with an account that has a name. */
async function rememberPassword(password: string, dispatch: AppDispatch): Promise<void> {
  try {
    const login = await DB.get<StoredLogin>(storageKeys.LOGIN_TYPE);
    if (!login) return;
    if (login.phone || login.uid) await storeLogin(login, password);
    dispatch(updateLoginType({ ...login, account: true }));
  } catch {
    // the next login then asks for the password
  }
}

const styles = StyleSheet.create({ button: { marginTop: scaleSizeW(44) } });
