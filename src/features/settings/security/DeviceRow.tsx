/*
 * Draws one device as a name above its formatted time, with an optional note at the right. The
 * time is formatted here, while `name` and `note` are drawn as given, so callers translate them
 * beforehand.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate, type Time } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { colors, textStyles } from '@/ui/theme/theme';

interface DeviceRowProps {
  name: string;
  time: Time;
  /** At the right. */
  note?: string;
}

/**
 * A missing or empty note leaves its Text out, and the device part then takes the full width.
 */
export function DeviceRow({ name, time, note }: DeviceRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.device}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.time}>{tranlationText(formatDate(time, 'yyyy年MM月dd日 hh:mm'))}</Text>
      </View>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
  );
}

/**
 * The minimum heights hold the name's and the time's line open when a text is empty, so rows keep
 * their height. The note may take up to 45% of the width and wraps beyond that.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(22),
    borderBottomWidth: ONE_PIXEL_HEIGHT,
    borderBottomColor: colors.line,
    backgroundColor: colors.card,
  },
  device: { flex: 1 },
  name: { ...textStyles.name, minHeight: textStyles.name.lineHeight },
  time: { ...textStyles.note, minHeight: textStyles.note.lineHeight },
  note: { ...textStyles.body, maxWidth: '45%', textAlign: 'right', color: colors.secondary },
});
