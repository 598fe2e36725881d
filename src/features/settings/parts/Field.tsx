import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/ui/controls/TextField';
import { colors, radii } from '@/ui/theme/theme';

interface FieldProps extends TextFieldProps {
  ref?: Ref<TextFieldHandle>;
  /** Of the icon font, before the text. */
  glyph?: string;
  /** Beside the field: its button. */
  children?: ReactNode;
}

export function Field({ glyph, children, ...input }: FieldProps) {
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        {glyph ? <Text style={styles.glyph}>{glyph}</Text> : null}
        <TextField
          autoCapitalize="none"
          autoCorrect={false}
          underlineColorAndroid="transparent"
          placeholderTextColor={colors.quiet}
          {...input}
          style={[styles.input, input.multiline && styles.tall]}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(16) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(22),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(32), color: colors.main },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSizeW(80),
    padding: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  tall: { height: scaleSizeW(160), paddingVertical: scaleSizeW(18), textAlignVertical: 'top' },
});
