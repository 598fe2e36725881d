import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { setSpText } from '@/utils/screen';
import { NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/utils/styleConstants';
import { iconGlyphs } from './iconGlyphs';

interface EmptyViewProps {
  nullIcon?: string;
  /** Shown as it is: give it translated. */
  nullText?: string;
  /** For another height than that of the page below its header. */
  style?: StyleProp<ViewStyle>;
}

/** What a list shows when it has nothing to show. */
export function EmptyView({
  nullIcon = iconGlyphs.empty,
  nullText = '关注的人还没有发布动态，关注更多的人查看更多有趣的动态',
  style,
}: EmptyViewProps) {
  return (
    <View style={[styles.box, { height: WINDOW_HEIGHT - NAV_HEIGHT }, style]}>
      <Text accessible={false} style={styles.icon}>
        {nullIcon}
      </Text>
      <Text style={styles.text}>{nullText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: WINDOW_WIDTH, alignItems: 'center', justifyContent: 'center' },
  icon: { fontFamily: 'iconfont', fontSize: setSpText(100), color: '#999' },
  text: {
    width: (WINDOW_WIDTH * 2) / 3,
    marginTop: setSpText(30),
    fontSize: setSpText(30),
    lineHeight: setSpText(50),
    textAlign: 'center',
    color: '#999',
  },
});
