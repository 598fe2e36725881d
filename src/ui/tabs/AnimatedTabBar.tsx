import { type ReactNode, useEffect, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { GREY_COLOR_23, RED_COLOR_11 } from '@/ui/theme/theme';
import { TabBarIndicator } from './TabBarIndicator';
import { TabBarItem } from './TabBarItem';
import { labelMotion, restingPosition } from './tabMotion';
import type { PagedTabs } from './types';
import { useLabelFrames } from './useLabelFrames';

export interface AnimatedTabBarProps extends PagedTabs {
  /** Whether the row of tabs scrolls, by hand and to the current tab. */
  horizontalScroll?: boolean;
  showIndicator?: boolean;
  /** Of the tabs whose page is not shown. */
  outputOpacity?: number;
  /** These two take effect together only. */
  normalTextStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  tabButton?: StyleProp<ViewStyle>;
  /** Asked before the page turns; true means that the user was sent to sign in instead. */
  remindTourist?: () => boolean | undefined;
  /** Glyphs of the button at the right. */
  rightText?: string;
  rightIcon?: ImageSourcePropType;
  messageCount?: number | string;
  onPressRight?: () => void;
  /** What a screen reader says for the button at the right. */
  rightLabel?: string;
  rightComponent?: () => ReactNode;
  /** Its width in points, which the tabs leave free. */
  rightComponentW?: number;
  /** Drawn last, over the bar. */
  renderModal?: () => ReactNode;
  container?: StyleProp<ViewStyle>;
}

/** The scrolling row of titles over a paged tab view; titles and underline follow the swipe. */
export function AnimatedTabBar(props: AnimatedTabBarProps) {
  const { tabs, activeTab = 0, goToPage, scrollValue = restingPosition } = props;
  const { horizontalScroll = true, showIndicator = true, outputOpacity = 0.5 } = props;
  const { normalTextStyle, activeTextStyle, tabButton, remindTourist, rightComponentW = 0 } = props;

  const hasButton = Boolean(props.rightText || props.rightIcon);
  const rowWidth = hasButton ? scaleSizeW(662) : scaleSizeW(750) - rightComponentW;
  const { box, frames, labelRef } = useLabelFrames(tabs.length);

  const scroller = useRef<ScrollView>(null);
  const active = frames[activeTab];
  const last = frames[frames.length - 1];
  const target =
    activeTab > 0 && horizontalScroll && active && last
      ? Math.max(
          0,
          Math.min((active.x ?? 0) + (active.width ?? 0) / 3 - rowWidth / 2, endOf(last) || Infinity),
        )
      : undefined;
  useEffect(() => {
    if (target !== undefined) scroller.current?.scrollTo({ x: target, y: 0, animated: true });
  }, [activeTab, target]);

  const press = (index: number) => {
    if (!remindTourist?.()) goToPage?.(index);
  };
  return (
    <View style={[styles.bar, props.container]}>
      <ScrollView
        ref={scroller}
        horizontal
        scrollEnabled={horizontalScroll}
        showsHorizontalScrollIndicator={false}
        style={{ width: rowWidth, flexGrow: 0 }}
        contentContainerStyle={last && endOf(last) > rowWidth && styles.end}
      >
        <View ref={box} collapsable={false} style={styles.row}>
          {tabs.map((label, index) => (
            <TabBarItem
              key={`${index}${label}`}
              ref={labelRef(index)}
              index={index}
              onPress={press}
              tabButton={tabButton}
              customTextStyle={
                normalTextStyle && activeTextStyle
                  ? index === activeTab
                    ? activeTextStyle
                    : normalTextStyle
                  : null
              }
              {...labelMotion(scrollValue, index, tabs.length, outputOpacity)}
            >
              {label ?? ''}
            </TabBarItem>
          ))}
          {showIndicator ? <TabBarIndicator tabs={tabs} scrollValue={scrollValue} measures={frames} /> : null}
        </View>
      </ScrollView>
      {props.rightComponent?.()}
      {hasButton ? <RightButton {...props} /> : null}
      {props.renderModal?.()}
    </View>
  );
}

const endOf = ({ x = 0, width = 0 }: { x?: number; width?: number }) => x + width;

function RightButton({
  rightText,
  rightIcon,
  messageCount = 0,
  onPressRight,
  rightLabel,
  tabButton,
}: AnimatedTabBarProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={rightLabel}
      onPress={() => onPressRight?.()}
      style={[styles.right, { height: StyleSheet.flatten(tabButton)?.height ?? 44 }]}
    >
      {rightText ? <Text style={styles.glyph}>{rightText}</Text> : null}
      {rightIcon ? (
        <View style={styles.iconPlace}>
          <Image source={rightIcon} resizeMode="contain" style={styles.icon} />
          {messageCount ? <View testID="tab-dot" style={styles.dot} /> : null}
        </View>
      ) : (
        <RedHot number={messageCount} style={styles.badge} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44 },
  row: { flexDirection: 'row' },
  /** The last of many tabs keeps away from the edge of the window. */
  end: { paddingRight: scaleSizeW(30) },
  right: { width: scaleSizeW(88), justifyContent: 'center', alignItems: 'flex-end' },
  glyph: {
    fontFamily: 'iconfont',
    fontSize: setSpText(34),
    color: GREY_COLOR_23,
    marginHorizontal: scaleSizeW(20),
  },
  iconPlace: { marginHorizontal: scaleSizeW(20) },
  icon: { width: scaleSizeW(35), height: scaleSizeW(40) },
  dot: {
    position: 'absolute',
    top: -1,
    right: 0,
    width: scaleSizeW(12),
    height: scaleSizeW(12),
    borderRadius: scaleSizeW(6),
    backgroundColor: RED_COLOR_11,
  },
  badge: { position: 'absolute', top: 5, right: 2, backgroundColor: RED_COLOR_11 },
});
