import { memo, useCallback, useMemo } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { isSquareMessage } from '@/socialData/localDatabase';
import type { ConversationRow } from '@/socialData/types';
import { PagedList } from '@/ui/list/PagedList';
import { COMPACT_ROW_HEIGHT, renderFriendItem } from '../parts/FriendItem';
import { UpdateTime } from '../parts/UpdateTime';
import type { ChatDeletion } from '../parts/useChatDeletion';
import { useChatPaging, useFriendPaging } from '../parts/useListPaging';
import { conversationIdOf, isFamilyRow } from '../state/conversationKinds';
import { shownChats, shownFriends } from '../state/localPages';
import { FriendHeaderItem, GroupMessageItem } from './headerRows';
import { FeedbackItem, FollowItem, MessageItem, NoticeItem } from './MessageItem';

export const FriendList = memo(function FriendList({ onRefresh }: { onRefresh: () => void }) {
  const friends = useAppSelector(shownFriends);
  const paging = useFriendPaging(onRefresh);
  return (
    <>
      <UpdateTime />
      <PagedList
        rows={friends}
        renderRow={renderFriendItem}
        rowHeight={COMPACT_ROW_HEIGHT}
        initialNumToRender={9}
        paging={paging}
        header={<FriendHeaderItem />}
        empty={null}
        loadingFace={null}
      />
    </>
  );
});

const chatsHeader = (
  <>
    <GroupMessageItem />
    <FeedbackItem />
    <FollowItem />
  </>
);

export const ChatList = memo(function ChatList({
  onRefresh,
  deletion,
}: {
  onRefresh: () => void;
  deletion: ChatDeletion;
}) {
  const chats = useAppSelector(shownChats);
  const rows = useMemo(() => chats.filter((row) => !isFamilyRow(row)), [chats]);
  const paging = useChatPaging(onRefresh);
  const renderRow = useCallback(
    (row: ConversationRow) =>
      isSquareMessage(row.conversation_id) ? (
        <NoticeItem item={row} />
      ) : (
        <MessageItem item={row} deletion={deletion} />
      ),
    [deletion],
  );
  return (
    <PagedList
      testID="older-conversations"
      rows={rows}
      idOf={conversationIdOf}
      renderRow={renderRow}
      rowHeight={COMPACT_ROW_HEIGHT}
      paging={paging}
      header={chatsHeader}
      empty={null}
    />
  );
});
