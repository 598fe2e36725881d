/*
 * Slides a card with the applicants of one activity over its screen and back out. The layer holds
 * its own copy of the activity's id, so the list stays mounted while it slides away after
 * `visible` turns false. `Applicants` pages the rows through the store and has them cleared when
 * it unmounts, which happens once the slide has ended.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { updateNotifyRecruitVisible } from '@/features/square/state/squareActions';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { colors, textStyles } from '@/ui/theme/theme';
import type { RecruitUserModel } from '../state/Activity';
import { getApplicants, nextApplicantPage } from '../state/participation';
import { RecruitCard } from './RecruitCard';
import { RecruitUserCell } from './RecruitUserCell';

interface RecruitUserListModalProps {
  visible?: boolean;
  /**
   * May be cleared together with `visible`, because the layer goes on with the id it copied.
   */
  activityId?: string | null;
  /**
   * Both buttons and the back key end here; the layer leaves only when the owner then sets
   * `visible` to false.
   */
  cancelFunc: () => void;
}

/**
 * Who has offered help with an activity. A layer, not a window: the profiles that it opens must come over it.
 * Draw it last in its screen.
 */
export function RecruitUserListModal({ visible = false, activityId, cancelFunc }: RecruitUserListModalProps) {
  // 1 is a full window height below its place, 0 is in place.
  const [slide] = useState(() => new Animated.Value(1));
  /** It stays until the layer has slid out. */
  const [listedId, setListedId] = useState<string | null>(null);
  // Set during render, so that React renders again with the new id before anything is shown. The
  // comparison with `listedId` ends the repetition: on the second pass the ids are equal.
  if (visible && activityId && activityId !== listedId) setListedId(activityId);

  // Runs again when `listedId` is set, as the layer is drawn only from then on.
  useEffect(() => {
    if (!listedId) return;
    const motion = {
      toValue: visible ? 0 : 1,
      duration: 200,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    };
    // `finished` is false when a new motion on the same value cuts this one short. Reopening
    // halfway through the slide out therefore does not drop the list.
    Animated.timing(slide, motion).start(({ finished }) => finished && !visible && setListedId(null));
  }, [slide, visible, listedId]);
  // Returns true only while visible; a press during the slide out does not call `cancelFunc`
  // again.
  useBackKey(() => {
    if (visible) cancelFunc();
    return visible;
  });

  // Stands below all hooks, which have to run in the same order on each render.
  if (!listedId) return null;
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [0, WINDOW_HEIGHT] });
  return (
    <Animated.View style={[styles.layer, { transform: [{ translateY }] }]}>
      <RecruitCard title="申请列表" onCancel={cancelFunc} onConfirm={cancelFunc} style={styles.card}>
        <Applicants key={listedId} activityId={listedId} />
      </RecruitCard>
    </Animated.View>
  );
}

/**
 * Kept outside the component, like `idOf`, so that both stay the same functions from render to
 * render.
 */
const renderRow = (user: RecruitUserModel) => <RecruitUserCell user={user} />;
const idOf = ({ user_id }: RecruitUserModel) => user_id;

/**
 * Keyed by the activity's id in the layer, so another activity mounts a new list that starts at
 * page 1.
 */
function Applicants({ activityId }: { activityId: string }) {
  const dispatch = useAppDispatch();
  const userList = useAppSelector(({ activity }) => activity.recruitUserList);
  const paging = usePaging({
    first: () => getApplicants(activityId, 1),
    next: (state) => {
      // Null when there is no page left to ask for.
      const page = nextApplicantPage(state);
      return page === null ? null : getApplicants(activityId, page);
    },
  });
  // The cleanup empties the applicants in the store. It waits for the unmount, since clearing them
  // at the press would blank the card while it is still sliding.
  useMount(() => () => void dispatch(updateNotifyRecruitVisible({ visible: false })));
  return (
    <PagedList
      rows={userList}
      renderRow={renderRow}
      idOf={idOf}
      paging={paging}
      footer={paging.loadingMore ? undefined : null}
      empty={<Text style={styles.empty}>{tranlationText('当前报名招募的人')}</Text>}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0000003f',
  },
  card: { height: scaleSizeW(868), borderRadius: scaleSizeW(26) },
  list: { width: scaleSizeW(570), marginVertical: scaleSizeW(16) },
  empty: { ...textStyles.body, marginTop: scaleSizeW(260), textAlign: 'center', color: colors.quiet },
});
