import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { usePosterName } from '@/features/square/shared/cell/usePosterName';
import { MentionText } from '@/features/square/shared/text/MentionText';
import type { CommentPreview, Mention, Moment } from '@/features/square/state/records';
import { colors, radii } from '@/ui/theme/theme';

interface ReplyTaps {
  onPress: () => void;
  onMentionPress: (mention: Mention) => void;
}

/** The first replies to a comment, and how many there are in all. */
export function Replies({ comment: { comments, anonymous }, ...taps }: ReplyTaps & { comment: Moment }) {
  if (!comments?.count || !Array.isArray(comments.datas)) return null;
  const replies = comments.datas.filter(Boolean);
  return (
    <View style={styles.block}>
      {replies.map((reply, place) => (
        <ReplyLine key={reply._id ?? place} reply={reply} anonymous={anonymous} {...taps} />
      ))}
      {comments.count > replies.length ? (
        <Text suppressHighlighting onPress={taps.onPress} style={[commentText, styles.name]}>
          {`${tranlationText('共')}${formatSquareCount(comments.count)}${tranlationText('条回复')} >`}
        </Text>
      ) : null}
    </View>
  );
}

function ReplyLine({
  reply,
  anonymous,
  onPress,
  onMentionPress,
}: ReplyTaps & { reply: CommentPreview; anonymous: boolean }) {
  const name = usePosterName(reply.poster, anonymous);
  const answered = usePosterName(reply.resp_to, anonymous);
  return (
    <Text suppressHighlighting onPress={onPress} style={commentText}>
      <Text style={styles.name}>{name}：</Text>
      {reply.resp_to ? (
        <>
          {tranlationText('回复 ')}
          <Text style={styles.name}>{answered}：</Text>
        </>
      ) : null}
      <MentionText
        text={reply.text}
        mentions={reply.mentions}
        style={commentText}
        onMentionPress={onMentionPress}
      />
    </Text>
  );
}

export const commentText = { fontSize: setSpText(26), lineHeight: setSpText(38), color: colors.text };

const styles = StyleSheet.create({
  block: {
    gap: scaleSizeW(8),
    marginTop: scaleSizeW(16),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: scaleSizeW(16),
    borderRadius: radii.small,
    backgroundColor: colors.page,
  },
  name: { color: colors.deep },
});
