/*
 * Draws a list of posts whose kind is picked by `momentType`. `pagesOf` describes the requests,
 * `usePaging` runs them, and the posts are read back from `momentCommonList` in the store under
 * the route's key. Two open screens therefore keep separate pages, and each clears its own when it
 * unmounts. Once that page holds a subject, the topic's header, the share icon and the publish
 * button appear as well.
 */
import { useMemo, useRef } from 'react';
import { Image, Pressable, StyleSheet, type View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { linkText } from '@/core/api/queryText';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { PostDialogs } from '@/features/square/shared/actions/PostDialogs';
import { usePostActions } from '@/features/square/shared/actions/usePostActions';
import { PostList, type PostListHandle } from '@/features/square/shared/PostList';
import { clearCommonMomentPageData } from '@/features/square/state/momentEditActions';
import { momentListType, type Subject } from '@/features/square/state/records';
import { useMount } from '@/ui/hooks/useMount';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { ToTopButton } from '@/ui/list/ToTopButton';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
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
  // Only a name that came by a link is unescaped: "R%26B%2B" becomes "R&B+". The same kind of text
  // from a tap inside the app is already plain, so "%26" stays "%26".
  const given = allParams && typeof topic === 'string' ? linkText(topic) : topic;
  // Undefined for an unknown type; the page then has no rule for hiding posts, no empty notice and
  // no requests.
  const kind = kindOf(momentType);
  // A topic gets no page title, even if the route brings one, because `TopicHead` shows its name.
  const isTopic = momentType === momentListType.subject;
  const dispatch = useAppDispatch();
  const page = useAppSelector((state) => state.momentCommonList.get(pageKey));
  const subject = page?.subject;

  // The requests need the topic's name alone, whether the route gave a text or a whole subject. A
  // topic without a name asks for nothing.
  const paging = usePaging(pagesOf(momentType, pageKey, typeof given === 'string' ? given : given?.name));
  useMount(() => () => void dispatch(clearCommonMomentPageData({ pageKey })));
  // Leaves a second flag for the list of topics before this list is reloaded.
  useStoredFlag(storageKeys.REFRESH_SUBJECT_MOMENT, () => {
    DB.put(storageKeys.REFRESH_SUBJECT_LIST, 'true');
    paging.reload();
  });

  const list = useRef<PostListHandle>(null);
  // The view of the header, handed to `shareTopic` together with the subject. It is null while no
  // header is drawn.
  const topicHead = useRef<View>(null);
  const actions = usePostActions({
    screenName: 'MomentCommonList',
    pageKey,
    listType: momentType,
    subject,
    // A function, because the ref is still empty during the first render; it is read when an
    // action needs the list.
    list: () => list.current,
  });
  // Stays the same object until one of its values changes. A new one on each render would defeat
  // memoization in the rows.
  const cellProps = useMemo(
    () => ({ squareListType: momentType, showSetTop: isTopic, pageSubject: subject }),
    [momentType, isTopic, subject],
  );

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
        contentContainerStyle={styles.posts}
      />
      {subject ? <PublishButton selectedSubject={given} /> : null}
      <ToTopButton style={styles.toTop} onPress={() => list.current?.scrollToOffset(0)} />
      <PostDialogs actions={actions} />
    </Page>
  );
}

/**
 * Receives the topic as the route gave it, unescaped if it came by a link, and not the subject
 * from the store.
 */
function PublishButton({ selectedSubject }: { selectedSubject?: Subject | string }) {
  const withAccount = useTouristGate();
  // The type is stored before the push, so that it is there when the next screen first renders.
  // The limit of two seconds keeps a double tap from opening that screen twice; it lies inside the
  // gate, so the gate itself sees each tap.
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
  // The last post can be scrolled clear of that button.
  posts: { paddingBottom: scaleSizeW(140) },
});
