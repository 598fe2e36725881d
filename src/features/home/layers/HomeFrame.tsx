import type { ReactNode } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import { updateAndroidRealHeight } from '@/core/store/state/appActions';
import { NAV_BOTTOM, NAV_BOTTOM_H, NAV_HEIGHT } from '@/core/utils/sizes';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { Sections } from '@/ui/page/SectionGuard';
import { colors } from '@/ui/theme/theme';
import { HomeLayers } from './HomeLayers';

/** The root of a home, under its layers. On Android it tells how much room there is between header and tab bar. */
export function HomeFrame({ withEffect = false, children }: { withEffect?: boolean; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A tab that is hidden may be laid out without any height.
    if (isIOS() || layout.height === 0) return;
    dispatch(updateAndroidRealHeight({ realHeight: layout.height - NAV_HEIGHT - NAV_BOTTOM_H - NAV_BOTTOM }));
  };
  return (
    <View style={styles.frame} onLayout={onLayout}>
      {children}
      <HomeLayers withEffect={withEffect} />
    </View>
  );
}

/** A page that scrolls under the tab bar. */
export function HomeScroll({ bounces = false, children }: { bounces?: boolean; children: ReactNode }) {
  return (
    <ScrollView bounces={bounces} showsVerticalScrollIndicator={false}>
      <Sections>{children}</Sections>
      <PaddingBottomTab />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden', backgroundColor: colors.page } });
