/*
 * Draws one reply of a thread as a pressable row. When the reply has a resp_to, the text gets a
 * prefix naming the person answered, and a press on the row hands the whole reply to the caller,
 * which decides what happens next.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { Moment } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { colors } from '@/ui/theme/theme';
import { CommentBlock } from './CommentBlock';

interface MomentReplyCellProps {
  reply: Moment;
  onPressMore: (reply: Moment) => void;
}

export const MomentReplyCell = memo(function MomentReplyCell({ reply, onPressMore }: MomentReplyCellProps) {
  const { resp_to, anonymous } = reply;
  // Hooks must run on every render, so this one stands before the resp_to check and gets undefined
  // fields when the reply answers nobody.
  const answered = useShownName(resp_to?.user_id, resp_to?.name, anonymous);
  const prefix = resp_to ? (
    <Text>
      {tranlationText('回复 ')}
      <Text style={styles.answered}>{answered}</Text>：
    </Text>
  ) : null;
  return (
    <Pressable
      accessible={false}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={() => onPressMore(reply)}
    >
      <CommentBlock comment={reply} prefix={prefix} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  answered: { color: colors.deep },
  pressed: { backgroundColor: colors.softer },
});
