/*
 * Draws a post by splitting on its kind: a deleted one stops at a header and a notice, while a
 * live one goes through text, media, tags, cards and a bottom area. Touch handling comes from
 * `usePostTaps`, whose object is handed down to the header, the words and the bottom area, so they
 * share one set of guards. The media parts sit behind two refs, through which the cell's own
 * handle reloads pictures or removes the embedded player. A detail cell drops the separator, the
 * room and group cards and the bottom area, and shows the visibility line instead.
 */
import { memo, type ReactNode, useImperativeHandle, useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { isDeletedPost, isSongPost, isVideoPost } from '@/features/square/state/postKinds';
import { momentListType } from '@/features/square/state/records';
import { MeSeparator } from '@/ui/list/MeSeparator';
import type { TcImageHandle } from '@/ui/pictures/TcImage';
import { colors, textStyles } from '@/ui/theme/theme';
import { SquareCellGoldenWedding } from '../cards/SquareCellGoldenWedding';
import { SquareCellGroup } from '../cards/SquareCellGroup';
import { SquareCellRoom } from '../cards/SquareCellRoom';
import { SquareCellText } from '../text/SquareCellText';
import { SquareCellYoutube } from '../youtube/SquareCellYoutube';
import { AudioBlock } from './AudioBlock';
import { songTitleOf } from './copyPostText';
import { BLOCK_GAP, CONTENT_LEFT, column } from './layout';
import { PostBottomArea } from './PostBottomArea';
import { PostHeader } from './PostHeader';
import { PostMarks, showsFeatured } from './PostMarks';
import { PostPictures, VideoCover } from './PostPictures';
import { PositionLine, TopicChips, VisibilityLine } from './PostTags';
import type { InlinePlayer, PostCellProps } from './types';
import { type PostTaps, usePostTaps } from './usePostTaps';

/** One post of any kind, in a list or at the head of its own page. */
export const SquareCell = memo(function SquareCell(props: PostCellProps) {
  // Room and group info count as wanted when left out, but `isDetailCell` overrules both flags
  // further down.
  const { moment, isDetailCell = false, showRoomInfo = true, showGroupInfo = true } = props;
  const taps = usePostTaps(props);
  // Shared by `PostPictures` and `VideoCover`. They are never mounted together, since one needs a
  // general post and the other a video, so the ref has one owner at a time.
  const pictures = useRef<TcImageHandle>(null);
  const player = useRef<InlinePlayer>(null);
  // The methods read the refs when called, not when created, so the empty dependency list doesn't
  // leave them with stale children. If the post has no pictures or player mounted, the optional
  // chaining turns the call into a no-op.
  useImperativeHandle(
    props.ref,
    () => ({
      checkoutReload: () => pictures.current?.reload(),
      removeYoutubeIframe: () => player.current?.removeYoutubeIframe(),
    }),
    [],
  );

  // Built before the check for deletion because both branches show it. The follow button depends
  // on whether the screen passed a callback at all.
  const header = (
    <PostHeader
      moment={moment}
      taps={taps}
      canFollow={Boolean(props.onPressConcernButton)}
      hasLabel={showsFeatured(props)}
    />
  );
  // A deleted post shows this in lists whatever its kind, but the live branch below leaves it out
  // for videos.
  const separator = isDetailCell ? null : <MeSeparator isLine style={styles.separator} />;
  // This return has to stay below the hooks above: a post can become deleted while its cell is
  // mounted, and React needs the same hooks on each render.
  if (isDeletedPost(moment)) {
    return (
      <View testID="post">
        {header}
        <DeletedNotice />
        {separator}
      </View>
    );
  }

  const isVideo = isVideoPost(moment);
  // General means neither video nor song. Pictures, the embedded player and the room and group
  // cards belong to this kind only.
  const isGeneral = !isVideo && !isSongPost(moment);
  const showsCards = isGeneral && !isDetailCell;
  // A general post on its own page has nowhere further to open, so its areas get no handler. A
  // song or video keeps `pressCell` even there, and so does a general post in a list.
  const onPressArea = isGeneral && isDetailCell ? undefined : taps.pressCell;
  // `pressMore` passes this view to the screen. `collapsable={false}` stops Android from
  // flattening it out of the native tree, which would leave the ref without a native view to
  // measure.
  return (
    <View ref={taps.root} collapsable={false} testID="post">
      <TapArea onPress={onPressArea}>
        {header}
        <PostWords {...props} taps={taps} />
        <SquareCellGoldenWedding goldenWeddingInfo={moment.goldenWeddingInfo} style={column.block} />
        {isGeneral ? <PostPictures ref={pictures} moment={moment} /> : null}
        {isVideo ? (
          <VideoCover ref={pictures} moment={moment} onPress={taps.pressCell} />
        ) : (
          <AudioBlock moment={moment} isSelf={props.isSelf} onPlay={taps.pressPlay} />
        )}
      </TapArea>
      {/* Outside both areas: on Android they would keep touches from the player's web view. */}
      {isGeneral && moment.outsideInfo?.key ? (
        <SquareCellYoutube
          key={moment._id}
          ref={player}
          youtube={moment.outsideInfo}
          paddingLeft={CONTENT_LEFT}
          onStateChange={(state, opened) => props.onYoutubeStateChange?.(state, moment, opened)}
        />
      ) : null}
      <TapArea onPress={onPressArea}>
        <TopicChips moment={moment} onPress={taps.openSubject} />
        <PositionLine moment={moment} />
        {showsCards && showRoomInfo && moment.roomInfo ? (
          <SquareCellRoom moment={moment} style={column.block} />
        ) : null}
        {showsCards && showGroupInfo && moment.groupInfo ? (
          <SquareCellGroup moment={moment} style={column.block} />
        ) : null}
        {isDetailCell ? <VisibilityLine moment={moment} /> : <PostBottomArea moment={moment} taps={taps} />}
        {isVideo ? null : separator}
      </TapArea>
      <PostMarks {...props} />
    </View>
  );
});

/**
 * Wraps its children in one large touch target. `accessible={false}` keeps the wrapper from
 * merging them into a single element for screen readers, so the buttons inside stay reachable.
 */
function TapArea({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  // Without a handler the children are rendered bare, so no idle Pressable takes part in touch
  // handling.
  if (!onPress) return children;
  return (
    <Pressable accessible={false} onPress={onPress}>
      {children}
    </Pressable>
  );
}

/**
 * Draws a song's title above the post's text. The title needs its own Pressable because a long
 * press on it copies the post, which the surrounding `TapArea` doesn't offer.
 */
function PostWords({ moment, taps, ...cell }: PostCellProps & { taps: PostTaps }) {
  const isSong = isSongPost(moment);
  // A song without a name also yields an empty string, so the title row disappears and the text
  // moves up.
  const title = isSong ? songTitleOf(moment) : '';
  return (
    <>
      {title ? (
        <Pressable
          accessible={false}
          onPress={taps.pressCell}
          onLongPress={taps.copyText}
          style={column.text}
        >
          <Text numberOfLines={3} ellipsizeMode="middle" style={styles.songTitle}>
            {title}
          </Text>
        </Pressable>
      ) : null}
      <SquareCellText
        text={moment.text}
        subjects={moment.subjects}
        atUsers={moment.at_users}
        needFold={moment.needFold}
        noShowFold={cell.noShowFold}
        isDetailCell={cell.isDetailCell}
        squareListType={isSong ? momentListType.goodVoice : cell.squareListType}
        containerStyle={isSong || isVideoPost(moment) ? styles.spacedText : column.text}
        onPressCell={taps.pressCell}
        onPressSubject={taps.openSubject}
        onPressUrl={taps.openUrl}
        onPressAtUsers={taps.openAtUsers}
        onPressCopyText={taps.copyText}
      />
    </>
  );
}

function DeletedNotice() {
  return (
    <View style={styles.deleted}>
      <Image source={require('@assets/img/square/deleted.png')} style={styles.deletedPicture} />
      <Text style={styles.deletedText}>{tranlationText('改用户已删除动态')}</Text>
    </View>
  );
}

/**
 * `spacedText` flattens `column.text` into a plain object before spreading it, then adds the gap
 * that songs and videos have above their text.
 */
const styles = StyleSheet.create({
  separator: { marginLeft: CONTENT_LEFT, marginRight: 0, marginTop: scaleSizeW(25) },
  songTitle: { ...textStyles.body, fontWeight: '600', color: colors.strong },
  spacedText: { ...StyleSheet.flatten(column.text), marginTop: BLOCK_GAP },
  deleted: { alignItems: 'center' },
  deletedPicture: { width: scaleSizeW(400), height: scaleSizeW(258) },
  deletedText: { ...textStyles.body, color: colors.quiet },
});
