/*
 * Joins the lobby's pager, its sticky tab bar and the header that collapses as a page scrolls. The
 * chosen tab's index drives it: it selects the list that the header follows and the tab that is
 * marked, and it is passed to the room lists so that they know which page is shown. The header and
 * the back button come after the pager, so they are drawn over it.
 */
import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { CollapsingHeader, StickyTabBar } from '@/ui/list/collapsing/CollapsingHeader';
import { useCollapsingHeader } from '@/ui/list/collapsing/useCollapsingHeader';
import { PagedTabView, type PagedTabViewHandle } from '@/ui/tabs/PagedTabView';
import { FloatingBack } from './header/FloatingBack';
import { LobbyHeader } from './header/LobbyHeader';
import type { OnHeaderTap } from './header/useHeaderTaps';
import { showsWolfKing } from './header/WolfKingCard';
import { QuickGamePage } from './modes/QuickGamePage';
import type { EnterMode } from './modes/useModeEntry';
import { RecommendPage, WatchPage } from './rooms/roomTabs';
import { QUICK_GAME_TAB, RECOMMEND_TAB, useRoomLists } from './rooms/useRoomLists';
import { WolfWatchTabs } from './WolfWatchTabs';

interface LobbyTabsProps {
  onClick: OnHeaderTap;
  onEnter: EnterMode;
}

/**
 * The position in both arrays is the tab's index, so their order must agree with `QUICK_GAME_TAB`
 * and `RECOMMEND_TAB`.
 */
const listKeys = ['recommend', 'quick_game', 'observer'];
const labels = ['推 荐', '快速游戏', '观 战'];

/** The lobby's three pages under its collapsing header. */
export const LobbyTabs = memo(function LobbyTabs({ onClick, onEnter }: LobbyTabsProps) {
  const store = useAppStore();
  const pager = useRef<PagedTabViewHandle>(null);
  const [tabIndex, setTabIndex] = useState(RECOMMEND_TAB);
  // The callback reads the ref when it is called, not now, as the pager isn't mounted during the
  // first render.
  const lists = useRoomLists(() => pager.current?.goToPage(QUICK_GAME_TAB));
  // The starting height is 260 design units less when the wolf king card isn't shown. The state is
  // read here without subscribing to it.
  const header = useCollapsingHeader({
    current: listKeys[tabIndex]!,
    initialHeight: showsWolfKing(store.getState()) ? 337 : 337 - scaleSizeW(260),
  });
  const { pages } = header;

  // Whatever index isn't one of the two named tabs gets the watch page.
  const renderPage = (index: number) => {
    if (index === RECOMMEND_TAB)
      return <RecommendPage pages={pages} paging={lists.recommend} onEnter={onEnter} />;
    if (index === QUICK_GAME_TAB) return <QuickGamePage pages={pages} onEnter={onEnter} />;
    return <WatchPage pages={pages} paging={lists.observer} />;
  };

  return (
    <View style={[styles.box, { marginTop: NAV_PADDING }]}>
      <PagedTabView
        ref={pager}
        lazy
        tabs={labels}
        renderPage={renderPage}
        renderTabBar={({ goToPage }) => (
          <StickyTabBar header={header}>
            <WolfWatchTabs
              selectedIndex={tabIndex}
              tabsArray={labels.map(tranlationText)}
              goToPage={goToPage}
            />
          </StickyTabBar>
        )}
        onChangeTab={({ i }) => {
          setTabIndex(i);
          lists.onTabShown(i);
        }}
      />
      <FloatingBack scrollY={header.scrollY} onPress={() => onClick('pop')} />
      <CollapsingHeader header={header}>
        <LobbyHeader onClick={onClick} />
      </CollapsingHeader>
    </View>
  );
});

const styles = StyleSheet.create({ box: { flex: 1, overflow: 'hidden' } });
