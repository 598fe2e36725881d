import { useMemo } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { PagedTabs } from '@/ui/tabs/types';
import { overBar } from '@/ui/theme/theme';
import { night } from '../parts/NightPage';

const TAB_WIDTH = scaleSizeW(120);
const INSET = scaleSizeW(20);

export function GroupTabs({ tabs, activeTab, goToPage, scrollValue }: Required<PagedTabs>) {
  const translateX = useMemo(() => Animated.multiply(scrollValue, TAB_WIDTH), [scrollValue]);
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map((title, index) => (
        <Pressable
          key={title}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          onPress={() => goToPage(index)}
          style={styles.tab}
        >
          <Text style={index === activeTab ? styles.activeTitle : styles.title}>{title}</Text>
        </Pressable>
      ))}
      <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingLeft: INSET, paddingBottom: scaleSizeW(12) },
  tab: { width: TAB_WIDTH, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { ...overBar, fontSize: setSpText(32), color: night.lilac },
  activeTitle: { ...overBar, fontSize: setSpText(36), fontWeight: '700', color: night.text },
  underline: {
    position: 'absolute',
    left: INSET + scaleSizeW(48),
    bottom: scaleSizeW(10),
    width: scaleSizeW(24),
    height: scaleSizeW(10),
    borderRadius: scaleSizeW(5),
    backgroundColor: night.text,
  },
});
