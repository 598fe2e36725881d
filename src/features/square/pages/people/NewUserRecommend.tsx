/*
 * Lets a new user tick recommended people and follow all the ticked ones with one button. The
 * ticks live in the store: a tap on a row dispatches a change of its selected flag, the list draws
 * from recommendUserList, and confirm reads the flags from that same list. The page closes the
 * other ways out when it mounts, so confirm has to leave it in every case, even with nobody
 * ticked.
 */
import { useCallback } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { resetTab } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { coverLastTap } from '@/core/utils/taps';
import { updateNewUserRecommendSelectStatus } from '@/features/square/state/followListActions';
import type { Fans } from '@/features/square/state/records';
import { PillButton } from '@/ui/controls/PillButton';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { PAGE_SIZE } from '@/ui/list/skipPages';
import { type PageSource, usePaging } from '@/ui/list/usePaging';
import { colors, shadows, textStyles } from '@/ui/theme/theme';
import { RecommendUserCell } from './RecommendUserCell';

declare global {
  interface RouteParams {
    NewUserRecommend: undefined;
  }
}

/**
 * Builds a request only while the store holds nobody. Once people are there it gives null, so they
 * and their ticks aren't asked for again.
 */
const first: PageSource['first'] = ({ newUserRecommend }) =>
  newUserRecommend.recommendUserList.isEmpty()
    ? {
        api: apiPaths.API_FEED_USERLIST_RECOMMENDS,
        method: 'GET',
        body: { limit: PAGE_SIZE },
        success: actionType.UPDATE_NEW_USER_RECOMMEND_LIST,
      }
    : null;

/** People for a new user to follow in one go. Its button is the only way out. */
export default function NewUserRecommend({ navigation }: ScreenProps<'NewUserRecommend'>) {
  const dispatch = useAppDispatch();
  const people = useAppSelector((state) => state.newUserRecommend.recommendUserList);
  const paging = usePaging({ first });
  // The handler claims the back key and does nothing with it. The swipe is a separate way out, so
  // it is switched off on its own in the next line.
  useBackKey(() => true);
  useMount(() => navigation.setOptions({ gestureEnabled: false }));

  const toggle = useEvent((row: { index: number }) => dispatch(updateNewUserRecommendSelectStatus(row)));
  // The empty dependency list keeps one renderRow for the page's whole life. That works because
  // toggle comes from useEvent; a plain closure here would stay the one from the first render.
  const renderRow = useCallback(
    (item: Fans, index: number) => <RecommendUserCell data={{ item, index }} onPress={toggle} />,
    [],
  );
  // Sends one request per ticked person and waits for none of them before it leaves. With 甲 and 丙
  // ticked out of three, two requests go out; with nobody ticked, none does and the tabs still
  // open.
  const confirm = () => {
    for (const { id, selected } of people) {
      if (selected)
        dispatch(
          callApi({ api: apiPaths.API_MOMENT_ADD_FOLLOWER, body: { user_id: id }, success: () => {} }),
        );
    }
    navigation.dispatch(resetTab(0));
    // Covers the point last touched, which by now lies over the tabs and no longer over the
    // button.
    coverLastTap();
  };

  return (
    <View style={styles.page}>
      <PagedList
        rows={people}
        renderRow={renderRow}
        paging={paging}
        canPull={false}
        footer={null}
        header={
          <View style={[styles.head, { height: HEAD + NAV_PADDING }]}>
            <Image
              source={require('@assets/img/feedpages/welcome.jpg')}
              style={[styles.picture, { height: HEAD + NAV_PADDING }]}
            />
            <Text style={styles.title}>{tranlationText('关注你感兴趣的人')}</Text>
          </View>
        }
      />
      <View style={styles.bar}>
        <PillButton text="确定" noRepeatTime={2000} onPress={confirm} />
      </View>
    </View>
  );
}

/**
 * The picture is taken out of the layout, so it repeats the head's height, HEAD plus NAV_PADDING,
 * to fill it. Change both places together.
 */
const HEAD = scaleSizeW(280);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  head: { justifyContent: 'flex-end', marginBottom: scaleSizeW(12) },
  picture: { position: 'absolute', width: WINDOW_WIDTH },
  title: { ...textStyles.headline, margin: scaleSizeW(40), color: colors.onMain },
  bar: {
    padding: scaleSizeW(30),
    paddingBottom: scaleSizeW(30) + BOTTOM_PADDING,
    backgroundColor: colors.card,
    ...shadows.floating,
  },
});
