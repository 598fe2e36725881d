/*
 * Lays out two equally wide buttons and reports both through one callback, so that a panel needs a
 * single handler for its answer.
 */
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { gradients } from '@/ui/theme/theme';
import { party } from './look';

/**
 * A list of one colour, because `PillButton` takes its background as `colors`.
 */
const plain = ['#FFFFFF'];

/** "放弃" and its opposite, at the foot of a panel that reaches the bottom of the screen. */
export function ChoiceButtons({
  confirmText,
  onPress,
}: {
  confirmText: string;
  /**
   * Gets false from "放弃" and true from the other button.
   */
  onPress: (confirmed: boolean) => void;
}) {
  return (
    <View style={styles.row}>
      <PillButton
        text="放弃"
        colors={plain}
        onPress={() => onPress(false)}
        style={[styles.button, styles.giveUp]}
        textStyle={styles.giveUpText}
      />
      <PillButton
        colors={gradients.pink}
        text={confirmText}
        onPress={() => onPress(true)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The larger bottom padding wins: with a `BOTTOM_PADDING` of 0 the scaled 36 still keeps the
 * buttons off the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSizeW(30),
    paddingHorizontal: scaleSizeW(50),
    paddingTop: scaleSizeW(20),
    paddingBottom: Math.max(BOTTOM_PADDING, scaleSizeW(36)),
  },
  button: { flex: 1 },
  giveUp: { borderWidth: 1, borderColor: '#FF8FB8' },
  giveUpText: { color: party.accent },
});
