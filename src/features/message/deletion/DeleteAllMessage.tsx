import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { isSquareMessage } from '@/socialData/localDatabase';
import type { ConversationRow } from '@/socialData/types';
import { DELETE_CHATS_QUESTION } from '../parts/ConfirmDialog';
import { useChatPaging } from '../parts/useListPaging';
import { conversationIdOf, faceOf, isFamilyRow, isOfficial } from '../state/conversationKinds';
import { showFirstChats, shownChats } from '../state/localPages';
import { removeConversations } from '../state/removeSeveral';
import { DeleteSeveral, type DeletionKind } from './DeleteSeveral';

declare global {
  interface RouteParams {
    DeleteAllMessage: undefined;
  }
}

const kind: DeletionKind<ConversationRow> = {
  title: '消息',
  question: DELETE_CHATS_QUESTION,
  nothingTicked: '请选择要删除的消息',
  idOf: conversationIdOf,
  describe: (row, remark) => ({ ...faceOf(row, remark), text: row.message }),
  remove: removeConversations,
};

export default function DeleteAllMessage() {
  const dispatch = useAppDispatch();
  const chats = useAppSelector(shownChats);
  const roles = useAppSelector((state) => state.checkRegisterReducer.systemMessageRoles);
  const paging = useChatPaging(() => dispatch(showFirstChats()));
  const rows = useMemo(
    () =>
      chats.filter(
        (row) => !isSquareMessage(row.conversation_id) && !isFamilyRow(row) && !isOfficial(roles, row),
      ),
    [chats, roles],
  );
  return <DeleteSeveral kind={kind} rows={rows} paging={paging} hasFooter={chats.length >= 30} />;
}
