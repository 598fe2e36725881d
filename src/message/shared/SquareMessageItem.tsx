/*
 * Draws one notice row from its counter and, when pressed, marks that kind as read and opens its
 * page. The id selects the picture, title and open action from noticeKinds, and the other fields
 * fill the rest of the row.
 */
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { readMessageData } from '@/socialdata/conversationStore';
import { readMessageCount } from '@/square/state/messageCountActions';
import { SquareMessageCount, type SquareMessageCountFields } from '@/square/state/records';
import { useAppStore } from '@/store/connect';
import { onPress } from '@/utils/press';
import { getFormatPeriod } from '@/utils/timeFormat';
import { tranlationText } from '@/utils/tranlation';
import { MessageRow, PICTURE_SIZE } from './MessageRow';
import { noticeKinds } from './noticeKinds';

interface SquareMessageItemProps {
  /** A row of the conversation list, or the feed's counter of that kind. */
  itemData?: Readonly<SquareMessageCountFields> | null;
}

/** The row of one kind of feed notices: it opens them, and they count as read. */
export const SquareMessageItem = memo(function SquareMessageItem({ itemData }: SquareMessageItemProps) {
  const { dispatch, getState } = useAppStore();
  // The return comes after the hook, so the hook order stays the same whether or not there is
  // data.
  if (!itemData) return null;
  const { id, unreadNumber, message_type, time } = itemData;
  // An id that noticeKinds does not know still gives a row, without a picture, and pressing it
  // only marks it as read.
  const kind = noticeKinds[id ?? ''];

  const open = () => {
    dispatch(readMessageCount(SquareMessageCount({ unreadNumber, message_type, id })));
    kind?.open();
    // The list length is read at press time through getState, so the row does not need to follow
    // the chat list.
    dispatch(readMessageData(id ?? '', getState().chatReducer.data?.list.length ?? 0));
  };
  return (
    <MessageRow
      picture={kind ? <Image source={kind.picture} style={styles.picture} /> : null}
      title={tranlationText(kind?.title)}
      note={getFormatPeriod(time)}
      unread={unreadNumber}
      onPress={() => onPress(open)}
    />
  );
});

const styles = StyleSheet.create({ picture: { width: PICTURE_SIZE, height: PICTURE_SIZE } });
