import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { textOf } from '@/core/utils/values';
import { listOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { BLUE_COLOR_MENTION, colors } from '@/ui/theme/theme';
import { textRuns } from './textRuns';

export interface RuleTextProps {
  text?: string | null;
  /** Only the post's own topics count as topics in its text. */
  subjects?: Moment['subjects'];
  onPressUrl?: (url: string) => void;
  /** Gets the name, without its two "#". */
  onPressSubject?: (name: string) => void;
  onPressCopyText?: () => void;
}

/** The runs of a post's text, to stand inside a `Text`. */
export function RuleText({ text, subjects, onPressUrl, onPressSubject, onPressCopyText }: RuleTextProps) {
  const runs = useMemo(() => {
    const validSubject = listOf(subjects).flatMap((subject) => (subject?.name ? [`#${subject.name}#`] : []));
    return textRuns(textOf(text), validSubject);
  }, [text, subjects]);

  return runs.map(({ type, text: run }, place) =>
    type === 'plain' ? (
      run
    ) : (
      <Text
        key={place}
        suppressHighlighting
        onPress={() => (type === 'url' ? onPressUrl?.(run) : onPressSubject?.(run.slice(1, -1)))}
        onLongPress={onPressCopyText}
        style={styles[type]}
      >
        {run}
      </Text>
    ),
  );
}

const styles = StyleSheet.create({
  url: { color: BLUE_COLOR_MENTION },
  subject: { color: colors.deep },
});
