/*
 * Draws a pressable title whose text is animated, so that its opacity and scale can follow a page
 * position without a new render. The ref goes to the text and not to the button, so a bar measures
 * the title without the space around it. A press hands the item's own `index` to `onPress`.
 */
import type { ReactNode, Ref } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ACTIVEOPACITY } from '@/core/utils/sizes';
import { overBar } from '@/ui/theme/theme';

interface TabBarItemProps {
  /** The label, by which a bar measures it. */
  ref?: Ref<Text>;
  index?: number;
  onPress?: (index: number) => void;
  tabButton?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  opacity?: number | Animated.AnimatedInterpolation<number>;
  /**
   * Applied together with `opacity` after `customTextStyle`, so a custom style can't override the
   * motion of the label.
   */
  transform?: Animated.WithAnimatedValue<TextStyle>['transform'];
  children?: ReactNode;
}

/** One title of a tab bar. */
export function TabBarItem(props: TabBarItemProps) {
  // The defaults matter for a bar with a single tab: `labelMotion` returns an empty object there,
  // which leaves the label opaque and unscaled.
  const { ref, index = 0, onPress, tabButton, customTextStyle, opacity = 1, transform, children } = props;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      activeOpacity={ACTIVEOPACITY}
      onPress={() => onPress?.(index)}
      style={[styles.button, tabButton]}
    >
      <Animated.Text
        ref={ref}
        numberOfLines={1}
        style={[styles.label, customTextStyle, { opacity, transform }]}
      >
        {children}
      </Animated.Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    marginLeft: scaleSizeW(50),
    // Latin titles would stand higher than Chinese ones.
    alignSelf: 'baseline',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...overBar, fontSize: setSpText(34), fontWeight: '500', color: '#404258', textAlign: 'center' },
});
