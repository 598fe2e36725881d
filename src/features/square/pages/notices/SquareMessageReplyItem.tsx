import { memo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { MentionText } from '@/features/square/shared/text/MentionText';
import type { SquareNotice } from '@/features/square/state/records';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { NoticeRow } from './NoticeRow';

interface SquareMessageReplyItemProps {
  data: SquareNotice;
  onPressComment?: (notice: SquareNotice) => void;
}

/** A new comment, which can be answered on the spot. */
export const SquareMessageReplyItem = memo(function SquareMessageReplyItem({
  data,
  onPressComment,
}: SquareMessageReplyItemProps) {
  const content = data.data?.content;
  return (
    <NoticeRow
      notice={data}
      time={data.created_at}
      plainThumbnail
      button={
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          style={styles.button}
          onPress={() => onPressComment?.(data)}
        >
          <Text style={styles.label}>{tranlationText('回复')}</Text>
        </Pressable>
      }
    >
      {(openUser) =>
        content ? (
          <MentionText
            text={content.text}
            mentions={content.mentions}
            style={textStyles.body}
            onMentionPress={({ user_id }) => openUser(user_id)}
          />
        ) : null
      }
    </NoticeRow>
  );
});

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: scaleSizeW(26),
    paddingVertical: scaleSizeW(10),
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  label: { ...textStyles.note, color: colors.deep },
});
