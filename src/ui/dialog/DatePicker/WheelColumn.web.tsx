import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTimer } from '@/ui/hooks/useTimer';
import { colors } from '@/ui/theme/theme';

export const ROW = 44;

interface WheelColumnProps {
  /** The texts from top to bottom. */
  rows: readonly string[];
  index: number;
  onChange: (index: number) => void;
  testID: string;
}

/** A column that comes to rest with one row in the middle; the browser does the snapping. */
export function WheelColumn({ rows, index, onChange, testID }: WheelColumnProps) {
  const scroll = useRef<ScrollView>(null);
  const settling = useTimer();

  // After every drawing: a choice beyond the limits leaves the index as it was, and the wheel has to go back.
  useEffect(() => {
    scroll.current?.scrollTo({ y: index * ROW, animated: false });
  });

  return (
    <ScrollView
      ref={scroll}
      testID={testID}
      style={[styles.column, snap.column]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={(event) => {
        const at = Math.round(event.nativeEvent.contentOffset.y / ROW);
        settling.start(() => {
          if (at !== index && at >= 0 && at < rows.length) onChange(at);
        }, 120);
      }}
    >
      {rows.map((text, at) => (
        <View key={text} style={[styles.row, snap.row]}>
          <Text style={[styles.text, at === index && styles.chosen]} onPress={() => onChange(at)}>
            {text}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const snap = {
  column: { scrollSnapType: 'y mandatory' } as object,
  row: { scrollSnapAlign: 'center' } as object,
};

const styles = StyleSheet.create({
  column: { flex: 1, height: 5 * ROW },
  content: { paddingVertical: 2 * ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 17, color: colors.quiet },
  chosen: { fontSize: 20, fontWeight: '600', color: colors.strong },
});
