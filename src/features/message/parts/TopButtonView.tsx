import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

const GREEN = '#5DB900';

/** The badge of a pinned friend. */
export function TopButtonView() {
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{tranlationText('置顶')}</Text>
      <Text style={styles.glyph}>{iconGlyphs.chosen}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginRight: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(8),
    borderWidth: 1,
    borderColor: GREEN,
    borderRadius: scaleSizeW(6),
  },
  text: { fontSize: setSpText(20), color: GREEN },
  glyph: {
    position: 'absolute',
    top: -scaleSizeW(10),
    right: -scaleSizeW(9),
    fontFamily: 'iconfont',
    fontSize: setSpText(18),
    lineHeight: setSpText(18),
    color: GREEN,
  },
});
