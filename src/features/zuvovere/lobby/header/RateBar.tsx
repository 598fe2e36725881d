/*
 * Draws one rate of a game record as a labelled bar with the rounded percentage on top.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { radii } from '@/ui/theme/theme';
import { type GameRecord, rateOf } from './gameRates';

/**
 * The keys double as the `kind` that `rateOf` reads from the record, so each must be a count in
 * `GameRecord`.
 */
const kinds = {
  win: { label: '胜率', colours: ['#6e5fdc', '#4c3ab8'] },
  escape: { label: '逃跑', colours: ['#e65cc1', '#ba3b85'] },
};

export function RateBar({ game, kind }: { game?: GameRecord | null; kind: keyof typeof kinds }) {
  // Three wins and one escape give 0.75 for 'win': a fill of 108 * 0.75 = 81 units and the text
  // 75%. A missing record gives an empty bar and 0%.
  const rate = rateOf(game, kind);
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{tranlationText(kinds[kind].label)}</Text>
      <View style={styles.track}>
        <GradientView
          colorsArray={kinds[kind].colours}
          gradientDirection="maindiagonal"
          style={[styles.fill, { width: scaleSizeW(108 * rate) }]}
        />
        <Text style={styles.percent}>{`${Math.round(rate * 100)}%`}</Text>
      </View>
    </View>
  );
}

/**
 * The track is 110 wide, so a full fill of 108 starting at 1 leaves an edge of one unit on both
 * sides.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: setSpText(20), fontWeight: '500', color: '#362108' },
  track: {
    width: scaleSizeW(110),
    height: scaleSizeW(18),
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.round,
    backgroundColor: '#9C7B4A',
  },
  fill: { position: 'absolute', left: scaleSizeW(1), height: scaleSizeW(16), borderRadius: radii.round },
  percent: { fontSize: setSpText(15), lineHeight: scaleSizeW(18), textAlign: 'center', color: '#fff' },
});
