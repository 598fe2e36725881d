/*
 * Draws the frame that a thread's head and its replies can share: avatar, name, time, like button
 * and text, with slots for what differs. The author's details come from the comment's poster,
 * which may be absent, and the shown name takes anonymity into account. Likes are dispatched from
 * here, while any further button or content is the caller's business.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { formatMomentCreatTime } from '@/core/utils/timeFormat';
import { openProfile } from '@/features/profile/shared/openProfile';
import { MentionText } from '@/features/square/shared/text/MentionText';
import { toggleCommentLike } from '@/features/square/state/commentRequests';
import type { Moment } from '@/features/square/state/records';
import { userIdOf } from '@/socialData/state/selectors';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { useShownName } from '@/ui/hooks/useShownName';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { LoadingRadiusImage } from '@/ui/pictures/LoadingRadiusImage';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';

interface CommentBlockProps {
  comment: Moment;
  /** The comment that the thread is about: its count of likes is shortened. */
  isHead?: boolean;
  /** Beside the like button. */
  button?: ReactNode;
  /** Before the text, in its line. */
  prefix?: ReactNode;
  children?: ReactNode;
}

/** A comment with its author, time and like button. */
export function CommentBlock({ comment, isHead, button, prefix, children }: CommentBlockProps) {
  const dispatch = useAppDispatch();
  const { anonymous, is_liked, text } = comment;
  // Turns an empty poster into undefined; the optional reads below then lead to the default
  // picture and to no profile.
  const author = comment.poster || undefined;
  const name = useShownName(author?.user_id, author?.name, anonymous);
  // Marks an anonymous comment for its own author alone. Comparing inside the selector yields a
  // plain result, so the block is not redrawn by unrelated changes in the store.
  const isOwnAnonymous = useAppSelector((state) => anonymous && author?.user_id === userIdOf(state));
  // The avatar and the mentions in the text share this one throttle, and a missing id opens
  // nothing. The avatar is also disabled on an anonymous comment, since its poster's id would give
  // the author away.
  const openUser = useThrottle((userId?: string) => userId && openProfile(userId), 1000);
  // Zero and a missing count are treated alike: no number stands beside the glyph.
  const likes = comment.likes?.count;
  // The name needs its capital letter, as JSX would take a lower-case one for a built-in element
  // instead of this variable.
  const Avatar = isHead ? LoadingRadiusImage : RadiusImage;

  // Shared by the glyph and the count, so both change together when the like is toggled.
  const likeColor = is_liked ? colors.danger : colors.quiet;
  // A comment without text draws no text line, and its prefix goes with it; the children still
  // appear. The prefix is nested in the same Text element so that it wraps with the words that
  // follow.
  return (
    <View style={styles.block}>
      <Avatar
        source={author?.image ? { uri: author.image } : require('@assets/img/ic_default_user.png')}
        imageWidth={scaleSizeW(76)}
        radiusWidth={0}
        accessibilityLabel={name}
        disabled={anonymous}
        clickFunc={() => openUser(author?.user_id)}
      />
      <View style={styles.body}>
        <View style={styles.line}>
          <View style={styles.author}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              {isOwnAnonymous ? (
                <Image source={require('@assets/img/square/self_icon.png')} style={styles.self} />
              ) : null}
            </View>
            <Text style={textStyles.caption}>{formatMomentCreatTime(comment.created_at)}</Text>
          </View>
          <GlyphButton
            label={is_liked ? '取消点赞' : '点赞'}
            glyph={is_liked ? iconGlyphs.liked : iconGlyphs.like}
            color={likeColor}
            style={commentButton}
            onPress={() => dispatch(toggleCommentLike(comment))}
          >
            {likes ? (
              <Text style={[textStyles.note, { color: likeColor }]}>
                {isHead ? formatSquareCount(likes) : likes}
              </Text>
            ) : null}
          </GlyphButton>
          {button}
        </View>
        {text ? (
          <Text style={textStyles.body}>
            {prefix}
            <MentionText
              text={text}
              mentions={comment.mentions}
              onMentionPress={({ user_id }) => openUser(user_id)}
            />
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(24),
  },
  body: { flex: 1, gap: scaleSizeW(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  author: { flex: 1 },
  name: { ...textStyles.body, flexShrink: 1, fontWeight: '500', color: colors.secondary },
  self: { width: scaleSizeW(30), height: scaleSizeW(30) },
  button: {
    height: scaleSizeW(70),
    justifyContent: 'center',
    gap: scaleSizeW(8),
    paddingLeft: scaleSizeW(24),
  },
});

/**
 * Lets a button placed beside the like button take the same size and spacing. The component above
 * reads it too, which works because its body runs only after the module has been loaded.
 */
export const commentButton = styles.button;
