/*
 * Wraps `PagedTabView` and `AnimatedTabBar` for tabs held in an Immutable `List`. The titles go in
 * as a plain array of translated strings, and the view reports back by index, from which the tab
 * record is looked up for the caller's `renderPage`.
 */
import type { List } from 'immutable';
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { setSpText } from '@/core/utils/screen';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { colors } from '@/ui/theme/theme';
import type { PetTab } from '../state/petItems';

interface CategoryTabsProps {
  tabs: List<PetTab>;
  renderPage: (tab: PetTab, index: number) => ReactNode;
  onChangeTab: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The server's tabs of the wardrobe or the store: turned by a tap only, each page drawn when first shown. */
export function CategoryTabs({ tabs, renderPage, onChangeTab, style }: CategoryTabsProps) {
  // Converted only when `tabs` itself changes, so the view gets the same array on other renders.
  const titles = useMemo(() => tabs.map(({ title }) => tranlationText(title)).toArray(), [tabs]);
  return (
    <PagedTabView
      locked
      lazy
      tabs={titles}
      style={style}
      onChangeTab={({ i }) => onChangeTab(i)}
      renderTabBar={(bar) => (
        <AnimatedTabBar
          {...bar}
          container={styles.bar}
          normalTextStyle={styles.title}
          activeTextStyle={[styles.title, styles.active]}
        />
      )}
      renderPage={(index) => {
        const tab = tabs.get(index);
        // `get` gives undefined for an index past the end, for example after the list has shrunk;
        // no page is drawn then.
        return tab && renderPage(tab, index);
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.card },
  title: { fontSize: setSpText(28) },
  active: { color: colors.deep },
});
