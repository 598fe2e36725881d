import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_HEIGHT, NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { testIds, testProps } from '@/ui/controls/testIds';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { overBar, THEME_COLOR } from '@/ui/theme/theme';

export interface PageHeaderProps {
  /** Texts are shown as they are: give them translated. */
  title?: string;
  leftIcon?: string;
  /** In place of the back glyph. */
  leftText?: string;
  leftIconStyle?: StyleProp<TextStyle>;
  /** Without it, the back button leaves the screen. */
  onPressLeft?: () => void;
  rightIcon?: string;
  /** Where there is no `rightIcon`. */
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  onPressRight?: () => void;
  /** Milliseconds after a press at the right in which further ones are dropped; read once. */
  rightNoRepeatTime?: number;
  /** Draws the right side in place of the button. */
  rightComponent?: () => ReactNode;
  /** Draws the middle in place of the title, unless it draws nothing. */
  centerComponent?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleViewStyle?: StyleProp<ViewStyle>;
  /** Of the title and of the texts and glyphs at both sides. */
  themeTextStyle?: StyleProp<TextStyle>;
}

const BACK_INTERVAL = 1000;

/** The bar at the top of a page, under the status bar. */
export function PageHeader(props: PageHeaderProps) {
  const { title = ' ', leftIcon = iconGlyphs.back, leftText, rightIcon, rightText = '' } = props;
  const { rightNoRepeatTime = 1000, containerStyle, themeTextStyle } = props;
  const navigation = useContext(NavigationContext);

  const pressLeft = useThrottle(() => {
    if (props.onPressLeft) props.onPressLeft();
    else navigation?.goBack();
  }, BACK_INTERVAL);
  const pressRight = useThrottle(() => props.onPressRight?.(), rightNoRepeatTime);

  const bar = StyleSheet.flatten([
    styles.bar,
    { height: NAV_HEIGHT, paddingTop: NAV_PADDING },
    containerStyle,
  ]);
  const ground = { backgroundColor: bar.backgroundColor };
  return (
    // Flattened, the bar would leave its buttons' `zIndex` to the page, and they would come through its masks.
    <View collapsable={false} style={bar}>
      <TouchableOpacity
        {...testProps(testIds.ID_BUTTON_PAGEHEADER_BACK)}
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => pressLeft()}
        style={[styles.button, styles.left]}
      >
        {leftText ? (
          <Text style={[styles.text, themeTextStyle, ground]}>{leftText}</Text>
        ) : (
          <Text style={[styles.icon, themeTextStyle, ground, props.leftIconStyle, styles.iconFont]}>
            {leftIcon}
          </Text>
        )}
      </TouchableOpacity>
      {props.centerComponent?.() || (
        <View style={[styles.titlePlace, { top: NAV_PADDING }, props.titleViewStyle]}>
          <Text
            {...testProps(testIds.ID_TEXT_PAGEHEADER_TITLE)}
            numberOfLines={1}
            style={[styles.title, themeTextStyle, ground]}
          >
            {title}
          </Text>
        </View>
      )}
      {props.rightComponent ? (
        props.rightComponent()
      ) : (
        <TouchableOpacity
          {...testProps(testIds.ID_BUTTON_PAGEHEADER_RIGHT)}
          accessibilityRole="button"
          onPress={() => pressInPlace(pressRight)}
          style={[styles.button, styles.right]}
        >
          {rightIcon ? (
            <Text style={[styles.icon, themeTextStyle, ground, styles.iconFont]}>{rightIcon}</Text>
          ) : (
            <Text style={[styles.text, themeTextStyle, props.rightTextStyle, ground]}>{rightText}</Text>
          )}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: THEME_COLOR,
  },
  titlePlace: {
    position: 'absolute',
    left: 0,
    width: WINDOW_WIDTH,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...overBar, maxWidth: scaleSizeW(400), fontSize: setSpText(34), color: '#fff' },
  button: { height: scaleSizeW(88), justifyContent: 'center', zIndex: 1000 },
  left: { alignItems: 'flex-start', paddingLeft: scaleSizeW(10) },
  right: { alignItems: 'flex-end', paddingRight: scaleSizeW(10) },
  text: { marginHorizontal: scaleSizeW(20), fontSize: setSpText(34), color: '#fff' },
  icon: { marginHorizontal: scaleSizeW(20), fontSize: setSpText(36), color: '#fff' },
  // A page's text style may name a weight or a family that the icon font lacks.
  iconFont: { fontFamily: 'iconfont', fontWeight: 'normal' },
});
