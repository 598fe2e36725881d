/*
 * Builds one memoised object of tap handlers that read the current props at the moment of the tap.
 * A tap typically passes the tourist gate, then a clock that drops quick repeats, and then reaches
 * the screen's callback or a navigation. Callbacks are optional, so a tap whose callback is absent
 * does nothing on the screen's side.
 */
import { useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { adjustReport, shushuReport } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { openProfile } from '@/features/profile/shared/openProfile';
import { isPinned, isVideoPost, listOf, posterOf } from '@/features/square/state/postKinds';
import type { Mention } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { idOfAtUser } from '../text/useAtUsersString';
import { openSubject } from '../topics/openSubject';
import { copyPostText } from './copyPostText';
import type { PostCellProps } from './types';

interface TapOptions {
  /** Milliseconds in which a second tap of the same kind is dropped. */
  span?: number;
  /** The video cell's way: it reports for every post, and a follow before it looks for a tourist. */
  reportsFollowFirst?: boolean;
}

const LIKE_TOKEN = 'wz3pt7';

export type PostTaps = ReturnType<typeof usePostTaps>;

/** The taps of a post's cell, with their tourist gates, clocks and reports. The object never changes. */
export function usePostTaps(
  props: PostCellProps,
  { span = 2000, reportsFollowFirst = false }: TapOptions = {},
) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const root = useRef<View>(null);
  // Handlers must read props through this getter. Capturing `props` directly in the memo below
  // would freeze them at the first render's post.
  const latest = useEvent(() => props);
  // Separate clocks let a like and a gift follow each other at once. Opening the cell, its
  // messages and removing a favourite share this one, so a tap on one holds back the others.
  const cellClock = useTapGuard(span);
  const likeClock = useTapGuard(span);
  const giftClock = useTapGuard(span);
  const editClock = useTapGuard(span);
  const sendClock = useTapGuard(span);
  const navigationClock = useTapGuard(1000);

  return useMemo(() => {
    const post = () => latest().moment;
    const handle = () => ({ item: post(), index: latest().index });
    const report = (event: string, details?: object) => {
      // By default only video posts are reported; `reportsFollowFirst` lifts that limit.
      if (!reportsFollowFirst && !isVideoPost(post())) return;
      shushuReport(event, { post_id: post()._id, app_square: '广场', ...details });
    };
    const reportFollow = () => report(analyticsEvents.EVENT_VIDEO_CLICK_FOLLOW);
    const like = () => {
      const { onPressPraise } = latest();
      // Leaves before the report as well, so a screen without the callback records no like.
      if (!onPressPraise) return;
      onPressPraise(handle());
      adjustReport(LIKE_TOKEN, { code: LIKE_TOKEN });
    };
    // Shares the navigation clock with topics, links and mentions, so two quick taps on different
    // targets open one page. A missing id does nothing and leaves the clock alone.
    const openUser = (userId: string | undefined, userInfo?: object) => {
      if (userId) navigationClock(() => openProfile(userId, userInfo && { userInfo }));
    };

    return {
      root,
      pressCell: () => cellClock(() => latest().onPressCell?.(handle())),
      // The gate stands outside the clock, so a tap stopped there doesn't use up the time span.
      pressMessage: () =>
        withAccount(() => cellClock(() => latest().onPressMessage?.({ ...handle(), needReply: true }))),
      pressPraise() {
        withAccount(() => likeClock(like));
        report(analyticsEvents.EVENT_VIDEO_LIKE_COUNT, { desc: post().is_liked ? '取消点赞' : '点赞' });
      },
      pressGift: () => withAccount(() => giftClock(() => latest().onPressGift?.(handle()))),
      pressEdit: () => editClock(() => latest().onPressEdit?.(handle())),
      pressSend: () => sendClock(() => latest().onPressSend?.(handle())),
      pressFollow() {
        if (reportsFollowFirst) reportFollow();
        withAccount(() => {
          if (!reportsFollowFirst) reportFollow();
          latest().onPressConcernButton?.(handle());
        });
      },
      pressMore() {
        const { onPressMore, showSetTop = true, ignoreDisable } = latest();
        // The last argument is true only when all three conditions hold; a pinned post in a list
        // with `showSetTop={false}` gives false.
        withAccount(() =>
          onPressMore?.(handle(), root.current, isPinned(post()) && showSetTop && !ignoreDisable),
        );
      },
      pressRemoveFavorite: () => withAccount(() => cellClock(() => latest().onPressRemoveFavorite?.(post()))),
      pressPlay: () => latest().playMusic?.(post()),
      openPoster() {
        const poster = posterOf(post());
        // Checked at the tap, so an anonymous author's profile stays closed even if the name or
        // avatar is pressed.
        if (!post().anonymous) openUser(poster?.user_id, poster);
      },
      openAtUsers() {
        const users = listOf(post().at_users).map(
          (user) => user && { ...user, id: idOfAtUser(user) ?? null },
        );
        // One mention leads straight to that user's profile, unless the post is anonymous; any
        // other number opens the list page.
        if (users.length !== 1) navigationClock(() => push('MomentRemind', { users }));
        else if (users[0] && !post().anonymous) openUser(users[0].id ?? undefined, users[0]);
      },
      openMention: ({ user_id }: Mention) => openUser(user_id),
      openSubject(name: string) {
        if (latest().pageSubject?.name !== name) navigationClock(() => openSubject(name));
      },
      openUrl: (address: string) =>
        navigationClock(() =>
          push('SquareHtml', { url: /^www\./i.test(address) ? `https://${address}` : address }),
        ),
      copyText: () => void dispatch(copyPostText(post())),
    };
  }, [
    latest,
    dispatch,
    withAccount,
    reportsFollowFirst,
    cellClock,
    likeClock,
    giftClock,
    editClock,
    sendClock,
    navigationClock,
  ]);
}
