import { memo } from 'react';
import { onFeedback } from '@/core/host/rnToNativeUtils';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { ConversationRow } from '@/socialData/types';
import { useRemark } from '@/ui/hooks/useShownName';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { sexPicture } from '@/ui/pictures/SexIcon';
import { Avatar } from '../parts/Avatar';
import { COMPACT_PICTURE_SIZE, COMPACT_ROW_HEIGHT } from '../parts/FriendItem';
import { followedHostsText, openFollowedHosts } from '../parts/followedHosts';
import { openConversation, openProfileOf } from '../parts/openPerson';
import { type ChatDeletion, Deletable } from '../parts/useChatDeletion';
import { MessageRow } from '../shared/MessageRow';
import { noticeKinds } from '../shared/noticeKinds';
import { SignRow } from '../shared/SignRow';
import { readNotices } from '../state/chatChanges';
import { faceOf } from '../state/conversationKinds';

const TAP_INTERVAL = 1000;
const compact = { height: COMPACT_ROW_HEIGHT, signSize: COMPACT_PICTURE_SIZE };

/** A conversation on the older page: no draft, no marks, and the host alone learns that it was read. */
export const MessageItem = memo(function MessageItem({
  item,
  deletion,
}: {
  item: ConversationRow;
  deletion: ChatDeletion;
}) {
  const face = faceOf(item, useRemark(item.id));
  const openProfile = useThrottle(() => openProfileOf(item), TAP_INTERVAL);
  const open = useThrottle(() => item.conversation_id && openConversation(item, face), TAP_INTERVAL);
  return (
    <Deletable row={item} deletion={deletion}>
      {(onLongPress) => (
        <MessageRow
          height={COMPACT_ROW_HEIGHT}
          picture={
            <Avatar
              address={face.image}
              size={COMPACT_PICTURE_SIZE}
              corner={sexPicture(item.sex === '1')}
              onPress={openProfile}
            />
          }
          title={face.name}
          text={item.message ?? ''}
          time={item.time}
          unread={item.unreadNumber}
          onPress={open}
          onLongPress={onLongPress}
        />
      )}
    </Deletable>
  );
});

export const NoticeItem = memo(function NoticeItem({ item }: { item: ConversationRow }) {
  const dispatch = useAppDispatch();
  const kind = noticeKinds[item.conversation_id];
  const open = useThrottle(() => {
    dispatch(readNotices(item));
    kind?.open();
  }, TAP_INTERVAL);
  return (
    <SignRow
      {...compact}
      sign={kind?.picture}
      title={kind?.title ?? ''}
      time={item.time}
      unread={item.unreadNumber}
      onPress={open}
    />
  );
});

export function FeedbackItem() {
  const { time, unreadNumber } = useAppSelector((state) => state.feedback.feedbackData);
  const open = useThrottle(() => onFeedback(), TAP_INTERVAL);
  return (
    <SignRow
      {...compact}
      sign={require('@assets/img/message/notice_feedback.png')}
      title="用户反馈"
      time={time}
      unread={unreadNumber}
      onPress={open}
    />
  );
}

export function FollowItem() {
  const counts = useAppSelector(followedHostsText);
  const open = useThrottle(openFollowedHosts, TAP_INTERVAL);
  return (
    <SignRow
      {...compact}
      sign={require('@assets/img/message/notice_follow.png')}
      title="我的关注"
      note={counts}
      onPress={open}
    />
  );
}
