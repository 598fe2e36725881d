import type { TextInputProps } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { pressGuard } from '@/core/utils/press';

/** Settings of the fields that several account forms have. */

export const phoneInput = (): TextInputProps => ({
  placeholder: tranlationText('请输入手机号'),
  keyboardType: 'numeric',
  autoComplete: 'tel-national',
  autoFocus: true,
});

export const idInput = (placeholder: string): TextInputProps => ({
  placeholder: tranlationText(placeholder),
  keyboardType: 'numeric',
  autoComplete: 'username',
  autoFocus: true,
});

export const codeInput = (): TextInputProps => ({
  placeholder: tranlationText('请输入验证码'),
  keyboardType: 'numeric',
  // The keyboard offers the code of the message that just came.
  autoComplete: 'one-time-code',
});

export const passwordInput = (placeholder: string): TextInputProps => ({
  placeholder: tranlationText(placeholder),
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  // A suggested password would hold characters that the service refuses.
  autoComplete: 'off',
});

/** Of the form's last field: the keyboard sends the form. */
export const sendsForm = (send: () => void): TextInputProps => ({
  returnKeyType: 'go',
  onSubmitEditing: () => pressGuard.onPress(send),
});
