/*
 * Shows the search panel: the field, the findings, the past numbers and the dialog for joining a
 * family. A number goes through searchFor to useSearch, which gives back a list or, for a single
 * finding, calls act at once. The same act serves taps on the rows, so both ways of opening a
 * result share one throttle. The past numbers come from the store, where useSearch adds those that
 * found something.
 */
import { type Ref, useState } from 'react';
import {
  FlatList,
  ImageBackground,
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { textStyles } from '@/components/theme';
import { useThrottle } from '@/components/useThrottle';
import { ApplyJoinGroupModal } from '@/group/shared/join/ApplyJoinGroupModal';
import { useMayShow } from '@/hooks/useMayShow';
import { getUserInfo } from '@/socialdata/state/userActions';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';
import { BOTTOM_PADDING } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { ResultRow } from './ResultRow';
import { addFriend, type Leave, openResult } from './resultActions';
import type { FoundFamily, SearchResult } from './results';
import { SearchField } from './SearchField';
import { SearchHistory } from './SearchHistory';
import { forgetNumbers } from './searchHistory';
import { useSearch } from './useSearch';

interface SearchSheetProps {
  field: Ref<TextInput>;
  isOpen: boolean;
  leave: Leave;
  style: StyleProp<ViewStyle>;
}

const TAP_INTERVAL = 500;

export function SearchSheet({ field, isOpen, leave, style }: SearchSheetProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  const history = useAppSelector(({ app }) => app.historicalSearchNumbers);
  const [text, setText] = useState('');
  // Stays set after the join dialog closes, so the dialog stays mounted and is hidden through
  // isJoining alone.
  const [family, setFamily] = useState<FoundFamily>();
  const [isJoining, setJoining] = useState(false);
  const mayJoin = useMayShow('ApplyJoinGroupModal');

  // byButton tells a row's action button from the row itself. The button adds a user or starts
  // joining a family; a result of another kind opens either way. A single finding from useSearch
  // comes without byButton and therefore opens directly.
  const act = useThrottle((result: SearchResult, byButton = false) => {
    Keyboard.dismiss();
    if (byButton && result.kind === 'user') dispatch(addFriend(result.data.id));
    else if (byButton && result.kind === 'family') {
      setFamily(result.data);
      setJoining(true);
    } else openResult(result, leave);
  }, TAP_INTERVAL);
  const { results, search, clear } = useSearch(isOpen, act);
  // The number is a parameter and not read from `text`, because a choice from the history searches
  // before the new text has been rendered.
  const searchFor = useThrottle((number: string) => {
    Keyboard.dismiss();
    search(number);
  }, TAP_INTERVAL);

  // The list stays empty for a single finding, which act has already opened; two or more are shown
  // as rows. The history is the list's footer, so it scrolls along below them.
  return (
    <ImageBackground source={require('@assets/img/search_modal_bg.png')} resizeMode="stretch" style={style}>
      <Text style={styles.title}>{tranlationText('搜索')}</Text>
      <SearchField
        ref={field}
        text={text}
        onChange={setText}
        onClear={() => {
          // Clearing the field also drops a search still on its way, or its answer would fill the
          // list under an empty field.
          setText('');
          clear();
        }}
        onSearch={() => searchFor(text)}
      />
      <Text style={styles.hint}>{tranlationText('提示：查找到结果后，会直接跳转至该页面')}</Text>
      <FlatList
        style={styles.list}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        data={results.length > 1 ? results : []}
        keyExtractor={({ kind }, index) => `${kind}${index}`}
        renderItem={({ item }) => <ResultRow result={item} user={user} onAct={act} />}
        ListFooterComponent={
          history.size > 0 ? (
            <SearchHistory
              numbers={history}
              onChoose={(number) => {
                setText(number);
                searchFor(number);
              }}
              onForget={() => dispatch(forgetNumbers())}
            />
          ) : null
        }
      />
      {family && mayJoin ? (
        <ApplyJoinGroupModal
          groupData={family}
          dispatch={dispatch}
          visible={isJoining}
          onClose={(result) => {
            setJoining(false);
            // Closing without joining changes nothing. After a success the user is loaded again
            // and the search repeated, which renews both things a row is drawn from. This search
            // skips the throttle of searchFor.
            if (result !== 'success') return;
            if (user?.id) dispatch(getUserInfo(user.id));
            search(text);
          }}
        />
      ) : null}
      <View style={styles.bottom} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  title: { ...textStyles.title, marginVertical: scaleSizeW(24), textAlign: 'center' },
  hint: { ...textStyles.note, marginVertical: scaleSizeW(18), textAlign: 'center' },
  list: { flex: 1 },
  content: { paddingBottom: scaleSizeW(30) },
  bottom: { height: BOTTOM_PADDING },
});
