/*
 * Draws a top bar with a left button, a pill of two titles and an optional component at the right.
 * Which title is selected is the owner's decision: a press only calls `goToPage`, and the bar
 * changes when a new `selectedIndex` arrives. The title colours then switch at once, while an
 * effect slides the highlight by animating its `left`. The position of the highlight lives in a
 * ref, so it survives renders.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  type ColorValue,
  Easing,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { RedHot } from '@/ui/controls/RedHot';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { GREY_COLOR_23, PURPLE_COLOR_4, RED_COLOR_11 } from '@/ui/theme/theme';
import type { PagedTabs } from './types';

/**
 * Of the properties taken over from `PagedTabs` only `goToPage` is read; titles and selection come
 * from `tabsArray` and `selectedIndex`.
 */
export interface TabButtonProps extends Partial<PagedTabs> {
  /** The two titles, shown as they are. */
  tabsArray?: readonly string[];
  selectedIndex?: number;
  /** Where the highlight stands at first. */
  initIndex?: number;
  selectedColor?: ColorValue;
  normalColor?: ColorValue;
  leftBadge?: number;
  rightBadge?: number;
  /** The left button's place stays, with or without it. */
  leftViewVisible?: boolean;
  /**
   * Shown only while `leftText` is missing or empty.
   */
  leftIcon?: string;
  leftText?: string;
  /** Of the left glyph. */
  themeTextStyle?: StyleProp<TextStyle>;
  onPressLeft?: () => void;
  renderRightComponent?: () => ReactNode;
  /** Drawn last, over the bar. */
  renderModal?: () => ReactNode;
  container?: StyleProp<ViewStyle>;
  tabsView?: StyleProp<ViewStyle>;
  /**
   * Style of the sliding highlight, merged after the animated `left`; a `left` given here would
   * stop it from moving.
   */
  tabBgView?: StyleProp<ViewStyle>;
}

/**
 * The unit of the whole layout: the pill takes two of these and each side half of one, which adds
 * up to the window. A window of 375 gives tabs of 125, a pill of 250 and sides of 62.5.
 */
const TAB_WIDTH = WINDOW_WIDTH / 3;

/** A page's top bar with two titles in a pill and a highlight that slides between them. */
export function TabButton(props: TabButtonProps) {
  // Only the first two titles are drawn, since the pill has room for two and the highlight knows
  // two places.
  const { tabsArray = ['左标题', '右标题'], selectedIndex, initIndex = 0, goToPage } = props;
  const { selectedColor = '#fff', normalColor = GREY_COLOR_23 } = props;
  const { leftIcon = iconGlyphs.back, leftText, leftViewVisible = true, onPressLeft } = props;

  const tabSelLeft = useRef<Animated.Value>(undefined);
  // Created on the first render only, so a later change of `initIndex` has no effect. With
  // `initIndex` 1 and a window of 375 the highlight starts at 125.
  tabSelLeft.current ??= new Animated.Value(initIndex * TAB_WIDTH);
  // Holds the index that the highlight was last sent to. It starts with the first `selectedIndex`,
  // so mounting starts no slide and the highlight stays where `initIndex` put it.
  const shownIndex = useRef(selectedIndex);
  useEffect(() => {
    if (shownIndex.current === selectedIndex) return;
    shownIndex.current = selectedIndex;
    // An index other than 0 goes to the right half. The native driver can't animate `left`, a
    // layout property, so this runs in JavaScript.
    Animated.timing(tabSelLeft.current!, {
      toValue: selectedIndex === 0 ? 0 : TAB_WIDTH,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }, [selectedIndex]);

  // In the order of the titles, as they are looked up by the index of the tab.
  const badges = [props.leftBadge, props.rightBadge];
  return (
    <View style={[styles.bar, props.container]}>
      <View style={styles.side}>
        {leftViewVisible ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={leftText ?? tranlationText('返回')}
            activeOpacity={0.8}
            onPress={() => onPressLeft?.()}
            style={styles.left}
          >
            {leftText ? (
              <Text style={styles.leftText}>{leftText}</Text>
            ) : (
              <Text style={[styles.leftText, props.themeTextStyle, styles.iconFont]}>{leftIcon}</Text>
            )}
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={[styles.pill, props.tabsView]}>
        <Animated.View
          testID="tab-highlight"
          style={[styles.highlight, { left: tabSelLeft.current }, props.tabBgView]}
        />
        {tabsArray.slice(0, 2).map((title, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={index === selectedIndex}
            onPress={() => goToPage?.(index)}
            style={styles.tab}
          >
            <Text
              numberOfLines={1}
              style={[styles.title, { color: index === selectedIndex ? selectedColor : normalColor }]}
            >
              {title}
            </Text>
            <RedHot number={badges[index]} style={styles.badge} />
          </TouchableOpacity>
        ))}
      </View>
      {props.renderRightComponent ? (
        <View style={[styles.side, styles.right]}>{props.renderRightComponent()}</View>
      ) : null}
      {props.renderModal?.()}
    </View>
  );
}

/**
 * The pill clips its content to its rounded ends, and the highlight has the same height and
 * radius, so it fills either half exactly. A badge starts one title font size to the right of its
 * tab's middle.
 */
const styles = StyleSheet.create({
  bar: { width: WINDOW_WIDTH, height: scaleSizeW(130), flexDirection: 'row', alignItems: 'center' },
  side: {
    width: TAB_WIDTH / 2,
    height: scaleSizeW(130),
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  left: {
    height: scaleSizeW(88),
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingLeft: scaleSizeW(10),
  },
  leftText: { marginHorizontal: scaleSizeW(20), fontSize: setSpText(34), color: PURPLE_COLOR_4 },
  iconFont: { fontFamily: 'iconfont', fontWeight: 'normal' },
  pill: {
    width: TAB_WIDTH * 2,
    height: scaleSizeW(72),
    borderRadius: scaleSizeW(36),
    flexDirection: 'row',
    overflow: 'hidden',
    backgroundColor: '#ECEDEE',
  },
  highlight: {
    position: 'absolute',
    top: 0,
    width: TAB_WIDTH,
    height: scaleSizeW(72),
    borderRadius: scaleSizeW(36),
    backgroundColor: PURPLE_COLOR_4,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: setSpText(32), fontWeight: 'bold' },
  badge: {
    position: 'absolute',
    left: TAB_WIDTH / 2 + setSpText(32),
    top: 2,
    backgroundColor: RED_COLOR_11,
  },
  right: { alignItems: 'flex-end' },
});
