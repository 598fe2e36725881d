import type { Ref } from 'react';
import { Keyboard, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors, radii } from '@/ui/theme/theme';

export interface DigitsFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Gets the digits alone, whatever was typed or pasted. */
  onChangeText: (digits: string) => void;
  /** Puts the keyboard away when `maxLength` digits are there. */
  blurWhenFull?: boolean;
}

export function DigitsField({ onChangeText, blurWhenFull, style, ...input }: DigitsFieldProps) {
  return (
    <TextInput
      keyboardType="numeric"
      underlineColorAndroid="transparent"
      placeholderTextColor={colors.quiet}
      {...input}
      style={[styles.field, style]}
      onChangeText={(text) => {
        const digits = text.replace(/[^0-9]/g, '');
        onChangeText(digits);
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
