/*
 * Shows two tabs of topic tiles, one for viewed and one for followed topics, both read from the
 * store. The title bar and the viewed page work together through `clearingViewedList` in the
 * store: the bar switches it, and while it is set the tiles get a handler to remove them. A
 * removal goes to the server first and reaches the store on success, after which the page redraws.
 * Followed topics can't be removed here; their row ends in a tile that leads to a full list.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { Subject } from '@/features/square/state/records';
import { removeSubjectViewed, updateClearingViewedStatus } from '@/features/square/state/subjectActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import type { PagedTabs } from '@/ui/tabs/types';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { textStyles } from '@/ui/theme/theme';
import { openSubject } from './topics/openSubject';
import { SquareSubjectTab } from './topics/SquareSubjectTab';
import { MoreSubjectsTile, SubjectTile } from './topics/SubjectTile';

/**
 * Adds this path and its body to the global interface by declaration merging. The id may be null
 * because a topic's `_id` may.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_SUBJECT_VIEWED_REMOVE]: { body: { subject_id: string | null } };
  }
}

/**
 * Limits what is drawn, not what is stored. With 12 viewed topics, removing one leaves 11 and the
 * row still shows ten, as the next one moves up.
 */
const MOST_TILES = 10;
/**
 * Must match the position of the viewed topics in `tabs`, since both the page and the control in
 * the title bar are chosen by it.
 */
const VIEWED_PAGE = 0;

/** The topics that the user has viewed and follows, above the square's topic tab. The square loads both lists. */
export const SquareSubjectSubscribeList = memo(function SquareSubjectSubscribeList({
  onChangeTab,
}: {
  onChangeTab?: (change: { i: number }) => void;
}) {
  return (
    <View style={styles.block}>
      <PagedTabView
        locked
        tabs={[tranlationText('我看过的'), tranlationText('我关注的')]}
        renderTabBar={(bar) => <Titles {...bar} />}
        renderPage={(page) => (page === VIEWED_PAGE ? <Viewed /> : <Subscribed />)}
        onChangeTab={onChangeTab}
      />
    </View>
  );
});

function Titles(bar: PagedTabs) {
  const dispatch = useAppDispatch();
  const hasViewed = useAppSelector(({ subjcet }) => !subjcet.get('subjectViewedList').isEmpty());
  const isClearing = useAppSelector(({ subjcet }) => subjcet.get('clearingViewedList'));
  // While clearing, the control is a word that cancels; otherwise it is an icon, which needs a
  // label of its own to be read out.
  const control = isClearing
    ? { rightText: tranlationText('取消') }
    : { rightIcon: iconGlyphs.clearAll, rightLabel: tranlationText('清理看过的话题') };
  // On the followed tab, or with nothing viewed, the condition is false and spreading it adds no
  // props, so the bar gets neither text nor icon for its right side.
  return (
    <SquareSubjectTab
      {...bar}
      {...(bar.activeTab === VIEWED_PAGE && hasViewed && control)}
      onPressRight={() => dispatch(updateClearingViewedStatus({ cleaing: !isClearing }))}
    />
  );
}

function Viewed() {
  const dispatch = useAppDispatch();
  const viewed = useAppSelector(({ subjcet }) => subjcet.get('subjectViewedList'));
  const isClearing = useAppSelector(({ subjcet }) => subjcet.get('clearingViewedList'));
  const remove = useEvent(({ _id }: Subject) =>
    dispatch(
      callApi({
        api: apiPaths.API_SUBJECT_VIEWED_REMOVE,
        body: { subject_id: _id },
        // The tile goes only now, so a failed request leaves it in place to be tried again.
        success: () => dispatch(removeSubjectViewed({ id: _id ?? '' })),
      }),
    ),
  );
  // Also while they load, and when they can't be loaded.
  if (viewed.isEmpty()) return <Text style={styles.note}>{tranlationText('看过的话题会显示在这里')}</Text>;
  return (
    <Row>
      {viewed.take(MOST_TILES).map((subject) => (
        <SubjectTile
          key={subject._id}
          subject={subject}
          onPress={openSubject}
          onRemove={isClearing ? remove : undefined}
        />
      ))}
    </Row>
  );
}

function Subscribed() {
  const subscribed = useAppSelector(({ subjcet }) => subjcet.get('subjectSubscribeList'));
  // A user who follows nothing is sent to the list of topics rather than to an empty list of
  // followed ones. Mode 1 is the one in which `useTopicPicker` opens a topic's posts instead of
  // storing the topic for the composer.
  const openMore = () =>
    push(subscribed.isEmpty() ? 'SubjectList' : 'SubjectSubscribeList', { onPressFuncType: 1 });
  return (
    <Row>
      {subscribed.take(MOST_TILES).map((subject) => (
        <SubjectTile key={subject._id} subject={subject} onPress={openSubject} />
      ))}
      <MoreSubjectsTile onPress={openMore} />
    </Row>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
    {children}
  </ScrollView>
);

/**
 * The height is rounded down to a whole number. The row is `scaleSizeW(50)` narrower than the
 * window and centred, which leaves half of that on either side.
 */
const styles = StyleSheet.create({
  block: { width: WINDOW_WIDTH, height: Math.floor(scaleSizeW(260)) },
  note: { ...textStyles.note, marginTop: scaleSizeW(60), textAlign: 'center' },
  row: { width: WINDOW_WIDTH - scaleSizeW(50), alignSelf: 'center' },
});
