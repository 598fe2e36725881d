import type { ReactNode, RefObject } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors } from '@/components/theme';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { Aggrement, type AggrementProps } from '../agreement/Aggrement';
import { FormPage } from '../forms/FormPage';
import { codeInput, passwordInput, phoneInput } from '../forms/inputs';
import { LoginButton } from '../forms/LoginButton';
import { LoginCode, type LoginCodeHandle } from '../forms/LoginCode';
import { LoginCountry } from '../forms/LoginCountry';
import { LoginInput } from '../forms/LoginInput';

export interface RegisterTexts {
  phone: string;
  code: string;
  password: string;
  confirmPassword: string;
}

interface RegisterFormProps {
  country: { code: string; name: string };
  /** What is typed is written into it; typing draws nothing. */
  texts: RegisterTexts;
  codeField: RefObject<LoginCodeHandle | null>;
  agreement: AggrementProps;
  onCountry: () => void;
  onCode: () => void;
  onNext: () => void;
  overlay: ReactNode;
}

export function RegisterForm({ country, texts, codeField, agreement, overlay, ...on }: RegisterFormProps) {
  const keep = (field: keyof RegisterTexts) => (text: string) => {
    texts[field] = text;
  };
  return (
    <FormPage title={tranlationText('手机号注册')} overlays={overlay}>
      <LoginCountry countryName={country.name} onPress={on.onCountry} />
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
        onPress={on.onCode}
        styleContainer={styles.row}
      />
      <LoginInput
        inputProps={passwordInput('请输入密码')}
        onChangeText={keep('password')}
        styleContainer={styles.row}
      />
      <LoginInput
        inputProps={passwordInput('请再次输入密码')}
        onChangeText={keep('confirmPassword')}
        styleContainer={styles.row}
      />
      <Text style={styles.hint}>{tranlationText('密码不要过于简单；不要使用在其他app使用过的密码')}</Text>
      <LoginButton text="下一步" onPress={on.onNext} styleContainer={styles.button} />
      <Aggrement {...agreement} styleContainer={styles.agreement} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: scaleSizeW(24) },
  hint: {
    width: scaleSizeW(650),
    alignSelf: 'center',
    marginTop: scaleSizeW(20),
    fontSize: setSpText(22),
    lineHeight: setSpText(32),
    color: colors.quiet,
  },
  button: { marginTop: scaleSizeW(48) },
  agreement: { marginTop: scaleSizeW(40), marginBottom: scaleSizeW(40) },
});
