/*
 * Wraps the app's text field so that its owner hears of digits alone. `digitsOf` is passed as
 * `keep` after the caller's props, so none of them can replace it, while the keyboard type and the
 * placeholder colour come before them and can be overridden.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { digitsOf } from '@/core/utils/values';
import { TextField, type TextFieldProps } from '@/ui/controls/TextField';
import { colors, radii } from '@/ui/theme/theme';

export interface DigitsFieldProps extends Omit<TextFieldProps, 'keep'> {
  onChangeText: (digits: string) => void;
  /** Puts the keyboard away when `maxLength` digits are there. */
  blurWhenFull?: boolean;
}

/** Keeps the digits alone, whatever is typed or pasted. */
export function DigitsField({ onChangeText, blurWhenFull, style, ...input }: DigitsFieldProps) {
  return (
    <TextField
      keyboardType="numeric"
      underlineColorAndroid="transparent"
      placeholderTextColor={colors.quiet}
      {...input}
      keep={digitsOf}
      style={[styles.field, style]}
      onChangeText={(digits) => {
        onChangeText(digits);
        // With a `maxLength` of 4, "123" leaves the keyboard up and the fourth digit dismisses it.
        // Without a `maxLength` the lengths never match.
        if (blurWhenFull && digits.length === input.maxLength) Keyboard.dismiss();
      }}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: scaleSizeW(80),
    paddingVertical: 0,
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.medium,
    fontSize: setSpText(28),
    color: colors.strong,
    backgroundColor: colors.soft,
  },
});
