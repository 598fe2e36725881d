/*
 * Shows the activities as a vertically paged list and connects each row to joining, sharing, the
 * announcer's profile and recruitment. The rows come from the store, while useFeedPaging supplies
 * the loading props that are spread onto the list. The page reports its measured height through
 * onHeight, and the squareHeight it receives sizes the rows; paging stops cleanly on a row only if
 * the two agree.
 */
import { memo, useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { rnShareBridge } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { ActivityCell } from '@/features/activity/shared/ActivityCell';
import type { Activity } from '@/features/activity/state/Activity';
import { getActivityList, joinActivity, nextActivityPage } from '@/features/activity/state/participation';
import { openProfile } from '@/features/profile/shared/openProfile';
import { refreshFeedNotices } from '@/features/square/state/countFeedNotices';
import { PillButton } from '@/ui/controls/PillButton';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { PagedList, type PagedListHandle } from '@/ui/list/PagedList';
import type { PageProps } from './types';
import { useFeedPaging } from './useFeedPaging';

interface ActivityPageProps extends Omit<PageProps, 'shownList'> {
  squareHeight: number;
  onHeight: (height: number) => void;
  onPressRecruit: (activity: Activity) => void;
}

/** The activities that users announce, one to a screen. */
export const ActivityPage = memo(function ActivityPage(props: ActivityPageProps) {
  const { visit, actions, squareHeight, onHeight, onPressRecruit } = props;
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ activity }) => activity.activityList);
  const list = useRef<PagedListHandle>(null);
  const feed = useFeedPaging({
    name: 'activities',
    visit,
    hasRows: !rows.isEmpty(),
    // Without a cursor the first page is requested; otherwise the cursor is turned into a number.
    request: (_state, page) => getActivityList(Number(page ?? 1)),
    cursor: nextActivityPage,
    rows: ({ activity }) => activity.activityList,
    onFirstPage: () => dispatch(refreshFeedNotices()),
    scrollToTop: () => list.current?.scrollToOffset(0),
  });

  const guard = useTapGuard(2000);
  const handleJoinActivity = useEvent((activity: Activity) => dispatch(joinActivity(activity)));
  // Nothing is shared until a channel has been chosen, since the share runs in the chooser's
  // callback.
  const handleShareActivity = useEvent((activity: Activity) =>
    actions.chooseChannel((channel) => shareActivity(activity, channel)),
  );
  // An activity without a user id opens no profile. The user info already at hand is passed along
  // with the id.
  const handleOnPressAvator = useEvent(({ from_user_info: userInfo }: Activity) =>
    guard(() => userInfo?.user_id && openProfile(userInfo.user_id, { userInfo })),
  );
  // The handlers made with useEvent are left out of the dependencies, which relies on their
  // identity staying the same. Plain functions in their place would have to be listed, or rows
  // would keep calling outdated ones.
  const renderRow = useCallback(
    (activity: Activity) => (
      <ActivityCell
        data={activity}
        squareHeight={squareHeight}
        onPressJoin={handleJoinActivity}
        onPressShare={handleShareActivity}
        onPressAvator={handleOnPressAvator}
        onPressRecruit={onPressRecruit}
      />
    ),
    [squareHeight, onPressRecruit],
  );

  // A layout height of 0 is not reported, so that it can't become the height of the rows. Paging
  // is switched off while there are no rows.
  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onHeight(layout.height)}
    >
      <PagedList
        {...feed}
        ref={list}
        rows={rows}
        renderRow={renderRow}
        rowHeight={squareHeight}
        pagingEnabled={!rows.isEmpty()}
        windowSize={5}
        initialNumToRender={2}
        showsVerticalScrollIndicator={false}
      />
      <PillButton
        size="small"
        text="我的活动"
        noRepeatTime={2000}
        onPress={() => push('MyActivity')}
        style={styles.mine}
      />
    </View>
  );
});

/**
 * The bridge takes one JSON string. The activity's id travels as child_type, and a missing id or
 * url is sent as an empty string.
 */
function shareActivity({ _id, customize_url }: Activity, share_channel: string): void {
  const share = { share_source: 'activity_share', share_type: 'picture', share_channel };
  rnShareBridge(JSON.stringify({ ...share, url: customize_url ?? '', child_type: _id ?? '' }));
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  mine: { position: 'absolute', top: scaleSizeW(16), right: scaleSizeW(24) },
});
