import type { RecordOf } from 'immutable';
import { useRef } from 'react';
import {
  Image,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { callApi, updateLoginType } from '@/actions/app';
import { Loading, type LoadingHandle } from '@/components/Loading';
import { TcModal } from '@/components/TcModal';
import { card, colors } from '@/components/theme';
import { storageKeys } from '@/constants/storageKeys';
import { isIOS } from '@/platform/system';
import type { AdjustFields } from '@/store/state/adjustReducer';
import type { AppDispatch } from '@/store/types';
import { showToast } from '@/support/common/rnToNativeUtils';
import { checkPassWord } from '@/utils/commonUtils';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { DB } from '@/utils/storage';
import { NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { formRow } from '../forms/formRow';
import { passwordInput, sendsForm } from '../forms/inputs';
import { LoginButton } from '../forms/LoginButton';
import { LoginInput, type LoginInputHandle } from '../forms/LoginInput';
import { tellFirstProblem } from '../forms/tellFirstProblem';
import { useTexts } from '../forms/useTexts';
import { type StoredLogin, storeLogin } from '../storedLogin';

export interface SetPasswordModalProps {
  visible?: boolean;
  uid?: string | number;
  adjustData?: RecordOf<AdjustFields>;
  dispatch: AppDispatch;
  onPress?: (result: 'set_password_success') => void;
  /** For the back button; without it only success closes the page. */
  onClose?: () => void;
}

const ADVICE =
  '密码很重要，请不要过于简单（设置的密码需符合6~16的字母+数字）；切勿将密码放置在其他人可见的地方，也不要用其他app的账号做为你的密码，以免发生帐号丢失，造成你的损失。';

/** Has a user whose account has no password yet choose one. */
export function SetPasswordModal(props: SetPasswordModalProps) {
  const { visible = false, uid, adjustData, dispatch, onPress, onClose } = props;
  const field = useRef<LoginInputHandle>(null);
  const loading = useRef<LoadingHandle>(null);
  const [texts, keep] = useTexts({ password: '', repeat: '' });

  const setPassword = () => {
    Keyboard.dismiss();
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
          onPress?.('set_password_success');
        },
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <TcModal
      name="SetPasswordModal"
      visible={visible}
      onClose={onClose}
      contentStyle={styles.page}
      onAnimationEnd={(shown) => shown && field.current?.getPwdInput()?.focus()}
    >
      <Image source={require('@assets/img/setPwdHeader.png')} style={styles.header} />
      <KeyboardAvoidingView style={styles.body} behavior="padding" enabled={!isIOS()}>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.content}>
            <Image source={require('@assets/img/setPwdIcon.png')} style={styles.icon} />
            <Text style={styles.title}>
              {tranlationText('检测到您的账号安全等级不足，\n为了保护您的账户安全，请设置当前账号密码')}
            </Text>
            <View style={styles.card}>
              <Text style={styles.account}>{`${tranlationText('账号：')}${uid ?? ''}`}</Text>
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
            </View>
            <Text style={[formRow.note, styles.advice]}>{tranlationText(ADVICE)}</Text>
          </Pressable>
        </ScrollView>
      </KeyboardAvoidingView>
      <Loading ref={loading} loadingTitle={tranlationText('修改中...')} />
    </TcModal>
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

const styles = StyleSheet.create({
  page: { width: WINDOW_WIDTH, height: WINDOW_HEIGHT, backgroundColor: '#fff' },
  body: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, width: scaleSizeW(750), height: scaleSizeW(500) },
  content: { minHeight: WINDOW_HEIGHT, alignItems: 'center', paddingTop: NAV_HEIGHT },
  icon: { width: scaleSizeW(220), height: scaleSizeW(220) },
  title: {
    marginVertical: scaleSizeW(24),
    fontSize: setSpText(28),
    lineHeight: setSpText(44),
    textAlign: 'center',
    color: '#fff',
  },
  card: { ...card, width: scaleSizeW(710), paddingVertical: scaleSizeW(36) },
  account: {
    marginHorizontal: scaleSizeW(30),
    fontSize: setSpText(30),
    fontWeight: '600',
    color: colors.strong,
  },
  button: { marginTop: scaleSizeW(44) },
  advice: { marginVertical: scaleSizeW(32) },
});
