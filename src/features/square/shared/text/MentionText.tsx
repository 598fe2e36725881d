/*
 * Shows a comment as one text in which each mention is a nested, tappable text. `mentionRuns` cuts
 * the text into runs; those without a mention are rendered as bare strings and so take the outer
 * style.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { textOf } from '@/core/utils/values';
import { listOf } from '@/features/square/state/postKinds';
import type { Mention } from '@/features/square/state/records';
import { BLUE_COLOR_MENTION } from '@/ui/theme/theme';
import { mentionRuns } from './textRuns';

interface MentionTextProps {
  text?: string | null;
  mentions?: readonly Mention[] | null;
  style?: StyleProp<TextStyle>;
  mentionStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /**
   * Without it a mention keeps its colour, but a tap does nothing.
   */
  onMentionPress?: (mention: Mention) => void;
}

/** The text of a comment, in which mentioned users can be tapped. It may stand inside another text. */
export function MentionText(props: MentionTextProps) {
  const { text, mentions, style, mentionStyle, numberOfLines, onMentionPress } = props;
  // The place serves as key because a user may be mentioned twice, so neither name nor text need
  // be unique.
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, style]}>
      {mentionRuns(textOf(text), listOf(mentions)).map(({ text: run, mention }, place) =>
        mention ? (
          <Text
            key={place}
            suppressHighlighting
            onPress={() => onMentionPress?.(mention)}
            style={[styles.mention, mentionStyle]}
          >
            {run}
          </Text>
        ) : (
          run
        ),
      )}
    </Text>
  );
}

/**
 * Defaults only: the caller's styles come later in the style arrays and win.
 */
const styles = StyleSheet.create({
  text: { color: '#333' },
  mention: { color: BLUE_COLOR_MENTION },
});
