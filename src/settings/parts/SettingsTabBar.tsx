import { StyleSheet } from 'react-native';
import { DefaultTabBar } from '@/components/DefaultTabBar';
import type { PagedTabs } from '@/components/tabs/types';
import { colors } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';

export function SettingsTabBar(bar: PagedTabs) {
  return <DefaultTabBar {...bar} container={styles.bar} tabButton={styles.tab} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.card },
  tab: { marginHorizontal: scaleSizeW(40) },
});
