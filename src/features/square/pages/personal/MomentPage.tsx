/*
 * Puts together one user's page from a cover at the back, the post list over it and the bars on
 * top. The route's params become owner, which settles the texts, the buttons and which cover is
 * shown, while the posts sit in the store under the route's key. One scrollY ties the layers
 * together: it goes to the list, and Cover, PageHead and Bars work out their position or opacity
 * from it. Until the store has an entry for the page, the cover, the head and the button to the
 * top are left out.
 */
import { useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, listEnd } from '@/core/utils/sizes';
import { startMentions } from '@/features/square/compose/writing/mentions';
import { takePlace } from '@/features/square/compose/writing/place';
import { PostDialogs } from '@/features/square/shared/actions/PostDialogs';
import { usePostActions } from '@/features/square/shared/actions/usePostActions';
import { PostList, type PostListHandle, type PostListProps } from '@/features/square/shared/PostList';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { ToTopButton } from '@/ui/list/ToTopButton';
import { colors } from '@/ui/theme/theme';
import { EmptyNotice } from '../frame';
import { Bars } from './Bars';
import { Cover, type LoadedCover } from './Cover';
import { PageHead } from './PageHead';
import { pageOwnerOf, textsOf } from './pageOwner';
import { SongDialogs, type SongDialogsHandle } from './SongDialogs';
import { usePersonalPosts } from './usePersonalPosts';
import { useWayBackToRoom } from './useWayBackToRoom';

/** Mentions chosen for one post must not turn up in the next. */
const forgetMentions = () => startMentions([]);

/** The posts, or only the songs, of one user under a cover. */
export default function MomentPage(props: ScreenProps<'Moment'>) {
  const { key: pageKey, params } = props.route;
  const owner = pageOwnerOf(params);
  const { isSelf, isAudio } = owner;
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  const withAccount = useTouristGate();
  // Looked up by the route's key and not by user, so two open pages of the same user keep separate
  // lists. It is undefined while there is no entry yet.
  const page = useAppSelector((state) => state.moment.get(pageKey));
  const paging = usePersonalPosts(pageKey, owner);
  useWayBackToRoom(owner.formNative, props);
  // The inner function is the cleanup, so the mentions are dropped on leaving the page and not on
  // arriving.
  useMount(() => () => dispatch(forgetMentions()));

  const list = useRef<PostListHandle>(null);
  const songDialogs = useRef<SongDialogsHandle>(null);
  // The initializer function makes one Animated.Value for the page's whole life. Creating it at
  // each render would part the cover and the bars from the value the list was given.
  const [scrollY] = useState(() => new Animated.Value(0));
  // Set by Cover when its picture has loaded, and read by Bars, which blurs that view.
  const [cover, setCover] = useState<LoadedCover | null>(null);
  const actions = usePostActions({
    screenName: 'Moment',
    pageKey,
    isOwnPage: isSelf,
    // A function and not the value, because list.current is still null while the first render
    // runs.
    list: () => list.current,
    onOpen: () => dispatch(forgetMentions()),
    onSelfUnpinned: paging.reload,
  });
  // SongDialogs is mounted only when isSelf holds, so on another user's page the optional calls
  // below do nothing. The memo keeps the cells' props the same object until isSelf or the gate
  // changes.
  const cellProps = useMemo<PostListProps['cellProps']>(
    () => ({
      isSelf,
      ignoreDisable: true,
      isPersonalList: true,
      onPressEdit: (song) => withAccount(() => songDialogs.current?.edit(song)),
      onPressSend: (song) => withAccount(() => songDialogs.current?.send(song)),
    }),
    [isSelf, withAccount],
  );

  // A place that nobody here takes must not turn up in the next post.
  useOnRefocus(() => {
    // While a song is being edited the place is left alone, as the open dialog is the one that may
    // still need it.
    if (!songDialogs.current?.isEditing) takePlace();
  });

  // The mentions are cleared and the type is stored before the push, so that both are settled when
  // PushMoment opens. All of it runs inside the gate: if the gate holds the reader back, nothing
  // is changed.
  const toPublishMoment = () =>
    withAccount(() => {
      dispatch(forgetMentions());
      DB.put(storageKeys.UPDATE_MOMENT_TYPE, 'personal');
      push('PushMoment');
    });

  const texts = textsOf(owner);
  // The order of the children is the order of the layers: the cover comes before the list to lie
  // behind it, and the bars come after to lie on top. onPublish is passed only on the reader's own
  // page of posts, and leaving it undefined is what removes the button from Bars.
  return (
    <View style={styles.page}>
      {page ? (
        <Cover
          address={isAudio ? page.audioCoverImg : page.defaultCoverImg}
          scrollY={scrollY}
          onLoad={setCover}
        />
      ) : null}
      <PostList
        ref={list}
        showsIgnored
        rows={page?.personalMomentList}
        {...{ actions, cellProps, paging, scrollY }}
        canPull={false}
        showsVerticalScrollIndicator={false}
        header={page && <PageHead page={page} owner={owner} scrollY={scrollY} />}
        empty={<EmptyNotice text={texts.empty} />}
        footer={<LoadMoreFooter isNoMore={paging.ended} titleColor={colors.onMain} />}
        contentContainerStyle={listEnd}
      />
      <Bars
        title={texts.title}
        hasPage={Boolean(page)}
        {...{ cover, scrollY }}
        onGoBack={() => onPress(close)}
        onPublish={owner.isOwn && !isAudio ? toPublishMoment : undefined}
      />
      {page ? <ToTopButton style={styles.toTop} onPress={() => list.current?.scrollToOffset(0)} /> : null}
      <PostDialogs actions={actions} />
      {isSelf ? <SongDialogs ref={songDialogs} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.card },
  toTop: { bottom: scaleSizeW(140) + BOTTOM_PADDING },
});
