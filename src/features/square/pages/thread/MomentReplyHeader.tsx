/*
 * Draws the comment that a thread hangs from, with the same CommentBlock as the replies but in its
 * head form. It adds two ways onward: a reply button that passes the comment to the caller, and a
 * link to the original post that calls goBack.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import type { Moment } from '@/features/square/state/records';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { CommentBlock, commentButton } from './CommentBlock';

interface MomentReplyHeaderProps {
  comment: Moment;
  onPressMessage: (comment: Moment) => void;
  goBack: () => void;
}

/**
 * Memo compares the props by identity, so a caller that passes a new onPressMessage or goBack at
 * each render makes the header draw again.
 */
export const MomentReplyHeader = memo(function MomentReplyHeader({
  comment,
  onPressMessage,
  goBack,
}: MomentReplyHeaderProps) {
  return (
    <View style={styles.head}>
      <CommentBlock
        isHead
        comment={comment}
        button={
          <GlyphButton
            style={commentButton}
            label="回复"
            glyph={iconGlyphs.reply}
            onPress={() => onPressMessage(comment)}
          />
        }
      >
        <Text accessibilityRole="button" suppressHighlighting style={styles.link} onPress={goBack}>
          {tranlationText('查看原动态')}
        </Text>
      </CommentBlock>
    </View>
  );
});

const styles = StyleSheet.create({
  head: { borderBottomWidth: scaleSizeW(16), borderColor: colors.page },
  link: { ...textStyles.body, alignSelf: 'flex-start', color: colors.deep },
});
