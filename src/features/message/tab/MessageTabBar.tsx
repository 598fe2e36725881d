import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { HeaderMenu, type HeaderMenuEntry } from '@/ui/dialog/HeaderMenu';
import { DefaultTabBar } from '@/ui/tabs/DefaultTabBar';
import type { PagedTabs } from '@/ui/tabs/types';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { CHATS_PAGE, chatsMenu, deleteSeveralEntry } from '../parts/pages';
import { readAllChats, readJoinRequests } from '../state/chatChanges';
import { unreadCounts } from '../state/unreadCounts';

/** What is unread on the conversations' page, birthdays aside. */
export function unreadChats(state: RootState): number {
  const { messages, family, feedback, joinRequests } = unreadCounts(state);
  return messages + family + feedback + joinRequests;
}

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
  const unread = useAppSelector((state) => unreadChats(state) + unreadCounts(state).birthdays);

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
