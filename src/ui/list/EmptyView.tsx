import { ImageBackground, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { setSpText, sized } from '@/core/utils/screen';
import { NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred } from '@/ui/theme/theme';

interface EmptyViewProps {
  nullIcon?: string;
  /** Shown as it is: give it translated. */
  nullText?: string;
  /** For another height than that of the page below its header. */
  style?: StyleProp<ViewStyle>;
}

/** The empty notice whose sign is a glyph, between the clouds of `EmptyFace`. */
export function EmptyView({
  nullIcon = iconGlyphs.empty,
  nullText = '关注的人还没有发布动态，关注更多的人查看更多有趣的动态',
  style,
}: EmptyViewProps) {
  return (
    <View style={[styles.box, { height: WINDOW_HEIGHT - NAV_HEIGHT }, style]}>
      <ImageBackground source={require('@assets/img/list/clouds.png')} style={styles.clouds}>
        <Text accessible={false} style={styles.icon}>
          {nullIcon}
        </Text>
      </ImageBackground>
      <Text style={styles.text}>{nullText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: WINDOW_WIDTH, ...centred },
  clouds: { ...centred, ...sized(256, 208) },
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
