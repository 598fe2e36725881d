/*
 * Shows the square as a pager with one page for each entry that `useCurrentPage` gives, and lays
 * the publish button, the way to the top and the dialogs over it. That hook owns the pages, the
 * index and the visit, and tab changes and the button to the top go back to it through `goToPage`.
 * Only the page at the index receives the visit, which is how a page knows that it is shown. Feed
 * and topic pages get `shownList` to put their list in, and the post actions shared by all pages
 * read it from there.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H, NAV_PADDING, NAV_PAGEY, SQUARE_HEIGHT } from '@/core/utils/sizes';
import type { Activity } from '@/features/activity/state/Activity';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import { countView } from '@/features/square/state/postRequests';
import { momentListType } from '@/features/square/state/records';
import { getEnteredHistorys } from '@/features/voiceRoom/state/voiceRoomActions';
import { updateGroupInfo } from '@/socialData/state/groupActions';
import { hasAccount } from '@/socialData/state/selectors';
import { testIds } from '@/ui/controls/testIds';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { ToTopButton } from '@/ui/list/ToTopButton';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { colors } from '@/ui/theme/theme';
import { PostDialogs } from '../shared/actions/PostDialogs';
import { type PostListHandle, usePostActions } from '../shared/actions/usePostActions';
import { ActivityPage } from './ActivityPage';
import { FeedPage } from './FeedPage';
import { PublishButton } from './PublishButton';
import { RecruitDialogs, type RecruitDialogsHandle } from './RecruitDialogs';
import { SquareTabBar } from './SquareTabBar';
import { TopicsPage } from './TopicsPage';
import { useCurrentPage } from './useCurrentPage';

declare global {
  // Both values may come as text: '3' opens the same page as 3, and 'true' forces the switch like
  // true.
  interface RouteParams {
    /** An open square goes to `initialPage` only when that is the activities, or with `forcedSwitch`. */
    Square: { initialPage?: number | string; forcedSwitch?: boolean | string } | undefined;
  }
}

/** The public feed: a page for each of the server's tabs, then the activities. */
export default function Square(props: ScreenProps<'Square'>) {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const { pages, index, visit, isTourist, goToPage } = useCurrentPage(props);
  const current = pages[index];
  const labels = useMemo(() => pages.map(({ title }) => tranlationText(title)), [pages]);
  // Starts from a computed size until the activities page reports its own through `onHeight`; the
  // publish button works with the same value.
  const [squareHeight, setSquareHeight] = useState(SQUARE_HEIGHT);

  const shownList = useRef<PostListHandle>(null);
  const actions = usePostActions({
    screenName: 'Square',
    // Read at the time of the call. The list changes with the page, and a value taken during the
    // first render would stay null.
    list: () => shownList.current,
    // Only the topics have an offset, since their lists lie under a header; on other pages it is
    // 0.
    frameOffset: () =>
      current?.tab?.type === momentListType.subject ? NAV_PADDING + scaleSizeW(460) - NAV_PAGEY : 0,
    onVideoPlay: (post) => dispatch(countView(post, () => {})),
  });
  // The function is returned as the cleanup and not called, so the video closes when the index
  // changes or the square unmounts, but not on the first render.
  useEffect(() => actions.closeVideo, [actions, index]);

  const isMember = useAppSelector(hasAccount);
  // Runs at the opening for a member, and again when a tourist signs in while the square is open.
  // Without an account neither request is sent.
  useEffect(() => {
    if (!isMember) return;
    dispatch(getEnteredHistorys());
    dispatch(updateGroupInfo());
  }, [isMember]);

  const recruitDialogs = useRef<RecruitDialogsHandle>(null);
  // The dialogs are mounted only while the activities are among the pages, so the ref may be null.
  const handleOnPressRecruit = useEvent((activity: Activity) => recruitDialogs.current?.open(activity));

  const renderPage = (place: number) => {
    // The activities are the page whose `tab` is null. A place that has no page any more gives
    // undefined and takes the same branch instead of throwing.
    const { key, tab } = pages[place] ?? {};
    const page = { visit: place === index ? visit : null, actions };
    if (!tab) {
      return (
        <ActivityPage
          {...page}
          squareHeight={squareHeight}
          onHeight={setSquareHeight}
          onPressRecruit={handleOnPressRecruit}
        />
      );
    }
    // The key ties a page to its tab. When the tabs change and another one moves to this place, it
    // mounts anew and does not take over the state of the former one.
    return tab.type === momentListType.subject ? (
      <TopicsPage key={key} {...page} shownList={shownList} showSetTop={tab.showSetTop} />
    ) : (
      <FeedPage key={key} {...page} shownList={shownList} tab={tab} />
    );
  };
  // Only a square that lies in a stack has something to go back to; elsewhere the bar gets no
  // handler and so draws no back button.
  const onBack = props.navigation.getState()?.type === 'stack' ? closeSelf : undefined;

  // A tourist gets a locked pager. The check for `null` on the last page is strict, so an empty
  // list of pages, which gives undefined, does not mount the recruit dialogs.
  return (
    <View style={styles.screen}>
      <ThemeBackground name="square_bg" ground={colors.card} />
      <PagedTabView
        lazy
        tabs={labels}
        page={index}
        locked={isTourist}
        onChangeTab={({ i }) => goToPage(i)}
        renderPage={renderPage}
        renderTabBar={(bar) => <SquareTabBar {...bar} isTourist={isTourist} onBack={onBack} />}
        style={{ marginTop: NAV_PADDING }}
      />
      <PublishButton page={current} squareHeight={squareHeight} />
      {current?.tab ? (
        <ToTopButton
          testID={testIds.ID_BUTTON_SQUARE_LIST_SCROLL_TOP}
          onPress={() => goToPage(index, 'toTop')}
          style={styles.toTop}
        />
      ) : null}
      {pages.at(-1)?.tab === null ? <RecruitDialogs ref={recruitDialogs} /> : null}
      <PostDialogs actions={actions} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.card },
  toTop: { bottom: scaleSizeW(120) + NAV_BOTTOM_H + NAV_BOTTOM },
});
