/*
 * Collects a reason and an optional description, then takes one of two ways: it hands the report
 * to `onPressReport`, or sends it itself, thanks the user and closes. The choice and the text live
 * in kept state rather than in the fields, and both are read when the user confirms. Closing
 * always goes through `cancelFunc`, because the owner holds the dialog's visibility.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { colors, radii, shadows, textStyles } from '@/ui/theme/theme';

declare global {
  // Merges this endpoint into the global `Endpoints` interface, which ties the path to the shape
  // of its body.
  interface Endpoints {
    [apiPaths.API_MOMENT_REPORT_MOMENT]: {
      body: { post_id?: string | null; report_type: ReportReason['type']; text: string };
    };
  }
}

interface ReportReason {
  type: number | string;
  content: string;
}

/**
 * What a caller with its own sending receives. `message` is the typed description and may be
 * empty, as nothing here requires it.
 */
export interface Report {
  message: string;
  type: ReportReason['type'];
  user_id: string | undefined;
}

export interface ExportViewProps {
  /**
   * Replaces the built-in reasons entirely. Pairs of type and content must be unique, since
   * together they form the React key.
   */
  exportOptions?: readonly ReportReason[];
  /** A post's or comment's `handleData`, or anything whose `item.poster.name` names the reported user. */
  data?: {
    id?: string;
    item?: { _id?: string | null; poster?: { name?: string | null } | null } | null;
  } | null;
  cancelFunc: () => void;
  /** With it the dialog neither sends nor closes: the caller does both. */
  onPressReport?: (report: Report) => void;
}

/**
 * Types repeat: 1 and 3 each stand for two entries. A selection therefore has to be kept as an
 * index, because a type alone wouldn't tell which of the two was chosen.
 */
const postReasons: readonly ReportReason[] = [
  { type: 1, content: '违规内容' },
  { type: 3, content: '辱骂用户' },
  { type: 1, content: '违规行为' },
  { type: 3, content: '广告' },
  { type: 4, content: '色情' },
  { type: 6, content: '欺诈' },
];

const THANKS = '我们已经收到您的举报，我们致力于维护一个良好的游戏环境，对您的举报我们会严肃处理。';

/**
 * Names a report by its post, so reports on different posts don't share a key. It is exported so
 * that the dialog's owner can refer to the same call.
 */
export const reportTarget = (postId: string | null | undefined) => `reportPost:${postId}`;

/** The body of the report dialog; its owner puts it in a `TcModal` that `avoidsKeyboard` and `isBusy` as it reports. */
export function ExportView({
  exportOptions = postReasons,
  data,
  cancelFunc,
  onPressReport,
}: ExportViewProps) {
  const dispatch = useAppDispatch();
  // An index into `exportOptions`, starting with the first reason, so a report can be confirmed
  // without choosing one.
  const [selectedIndex, setSelectedIndex] = useKeptState('reason', 0);
  const [exprotText, setExprotText] = useKeptState('text', '');
  const field = useRef<TextFieldHandle>(null);
  // Null or missing at any level just leaves the name out of the header.
  const name = data?.item?.poster?.name;

  const submit = () => {
    const type = exportOptions[selectedIndex]?.type;
    // Happens when the list is empty or shorter than the kept index; nothing is sent and the
    // dialog stays as it is. The comparison with undefined still lets a type of 0 or an empty
    // string through.
    if (type === undefined) return;
    // Returns before the dispatch, so the caller's way and the built-in request never both run.
    // Here the id comes from `data.id`, while the request below uses `item._id`.
    if (onPressReport) return onPressReport({ message: exprotText, type, user_id: data?.id });
    dispatch(
      callOnce(reportTarget(data?.item?._id), {
        api: apiPaths.API_MOMENT_REPORT_MOMENT,
        body: { post_id: data?.item?._id, report_type: type, text: exprotText },
        // The dialog closes only after success. Otherwise this code leaves it open with the reason
        // and text in place, ready for another try.
        success: () => {
          toast(THANKS);
          cancelFunc();
        },
      }),
    );
  };

  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.card}>
      <View style={styles.head}>
        <Image source={require('@assets/img/feedpages/report_header.png')} style={styles.picture} />
        <Text style={[textStyles.headline, styles.light]}>{tranlationText('举报')}</Text>
        {name ? (
          <Text numberOfLines={1} style={[textStyles.body, styles.light]}>
            {name}
          </Text>
        ) : null}
      </View>
      <View style={styles.body}>
        <View style={styles.reasons}>
          {exportOptions.map(({ type, content }, index) => (
            <Pressable
              key={`${type}${content}`}
              accessibilityRole="radio"
              aria-checked={index === selectedIndex}
              style={[styles.reason, index === selectedIndex && styles.chosen]}
              onPress={() => setSelectedIndex(index)}
            >
              <Text style={[textStyles.body, index === selectedIndex && styles.chosenText]}>
                {tranlationText(content)}
              </Text>
            </Pressable>
          ))}
        </View>
        <Pressable accessible={false} style={styles.frame} onPress={() => field.current?.focus()}>
          <TextField
            ref={field}
            multiline
            maxLength={200}
            value={exprotText}
            onChangeText={setExprotText}
            placeholder={tranlationText('请描述要投诉的内容')}
            placeholderTextColor={colors.quiet}
            underlineColorAndroid="transparent"
            style={styles.field}
          />
        </Pressable>
        <DialogButtons onCancel={cancelFunc} onConfirm={submit} />
      </View>
    </ScrollView>
  );
}

/**
 * Shared by the card, the head and the picture behind it, so the picture fills the head exactly.
 * Change them here rather than in a single style.
 */
const WIDTH = scaleSizeW(620);
const HEAD = scaleSizeW(190);

/**
 * Three reasons fit in a row: the card's 620 less two paddings of 36 leaves 548, and three minimum
 * widths of 168 with two gaps of 18 take 540. Longer labels grow past the minimum and wrap.
 * `flexGrow: 0` keeps the scroll view from stretching beyond its content.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.undimmed,
    flexGrow: 0,
    width: WIDTH,
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  head: {
    height: HEAD,
    justifyContent: 'center',
    paddingLeft: scaleSizeW(40),
    paddingRight: scaleSizeW(210),
  },
  picture: { position: 'absolute', left: 0, top: 0, width: WIDTH, height: HEAD },
  light: { color: colors.onMain },
  body: { padding: scaleSizeW(36) },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(18) },
  reason: {
    minWidth: scaleSizeW(168),
    alignItems: 'center',
    paddingVertical: scaleSizeW(10),
    paddingHorizontal: scaleSizeW(16),
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.page,
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.main, backgroundColor: colors.soft },
  chosenText: { color: colors.deep },
  frame: {
    marginTop: scaleSizeW(28),
    padding: scaleSizeW(20),
    borderRadius: radii.medium,
    backgroundColor: colors.page,
  },
  field: {
    ...textStyles.body,
    height: scaleSizeW(168),
    padding: 0,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
