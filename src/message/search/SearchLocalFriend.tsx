/*
 * Runs a local friend search from a text field in the page header. Typing and the search button
 * both dispatch findFriends, which writes its matches to the searchLocalFriend state; Matches
 * reads them from there and pages through them. The page itself holds only the current text.
 */
import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ClearTextInput, type ClearTextInputHandle } from '@/components/ClearTextInput';
import { KeyboardRoom } from '@/components/KeyboardRoom';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/Page';
import { colors, radii } from '@/components/theme';
import { useLocalPaging } from '@/hooks/useLocalPaging';
import { useMount } from '@/hooks/useMount';
import { useAppSelector, useAppStore } from '@/store/connect';
import { toast } from '@/support/common/toast';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { COMPACT_ROW_HEIGHT, renderFriendItem } from '../parts/FriendItem';
import { clearMatches, findFriends, isWorthSearching, showMoreMatches } from '../state/friendSearch';

declare global {
  interface RouteParams {
    SearchLocalFriend: undefined;
  }
}

const LEAST_ROWS_WITH_FOOTER = 10;

/** Finds friends on the device by name, remark or number, while the user types. */
export default function SearchLocalFriend() {
  const { dispatch } = useAppStore();
  const field = useRef<ClearTextInputHandle>(null);
  // A ref keeps the latest text without redrawing the page on each keystroke, and search can read
  // it at the moment it is pressed.
  const searchText = useRef('');
  // clearMatches also raises the search counter, so a query still running at that point answers
  // null and cannot fill the emptied list.
  useMount(() => () => dispatch(clearMatches()));

  // Typing "ab" starts no query and leaves the list as it is, while "abc" or a single Chinese
  // character searches at once.
  const type = (text: string) => {
    searchText.current = text;
    if (!text) dispatch(clearMatches());
    else if (isWorthSearching(text)) void dispatch(findFriends(text));
  };
  // An explicit search skips the length check, so "ab" is looked up here. Only a count of exactly
  // 0 raises the toast: null means a newer search took over, and that one reports for itself.
  const search = async () => {
    const text = searchText.current;
    field.current?.blur();
    if (!text) toast('请输入好友昵称/备注/ID');
    else if ((await dispatch(findFriends(text))) === 0) toast(`没有搜索到${text}`);
  };

  return (
    <Page
      rightText="搜索"
      onPressRight={search}
      centerComponent={() => (
        <ClearTextInput
          ref={field}
          placeholder={tranlationText('搜索好友昵称/备注/ID')}
          placeholderTextColor={colors.quiet}
          autoCapitalize="none"
          onChangeText={type}
          keyboardReturn={search}
          containerStyle={styles.field}
        />
      )}
    >
      <KeyboardRoom>
        <Matches />
      </KeyboardRoom>
    </Page>
  );
}

/**
 * It takes no props, so memo keeps redraws of the page from reaching the list.
 */
const Matches = memo(function Matches() {
  const { dispatch } = useAppStore();
  const matches = useAppSelector((state) => state.searchLocalFriend.displayList);
  const ended = useAppSelector((state) => state.searchLocalFriend.noMoreData);
  const paging = useLocalPaging({ ended, showMore: () => dispatch(showMoreMatches()) });
  return (
    <PagedList
      testID="matches"
      rows={matches}
      renderRow={renderFriendItem}
      rowHeight={COMPACT_ROW_HEIGHT}
      keyboardDismissMode="on-drag"
      paging={paging}
      canPull={false}
      empty={null}
      footer={matches.size >= LEAST_ROWS_WITH_FOOTER ? <LoadMoreFooter isNoMore={ended} /> : null}
    />
  );
});

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: scaleSizeW(64),
    paddingLeft: scaleSizeW(26),
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
});
