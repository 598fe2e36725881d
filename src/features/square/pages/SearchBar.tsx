import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ClearTextInput, type ClearTextInputProps } from '@/ui/controls/ClearTextInput';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface Placed {
  /** In the middle of the page header, in place of a title. */
  inHeader?: boolean;
  placeholder: string;
}

const placeOf = (inHeader?: boolean): StyleProp<ViewStyle> => [
  styles.bar,
  inHeader ? styles.inHeader : styles.onPage,
];

/** Looks like the field that its tap leads to. */
export function SearchButton({ inHeader, placeholder, onPress }: Placed & { onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={placeOf(inHeader)} onPress={onPress}>
      <Text style={styles.glyph}>{iconGlyphs.searchBar}</Text>
      <Text numberOfLines={1} style={styles.placeholder}>
        {tranlationText(placeholder)}
      </Text>
    </Pressable>
  );
}

export function SearchField({ inHeader, placeholder, ...field }: Placed & ClearTextInputProps) {
  return (
    <View style={placeOf(inHeader)}>
      <Text style={styles.glyph}>{iconGlyphs.searchBar}</Text>
      <ClearTextInput
        autoFocus
        placeholder={tranlationText(placeholder)}
        placeholderTextColor={colors.quiet}
        containerStyle={styles.field}
        style={styles.input}
        {...field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: scaleSizeW(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(12),
    paddingLeft: scaleSizeW(24),
    borderRadius: radii.round,
  },
  inHeader: { flex: 1, backgroundColor: colors.card },
  onPage: {
    marginHorizontal: scaleSizeW(30),
    marginVertical: scaleSizeW(20),
    backgroundColor: colors.placeholder,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.quiet },
  placeholder: { ...textStyles.body, color: colors.quiet },
  field: { flex: 1 },
  input: { minWidth: 0 },
});
