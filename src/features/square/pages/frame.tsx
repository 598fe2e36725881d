/*
 * Small pieces that list screens share: a translated notice for an empty list and a thin line to
 * put between rows.
 */
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { EmptyView } from '@/ui/list/EmptyView';
import { colors } from '@/ui/theme/theme';

/** Takes the room that the list's header and footer leave. */
export function EmptyNotice({ text }: { text: string }) {
  return <EmptyView nullText={tranlationText(text)} style={styles.empty} />;
}

/**
 * Starts a little in from the left and runs to the right edge, as thin as the screen can draw it.
 */
export function Hairline() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  empty: { height: 'auto', flexGrow: 1, paddingVertical: scaleSizeW(80) },
  line: { height: StyleSheet.hairlineWidth, marginLeft: scaleSizeW(30), backgroundColor: colors.line },
});
