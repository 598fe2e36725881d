/*
 * Draws the tab labels in a strip that scrolls sideways and keeps the active one as near the
 * middle of the window as possible. The measured label frames are turned into an offset, and an
 * effect scrolls there. A press only calls goToPage; the strip moves when the new activeTab comes
 * back as a prop.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { clamp } from '@/core/utils/values';
import type { LabelFrame, PagedTabs } from '@/ui/tabs/types';
import { useLabelFrames } from '@/ui/tabs/useLabelFrames';
import { colors } from '@/ui/theme/theme';

/** The offset that puts a tab into the middle of the window, as far as the strip reaches. */
export function centredOffset(frames: readonly LabelFrame[], index: number, windowWidth: number): number {
  // A label without a frame counts as 0 wide at 0, so the sum below still works before anything is
  // measured.
  const { x = 0, width = 0 } = frames[index] ?? {};
  const { x: lastX = 0, width: lastWidth = 0 } = frames.at(-1) ?? {};
  // With five tabs of 100 and a window of 300, tab 2 gives 200 + 50 - 150 = 100. If the labels are
  // narrower than the window the upper bound is negative, and clamp has to let the lower bound 0
  // win.
  return clamp(x + width / 2 - windowWidth / 2, 0, lastX + lastWidth - windowWidth);
}

export function SubjectTabStrip({ tabs, activeTab = 0, goToPage }: PagedTabs) {
  const { box, frames, labelRef } = useLabelFrames(tabs.length);
  const strip = useRef<ScrollView>(null);
  const x = centredOffset(frames, activeTab, WINDOW_WIDTH);
  // Tabs near an end can share one offset. With activeTab as a dependency, a change between them
  // still brings back a strip that was moved by hand.
  useEffect(() => {
    strip.current?.scrollTo({ x, animated: true });
  }, [x, activeTab]);

  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View ref={box} collapsable={false} style={styles.row}>
        {tabs.map((label, index) => (
          <Pressable
            key={label}
            accessibilityRole="tab"
            aria-selected={index === activeTab}
            style={styles.tab}
            onPress={() => goToPage?.(index)}
          >
            <Text
              ref={labelRef(index)}
              style={[styles.label, index === activeTab && styles.active]}
            >{` ${label} `}</Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 44 },
  row: { flexDirection: 'row', paddingLeft: scaleSizeW(10) },
  tab: { height: 44, justifyContent: 'center' },
  label: {
    paddingHorizontal: scaleSizeW(20),
    fontSize: setSpText(26),
    fontWeight: '400',
    color: colors.quiet,
  },
  active: { fontSize: setSpText(28), fontWeight: '600', color: colors.strong },
});
