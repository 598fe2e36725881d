import type { RefObject } from 'react';
import { Keyboard } from 'react-native';
import { push } from '@/core/routing/navigation';
import { useDialCode } from '../useDialCode';
import { formRow } from './formRow';
import { codeInput, phoneInput } from './inputs';
import { LoginCode, type LoginCodeHandle } from './LoginCode';
import { LoginCountry } from './LoginCountry';
import { LoginInput } from './LoginInput';

interface PhoneAndCodeProps {
  codeField: RefObject<LoginCodeHandle | null>;
  keep: (field: 'phone' | 'code') => (text: string) => void;
  /** Asked to send a code. */
  onCode: () => void;
}

/** The rows that tell whose phone it is, by the code of a text message. */
export function PhoneAndCode({ codeField, keep, onCode }: PhoneAndCodeProps) {
  const country = useDialCode();
  const onCountry = () => {
    Keyboard.dismiss();
    push('SelectCountry');
  };
  return (
    <>
      <LoginCountry countryName={country.name} onPress={onCountry} />
      <LoginInput
        keyText={`+${country.code}`}
        inputProps={phoneInput(country.code)}
        onChangeText={keep('phone')}
        styleContainer={formRow.next}
      />
      <LoginCode
        ref={codeField}
        inputProps={codeInput()}
        onChangeText={keep('code')}
        onPress={onCode}
        styleContainer={formRow.next}
      />
    </>
  );
}
