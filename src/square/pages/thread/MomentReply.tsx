/*
 * Shows a comment with its replies below and lets the reader answer either. On mounting, the
 * comment from the route is copied into the store under the page's key; from then on the head
 * comes from there, next to the replies that paging loads. Header and reply sheet share onReply,
 * which hands on the list's reload so that a new reply can appear. Unmounting removes the thread.
 */
import { List } from 'immutable';
import { useCallback, useMemo } from 'react';
import type { ScreenProps } from '@/actions/routes';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { EmptyFace } from '@/components/list/faces';
import { PagedList } from '@/components/list/PagedList';
import { OptionModalView } from '@/components/OptionModalView';
import { Page } from '@/components/Page';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useCloseSelf } from '@/hooks/useCloseSelf';
import { useEvent } from '@/hooks/useEvent';
import { useMount } from '@/hooks/useMount';
import { usePaging } from '@/hooks/usePaging';
import { readPost } from '@/square/shared/readPost';
import { replyToComment } from '@/square/state/commentRequests';
import { clearMomentReplyData, updateCommentReplyHeaderData } from '@/square/state/momentReplyActions';
import type { Moment } from '@/square/state/records';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { formatSquareCount } from '@/utils/formatUtils';
import { Hairline } from '../frame';
import { skipPages } from '../skipPages';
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
  // Memoised so that reading the route's comment again doesn't give a new object at each render.
  // Null stands for a route without a readable comment.
  const given = useMemo(() => readPost(params?.item) ?? null, [params?.item]);
  const thread = useAppSelector((state) => state.momentReply.get(pageKey));
  // The first render comes before the copy in the store exists, so the route's comment fills in
  // and the head is there at once.
  const head = thread?.moment ?? given;

  // The page key goes along with the request, and the selector reads the thread under the same
  // key. The two have to match, or paging would look at another thread than the one being filled.
  const pages = skipPages(
    {
      api: apiPaths.API_COMMENT_COMMENT_LIST,
      body: { comment_id: given?._id },
      success: actionType.UPDATA_COMMENT_CONTENT,
      others: { pageKey },
    },
    (state) => state.momentReply.get(pageKey),
  );
  // A hook can't be skipped, so without a comment it gets a source that asks for nothing.
  const paging = usePaging(given ? pages : { first: () => null });
  useMount(() => {
    if (given) dispatch(updateCommentReplyHeaderData({ moment: given, pageKey }));
    return () => void dispatch(clearMomentReplyData({ pageKey }));
  });

  // A reply without a poster is answered with an empty name.
  const onReply = useEvent(({ _id, poster, anonymous }: Moment) =>
    dispatch(replyToComment({ id: _id, name: poster ? poster.name : '', anonymous }, paging.reload)),
  );
  // A route without posterMoment counts as a post that the reader doesn't own.
  const { open, sheet } = useReplySheet({ head, ownsPost: Boolean(params?.posterMoment?.isMaster), onReply });
  const renderRow = useCallback(
    (reply: Moment) => <MomentReplyCell reply={reply} onPressMore={open} />,
    [open],
  );

  // The title counts what the route's comment brought, 0 if it has no count. A comment without
  // replies shows just its head; the empty face is for the case where there is no comment at all.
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
