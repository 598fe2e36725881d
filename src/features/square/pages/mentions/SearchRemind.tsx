import { useRef } from 'react';
import { showToast } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { coverLastTap } from '@/core/utils/taps';
import {
  clearSearchRemindFriendList,
  updateRemindSelectedStatusFromSearch,
  updateSearchRemindFriendList,
} from '@/features/square/state/squareRemindActions';
import { searchFriends } from '@/socialData/localDatabase';
import type { ClearTextInputHandle } from '@/ui/controls/ClearTextInput';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { Page } from '@/ui/page/Page';
import { Hairline } from '../frame';
import { SearchField } from '../SearchBar';
import { AT_USER_ROW_HEIGHT } from './AtUsersListCell';
import { useFriendRow } from './useFriendRow';

declare global {
  interface RouteParams {
    SearchRemind: undefined;
  }
}

/** Finds a friend to mention by name or remark; a pick leads back to the picker. */
export default function SearchRemind() {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  const results = useAppSelector((state) => state.squareRemind.searchUserList);
  const field = useRef<ClearTextInputHandle>(null);
  const searchText = useRef('');
  const renderRow = useFriendRow((row) => {
    dispatch(updateRemindSelectedStatusFromSearch(row));
    close();
    coverLastTap();
  });
  useMount(() => () => void dispatch(clearSearchRemindFriendList()));

  const search = async (text: string) => {
    searchText.current = text;
    const found = await searchFriends(text);
    dispatch(updateSearchRemindFriendList(found));
    return found.length;
  };
  const submit = async () => {
    const text = searchText.current;
    if (text && (await search(text)) === 0) showToast(tranlationText('没有搜索到') + text);
    field.current?.blur();
  };

  return (
    <Page
      centerComponent={() => (
        <SearchField
          ref={field}
          inHeader
          placeholder="搜索@好友昵称或备注"
          onChangeText={search}
          onSubmitEditing={submit}
        />
      )}
      rightText="搜索"
      onPressRight={submit}
    >
      <KeyboardRoom>
        <PagedList
          rows={results}
          renderRow={renderRow}
          rowHeight={AT_USER_ROW_HEIGHT}
          ItemSeparatorComponent={Hairline}
          empty={null}
        />
      </KeyboardRoom>
    </Page>
  );
}
