/*
 * Draws one row with a song's name that opens the song's own page. A press passes first through
 * the tourist gate and then through a throttle, and only then pushes the route. The row is
 * memoized, so it renders again for a new `data` object or index, not each time its list does.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { push } from '@/core/routing/navigation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { Moment } from '@/features/square/state/records';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';

/** Another song of the same singer; its page opens over this one. */
export const AudioCell = memo(function AudioCell({ data, index }: { data: Moment; index: number }) {
  const withAccount = useTouristGate();
  // The throttle sits inside the gate, so a press for which the gate doesn't run `open` leaves it
  // untouched. It is there so that quick repeated presses don't stack the same page several times.
  const open = useThrottle(() => push('MomentDetail', { item: data, index }), 2000);
  // The optional chain lets a post without audios draw its row instead of throwing. Long names are
  // cut in the middle, which keeps the start and the closing bracket visible.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => withAccount(open)}
      style={styles.bar}
    >
      <Image source={require('@assets/img/square/audio_lable.png')} style={styles.label} />
      <Text numberOfLines={1} ellipsizeMode="middle" style={[textStyles.body, styles.name]}>
        {`【${textOf(data.audios?.[0]?.song_name)}】`}
      </Text>
      <Text style={styles.arrow}>{iconGlyphs.arrow}</Text>
    </TouchableOpacity>
  );
});

/**
 * The name takes all the width left between label and arrow, so the arrow stays at the right edge
 * however short the name is.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: scaleSizeW(690),
    height: scaleSizeW(110),
    marginTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  label: { width: scaleSizeW(23), height: scaleSizeW(23) },
  name: { flex: 1, marginHorizontal: scaleSizeW(8) },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.quiet },
});
