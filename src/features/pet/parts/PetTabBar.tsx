import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { PagedTabs } from '@/ui/tabs/types';
import { COLOR_AAAEBF, colors, shadows } from '@/ui/theme/theme';

type Bar = Required<PagedTabs>;

const listLook = {
  bar: { backgroundColor: colors.card, zIndex: 1, ...shadows.card },
  titleWidth: WINDOW_WIDTH / 3,
  gap: 0,
  activeFont: 30,
  color: colors.main,
  underline: { width: scaleSizeW(44), bottom: 0 },
};

const detailLook = {
  bar: { width: scaleSizeW(670), marginLeft: scaleSizeW(20) },
  titleWidth: scaleSizeW(160),
  gap: scaleSizeW(80),
  activeFont: 32,
  color: '#878FFF',
  underline: { width: scaleSizeW(30), bottom: scaleSizeW(8) },
};

export const PetTabs = (bar: Bar) => <PetTabBar {...bar} look={listLook} />;
export const PetDetailTabs = (bar: Bar) => <PetTabBar {...bar} look={detailLook} />;

function PetTabBar({
  tabs,
  activeTab,
  goToPage,
  scrollValue,
  look,
}: Bar & { look: typeof listLook | typeof detailLook }) {
  const { titleWidth, gap, color, underline } = look;
  const start = (titleWidth - underline.width) / 2;
  const translateX = scrollValue.interpolate({
    inputRange: [0, 1],
    outputRange: [start, start + titleWidth + gap],
  });
  return (
    <View style={[styles.bar, look.bar, { gap }]}>
      {tabs.map((title, index) => (
        <Pressable
          key={title}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          onPress={() => goToPage(index)}
          style={[styles.tab, { width: titleWidth }]}
        >
          <Text
            numberOfLines={1}
            style={[styles.title, index === activeTab && { color, fontSize: setSpText(look.activeFont) }]}
          >
            {title}
          </Text>
        </Pressable>
      ))}
      <Animated.View
        style={[styles.underline, underline, { backgroundColor: color, transform: [{ translateX }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: scaleSizeW(80), flexDirection: 'row' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: setSpText(30), fontWeight: '600', color: COLOR_AAAEBF },
  underline: { position: 'absolute', left: 0, height: scaleSizeW(6), borderRadius: scaleSizeW(3) },
});
