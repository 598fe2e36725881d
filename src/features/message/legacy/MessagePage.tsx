import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING } from '@/core/utils/sizes';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { HeaderMenu } from '@/ui/dialog/HeaderMenu';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { TabButton } from '@/ui/tabs/TabButton';
import type { PagedTabs } from '@/ui/tabs/types';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { CHATS_PAGE, chatsMenu, deleteSeveralEntry, FRIENDS_PAGE, pageTitles } from '../parts/pages';
import { useChatDeletion } from '../parts/useChatDeletion';
import { readAllChats } from '../state/chatChanges';
import { unreadCounts } from '../state/unreadCounts';
import { ChatList, FriendList } from './lists';
import { createPageRefresh } from './pageRefresh';

declare global {
  interface RouteParams {
    MessagePage: undefined;
  }
}

/** Neither join requests nor birthdays have a row here. */
function unreadOf(state: RootState): number {
  const { messages, family, feedback } = unreadCounts(state);
  return messages + family + feedback;
}

/** The older page of friends and conversations, which links still open. Only the tab that it opens on loads by itself. */
export default function MessagePage() {
  const store = useAppStore();
  const [firstPage] = useState(() => (unreadOf(store.getState()) > 0 ? CHATS_PAGE : FRIENDS_PAGE));
  const [refresh] = useState(() => createPageRefresh(store));
  const [tabs] = useState(() => pageTitles.map(tranlationText));
  const { deletion, dialog } = useChatDeletion();

  useMount(firstPage === CHATS_PAGE ? refresh.chats : refresh.friends);
  useWhileVisible(() => deletion.swipes.close);

  return (
    <View style={[styles.page, { paddingTop: NAV_PADDING }]}>
      <PagedTabView
        tabs={tabs}
        initialPage={firstPage}
        locked
        lazy={firstPage === FRIENDS_PAGE}
        onChangeTab={deletion.swipes.close}
        renderTabBar={(bar) => <TopBar {...bar} initIndex={firstPage} />}
        renderPage={(page) =>
          page === FRIENDS_PAGE ? (
            <FriendList onRefresh={refresh.friends} />
          ) : (
            <ChatList onRefresh={refresh.chats} deletion={deletion} />
          )
        }
      />
      {dialog}
    </View>
  );
}

function TopBar(bar: PagedTabs & { initIndex: number }) {
  const dispatch = useAppDispatch();
  const requests = useAppSelector((state) => state.friendRequest.updateCount);
  const unread = useAppSelector(unreadOf);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const goBack = useThrottle(useCloseSelf(), 1000);

  const readAll = () => unread > 0 && dispatch(readAllChats());
  return (
    <TabButton
      {...bar}
      tabsArray={bar.tabs}
      selectedIndex={bar.activeTab}
      leftBadge={requests}
      rightBadge={unread}
      onPressLeft={goBack}
      renderRightComponent={() => (
        <GlyphButton
          glyph={iconGlyphs.moreActions}
          label="更多"
          size={40}
          color={colors.main}
          onPress={() => setMenuOpen(true)}
          style={styles.more}
        />
      )}
      renderModal={() => (
        <HeaderMenu
          visible={isMenuOpen}
          top={NAV_PADDING + scaleSizeW(80)}
          entries={
            bar.activeTab === CHATS_PAGE ? chatsMenu(readAll) : [deleteSeveralEntry('DeleteAllContact')]
          }
          onClose={() => setMenuOpen(false)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.card },
  more: { padding: scaleSizeW(30) },
});
