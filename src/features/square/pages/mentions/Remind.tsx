/*
 * Shows the user's friends as rows to choose from, with those already chosen in a strip above.
 * Both lists live in `squareRemind` in the store: loading starts on mount, a tap on a row
 * dispatches the change, and `ChosenStrip` reads the result by itself. This screen hands nothing
 * back and clears nothing when it closes.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { updateRemindSelectedStatus } from '@/features/square/state/squareRemindActions';
import { useMount } from '@/ui/hooks/useMount';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { EmptyView } from '@/ui/list/EmptyView';
import { PagedList } from '@/ui/list/PagedList';
import { Page } from '@/ui/page/Page';
import { colors, textStyles } from '@/ui/theme/theme';
import { Hairline } from '../frame';
import { SearchButton } from '../SearchBar';
import { AT_USER_ROW_HEIGHT } from './AtUsersListCell';
import { ChosenStrip } from './ChosenStrip';
import { loadFriendsToMention } from './loadFriendsToMention';
import { useFriendRow } from './useFriendRow';

declare global {
  interface RouteParams {
    Remind: undefined;
  }
}

/** Chooses the friends whom a post mentions. The choice stays in the store, for the screen that opened this one. */
export default function Remind() {
  const dispatch = useAppDispatch();
  // Friends that are still in the store are drawn at once, while the loading starts again.
  const friends = useAppSelector((state) => state.squareRemind.remindUserList);
  // An empty list alone doesn't tell whether friends are still loading or there are none. The
  // spinner stays until the callback given to `loadFriendsToMention` sets this.
  const [showEmpty, setShowEmpty] = useState(false);
  const renderRow = useFriendRow((row) => dispatch(updateRemindSelectedStatus(row)));
  // One push a second at most, so a double tap doesn't stack two search screens.
  const openSearch = useThrottle(() => push('SearchRemind'), 1000);

  useMount(() => {
    // The screen is drawn first.
    const timer = setTimeout(() => dispatch(loadFriendsToMention(() => setShowEmpty(true))), 0);
    // A screen that closes before the timer fires never starts the loading. Loading that has begun
    // is not stopped here.
    return () => clearTimeout(timer);
  });

  // `rowHeight` includes the thickness of the separator, so it fits only together with `Hairline`.
  // Without that line the computed position would be off by one more line with each row.
  return (
    <Page
      centerComponent={() => <SearchButton inHeader placeholder="搜索@好友昵称或备注" onPress={openSearch} />}
    >
      <ChosenStrip />
      <PagedList
        rows={friends}
        renderRow={renderRow}
        rowHeight={AT_USER_ROW_HEIGHT}
        initialNumToRender={14}
        ItemSeparatorComponent={Hairline}
        header={friends.isEmpty() ? null : <Text style={styles.heading}>{tranlationText('好友')}</Text>}
        empty={
          showEmpty ? (
            <EmptyView nullText="还没有好友，赶快去添加吧～" />
          ) : (
            <ActivityIndicator size="large" color={colors.main} style={styles.spinner} />
          )
        }
      />
    </Page>
  );
}

/**
 * `flexGrow` on the spinner takes the room that the list leaves, so it turns in the middle and not
 * at the top.
 */
const styles = StyleSheet.create({
  heading: {
    ...textStyles.note,
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(12),
    backgroundColor: colors.page,
  },
  spinner: { flexGrow: 1 },
});
