/*
 * Shows the topics as a second pager inside the square, with a list for each topic under one
 * common header. The visit from the square is turned into a visit for the chosen topic, which says
 * whether to reload the list or only to fill an empty one. Each list pages by itself through
 * `useFeedPaging`, attaches its handle to the header and, while it is the shown one, puts it in
 * `shownList` for the post actions. Pulls are reported upwards, because a single indicator over
 * the header serves all the lists.
 */
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM_H } from '@/core/utils/sizes';
import {
  geSubjectSubscribeList,
  geSubjectViewedList,
  getSubjectTopPostList,
  topicCursor,
  topicPage,
} from '@/features/square/state/feedRequests';
import { momentListType, type SubjectTab } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { CollapsingHeader, StickyTabBar } from '@/ui/list/collapsing/CollapsingHeader';
import {
  PullIndicator,
  type PullIndicatorHandle,
  type Refresh,
  withoutOwnIndicator,
} from '@/ui/list/collapsing/PullIndicator';
import {
  type HeaderPages,
  useCollapsingHeader,
  useHeaderList,
} from '@/ui/list/collapsing/useCollapsingHeader';
import { useHeaderDrag } from '@/ui/list/collapsing/useHeaderDrag';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import type { PagedTabs } from '@/ui/tabs/types';
import { colors } from '@/ui/theme/theme';
import { PostList, type PostListHandle } from '../shared/PostList';
import { SquareSubjectSubscribeList } from '../shared/SquareSubjectSubscribeList';
import { EmptyFeed } from './EmptyFeed';
import type { PageProps, Visit } from './types';
import { useFeedPaging } from './useFeedPaging';

/**
 * Used for the header's measures and for the tabs alike; if the two differed, the lists would
 * start at the wrong height.
 */
const TOPIC_BAR_HEIGHT = 44;
const MORE_WIDTH = scaleSizeW(130);

/** The tab of topics: a list for each, under one header that slides away. */
export const TopicsPage = memo(function TopicsPage({
  visit,
  showSetTop,
  ...page
}: PageProps & { showSetTop: boolean }) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const topics = useAppSelector(({ square }) => square.get('squareSubjectTabs'));
  const labels = useMemo(() => topics.map(({ name }) => tranlationText(name)).toArray(), [topics]);
  // `during` keeps the visit in which the topic was chosen. While that visit lasts the task is
  // 'fill'. After the tab is left and entered again, `visit` is another object, so the same choice
  // gives 'reload'. The initial null matches no visit, so the first one reloads too.
  const [chosen, setChosen] = useState<{ index: number; during: Visit | null }>({ index: 0, during: null });
  // The list of topics may shrink: with index 4 chosen and three topics left, the page shown is 2.
  const index = Math.min(chosen.index, topics.size - 1);
  // Each visit of the tab loads its topic anew; a change of topic loads only one that is empty.
  const topicVisit = useMemo<Visit | null>(
    () => visit && { task: chosen.during === visit ? 'fill' : 'reload' },
    [visit, chosen],
  );

  const refreshSubjectSubscribeList = useEvent(() => {
    dispatch(geSubjectSubscribeList());
    dispatch(geSubjectViewedList());
  });
  // `topicVisit` is a new object for each visit and each choice, so a change of topic refreshes
  // both lists as well. Nothing is sent while the tab is hidden.
  useEffect(() => {
    if (topicVisit) refreshSubjectSubscribeList();
  }, [topicVisit]);
  // Tab 1 holds the subscribed topics, the other one the viewed ones. The store is read at the
  // time of the change, so the page need not render again when these lists do, and a list that has
  // entries is not asked for.
  const onChangeSubjectSubscribeTab = useEvent(({ i }: { i: number }) => {
    const held = store.getState().subjcet.get(i === 1 ? 'subjectSubscribeList' : 'subjectViewedList');
    if (held.isEmpty()) dispatch(i === 1 ? geSubjectSubscribeList() : geSubjectViewedList());
  });

  const current = topics.get(index)?._id ?? '';
  const header = useCollapsingHeader({
    current,
    initialHeight: scaleSizeW(80),
    tabBarHeight: TOPIC_BAR_HEIGHT,
    keepsPlace: true,
  });
  const drag = useHeaderDrag(header.pages.lists);
  const indicator = useRef<PullIndicatorHandle>(null);
  // Goes through the ref, so a pull sets no state here and does not render the pager again.
  const onRefreshChange = useEvent((refresh: Refresh) => indicator.current?.setRefresh(refresh));
  // Only the chosen topic gets a visit; the others get null and so have no task to load.
  const renderPage = (place: number) => {
    const topic = topics.get(place);
    return topic ? (
      <TopicList
        {...page}
        key={topic._id}
        topic={topic}
        pages={header.pages}
        visit={place === index ? topicVisit : null}
        showSetTop={showSetTop}
        onPull={refreshSubjectSubscribeList}
        onRefreshChange={onRefreshChange}
      />
    ) : null;
  };
  return (
    <View style={styles.page}>
      <PagedTabView
        lazy
        tabs={labels}
        page={index}
        onChangeTab={({ i }) => {
          // The square closes a video only when its own index changes, and a change of topic
          // leaves that index alone, so it has to be done here.
          page.actions.closeVideo();
          // Index and visit are set in one object. Set apart, they could pair a new topic with an
          // old visit and turn a 'fill' into a 'reload'.
          setChosen({ index: i, during: visit });
        }}
        renderPage={renderPage}
        renderTabBar={(bar) => (
          <StickyTabBar header={header} style={styles.white}>
            <SubjectTabBar {...bar} />
          </StickyTabBar>
        )}
      />
      <CollapsingHeader header={header} drag={drag} style={styles.white}>
        <SquareSubjectSubscribeList onChangeTab={onChangeSubjectSubscribeTab} />
      </CollapsingHeader>
      <PullIndicator ref={indicator} lists={header.pages.lists} current={current} color="#242424" />
    </View>
  );
});

function SubjectTabBar(bar: PagedTabs) {
  const toSubjectList = () => onPress(() => push('SubjectList', { onPressFuncType: 1 }));
  return (
    <AnimatedTabBar
      {...bar}
      showIndicator={false}
      tabButton={styles.tab}
      normalTextStyle={styles.label}
      activeTextStyle={styles.label}
      rightComponentW={MORE_WIDTH}
      rightComponent={() => (
        <Pressable accessibilityRole="button" onPress={toSubjectList} style={styles.more}>
          <Text style={styles.moreText}>{tranlationText('更多 >')}</Text>
        </Pressable>
      )}
    />
  );
}

/**
 * `onPull` lets the page refresh the header's lists along with the topic. `onRefreshChange` gets
 * 'pulled' when the shown list starts to refresh and null when that is over.
 */
interface TopicListProps extends PageProps {
  topic: SubjectTab;
  pages: HeaderPages;
  showSetTop: boolean;
  onPull: () => void;
  onRefreshChange: (refresh: Refresh) => void;
}

const TopicList = memo(function TopicList({
  topic,
  pages,
  visit,
  actions,
  shownList,
  showSetTop,
  onPull,
  onRefreshChange,
}: TopicListProps) {
  // Undefined until a page of the topic is held, so the checks on `size` below treat that like an
  // empty list.
  const rows = useAppSelector((state) => topicPage(state, topic)?.momentList);
  const underHeader = useHeaderList(pages, topic._id);
  // Kept as state and not in a ref, because the effect that fills `shownList` has to run again
  // once the handle arrives.
  const [list, setList] = useState<PostListHandle | null>(null);
  // The handle goes to the shared header and to the state above; on unmount both get null.
  const attach = useEvent((handle: PostListHandle | null) => {
    pages.lists.attach(topic._id, handle);
    setList(handle);
  });
  const feed = useFeedPaging({
    name: `topic-${topic._id}`,
    visit,
    hasRows: Boolean(rows?.size),
    // The topic and the cursor are all that this request needs, so the state is left unused.
    request: (_state, from) => getSubjectTopPostList(topic, from),
    cursor: (state) => topicCursor(state, topic),
    scrollToTop: () => list?.scrollToOffset(0),
    isQuiet: true,
  });
  // Hidden topics leave `shownList` alone; otherwise the last one to mount would take it from the
  // topic on screen.
  useEffect(() => {
    if (visit) shownList.current = list;
  }, [visit, shownList, list]);
  // A list that still refreshes after the user has moved to another topic must not keep the shared
  // indicator turning.
  const isPulled = visit !== null && feed.refreshing;
  useEffect(() => {
    if (!isPulled) return;
    onRefreshChange('pulled');
    // As the cleanup, this runs when the refresh ends, when the topic is left and when the list
    // unmounts, so the indicator is released each time.
    return () => onRefreshChange(null);
  }, [isPulled, onRefreshChange]);

  // Kept the same between renders, so that the cells are not handed a new object each time.
  const cellProps = useMemo(() => ({ squareListType: momentListType.subject, showSetTop }), [showSetTop]);
  // The order of the props matters, because later ones win: `withoutOwnIndicator` has to follow
  // `feed`, and the style and `onRefresh` replace the spread ones while still using them.
  return (
    <PostList
      {...feed}
      {...underHeader}
      {...withoutOwnIndicator}
      // A face stands in the middle of what shows, not of the room that the header needs to slide away.
      contentContainerStyle={[
        underHeader.contentContainerStyle,
        !rows?.size && { paddingBottom: pages.height + NAV_BOTTOM_H },
      ]}
      ref={attach}
      rows={rows}
      actions={actions}
      cellProps={cellProps}
      threshold={2}
      onRefresh={() => {
        feed.onRefresh();
        onPull();
      }}
      empty={<EmptyFeed type={momentListType.subject} />}
    />
  );
});

/**
 * `overflow` cuts off the part of the header that has slid out of the page; it would otherwise be
 * drawn over what lies above.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  white: { backgroundColor: colors.card },
  tab: { height: TOPIC_BAR_HEIGHT, marginLeft: scaleSizeW(30) },
  label: { fontSize: setSpText(30), fontWeight: '600', color: colors.strong },
  more: { width: MORE_WIDTH, height: TOPIC_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: setSpText(26), color: colors.secondary },
});
