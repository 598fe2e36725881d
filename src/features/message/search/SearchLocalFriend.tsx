/*
 * Searches the friends held on the device and shows the matches. Each change of the field goes
 * through `type`, the button and the keyboard's return key through `search`; both dispatch
 * `findFriends`, and `Matches` reads the outcome from the store. The page itself keeps the text in
 * a ref, so typing does not render it again. Matches are cleared on leaving and refreshed on
 * coming back from another screen.
 */
import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { ClearTextInput, type ClearTextInputHandle } from '@/ui/controls/ClearTextInput';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { useLocalPaging } from '@/ui/list/useLocalPaging';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { Page } from '@/ui/page/Page';
import { colors, radii } from '@/ui/theme/theme';
import { COMPACT_ROW_HEIGHT, renderFriendItem } from '../parts/FriendItem';
import {
  clearMatches,
  findFriends,
  isWorthSearching,
  refreshMatches,
  showMoreMatches,
} from '../state/friendSearch';

declare global {
  interface RouteParams {
    SearchLocalFriend: undefined;
  }
}

/**
 * Nine matches show no footer, ten do.
 */
const LEAST_ROWS_WITH_FOOTER = 10;

/** Finds friends on the device by name, remark or number, while the user types. */
export default function SearchLocalFriend() {
  const { dispatch } = useAppStore();
  const field = useRef<ClearTextInputHandle>(null);
  const searchText = useRef('');
  useMount(() => () => dispatch(clearMatches()));
  // A friend may have been renamed or deleted on a screen opened above this one.
  useOnRefocus(() => dispatch(refreshMatches()));

  // An emptied field clears the matches, but a text too short to be worth a search leaves the
  // previous ones: after 'Ann', typing 'An' still shows what 'Ann' found.
  const type = (text: string) => {
    searchText.current = text;
    if (!text) dispatch(clearMatches());
    else if (isWorthSearching(text)) void dispatch(findFriends(text));
  };
  // An explicit search skips the `isWorthSearching` test, so short texts are looked up too. The
  // text is copied before the wait, which makes the toast name what was searched even if the field
  // has changed since. Only a result of exactly 0 is reported.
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
 * Takes no props and is memoized, so it renders for changes in the store and not along with the
 * page.
 */
const Matches = memo(function Matches() {
  const { dispatch } = useAppStore();
  const matches = useAppSelector((state) => state.searchLocalFriend.displayList);
  const ended = useAppSelector((state) => state.searchLocalFriend.noMoreData);
  const paging = useLocalPaging({ ended, showMore: () => dispatch(showMoreMatches()) });
  // Pulling is off and an empty result draws nothing; it is the toast of `search` that tells the
  // user nothing was found.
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
