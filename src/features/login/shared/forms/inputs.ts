import { tranlationText } from '@/core/language/tranlation';
import { pressGuard } from '@/core/utils/press';
import { digitsOf } from '@/core/utils/values';
import type { TextFieldProps } from '@/ui/controls/TextField';

/** Settings of the fields that several account forms have. */

/** A copied number may have its dial code, blanks and dashes. */
export const phoneInput = (dialCode: string): TextFieldProps => ({
  keep: (typed) => digitsOf(typed.replace(`+${dialCode}`, '')),
  placeholder: tranlationText('请输入手机号'),
  keyboardType: 'numeric',
  autoComplete: 'tel-national',
  autoFocus: true,
});

export const idInput = (placeholder: string): TextFieldProps => ({
  placeholder: tranlationText(placeholder),
  keyboardType: 'numeric',
  autoComplete: 'username',
  autoFocus: true,
});

export const codeInput = (): TextFieldProps => ({
  placeholder: tranlationText('请输入验证码'),
  keyboardType: 'numeric',
  // The keyboard offers the code of the message that just came.
  autoComplete: 'one-time-code',
});

export const passwordInput = (placeholder: string): TextFieldProps => ({
  placeholder: tranlationText(placeholder),
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  // A suggested password would hold characters that the service refuses.
  autoComplete: 'off',
});

/** Of the form's last field: the keyboard sends the form. */
export const sendsForm = (send: () => void): TextFieldProps => ({
  returnKeyType: 'go',
  onSubmitEditing: () => pressGuard.onPress(send),
});
