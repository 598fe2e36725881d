/*
 * Offers recommended people to follow, with one button that follows the selected ones and moves
 * on. The store holds the people together with their selected flags: a tap on a row changes the
 * flag through the row's index, and confirm reads the flags back. Back key and swipe are both
 * blocked, so confirm is what leads to the tabs.
 */
import { useCallback } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { callApi } from '@/actions/callApi';
import { resetTab } from '@/actions/navigation';
import type { ScreenProps } from '@/actions/routes';
import { PagedList } from '@/components/list/PagedList';
import { PillButton } from '@/components/PillButton';
import { colors, shadows, textStyles } from '@/components/theme';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useBackKey } from '@/hooks/useBackKey';
import { useEvent } from '@/hooks/useEvent';
import { useMount } from '@/hooks/useMount';
import { type PageSource, usePaging } from '@/hooks/usePaging';
import { updateNewUserRecommendSelectStatus } from '@/square/state/followListActions';
import type { Fans } from '@/square/state/records';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING, WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { PAGE_SIZE } from '../skipPages';
import { RecommendUserCell } from './RecommendUserCell';

declare global {
  interface RouteParams {
    NewUserRecommend: undefined;
  }
}

/**
 * Null asks for nothing: people already in the store are shown again with their selection, which a
 * new answer could replace. Just one page of PAGE_SIZE people is requested, as the source given to
 * usePaging has no further pages.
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
  // True marks the press as handled, so Android doesn't go back. The option set on the next line
  // does the same for the swipe.
  useBackKey(() => true);
  useMount(() => navigation.setOptions({ gestureEnabled: false }));

  // The row is identified by its index, so the rows have to be shown in the order of the store's
  // list, without filtering or sorting.
  const toggle = useEvent((row: { index: number }) => dispatch(updateNewUserRecommendSelectStatus(row)));
  // The empty dependency list relies on toggle keeping its identity.
  const renderRow = useCallback(
    (item: Fans, index: number) => <RecommendUserCell data={{ item, index }} onPress={toggle} />,
    [],
  );
  // Each selected person gets a request of their own: three selected make three requests, none
  // selected makes none. They aren't awaited, so the tabs appear at once whatever the answers are.
  const confirm = () => {
    for (const { id, selected } of people) {
      if (selected)
        dispatch(
          callApi({ api: apiPaths.API_MOMENT_ADD_FOLLOWER, body: { user_id: id }, success: () => {} }),
        );
    }
    navigation.dispatch(resetTab(0));
  };

  // The picture is positioned absolutely and as high as the head, so it takes no room and the
  // title, pushed to the bottom, lies over it. A change of the head's height has to be made to
  // both.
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
 * Stands below the component that uses it, which works because it is read during rendering, after
 * the module has run. Using it at the top level further up would throw.
 */
const HEAD = scaleSizeW(280);

/**
 * BOTTOM_PADDING is added to the bar's own padding, so the button keeps its distance of 30 units
 * above that extra room.
 */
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
