import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ACTIVEOPACITY, ONE_PIXEL_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { BORDER_COLOR, RED_COLOR_11 } from '@/ui/theme/theme';

interface LineItemProps {
  title?: string;
  titleColor?: ColorValue;
  /** 1: a red dot after the title. */
  titleLeftStyle?: number;
  /** 1: the text `titleRight` at the right; 2: a red dot there. */
  titleRightStyle?: number;
  titleRight?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  rightDotIcon?: string;
  /** "" for no left place at all. */
  leftIcon?: string;
  leftIconColor?: ColorValue;
  leftImage?: ImageSourcePropType;
  rightIcon?: string;
  rightIconStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** Makes the arrow a button of its own. */
  onPressRight?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of a settings page. */
export function LineItem(props: LineItemProps) {
  const { title, titleColor = '#292929', titleLeftStyle = 0, titleRightStyle = 0, titleRight } = props;
  const { leftIcon = iconGlyphs.item, leftIconColor = '#4b4b4b', leftImage } = props;
  const { rightIcon = iconGlyphs.arrow, onPress, onPressRight, disabled = false } = props;
  const { row, words } = rowAndWords(Boolean(onPressRight), { accessibilityRole: 'button' });

  const dot = <Text style={styles.dot}>{props.rightDotIcon ?? iconGlyphs.redDot}</Text>;
  const arrow = <Text style={[styles.arrow, props.rightIconStyle]}>{rightIcon}</Text>;
  return (
    <Pressable
      {...row}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.row, props.style, pressed && styles.pressed]}
    >
      {leftImage || leftIcon ? (
        <View style={styles.left}>
          {leftImage ? (
            <Image source={leftImage} resizeMode="contain" style={styles.image} />
          ) : (
            <Text style={[styles.icon, { color: leftIconColor }]}>{leftIcon}</Text>
          )}
        </View>
      ) : null}
      <View {...words} style={styles.titles}>
        <View style={styles.titleBox}>
          <Text numberOfLines={1} style={[styles.title, { color: titleColor }]}>
            {title ?? tranlationText('用户反馈')}{' '}
          </Text>
          {titleLeftStyle === 1 ? dot : null}
        </View>
        {titleRightStyle === 1 ? (
          <Text numberOfLines={1} style={[styles.titleRight, titleRight !== '' && props.rightTitleStyle]}>
            {titleRight ?? tranlationText('我的战绩')}
          </Text>
        ) : null}
        {titleRightStyle === 2 ? dot : null}
      </View>
      {onPressRight ? (
        <Pressable accessibilityRole="button" style={styles.right} onPress={() => onPressRight()}>
          {arrow}
        </Pressable>
      ) : (
        <View style={styles.right}>{arrow}</View>
      )}
      <View style={styles.line} />
    </Pressable>
  );
}

const HEIGHT = scaleSizeW(90);

const styles = StyleSheet.create({
  row: {
    width: WINDOW_WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  pressed: { opacity: ACTIVEOPACITY },
  left: {
    width: HEIGHT,
    height: HEIGHT,
    marginLeft: scaleSizeW(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: scaleSizeW(38), height: scaleSizeW(38) },
  icon: { fontFamily: 'iconfont', fontSize: setSpText(40) },
  titles: {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // A long title gives way to the text at the right.
  titleBox: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: setSpText(30) },
  titleRight: { maxWidth: scaleSizeW(400), fontSize: setSpText(28), color: '#666' },
  dot: { fontFamily: 'iconfont', fontSize: setSpText(40), color: RED_COLOR_11 },
  right: {
    width: scaleSizeW(30),
    height: HEIGHT,
    marginHorizontal: scaleSizeW(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(30), color: '#999' },
  line: {
    position: 'absolute',
    left: scaleSizeW(40),
    bottom: 0,
    width: WINDOW_WIDTH - scaleSizeW(40),
    height: ONE_PIXEL_HEIGHT,
    margin: ONE_PIXEL_HEIGHT,
    backgroundColor: BORDER_COLOR,
  },
});
