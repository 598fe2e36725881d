import { memo, useCallback, useMemo, useRef } from 'react';
import { Constant } from '@/constants/constant';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { refreshFeedNotices } from '@/features/square/state/countFeedNotices';
import { isSquareMessage } from '@/socialData/localDatabase';
import { updateGroupInfo } from '@/socialData/state/groupActions';
import type { ConversationRow } from '@/socialData/types';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { useChatDeletion } from '../parts/useChatDeletion';
import { useChatPaging } from '../parts/useListPaging';
import { ROW_HEIGHT } from '../shared/MessageRow';
import { SquareMessageItem } from '../shared/SquareMessageItem';
import * as loads from '../state/chatLoads';
import { conversationIdOf, familyOf } from '../state/conversationKinds';
import { showFirstChats, shownChats } from '../state/localPages';
import { ConversationItem } from './ConversationItem';
import { FamilyApplyMessageItem, FamilyMessageItem } from './familyRows';
import { MessageHeader } from './MessageHeader';
import { NotifyPrompt } from './NotifyPrompt';

interface MessageProps {
  /** Otherwise it loads when the tab tells it to. */
  loadsAtOnce?: boolean;
  onSwipeRight?: () => void;
}

const LEAST_ROWS_WITH_FOOTER = 6;

const tellHostOfRemoval = ({ conversation_id }: ConversationRow) =>
  sendMessage({ action: 'ACTION_REMOVE_CONVERSATION_IDS', params: { removed_ids: [conversation_id] } });

/** The conversations, with the rows of notices and of the family among them. */
export const Message = memo(function Message({ loadsAtOnce, onSwipeRight }: MessageProps) {
  const paging = useChatPaging(useLoads(loadsAtOnce));
  const chats = useAppSelector(shownChats);
  const rows = useDrawnRows(chats);
  const { deletion, dialog } = useChatDeletion(tellHostOfRemoval);

  const renderRow = useCallback(
    (row: ConversationRow) => {
      if (isSquareMessage(row.conversation_id)) return <SquareMessageItem itemData={row} />;
      if (row.id === Constant.FAMILY_MESSAGE_CONVERSION_ID) return <FamilyMessageItem />;
      if (row.id === Constant.FAMILY_APPLY_MESSAGE_CONVERSION_ID) return <FamilyApplyMessageItem />;
      return <ConversationItem row={row} deletion={deletion} onSwipeRight={onSwipeRight} />;
    },
    [deletion, onSwipeRight],
  );
  return (
    <>
      <PagedList
        testID="conversations"
        rows={rows}
        idOf={conversationIdOf}
        renderRow={renderRow}
        rowHeight={ROW_HEIGHT}
        paging={paging}
        header={<MessageHeader onPressItem={deletion.swipes.close} />}
        empty={null}
        footer={
          <>
            {chats.length >= LEAST_ROWS_WITH_FOOTER ? <LoadMoreFooter isNoMore={paging.ended} /> : null}
            <PaddingBottomTab />
          </>
        }
      />
      {dialog}
      <NotifyPrompt />
    </>
  );
});

/** Loads what the page shows, and answers what a pull does. */
function useLoads(loadsAtOnce = false): () => void {
  const { dispatch, getState } = useAppStore();
  const hasFamilyChat = useRef(false);

  const loadFamilyChat = () =>
    dispatch(
      loads.loadFamilyChat(() => {
        hasFamilyChat.current = true;
      }),
    );
  const loadRows = () => {
    dispatch(loads.downloadChats());
    dispatch(updateGroupInfo());
    dispatch(loads.dropChatOfLeftFamily());
    dispatch(refreshFeedNotices());
  };
  const update = () => {
    loadRows();
    if (!hasFamilyChat.current) loadFamilyChat();
    dispatch(loads.countBirthdayEvents());
  };
  useMount(loadsAtOnce ? update : loadFamilyChat);
  useAppEvent('RN_UPDATE_MESSAGE', update);

  return () => {
    dispatch(showFirstChats());
    loadRows();
    dispatch(loads.loadFollowedHosts());
    dispatch(loads.loadFeedback());
    if (loads.showsBirthdays(getState())) dispatch(loads.countBirthdayEvents());
  };
}

/** The family's rows stay in the table when there is nothing to show for them. */
function useDrawnRows(chats: readonly ConversationRow[]): readonly ConversationRow[] {
  const hasFamilyChat = useAppSelector((state) => Boolean(familyOf(state) && state.familyChatReducer.data));
  const seesRequests = useAppSelector((state) => Boolean(familyOf(state)) && state.groupReq.groupReq.visible);
  return useMemo(
    () =>
      chats.filter(
        ({ id }) =>
          (hasFamilyChat || id !== Constant.FAMILY_MESSAGE_CONVERSION_ID) &&
          (seesRequests || id !== Constant.FAMILY_APPLY_MESSAGE_CONVERSION_ID),
      ),
    [chats, hasFamilyChat, seesRequests],
  );
}
