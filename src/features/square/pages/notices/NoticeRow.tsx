import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import type { Time } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { formatMomentCreatTime } from '@/core/utils/timeFormat';
import { openProfile } from '@/features/profile/shared/openProfile';
import { MentionText } from '@/features/square/shared/text/MentionText';
import { feedTypes } from '@/features/square/state/postKinds';
import type { NoticeComment, SquareNotice } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { Avatar } from '@/ui/pictures/Avatar';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { PostPreview } from './PostPreview';

export type OpenUser = (userId: string | undefined) => void;

interface NoticeRowProps {
  notice: SquareNotice;
  time: Time;
  /** At the right of the actor. */
  button?: ReactNode;
  /** The post's picture as it is: not scaled down, and no default in its place. */
  plainThumbnail?: boolean;
  /** What happened; its taps share the row's guard through `openUser`. */
  children: (openUser: OpenUser) => ReactNode;
}

/** Who acted, what they did, the comment concerned and the post, which a tap opens. */
export function NoticeRow({ notice, time, button, plainThumbnail, children }: NoticeRowProps) {
  const store = useAppStore();
  const guard = useTapGuard(1000);
  const { poster, anonymous } = notice;
  const { post, comment } = notice.data ?? {};
  const name = useShownName(poster?.user_id, poster?.name, anonymous);
  const isOnAnonymousBoard = Boolean(anonymous || post?.anonymous);

  const openUser: OpenUser = (userId) => {
    if (userId) guard(() => openProfile(userId));
  };
  const openPost = () => {
    if (!post) return;
    if (post.feed_type !== feedTypes.video)
      return guard(() => push('MomentDetail', { postId: post.id, poster: poster ?? undefined }));
    const sortType = store.getState().square.get('videoListSortType');
    sendMessage({
      action: 'ACTION_OPEN_SQUARE_VIDEO',
      type: 'RN_Native',
      params: {
        item: post,
        post_id: post.id,
        comment_display: false,
        update_post: true,
        ...(sortType ? { list_sort_type: sortType } : null),
      },
    });
  };

  return (
    <Pressable accessible={false} style={styles.row} onPress={openPost}>
      <View style={styles.actor}>
        <Avatar
          image={poster?.image}
          diameter={80}
          accessibilityLabel={name}
          clickFunc={anonymous ? undefined : () => openUser(poster?.user_id)}
        />
        <View style={styles.lines}>
          <View style={styles.nameLine}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {anonymous ? <Text style={styles.board}>{tranlationText('神秘树洞')}</Text> : null}
          </View>
          <Text style={textStyles.note}>{formatMomentCreatTime(time)}</Text>
        </View>
        {button}
      </View>
      {children(openUser)}
      {comment ? (
        <CommentQuote comment={comment} isAnonymous={isOnAnonymousBoard} openUser={openUser} />
      ) : null}
      {post ? <PostPreview post={post} isAnonymous={isOnAnonymousBoard} isPlain={plainThumbnail} /> : null}
    </Pressable>
  );
}

interface CommentQuoteProps {
  comment: NoticeComment;
  isAnonymous: boolean;
  openUser: OpenUser;
}

function CommentQuote({ comment: { poster, text, mentions }, isAnonymous, openUser }: CommentQuoteProps) {
  const name = useShownName(poster?.user_id, poster?.name, isAnonymous);
  return (
    <Text numberOfLines={3} style={styles.quote}>
      {`${name}：`}
      <MentionText
        text={text}
        mentions={mentions}
        style={styles.quoted}
        onMentionPress={({ user_id }) => openUser(user_id)}
      />
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { padding: scaleSizeW(30), gap: scaleSizeW(18) },
  actor: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20) },
  lines: { flex: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(12) },
  name: { ...textStyles.name, flexShrink: 1 },
  board: {
    flexShrink: 0,
    ...textStyles.caption,
    paddingHorizontal: scaleSizeW(12),
    paddingVertical: scaleSizeW(2),
    borderRadius: radii.small,
    overflow: 'hidden',
    color: colors.deep,
    backgroundColor: colors.soft,
  },
  quote: {
    ...textStyles.body,
    paddingLeft: scaleSizeW(16),
    borderLeftWidth: 2,
    borderColor: colors.placeholder,
    color: colors.deep,
  },
  quoted: { color: colors.secondary },
});
