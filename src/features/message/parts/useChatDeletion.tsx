import { type ReactNode, useMemo, useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import type { ConversationRow } from '@/socialData/types';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { SwipeRow } from '@/ui/list/SwipeRow';
import { type SwipeGroup, useSwipeGroup } from '@/ui/list/useSwipeGroup';
import { removeConversation } from '../state/chatChanges';
import { ConfirmDialog, DELETE_CHATS_QUESTION } from './ConfirmDialog';

/** What a list hands to its rows; it never changes. */
export interface ChatDeletion {
  swipes: SwipeGroup;
  ask: (row: ConversationRow) => void;
}

/** Deletes single conversations after a question. The list draws `dialog`. */
export function useChatDeletion(onRemoved?: (row: ConversationRow) => void) {
  const dispatch = useAppDispatch();
  const swipes = useSwipeGroup();
  const afterClose = useAfterClose();
  const [asked, setAsked] = useState<ConversationRow | null>(null);
  const deletion = useMemo<ChatDeletion>(() => ({ swipes, ask: setAsked }), [swipes]);

  const dialog = (
    <ConfirmDialog
      visible={asked !== null}
      question={DELETE_CHATS_QUESTION}
      onClose={() => setAsked(null)}
      onConfirm={() =>
        asked && afterClose.hold(() => dispatch(removeConversation(asked, () => onRemoved?.(asked))))
      }
      onAnimationEnd={() => afterClose.onAnimationEnd(false)}
    />
  );
  return { deletion, dialog };
}

interface DeletableProps {
  row: ConversationRow;
  deletion: ChatDeletion;
  onSwipeRight?: () => void;
  children: (onLongPress?: () => void) => ReactNode;
}

/** On iOS a row is swiped away, elsewhere it is held. */
export function Deletable({ row, deletion, onSwipeRight, children }: DeletableProps) {
  const ask = () => deletion.ask(row);
  if (!isIOS()) return children(ask);
  return (
    <SwipeRow
      group={deletion.swipes}
      actionText={tranlationText('删除')}
      onAction={ask}
      onSwipeRight={onSwipeRight}
    >
      {children()}
    </SwipeRow>
  );
}
