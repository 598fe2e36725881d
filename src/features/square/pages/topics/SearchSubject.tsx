/*
 * Searches topics by keyword. While there is no text the header offers the recommended topics, and
 * pressing one writes its name into the field and ends the input; once there is text, the header
 * offers that text as a topic of one's own, unless a pick opens posts. useTopicSearch receives the
 * changes and the end of the input, and the results are read from the store.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import type { Subject } from '@/features/square/state/records';
import type { ClearTextInputHandle } from '@/ui/controls/ClearTextInput';
import { PagedList } from '@/ui/list/PagedList';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { Page } from '@/ui/page/Page';
import { textStyles } from '@/ui/theme/theme';
import { EmptyNotice } from '../frame';
import { SearchField } from '../SearchBar';
import { RecommendSubjectCell, TopicChips } from './RecommendSubjectCell';
import { type TopicPickerParams, useTopicPicker } from './useTopicPicker';
import { useTopicSearch } from './useTopicSearch';

declare global {
  interface RouteParams {
    SearchSubject: TopicPickerParams;
  }
}

export default function SearchSubject() {
  const { opensPosts, pickTopic } = useTopicPicker();
  const { searchText, hasSearch, change, end } = useTopicSearch();
  const recommended = useAppSelector(({ square }) => square.get('subjectRecommendList'));
  const results = useAppSelector(({ subjcet }) => subjcet.get('searchSubjectList'));
  const field = useRef<ClearTextInputHandle>(null);
  // A ref, because only suggest reads it and nothing drawn depends on it.
  const hasFocus = useRef(false);

  // Losing the focus counts as the end of the input, which is the moment when iOS searches.
  const followFocus = (isFocused: boolean) => {
    hasFocus.current = isFocused;
    if (!isFocused) end();
  };
  const suggest = ({ name }: Subject) => {
    // A field that has the focus calls end through followFocus when it loses it, so calling end
    // here as well would do it twice. Without the focus no blur will come, and end has to be
    // called by hand. The ref is read before setValue, so a change of focus during that call
    // cannot alter the choice.
    const endsByItself = hasFocus.current;
    field.current?.setValue(name ?? '');
    if (!endsByItself) end();
  };
  // Stays the same function until pickTopic changes, so typing does not hand the list a new
  // renderer each time.
  const renderRow = useCallback(
    (topic: Subject) => (
      <View style={styles.row}>
        <RecommendSubjectCell data={topic} maxWidth={690} onPress={pickTopic} />
      </View>
    ),
    [pickTopic],
  );

  const ownTopic = opensPosts ? null : (
    <View style={styles.row}>
      <RecommendSubjectCell data={{ name: searchText }} maxWidth={500} onPress={pickTopic} />
      <Text style={textStyles.note}>{tranlationText('自定义')}</Text>
    </View>
  );
  return (
    <Page title="搜索">
      <SearchField
        ref={field}
        placeholder="搜索话题"
        maxLength={30}
        onChangeText={change}
        focusFunc={followFocus}
      />
      <KeyboardRoom>
        <PagedList
          rows={results}
          renderRow={renderRow}
          header={searchText ? ownTopic : <TopicChips topics={recommended} onPress={suggest} />}
          empty={hasSearch ? <EmptyNotice text="没有找到您想要的内容，换个关键词试试吧" /> : null}
        />
      </KeyboardRoom>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(12),
  },
});
