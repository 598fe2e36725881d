import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { Plate } from '../parts/Plate';
import { systemAccountId } from '../state/selectors';
import { findSystemChat, type SystemChat } from '../state/systemChat';
import type { OnClick } from './commands';

/** Leads to the game's own messages; not there until their conversation is known. */
export function MessageButton({ onClick }: { onClick: OnClick }) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(systemAccountId);
  const listed = useAppSelector(({ chatReducer }) =>
    id ? chatReducer.data?.list.find((row) => row.id === id) : undefined,
  );
  const [localXiuXianMessage, setLocalMessage] = useState<SystemChat | null>(null);
  useEffect(() => {
    if (id) dispatch(findSystemChat(id, setLocalMessage));
  }, [id]);

  const chat = listed ?? localXiuXianMessage;
  if (!chat) return null;
  const open = () => {
    onClick('message_enter', chat);
    setLocalMessage({ ...chat, unreadNumber: 0 });
  };
  return (
    <Plate source={require('@assets/img/xiuxian/message.png')} size={[60]} label="修仙消息" onPress={open}>
      <RedHot number={chat.unreadNumber} style={styles.badge} />
    </Plate>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: -scaleSizeW(10), right: -scaleSizeW(12) },
});
