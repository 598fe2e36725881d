import { memo } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import type { SquareMessageCountFields } from '@/features/square/state/records';
import { readNotices } from '../state/chatChanges';
import { noticeKinds } from './noticeKinds';
import { SignRow } from './SignRow';

interface SquareMessageItemProps {
  /** A row of the conversation list, or the feed's counter of that kind. */
  itemData?: Readonly<SquareMessageCountFields> | null;
}

/** The row of one kind of feed notices: it opens them, and they count as read. */
export const SquareMessageItem = memo(function SquareMessageItem({ itemData }: SquareMessageItemProps) {
  const dispatch = useAppDispatch();
  if (!itemData) return null;
  const kind = noticeKinds[itemData.id ?? ''];

  const open = () => {
    kind?.open();
    dispatch(readNotices(itemData));
  };
  return (
    <SignRow
      sign={kind?.picture}
      title={kind?.title ?? ''}
      time={itemData.time}
      unread={itemData.unreadNumber}
      onPress={() => onPress(open)}
    />
  );
});
