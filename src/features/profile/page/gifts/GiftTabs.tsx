/*
 * Draws the tab bar above the gift pages. A tap on a title calls goToPage, and the title's colour
 * follows activeTab, but the underline follows scrollValue, the pager's own position, so it can
 * slide between titles.
 */
import { Animated, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { PagedTabs } from '@/ui/tabs/types';
import { SectionPanel } from '../../parts/SectionPanel';

const MARGIN = scaleSizeW(40);
/**
 * Always a quarter of the bar, even with fewer tabs, which then stand at the left. The underline
 * moves in steps of this width.
 */
const TITLE_WIDTH = (WINDOW_WIDTH - 2 * MARGIN) / 4;
const UNDERLINE = scaleSizeW(32);
const VIOLET = '#8A66FF';

export function GiftTabs({
  tabs,
  activeTab,
  goToPage,
  scrollValue,
  mode,
}: Required<PagedTabs> & { mode: string }) {
  // The range describes one step only. interpolate extends beyond it by default, so a value of 2
  // gives 2 * TITLE_WIDTH; clamping would stop the line at the second tab.
  const translateX = scrollValue.interpolate({ inputRange: [0, 1], outputRange: [0, TITLE_WIDTH] });
  return (
    <SectionPanel mode={mode} height={80} style={styles.bar}>
      {tabs.map((title, index) => (
        <Pressable
          key={index}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          onPress={() => goToPage(index)}
          style={styles.tab}
        >
          <Text numberOfLines={1} style={[styles.title, index === activeTab && styles.active]}>
            {tranlationText(title)}
          </Text>
        </Pressable>
      ))}
      <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
    </SectionPanel>
  );
}

/**
 * The underline rests centred below the first title: the margin plus half of the width that it
 * leaves free.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: MARGIN },
  tab: { width: TITLE_WIDTH, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: setSpText(26), color: '#ADADAD' },
  active: { fontWeight: '600', color: VIOLET },
  underline: {
    position: 'absolute',
    left: MARGIN + (TITLE_WIDTH - UNDERLINE) / 2,
    bottom: scaleSizeW(10),
    width: UNDERLINE,
    height: scaleSizeW(4),
    borderRadius: scaleSizeW(2),
    backgroundColor: VIOLET,
  },
});
