/*
 * Puts the unread badges on the two tab titles and opens a menu that depends on the active tab.
 * The badge numbers come from the store, while the menu's open state lives here and is shared by
 * the right-hand button and the menu itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DefaultTabBar } from '@/components/DefaultTabBar';
import { HeaderMenu, type HeaderMenuEntry } from '@/components/HeaderMenu';
import { iconGlyphs } from '@/components/iconGlyphs';
import type { PagedTabs } from '@/components/tabs/types';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import type { RootState } from '@/store/types';
import { sendMessage } from '@/support/common/rnToNativeUtils';
import { scaleSizeW } from '@/utils/screen';
import { NAV_PADDING } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { CHATS_PAGE, chatsMenu, deleteSeveralEntry } from '../parts/pages';
import { readAllChats, readJoinRequests } from '../state/chatChanges';
import { unreadCounts } from '../state/unreadCounts';

/** What is unread on the conversations' page, birthdays aside. */
export function unreadChats(state: RootState): number {
  // With 3 messages, 1 family, 0 feedback and 2 join requests this gives 6.
  const { messages, family, feedback, joinRequests } = unreadCounts(state);
  return messages + family + feedback + joinRequests;
}

/**
 * These entries need no dispatch, so the array can be built once, unlike chatsMenu, which is
 * handed readAll from the component.
 */
const friendsMenu: HeaderMenuEntry[] = [
  deleteSeveralEntry('DeleteAllContact'),
  {
    label: '发起群聊',
    icon: iconGlyphs.groupChat,
    run: () => sendMessage({ action: 'ACTION_CREATE_GROUP_CHAT', params: {} }),
  },
];

/** The titles of both pages with their badges, and the menu of the page on show. */
export function MessageTabBar(bar: PagedTabs) {
  const dispatch = useAppDispatch();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const requests = useAppSelector((state) => state.friendRequest.updateCount);
  // Birthdays are added back for the badge: 6 unread chats and 1 birthday show as 7.
  const unread = useAppSelector((state) => unreadChats(state) + unreadCounts(state).birthdays);

  // Nothing is dispatched when the chats badge is at zero. Pending friend requests have their own
  // badge and do not count here.
  const readAll = () => {
    if (!unread) return;
    dispatch(readAllChats());
    dispatch(readJoinRequests());
  };
  return (
    <DefaultTabBar
      {...bar}
      tabButton={styles.title}
      badges={[requests, unread]}
      rightText={iconGlyphs.menu}
      rightLabel={tranlationText('更多')}
      onPressRight={() => setMenuOpen(true)}
      renderModal={() => (
        <HeaderMenu
          visible={isMenuOpen}
          top={NAV_PADDING + scaleSizeW(50)}
          entries={bar.activeTab === CHATS_PAGE ? chatsMenu(readAll) : friendsMenu}
          onClose={() => setMenuOpen(false)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ title: { width: scaleSizeW(180), marginLeft: 0 } });
