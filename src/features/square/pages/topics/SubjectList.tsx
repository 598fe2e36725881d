/*
 * Shows one tab of topics for each category in the store, below a button to the search. The
 * selected index is kept here and tells each FeaturedTopics whether it is on screen, which decides
 * when an empty tab loads. Picks and the ways to the other topic pages go through useTopicPicker,
 * and the custom page is offered only when a pick does not open posts.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { setSpText } from '@/core/utils/screen';
import { Page } from '@/ui/page/Page';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { SearchButton } from '../SearchBar';
import { FeaturedTopics } from './FeaturedTopics';
import { SubjectTabStrip } from './SubjectTabStrip';
import { type TopicPickerParams, useTopicPicker } from './useTopicPicker';

declare global {
  interface RouteParams {
    SubjectList: TopicPickerParams;
  }
}

/** The featured topics, one tab for each of the server's categories. */
export default function SubjectList() {
  const { opensPosts, pickTopic, replaceBy } = useTopicPicker();
  const tabs = useAppSelector(({ subjcet }) => subjcet.get('subjectTabs'));
  // Memoised, so the tab view gets the same array until the categories change.
  const labels = useMemo(() => tabs.map(({ name }) => tranlationText(name)).toArray(), [tabs]);
  const [selected, setSelected] = useState(0);

  // An index without a category draws nothing. The id as key gives a different category at the
  // same index a fresh component, with its own paging state.
  const renderPage = (index: number) => {
    const tab = tabs.get(index);
    return (
      tab && (
        <FeaturedTopics
          key={tab._id}
          tab={tab}
          isFirst={index === 0}
          isShown={index === selected}
          onPick={pickTopic}
        />
      )
    );
  };
  return (
    <Page
      isTinted
      title="精选话题"
      {...(!opensPosts && {
        rightText: '自定义话题+',
        rightTextStyle: styles.custom,
        onPressRight: () => replaceBy('CustomSubject'),
      })}
    >
      <SearchButton placeholder="搜索话题" onPress={() => replaceBy('SearchSubject')} />
      <PagedTabView
        lazy
        tabs={labels}
        renderPage={renderPage}
        // Other labels are measured anew.
        renderTabBar={(bar) => <SubjectTabStrip key={labels.join()} {...bar} />}
        onChangeTab={({ i }) => setSelected(i)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ custom: { fontSize: setSpText(26) } });
