/*
 * Shows activities as rows of one page height that snap into place, and connects each cell to
 * joining, sharing, the sender's profile and recruitment. Rows come from the store, and
 * useFeedPaging turns visits and scrolling into requests for pages. The page reports its measured
 * height through onHeight, while cells and rows take theirs from squareHeight, so whoever renders
 * it has to bring the two together.
 */
import { memo, useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/actions/navigation';
import { ActivityCell } from '@/activity/shared/ActivityCell';
import type { Activity } from '@/activity/state/Activity';
import { getActivityList, joinActivity, nextActivityPage } from '@/activity/state/participation';
import { PagedList, type PagedListHandle } from '@/components/list/PagedList';
import { PillButton } from '@/components/PillButton';
import { useEvent } from '@/hooks/useEvent';
import { useTapGuard } from '@/hooks/useTapGuard';
import { openProfile } from '@/profile/shared/openProfile';
import { countFeedNoticesSilently } from '@/square/state/countFeedNotices';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { rnShareBridge } from '@/support/common/rnToNativeUtils';
import { scaleSizeW } from '@/utils/screen';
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
    visit,
    hasRows: !rows.isEmpty(),
    // Without a cursor page 1 is asked for; a cursor of "3" becomes the number 3.
    request: (_state, page) => getActivityList(Number(page ?? 1)),
    cursor: nextActivityPage,
    onFirstPage: () => dispatch(countFeedNoticesSilently()),
    // The ref is read when the call is made, as the list isn't mounted yet during the first
    // render.
    scrollToTop: () => list.current?.scrollToOffset(0),
  });

  // One guard serves the avatars of all rows, so taps on two different cells share the same
  // interval of 2000 ms.
  const guard = useTapGuard(2000);
  const handleJoinActivity = useEvent((activity: Activity) => dispatch(joinActivity(activity)));
  const handleShareActivity = useEvent((activity: Activity) =>
    actions.chooseChannel((channel) => shareActivity(activity, channel)),
  );
  // An activity without its sender's info or id opens nothing. Otherwise the profile also gets the
  // user info that the activity carries.
  const handleOnPressAvator = useEvent(({ from_user_info: userInfo }: Activity) =>
    guard(() => userInfo?.user_id && openProfile(userInfo.user_id, { userInfo })),
  );
  // The three handlers from useEvent are left out of the dependencies: this relies on them keeping
  // their identity while running the latest code. A plain function in their place would go stale
  // here. A new squareHeight has to rebuild the rows, so it is listed.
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

  // A layout of height 0 isn't reported, since rows sized by it would vanish. Snapping is switched
  // off while there are no rows, and the button lies over the list because it comes after it and
  // is positioned absolutely.
  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onHeight(layout.height)}
    >
      <PagedList
        {...feed}
        ref={list}
        testID="square-activities"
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
 * The bridge takes a single JSON string. A missing picture address or id is sent as an empty
 * string, because JSON.stringify would leave out a property that is undefined.
 */
function shareActivity({ _id, customize_url }: Activity, share_channel: string): void {
  const share = { share_source: 'activity_share', share_type: 'picture', share_channel };
  rnShareBridge(JSON.stringify({ ...share, url: customize_url ?? '', child_type: _id ?? '' }));
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  mine: { position: 'absolute', top: scaleSizeW(16), right: scaleSizeW(24) },
});
