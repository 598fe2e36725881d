/*
 * Draws a row of titles with an optional underline, per-tab badges and an optional button at the
 * right. Each title is a `TabBarItem` whose ref is handed to `useLabelFrames`; the measured frames
 * come back through state and place the `TabBarIndicator`. The underline and the fading of the
 * labels both follow `scrollValue`, so they move with a swipe without a new render. A press on a
 * title calls `goToPage` and changes nothing here; the look changes once the owner moves
 * `scrollValue`.
 */
import type { ReactNode } from 'react';
import {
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

export interface DefaultTabBarProps extends PagedTabs {
  showIndicator?: boolean;
  /** What is new behind each tab. */
  badges?: readonly number[];
  tabButton?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  /** Of the underline; its width replaces the usual one. */
  indicatorContainer?: StyleProp<ViewStyle>;
  /**
   * Merged after the bar's own row style, so it can replace the centring or the flex of the
   * titles.
   */
  tabsContainer?: StyleProp<ViewStyle>;
  container?: StyleProp<ViewStyle>;
  /** Glyphs of a button at the right. */
  rightText?: string;
  /** What that button is called, for screen readers. */
  rightLabel?: string;
  /**
   * Can only be called while `rightText` is a non-empty string, as the button isn't drawn without
   * it.
   */
  onPressRight?: () => void;
  /** Drawn last, over the bar. */
  renderModal?: () => ReactNode;
}

/**
 * Opacity of a label one page or more away from the current position. Halfway between pages 0 and
 * 1 both labels stand at 0.75, midway between 0.5 and 1.
 */
const OTHER_OPACITY = 0.5;

/** A few titles in the middle of a bar, over a paged tab view. */
export function DefaultTabBar(props: DefaultTabBarProps) {
  // Without a `scrollValue` the shared `restingPosition` stands in, which starts at 0, so the
  // first title looks selected.
  const { tabs, goToPage, scrollValue = restingPosition, showIndicator = true, rightText } = props;
  // A value that isn't a list counts as no badges, whatever the type promises; a list shorter than
  // `tabs` gives 0 for the missing ones.
  const badges = Array.isArray(props.badges) ? props.badges : [];
  // `frames` is empty on the first render, so the underline appears only after measuring. `box`
  // must stay on the outermost view, because the underline is placed from that view's edge and the
  // frames are relative to it.
  const { box, frames, labelRef } = useLabelFrames(tabs.length);
  return (
    <View ref={box} collapsable={false} style={[styles.bar, props.container]}>
      {showIndicator ? (
        <TabBarIndicator
          tabs={tabs}
          scrollValue={scrollValue}
          measures={frames}
          indicatorContainer={props.indicatorContainer}
        />
      ) : null}
      {rightText ? <View style={styles.side} /> : null}
      <View style={[styles.tabs, props.tabsContainer]}>
        {tabs.map((label, index) => (
          <View key={`${index}${label}`}>
            <TabBarItem
              ref={labelRef(index)}
              index={index}
              onPress={goToPage}
              tabButton={props.tabButton}
              customTextStyle={props.customTextStyle}
              {...labelMotion(scrollValue, index, tabs.length, OTHER_OPACITY)}
            >
              {label}
            </TabBarItem>
            <RedHot number={badges[index] ?? 0} style={styles.badge} />
          </View>
        ))}
      </View>
      {rightText ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={props.rightLabel}
          onPress={() => props.onPressRight?.()}
          style={styles.side}
        >
          <Text style={styles.glyph}>{rightText}</Text>
        </TouchableOpacity>
      ) : null}
      {props.renderModal?.()}
    </View>
  );
}

/**
 * `side` is used twice, for the button and for an empty view opposite it; their equal widths keep
 * the titles in the middle of the bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44 },
  tabs: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: { width: scaleSizeW(88), height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    // A long number grows away from the title.
    left: '100%',
    marginLeft: -scaleSizeW(56),
    top: scaleSizeW(14),
    backgroundColor: RED_COLOR_11,
  },
  glyph: {
    fontFamily: 'iconfont',
    fontSize: setSpText(40),
    color: GREY_COLOR_23,
    marginHorizontal: scaleSizeW(20),
  },
});
