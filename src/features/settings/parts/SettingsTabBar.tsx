/*
 * Draws the default tab bar with the settings' own colours and spacing; the two styles stand after
 * the spread, so they win over any passed in.
 */
import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { DefaultTabBar } from '@/ui/tabs/DefaultTabBar';
import type { PagedTabs } from '@/ui/tabs/types';
import { colors } from '@/ui/theme/theme';

export function SettingsTabBar(bar: PagedTabs) {
  return <DefaultTabBar {...bar} container={styles.bar} tabButton={styles.tab} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.card },
  tab: { marginHorizontal: scaleSizeW(40) },
});
