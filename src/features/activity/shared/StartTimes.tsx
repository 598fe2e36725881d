/*
 * Shows a row of equally wide pages, one start time on each, in a horizontal scroller followed by
 * two arrows. The first time's measured width sets the width of the pages and of the window onto
 * them. An arrow moves `timeIndex` and scrolls to the matching multiple of that width.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

/**
 * Added to the measured text to make the page width.
 */
const ROOM = scaleSizeW(20);

/** The times at which an activity will still begin, one at a time between two arrows. */
export function StartTimes({ times }: { times: readonly string[] | undefined }) {
  const [timeIndex, setTimeIndex] = useState(0);
  // 360 serves until the first time has been laid out. Only that one is measured; the tabular
  // digits keep other times of the same format equally wide.
  const [timeWidth, setTimeWidth] = useState(scaleSizeW(360));
  const pager = useRef<ScrollView>(null);
  // An empty list still draws the row, with both arrows unseen.
  if (!times) return null;

  // `step` is both the move and the horizontal scale, so -1 mirrors the one glyph to point the
  // other way.
  const arrow = (step: 1 | -1, label: string) => {
    const next = timeIndex + step;
    // With three times and `timeIndex` 2, the forward arrow gets `next` 3 and does not exist. It
    // turns transparent rather than leaving, so the other arrow keeps its place.
    const exists = next >= 0 && next < times.length;
    const turn = () => {
      // A transparent arrow can still be pressed.
      if (!exists) return;
      setTimeIndex(next);
      // Pages lie side by side: at a width of 300, the third one (`next` 2) starts at 600.
      pager.current?.scrollTo({ x: next * timeWidth, animated: true });
    };
    return (
      <Pressable
        accessibilityLabel={tranlationText(label)}
        hitSlop={10}
        onPress={turn}
        style={!exists && styles.unseen}
      >
        <Text style={[styles.arrow, { transform: [{ scaleX: step }] }]}>{iconGlyphs.arrow}</Text>
      </Pressable>
    );
  };
  return (
    <View style={styles.row}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ width: timeWidth, flexGrow: 0 }}
      >
        {times.map((time, place) => (
          <View key={place} style={{ width: timeWidth, alignItems: 'flex-start' }}>
            <Text
              numberOfLines={1}
              onLayout={({ nativeEvent: { layout } }) =>
                place === 0 && layout.width > 0 && setTimeWidth(Math.ceil(layout.width + ROOM))
              }
              style={styles.time}
            >
              {tranlationText(time)}
            </Text>
          </View>
        ))}
      </ScrollView>
      {arrow(-1, '上一场')}
      {arrow(1, '下一场')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: scaleSizeW(48), flexDirection: 'row', alignItems: 'center' },
  time: {
    fontSize: setSpText(34),
    lineHeight: scaleSizeW(48),
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: colors.onMain,
  },
  arrow: {
    marginRight: scaleSizeW(40),
    fontFamily: 'iconfont',
    fontSize: setSpText(30),
    color: colors.onMain,
  },
  unseen: { opacity: 0 },
});
