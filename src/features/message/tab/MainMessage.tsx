import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { raiseAppEvent } from '@/core/platform/host';
import type { TabProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { NAV_PADDING } from '@/core/utils/sizes';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import { isRefreshMessage } from '@/socialData/conversationStore';
import { deleteFamilyChat, getNewFamilyChat } from '@/socialData/familyChatStore';
import { isRefreshFriend } from '@/socialData/state/friendActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { PagedTabView, type PagedTabViewHandle } from '@/ui/tabs/PagedTabView';
import { colors } from '@/ui/theme/theme';
import { Contact } from '../contacts/Contact';
import { Message } from '../conversations/Message';
import { CHATS_PAGE, FRIENDS_PAGE, pageTitles } from '../parts/pages';
import { loadFollowedHosts } from '../state/chatLoads';
import { familyOf, groupIdOf } from '../state/conversationKinds';
import { restoreJoinFamilyPrompt } from '../state/joinFamilyPrompt';
import { MessageTabBar, unreadChats } from './MessageTabBar';

declare global {
  interface TabParams {
    /** `initialPage`: 0 the friends, 1 the conversations. */
    MainMessage: { initialPage?: number } | undefined;
  }
}

/** Android's pager drops a turn that is asked for before its pages are mounted. */
const FIRST_SWITCH_DELAY = 500;

/** The messages tab: friends and conversations side by side. */
export default function MainMessage({ route, navigation }: TabProps<'MainMessage'>) {
  const { dispatch, getState } = useAppStore();
  const pager = useRef<PagedTabViewHandle>(null);
  const [firstPage] = useState(() => (unreadChats(getState()) > 0 ? CHATS_PAGE : FRIENDS_PAGE));
  const [toldPages] = useState(() => new Set(firstPage === FRIENDS_PAGE ? [FRIENDS_PAGE] : []));
  const [isSettled, setSettled] = useState(false);
  const tabs = useMemo(() => pageTitles.map(tranlationText), []);

  useMount(() => {
    dispatch(getNewFamilyChat(groupIdOf(familyOf(getState()))));
    dispatch(loadFollowedHosts());
    dispatch(restoreJoinFamilyPrompt());
    const timer = setTimeout(() => setSettled(true), FIRST_SWITCH_DELAY);
    const endBlur = navigation.addListener('blur', () => {
      dispatch(isRefreshFriend(false));
      dispatch(isRefreshMessage(false));
    });
    return () => {
      clearTimeout(timer);
      endBlur();
    };
  });

  const askedPage = route.params?.initialPage;
  useEffect(() => {
    if (askedPage === undefined || !isSettled) return;
    const page = Number(askedPage);
    if (page === FRIENDS_PAGE || page === CHATS_PAGE) pager.current?.goToPage(page);
    navigation.setParams({ initialPage: undefined });
  }, [askedPage, isSettled, navigation]);

  const changePage = ({ i: index }: { i: number }) => {
    const state = getState();
    const hasNoFamily = state.userInfoReducer.data && !familyOf(state) && !state.familyChatReducer.data;
    if (index === CHATS_PAGE && hasNoFamily) dispatch(deleteFamilyChat());
    if (!toldPages.has(index))
      raiseAppEvent(index === CHATS_PAGE ? 'RN_UPDATE_MESSAGE' : 'RN_UPDATE_CONTACT', undefined);
    toldPages.add(index);
    raiseAppEvent('ACTION_MESSAGE_TAB_CHANGE', { index });
  };
  const showFriends = useEvent(() => pager.current?.goToPage(FRIENDS_PAGE));

  return (
    <View style={[styles.screen, { paddingTop: NAV_PADDING }]}>
      <ThemeBackground name="chat_bg" ground={colors.card} />
      <PagedTabView
        ref={pager}
        tabs={tabs}
        initialPage={firstPage}
        onChangeTab={changePage}
        renderTabBar={(bar) => <MessageTabBar {...bar} />}
        renderPage={(page) =>
          page === FRIENDS_PAGE ? (
            <Contact loadsAtOnce={firstPage === page} />
          ) : (
            <Message loadsAtOnce={firstPage === page} onSwipeRight={showFriends} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.card } });
