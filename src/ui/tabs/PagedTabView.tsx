import { type ReactNode, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { clamp } from '@/core/utils/values';
import type { PagedTabs } from './types';

export interface PagedTabViewHandle {
  goToPage(index: number): void;
}

interface PagedTabViewProps {
  ref?: Ref<PagedTabViewHandle>;
  /** The labels, in page order. */
  tabs: readonly string[];
  renderPage: (index: number) => ReactNode;
  /** For `AnimatedTabBar`, `DefaultTabBar`, `TabButton` and bars that take the same properties. */
  renderTabBar: (bar: Required<PagedTabs>) => ReactNode;
  initialPage?: number;
  /** For an owner that decides which page shows; `onChangeTab` then only asks for another one. */
  page?: number;
  /** Pages turn by the tab bar only, not by a swipe. */
  locked?: boolean;
  /** Draws a page when it is first shown. */
  lazy?: boolean;
  /** After a swipe, a tap on a tab or `goToPage`. */
  onChangeTab?: (change: { i: number }) => void;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side under a tab bar. */
export function PagedTabView(props: PagedTabViewProps) {
  const { ref, tabs, renderPage, renderTabBar, initialPage = 0, locked = false, lazy, onChangeTab } = props;
  const [chosen, setChosen] = useState(initialPage);
  // The server may shorten the list of tabs while the last one is open.
  const index = clamp(props.page ?? chosen, 0, tabs.length - 1);
  const routes = useMemo(() => tabs.map((title, place) => ({ key: String(place), title })), [tabs]);

  const goToPage = (next: number) => {
    if (next === index || next < 0 || next >= tabs.length) return;
    setChosen(next);
    onChangeTab?.({ i: next });
  };
  useImperativeHandle(ref, () => ({ goToPage }));

  if (tabs.length === 0) return null;
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={goToPage}
      renderScene={({ route }) => renderPage(Number(route.key))}
      renderTabBar={({ position }) =>
        renderTabBar({ tabs, activeTab: index, goToPage, scrollValue: position })
      }
      swipeEnabled={!locked}
      // In a browser "auto" also takes the focus from a screen that has just covered this one, for its width is then 0.
      keyboardDismissMode={Platform.OS === 'web' ? 'on-drag' : 'auto'}
      lazy={lazy}
      initialLayout={{ width: WINDOW_WIDTH }}
      style={props.style}
    />
  );
}
