/*
 * Draws the search row with its icon and hands what is typed to its parent, which does the
 * matching.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

/**
 * No value is passed to the field, so the parent can't set or clear the text; it only hears of
 * changes. The text goes out as typed, with outer spaces, and the caller has to trim it.
 */
export function CountrySearch({ onChange }: { onChange: (text: string) => void }) {
  return (
    <View style={styles.row}>
      <Text style={styles.icon}>{iconGlyphs.search}</Text>
      <TextField
        placeholder={tranlationText('请输入国家/地区名称/国际电话区号')}
        placeholderTextColor={colors.quiet}
        selectionColor={colors.main}
        underlineColorAndroid="transparent"
        autoCorrect={false}
        returnKeyType="search"
        maxLength={50}
        onChangeText={onChange}
        style={styles.field}
      />
    </View>
  );
}

/**
 * The field fills the height of the row and has no padding of its own; the zero outline keeps
 * browsers from drawing a focus frame inside the rounded row.
 */
const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(80),
    marginHorizontal: scaleSizeW(30),
    marginVertical: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scaleSizeW(40),
    backgroundColor: '#fff',
    boxShadow: '0px 4px 16px rgba(74, 63, 158, 0.12)',
  },
  icon: {
    marginRight: scaleSizeW(16),
    fontFamily: 'iconfont',
    fontSize: setSpText(30),
    color: colors.main,
  },
  field: {
    flex: 1,
    height: '100%',
    padding: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
