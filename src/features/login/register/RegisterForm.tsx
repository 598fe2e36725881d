import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { Aggrement, type AggrementProps } from '../agreement/Aggrement';
import { FormPage } from '../shared/forms/FormPage';
import { formRow } from '../shared/forms/formRow';
import { passwordInput, sendsForm } from '../shared/forms/inputs';
import { LoginButton } from '../shared/forms/LoginButton';
import { LoginInput } from '../shared/forms/LoginInput';
import { PhoneAndCode } from '../shared/forms/PhoneAndCode';

type Field = 'phone' | 'code' | 'password' | 'confirmPassword';

interface RegisterFormProps extends Omit<ComponentProps<typeof PhoneAndCode>, 'keep'> {
  keep: (field: Field) => (text: string) => void;
  agreement: AggrementProps;
  onNext: () => void;
  overlay: ReactNode;
}

export function RegisterForm({ keep, agreement, onNext, overlay, ...phoneAndCode }: RegisterFormProps) {
  return (
    <FormPage title={tranlationText('手机号注册')} overlays={overlay}>
      <PhoneAndCode keep={keep} {...phoneAndCode} />
      <LoginInput
        inputProps={passwordInput('请输入密码')}
        onChangeText={keep('password')}
        styleContainer={formRow.next}
      />
      <LoginInput
        inputProps={{ ...passwordInput('请再次输入密码'), ...sendsForm(onNext) }}
        onChangeText={keep('confirmPassword')}
        styleContainer={formRow.next}
      />
      <Text style={[formRow.note, styles.hint]}>
        {tranlationText('密码不要过于简单；不要使用在其他app使用过的密码')}
      </Text>
      <LoginButton text="下一步" onPress={onNext} styleContainer={styles.button} />
      <Aggrement {...agreement} styleContainer={styles.agreement} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: scaleSizeW(20) },
  button: { marginTop: scaleSizeW(48) },
  agreement: { marginTop: scaleSizeW(40), marginBottom: scaleSizeW(40) },
});
