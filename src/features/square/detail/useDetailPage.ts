import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SUCCESS } from '@/constants/resultCodes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { clearMomentDetailData, updateMomentDetailData } from '@/features/square/state/momentDetailActions';
import { isSongPost } from '@/features/square/state/postKinds';
import { countView } from '@/features/square/state/postRequests';
import type { Moment } from '@/features/square/state/records';
import {
  clearFocusMomentDetailParams,
  updateFocusMomentDetailParams,
} from '@/features/square/state/squareMediaActions';
import { useHostMessage } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { usePaging } from '@/ui/list/usePaging';
import { type DetailPlace, listSource, pageOf, postSource, worksSource } from './detailRequests';
import { detailTabs, type TabKey } from './detailTabs';

const rowFields = {
  comments: 'commentsList',
  likes: 'likesList',
  gifts: 'giftsList',
  views: 'browseList',
  works: 'audiosList',
} as const;

export type DetailPageData = ReturnType<typeof useDetailPage>;

/** The post of one open page and the lists under it. `item` is shown until the first refresh. */
export function useDetailPage(place: DetailPlace, item: Moment | undefined) {
  const { pageKey, postId } = place;
  const dispatch = useAppDispatch();
  const page = useAppSelector((state) => pageOf(state, pageKey));
  const isVip = useAppSelector(({ userInfoReducer }) => Boolean(userInfoReducer.data?.vipInfo?.active));
  const [tab, setTab] = useState<TabKey>('message');
  const [isRefused, setRefused] = useState(false);
  const post = page?.moment ?? item;

  useMount(() => {
    if (item) dispatch(updateMomentDetailData({ item, pageKey }));
    if (item && !isSongPost(item)) dispatch(countView(item));
    return () => void dispatch(clearMomentDetailData({ pageKey }));
  });
  useFocusEffect(
    useCallback(() => {
      const focused = { postId };
      dispatch(updateFocusMomentDetailParams(focused));
      return () => void dispatch(clearFocusMomentDetailParams(focused));
    }, [postId]),
  );

  const lists = {
    comments: usePaging(listSource('comments', place)),
    likes: usePaging({ ...listSource('likes', place), auto: false }),
    gifts: usePaging({ ...listSource('gifts', place), auto: false }),
    views: usePaging({ ...listSource('views', place), auto: false }),
    works: usePaging({ ...worksSource(place), auto: false }),
  };
  const header = usePaging({ ...postSource(place, setRefused), auto: !item });
  useOnSignIn(() => item && header.reload());
  const kind = detailTabs[tab].list;
  const paging = lists[kind];

  useHostMessage('ACTION_SQUARE_SEND_GIFT_END', ({ code, post_id }) => {
    if (Number(code) === SUCCESS && post && post_id === post._id) lists.gifts.reload();
  });

  const onPressTitle = (next: TabKey) => {
    if (next === tab || (next === 'praise' && post?.anonymous)) return;
    setTab(next);
    const { list } = detailTabs[next];
    const showsRows = Boolean(page?.[rowFields[list]].size) && (list !== 'views' || isVip);
    // Whoever has seen all gifts comes back for new ones.
    if (list !== 'comments' && (!showsRows || (list === 'gifts' && lists.gifts.ended))) lists[list].reload();
  };

  const refreshReplyList = (showIndicator = true) => {
    header.reload();
    if (showIndicator) paging.refresh();
    else paging.reload();
  };

  return {
    post,
    firstLoad: header.loading,
    isUnreachable: Boolean(header.failed) && !isRefused,
    tab,
    kind,
    rows: page?.[rowFields[kind]],
    needsVip: kind === 'views' && !isVip,
    paging,
    onPressTitle,
    refreshReplyList,
    reloadComments: lists.comments.reload,
  };
}
