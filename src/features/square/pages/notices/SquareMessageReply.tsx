import { useCallback, useRef } from 'react';
import { toast } from '@/core/host/toast';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { replyToComment } from '@/features/square/state/commentRequests';
import type { SquareNotice } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
import type { PagedListHandle } from '@/ui/list/PagedList';
import { NoticeList } from './NoticeList';
import { SquareMessageReplyItem } from './SquareMessageReplyItem';

declare global {
  interface RouteParams {
    SquareMessageReply: { targetId?: string } | undefined;
  }
}

/** Time for the rows to be measured. */
const SCROLL_DELAY = 500;

/** Comments on the user's posts and replies to the user's comments; a link may name one to scroll to. */
export default function SquareMessageReply({ route }: ScreenProps<'SquareMessageReply'>) {
  const store = useAppStore();
  const list = useRef<PagedListHandle>(null);
  const timer = useTimer();

  const scrollToTarget = () => {
    const targetId = route.params?.targetId;
    const notices = store.getState().squareMessageReply.replyMessageList;
    const index = targetId ? notices.findIndex(({ data }) => data?.content?.id === targetId) : -1;
    if (index >= 0) timer.start(() => list.current?.scrollToRow(index), SCROLL_DELAY);
  };
  const doComment = useEvent(({ data, poster, anonymous }: SquareNotice) => {
    const comment = { id: data?.content?.id, name: poster?.name, anonymous };
    store.dispatch(replyToComment(comment, () => toast('回复成功')));
  });
  const renderRow = useCallback(
    (notice: SquareNotice) => <SquareMessageReplyItem data={notice} onPressComment={doComment} />,
    [],
  );

  return (
    <NoticeList
      ref={list}
      kind="comments"
      renderRow={renderRow}
      openingLimit={20}
      onOpened={scrollToTarget}
    />
  );
}
