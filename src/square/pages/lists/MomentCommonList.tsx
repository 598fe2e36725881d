/*
 * Shows one of several kinds of post list, chosen by the momentType of the route. The route's key
 * names this screen's record in the store, so a topic opened on top of another topic keeps its own
 * posts. Paging fills that record, the actions work on it through the same key, and unmounting
 * clears it. What the route says about a topic serves to load it and to start a new post; the head
 * and the share button use the subject from the record.
 */
import { useMemo, useRef } from 'react';
import { Image, Pressable, StyleSheet, type View } from 'react-native';
import { push } from '@/actions/navigation';
import type { ScreenProps } from '@/actions/routes';
import { iconGlyphs } from '@/components/iconGlyphs';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { Page } from '@/components/Page';
import { ToTopButton } from '@/components/ToTopButton';
import { useThrottle } from '@/components/useThrottle';
import { storageKeys } from '@/constants/storageKeys';
import { useMount } from '@/hooks/useMount';
import { usePaging } from '@/hooks/usePaging';
import { useTouristGate } from '@/hooks/useTouristGate';
import { PostDialogs } from '@/square/shared/actions/PostDialogs';
import { usePostActions } from '@/square/shared/actions/usePostActions';
import { PostList, type PostListHandle } from '@/square/shared/PostList';
import { clearCommonMomentPageData } from '@/square/state/momentEditActions';
import { momentListType, type Subject } from '@/square/state/records';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { linkText } from '@/utils/queryText';
import { scaleSizeW } from '@/utils/screen';
import { DB } from '@/utils/storage';
import { tranlationText } from '@/utils/tranlation';
import { EmptyNotice } from '../frame';
import { useStoredFlag } from '../useStoredFlag';
import { kindOf, pagesOf } from './listKinds';
import { TopicHead } from './TopicHead';

declare global {
  interface RouteParams {
    /** `momentType` is "hot", "subject" or "favorite"; a topic may be given by its name alone. Only links bring `allParams`. */
    MomentCommonList: { momentType: string; title?: string; subject?: Subject | string; allParams?: object };
  }
}

/** The hot posts, the posts of a topic, or the user's favourites. */
export default function MomentCommonList({
  route: { key: pageKey, params = {} },
}: ScreenProps<'MomentCommonList'>) {
  const { momentType, title, subject: topic, allParams } = params;
  // With allParams the topic's text comes from a link and goes through linkText first. A name
  // given without allParams is used as it is, and so is a topic object.
  const given = allParams && typeof topic === 'string' ? linkText(topic) : topic;
  const kind = kindOf(momentType);
  const isTopic = momentType === momentListType.subject;
  const dispatch = useAppDispatch();
  const page = useAppSelector((state) => state.momentCommonList.get(pageKey));
  const subject = page?.subject;

  // The name "jazz" and an object whose name is "jazz" lead to the same source of pages.
  const paging = usePaging(pagesOf(momentType, pageKey, typeof given === 'string' ? given : given?.name));
  // Records are kept by page key, so without this one would stay in the store for each screen that
  // was opened.
  useMount(() => () => void dispatch(clearCommonMomentPageData({ pageKey })));
  // The callback stores a second flag, the one for the list of topics, and then reloads the posts
  // here.
  useStoredFlag(storageKeys.REFRESH_SUBJECT_MOMENT, () => {
    DB.put(storageKeys.REFRESH_SUBJECT_LIST, 'true');
    paging.reload();
  });

  const list = useRef<PostListHandle>(null);
  const topicHead = useRef<View>(null);
  // The list is passed as a function because the ref is still null during the first render; the
  // actions look it up when they need it.
  const actions = usePostActions({
    screenName: 'MomentCommonList',
    pageKey,
    listType: momentType,
    subject,
    list: () => list.current,
  });
  // Memoised so that the list gets the same object until one of the three values changes, rather
  // than new cell props with each render.
  const cellProps = useMemo(
    () => ({ squareListType: momentType, showSetTop: isTopic, pageSubject: subject }),
    [momentType, isTopic, subject],
  );

  // Until the record has a subject there is no share icon, topic head or publish button, and a
  // topic page has no title either. Sharing is handed the head's view, which is why the head
  // carries a ref. A momentType without a kind gets neither a filter nor an empty notice.
  return (
    <Page
      title={isTopic ? undefined : title}
      rightIcon={subject ? iconGlyphs.share : undefined}
      onPressRight={() => subject && actions.shareTopic(subject, topicHead.current)}
    >
      <PostList
        ref={list}
        rows={page?.momentList}
        {...{ actions, cellProps, paging }}
        hides={kind?.hides}
        header={subject && <TopicHead ref={topicHead} subject={subject} />}
        empty={kind && <EmptyNotice text={kind.emptyText} />}
        footer={<LoadMoreFooter isNoMore={paging.ended} />}
      />
      {subject ? <PublishButton selectedSubject={given} /> : null}
      <ToTopButton style={styles.toTop} onPress={() => list.current?.scrollToOffset(0)} />
      <PostDialogs actions={actions} />
    </Page>
  );
}

/**
 * The topic is passed on as the route gave it, so the next screen may get an object or just a
 * name.
 */
function PublishButton({ selectedSubject }: { selectedSubject?: Subject | string }) {
  const withAccount = useTouristGate();
  // The type is stored before the push, though the write isn't awaited. The tourist gate stands
  // outside the throttle, so a tap that it holds back doesn't use up the two seconds.
  const toPublishMoment = useThrottle(() => {
    DB.put(storageKeys.UPDATE_MOMENT_TYPE, 'subject');
    push('PushMoment', { selectedSubject });
  }, 2000);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('发布动态')}
      style={styles.publish}
      onPress={() => withAccount(toPublishMoment)}
    >
      <Image source={require('@assets/img/feedpages/topic_publish.png')} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  publish: { position: 'absolute', right: scaleSizeW(30), bottom: scaleSizeW(200) },
  picture: { width: scaleSizeW(140), height: scaleSizeW(140) },
  toTop: { bottom: scaleSizeW(140) },
});
