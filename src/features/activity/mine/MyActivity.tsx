/*
 * Shows two tabs of activity cards, those joined and those created, each as a paged list fed from
 * the store. A tab's `name` selects its store fields, while its `get_type` goes into the request
 * to the server. A list loads when its tab is selected, not before. Presses on the cards come back
 * through one shared set of callbacks, which dispatch store actions, open another page or show the
 * recruit modal.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { listEnd, NAV_HEIGHT, NAV_PADDING } from '@/core/utils/sizes';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { EmptyView } from '@/ui/list/EmptyView';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { TabButton } from '@/ui/tabs/TabButton';
import { colors } from '@/ui/theme/theme';
import { RecruitUserListModal } from '../shared/RecruitUserListModal';
import type { Activity } from '../state/Activity';
import { deleteActivity, getMyActivities, getTemplates, toggleInRoom } from '../state/ownActivities';
import { pageAfter, toggleParticipation } from '../state/participation';
import { ActivityShortCell, type ShortCellCallbacks } from './ActivityShortCell';

declare global {
  interface RouteParams {
    MyActivity: object | undefined;
  }
}

/**
 * Each name is also the prefix of store keys such as `myActivityList`, `myActivityPage` and
 * `myActivityPages`, so it can't be renamed here alone. `as const` keeps the names literal, which
 * lets the lookups be typed.
 */
const tabs = [
  { title: '我的参与', name: 'myParticipate', get_type: 2 },
  { title: '我的创建', name: 'myActivity', get_type: 3 },
] as const;

/** The activities that the user has joined, and those created. */
export default function MyActivity() {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  const guard = useTapGuard();
  const [selectedIndex, setSelectedIndex] = useState(0);
  // The id doubles as the modal's visibility: null means closed.
  const [recruitingId, setRecruitingId] = useState<string | null>(null);
  // Kept in state so that the object is built once. `renderRow` depends on it, and a new object on
  // each render would hand the list a new row renderer each time.
  const [callbacks] = useState<ShortCellCallbacks>(() => ({
    onPressJoin: (activity) => dispatch(toggleParticipation(activity)),
    onPressDelete: (activity) => dispatch(deleteActivity(activity)),
    onPressUpdateInRoom: (activity) => dispatch(toggleInRoom(activity)),
    onPressEdit: (activity) => push('PushActivity', activity),
    // Without a `user_id` there is no profile to open, so the press does nothing.
    onPressAvator: ({ user_id }) => user_id && guard(() => openProfile(user_id)),
    onPressRecruit: ({ _id }) => setRecruitingId(_id),
  }));
  useMount(() => void dispatch(getTemplates()));

  const titles = tabs.map(({ title }) => tranlationText(title));
  return (
    <View style={styles.page}>
      <PagedTabView
        tabs={titles}
        onChangeTab={({ i }) => setSelectedIndex(i)}
        renderTabBar={(bar) => (
          <TabButton
            {...bar}
            tabsArray={titles}
            selectedIndex={selectedIndex}
            onPressLeft={() => onPress(close)}
            container={{ height: NAV_HEIGHT, paddingTop: NAV_PADDING }}
          />
        )}
        renderPage={(index) => (
          <ActivityList
            tab={tabs[index] ?? tabs[0]}
            isSelected={index === selectedIndex}
            callbacks={callbacks}
          />
        )}
      />
      <RecruitUserListModal
        visible={recruitingId !== null}
        activityId={recruitingId}
        cancelFunc={() => setRecruitingId(null)}
      />
    </View>
  );
}

interface ActivityListProps {
  tab: (typeof tabs)[number];
  isSelected: boolean;
  callbacks: ShortCellCallbacks;
}

function ActivityList({ tab: { name, get_type }, isSelected, callbacks }: ActivityListProps) {
  const rows = useAppSelector(({ activity }) => activity[`${name}List`]);
  const paging = usePaging({
    auto: false,
    rows: ({ activity }) => activity[`${name}List`],
    first: () => getMyActivities(get_type, 1),
    // When `pageAfter` finds no further page, null is returned in place of a request.
    next({ activity }) {
      const page = pageAfter(activity[`${name}Page`], activity[`${name}Pages`]);
      return page === null ? null : getMyActivities(get_type, page);
    },
  });
  // What an earlier visit has left lacks the activities published since.
  const loadIfDue = useEvent(() => {
    // Nothing starts while a load is running. Coming back to a loaded tab that has rows asks for
    // nothing, while an empty one is asked for again.
    if (!paging.busy && (!paging.loaded || rows.isEmpty())) paging.refresh();
  });
  // Runs at mount for the tab that is selected first, and later at each change of selection. As
  // rows are not a dependency, an empty answer does not set off another request by itself.
  useEffect(() => {
    if (isSelected) loadIfDue();
  }, [isSelected]);
  const renderRow = useCallback(
    (row: Activity) => <ActivityShortCell data={row} {...callbacks} />,
    [callbacks],
  );
  return (
    <PagedList
      testID={name}
      rows={rows}
      renderRow={renderRow}
      paging={paging}
      initialNumToRender={5}
      loadingFace={null}
      footer={<LoadMoreFooter isNoMore={paging.ended} titleColor="#FFFFFF" />}
      empty={<EmptyView nullText={tranlationText('还没有参加活动，马上报名一起参加活动吧')} />}
      contentContainerStyle={listEnd}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.card } });
