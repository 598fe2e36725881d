/*
 * Lays out the lobby's room lists as swipeable pages, one per game that asks for a tab, with a
 * header and tab bar that move with the lists. The chosen index selects the current game type, and
 * that type tells the header and the pull indicator which list to follow. Pages report their
 * refreshes and drags back up to this component, which passes them to the one indicator and the
 * one header drag.
 */
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import { useEvent } from '@/ui/hooks/useEvent';
import { CollapsingHeader, StickyTabBar } from '@/ui/list/collapsing/CollapsingHeader';
import { PullIndicator, type PullIndicatorHandle, type Refresh } from '@/ui/list/collapsing/PullIndicator';
import { useCollapsingHeader } from '@/ui/list/collapsing/useCollapsingHeader';
import { useHeaderDrag } from '@/ui/list/collapsing/useHeaderDrag';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { colors } from '@/ui/theme/theme';
import { bold, typed } from '../parts/looks';
import { FILTER_WIDTH, FilterButton } from './FilterButton';
import { RoomTab } from './RoomTab';

interface RoomTabsProps {
  onPressRoom: (room: AudioRoom) => void;
  /** The header area, which slides away with the lists. */
  children: ReactNode;
}

const TAB_BAR_HEIGHT = 44;

export function RoomTabs({ onPressRoom, children }: RoomTabsProps) {
  const higTypes = useAppSelector(({ higGame }) => higGame.higTypes);
  // Strictly `true` is required, so a game whose flag is missing or merely truthy gets no tab.
  const tabs = useMemo(() => higTypes.toArray().filter(({ show_tab }) => show_tab === true), [higTypes]);
  const names = useMemo(() => tabs.map(({ name }) => name), [tabs]);
  const [chosen, setChosen] = useState(0);
  // A counter and not the filter itself: choosing the same filter again still changes it, from 2
  // to 3 for example, and so makes the shown tab reload.
  const [filterChoices, setFilterChoices] = useState(0);
  // The games can become fewer while a later tab is chosen: with `chosen` at 4 and three tabs
  // left, this gives 2. Without tabs it gives -1, for which the next line falls back to an empty
  // type.
  const tabIndex = Math.min(chosen, tabs.length - 1);
  const current = tabs[tabIndex]?.type ?? '';

  const header = useCollapsingHeader({
    current,
    initialHeight: scaleSizeW(192),
    tabBarHeight: TAB_BAR_HEIGHT,
    keepsPlace: true,
  });
  const indicator = useRef<PullIndicatorHandle>(null);
  const drag = useHeaderDrag(header.pages.lists, {
    flings: true,
    // The offset goes straight to the indicator's handle, so pulling sets no state here and does
    // not render the pages again.
    onPull: (offset) => indicator.current?.follow(offset),
  });
  // Goes through `useEvent` to keep one identity: `RoomTab` is memoized and has this function
  // among its effect's dependencies.
  const onRefreshChange = useEvent((refresh: Refresh) => indicator.current?.setRefresh(refresh));

  // Pages are keyed by game type, so a page's held rooms and filter belong to a game and not to a
  // position.
  const renderPage = (index: number) => {
    const type = tabs[index]?.type;
    return type ? (
      <RoomTab
        key={type}
        type={type}
        isFirst={index === 0}
        isShown={index === tabIndex}
        filterChoices={filterChoices}
        pages={header.pages}
        onPressRoom={onPressRoom}
        onRefreshChange={onRefreshChange}
        onDrag={drag.stopFling}
      />
    ) : null;
  };

  return (
    <View style={styles.area}>
      <PagedTabView
        lazy
        tabs={names}
        onChangeTab={({ i }) => setChosen(i)}
        renderPage={renderPage}
        renderTabBar={(bar) => (
          <StickyTabBar header={header} style={styles.bar}>
            <AnimatedTabBar
              {...bar}
              showIndicator={tabs.length > 1}
              tabButton={styles.tab}
              normalTextStyle={styles.label}
              activeTextStyle={styles.activeLabel}
              rightComponentW={FILTER_WIDTH}
              rightComponent={() => <FilterButton onChosen={() => setFilterChoices((count) => count + 1)} />}
            />
          </StickyTabBar>
        )}
      />
      <CollapsingHeader header={header} drag={drag}>
        {children}
      </CollapsingHeader>
      <PullIndicator ref={indicator} lists={header.pages.lists} current={current} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  bar: { backgroundColor: colors.card },
  tab: { marginLeft: scaleSizeW(30) },
  label: typed(30, colors.strong),
  activeLabel: bold(30, colors.strong),
});
