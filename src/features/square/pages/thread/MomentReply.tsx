/*
 * Shows a thread from a store entry kept under the route's key, so two open threads do not mix.
 * Mounting files the given comment there as the head, paging adds the replies, and unmounting
 * removes the entry. A reply may start from the header or from the option sheet of a row; both use
 * the same handler, which passes the list's reload along with the request.
 */
import { List } from 'immutable';
import { useCallback, useMemo } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { readPost } from '@/features/square/shared/readPost';
import { replyToComment } from '@/features/square/state/commentRequests';
import {
  clearMomentReplyData,
  updateCommentReplyHeaderData,
} from '@/features/square/state/momentReplyActions';
import type { Moment } from '@/features/square/state/records';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { Hairline } from '../frame';
import { MomentReplyCell } from './MomentReplyCell';
import { MomentReplyHeader } from './MomentReplyHeader';
import { useReplySheet } from './useReplySheet';

declare global {
  interface RouteParams {
    /** `item` is the comment, `posterMoment` the post that it belongs to. */
    MomentReply: { item: Moment; index?: number; posterMoment?: Moment | null };
  }
}

/** One comment with all its replies. */
export default function MomentReply({ route: { key: pageKey, params } }: ScreenProps<'MomentReply'>) {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  // Null stands for a parameter that holds no readable comment; the page then asks for nothing and
  // shows the empty face. The memo keeps the same object as long as the parameter is the same.
  const given = useMemo(() => readPost(params?.item) ?? null, [params?.item]);
  const thread = useAppSelector((state) => state.momentReply.get(pageKey));
  // The given comment fills the first draw, before mounting has filed it. After that the stored
  // one wins, so changes made to it in the store become visible.
  const head = thread?.moment ?? given;

  const pages = skipPages(
    {
      api: apiPaths.API_COMMENT_COMMENT_LIST,
      body: { comment_id: given?._id },
      success: actionType.UPDATA_COMMENT_CONTENT,
      others: { pageKey },
    },
    (state) => state.momentReply.get(pageKey),
  );
  const rows = (state: RootState) => state.momentReply.get(pageKey)?.commentsList;
  // A first page of null turns loading off, which avoids a request with an undefined comment_id.
  const paging = usePaging(given ? { ...pages, rows } : { first: () => null });
  useMount(() => {
    if (given) dispatch(updateCommentReplyHeaderData({ moment: given, pageKey }));
    return () => void dispatch(clearMomentReplyData({ pageKey }));
  });

  // The argument is whichever comment is being answered, the head or one of its replies. An absent
  // poster gives an empty name, and reload is handed over as a callback, not called here.
  const onReply = useEvent(({ _id, poster, anonymous }: Moment) =>
    dispatch(replyToComment({ id: _id, name: poster ? poster.name : '', anonymous }, paging.reload)),
  );
  // If the page was opened without posterMoment, the user does not count as the post's owner.
  const { open, sheet } = useReplySheet({ head, ownsPost: Boolean(params?.posterMoment?.isMaster), onReply });
  // Depends on open alone, so the rows keep their render function until that changes.
  const renderRow = useCallback(
    (reply: Moment) => <MomentReplyCell reply={reply} onPressMore={open} />,
    [open],
  );

  // The title counts the replies of the comment as it was handed in, with 0 for a missing count. A
  // comment without replies shows just its header, as the empty face is kept for the case without
  // a head.
  return (
    <Page title={`${formatSquareCount(given?.comments?.count ?? 0)}条回复`}>
      <PagedList
        rows={thread?.commentsList ?? List<Moment>()}
        renderRow={renderRow}
        paging={paging}
        ItemSeparatorComponent={Hairline}
        header={head && <MomentReplyHeader comment={head} onPressMessage={onReply} goBack={close} />}
        empty={head ? null : <EmptyFace />}
        footer={<LoadMoreFooter isNoMore={paging.ended} />}
      />
      <OptionModalView {...sheet} />
    </Page>
  );
}
