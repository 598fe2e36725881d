import { useRef } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import type { SquareNotice } from '@/features/square/state/records';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { PAGE_SIZE, skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { EmptyNotice, Hairline } from '../frame';

const kinds = {
  likes: {
    title: '点赞',
    noti_type: 1,
    success: actionType.UPDATA_MESSAGE_LIKE_LIST,
    sliceOf: (state: RootState) => state.squareMessageLike,
    rowsOf: (state: RootState) => state.squareMessageLike.likeMessageList,
    emptyText: '还没有收到点赞，赶快去广场里发布更多有趣的动态~',
  },
  comments: {
    title: '评论',
    noti_type: 2,
    success: actionType.UPDATA_MESSAGE_REPLY_LIST,
    sliceOf: (state: RootState) => state.squareMessageReply,
    rowsOf: (state: RootState) => state.squareMessageReply.replyMessageList,
    emptyText: '还没有收到评论，赶快去广场里发布更多有趣的动态~',
  },
  mentions: {
    title: '@我的',
    noti_type: 4,
    success: actionType.UPDATA_MESSAGE_AT_LIST,
    sliceOf: (state: RootState) => state.squareMessageAt,
    rowsOf: (state: RootState) => state.squareMessageAt.atMessageList,
    emptyText: '还没有收到@我的，赶快去广场里发布更多有趣的动态~',
  },
};

interface NoticeListProps extends Pick<PagedListProps<SquareNotice>, 'ref' | 'renderRow'> {
  kind: keyof typeof kinds;
  /** The size of the page that the screen opens with; all its rows are drawn at once. */
  openingLimit?: number;
  /** That page has come, or failed. */
  onOpened?: () => void;
}

export function NoticeList({ kind, openingLimit = PAGE_SIZE, onOpened, ...list }: NoticeListProps) {
  const { title, noti_type, success, sliceOf, rowsOf, emptyText } = kinds[kind];
  const rows = useAppSelector(rowsOf);
  const request = { api: apiPaths.API_FEED_NOTI_LIST, body: { noti_type }, success };
  const pages = skipPages(request, sliceOf);
  const isOpening = useRef(true);

  const paging = usePaging({
    ...pages,
    first: (state) => {
      if (!isOpening.current) return pages.first(state);
      isOpening.current = false;
      return skipPages({ ...request, body: { noti_type, limit: openingLimit }, done: onOpened }).first(state);
    },
  });

  return (
    <Page title={title}>
      <PagedList
        {...list}
        rows={rows}
        paging={paging}
        initialNumToRender={openingLimit}
        ItemSeparatorComponent={Hairline}
        empty={<EmptyNotice text={emptyText} />}
        footer={<LoadMoreFooter isNoMore={paging.ended} />}
      />
    </Page>
  );
}
