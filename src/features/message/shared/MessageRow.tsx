/*
 * Lays out a conversation row: picture on the left, title and an optional second line in the
 * middle, time or note above the unread badge on the right. Callers supply the content as props,
 * and the row decides between draft and text, note and time, dot and number. `rowStyles` is
 * exported so that other kinds of rows, such as friend requests, line up with these.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { Time } from '@/core/utils/dateUtils';
import { replaceWrap } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { getFormatPeriod } from '@/core/utils/timeFormat';
import { RedHot } from '@/ui/controls/RedHot';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useHour } from '@/ui/hooks/useHour';
import { colors, textStyles } from '@/ui/theme/theme';

/**
 * The default for `height`; a caller with another row height has to pass its own.
 */
export const ROW_HEIGHT = scaleSizeW(140);
/**
 * For callers to size their picture with; the row does not enforce it.
 */
export const PICTURE_SIZE = scaleSizeW(100);

export interface MessageRowProps {
  picture: ReactNode;
  title: string;
  /** Behind the title. */
  labels?: ReactNode;
  /** The second line; a row without it has only its title. */
  text?: string;
  /** Is marked before the second line, and takes its place when nothing is unread. */
  draft?: string;
  /** At the upper right. */
  time?: Time;
  /** In place of the time. */
  note?: string;
  /** Before the badge. */
  marks?: ReactNode;
  /**
   * Zero, null and undefined all mean that nothing is unread: the draft text may then show, and a
   * muted row gets no dot.
   */
  unread?: number | null;
  /** Unread messages show as a dot. */
  muted?: boolean;
  height?: number;
  onPress: () => void;
  onLongPress?: () => void;
}

/** The frame of every row of a conversation list. */
export function MessageRow(props: MessageRowProps) {
  const { text, draft, unread, height = ROW_HEIGHT } = props;
  useHour();
  // The picture may be a button.
  const { row, words } = rowAndWords(true);
  // With `??` an empty note still counts as given: it hides the time and then draws nothing
  // itself.
  const note = props.note ?? getFormatPeriod(props.time);
  // A row without `text` has no second line even if it has a draft, while an empty `text` still
  // takes up the line. With text 'hi' and draft 'yo', nothing unread gives the draft mark and
  // 'yo'; two unread messages give the mark and 'hi', so the new message is not hidden. Line
  // breaks are removed because the line is cut to one. A muted row with 3 unread shows the dot,
  // any other case goes to `RedHot`.
  return (
    <Pressable
      {...row}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
      style={({ pressed }) => [rowStyles.row, { height }, pressed && rowStyles.pressed]}
    >
      {props.picture}
      <View {...words} style={styles.words}>
        <View style={rowStyles.middle}>
          <View style={rowStyles.line}>
            <Text numberOfLines={1} style={rowStyles.title}>
              {props.title}
            </Text>
            {props.labels}
          </View>
          {text === undefined ? null : (
            <Text numberOfLines={1} style={rowStyles.text}>
              {draft ? <Text style={styles.draft}>{`[${tranlationText('草稿')}] `}</Text> : null}
              {replaceWrap(draft && !unread ? draft : text, '').replaceAll('\r', '')}
            </Text>
          )}
        </View>
        <View style={styles.right}>
          {note ? <Text style={styles.note}>{note}</Text> : null}
          <View style={[rowStyles.line, styles.marks]}>
            {props.marks}
            {props.muted && unread ? (
              <View testID="muted-dot" style={styles.dot} />
            ) : (
              <RedHot number={unread} />
            )}
          </View>
        </View>
      </View>
      <View style={rowStyles.divider} />
    </Pressable>
  );
}

/** Also for the rows of friends and requests, which stand beside these. */
export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSizeW(30) },
  pressed: { backgroundColor: colors.soft },
  middle: { flex: 1, marginLeft: scaleSizeW(22), marginRight: scaleSizeW(12), gap: scaleSizeW(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  title: { ...textStyles.name, fontWeight: '600', flexShrink: 1 },
  text: { ...textStyles.note, fontSize: setSpText(26), lineHeight: setSpText(36), color: colors.secondary },
  divider: {
    position: 'absolute',
    left: scaleSizeW(30),
    bottom: 0,
    width: scaleSizeW(690),
    height: StyleSheet.hairlineWidth,
    backgroundColor: colors.line,
  },
});

/**
 * `marks` has a fixed height so that the time above it does not move when a badge comes or goes.
 * The radius of `dot` is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  words: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  draft: { color: colors.danger },
  right: { alignItems: 'flex-end', gap: scaleSizeW(12) },
  note: { ...textStyles.note, fontSize: setSpText(22) },
  marks: { height: scaleSizeW(32) },
  dot: {
    width: scaleSizeW(16),
    height: scaleSizeW(16),
    borderRadius: scaleSizeW(8),
    backgroundColor: colors.danger,
  },
});
