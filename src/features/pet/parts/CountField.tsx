/*
 * Shows a count between two step buttons and lets it be typed as well. The component holds no
 * count of its own: each step or edit goes through `stepCount` or `typeCount`, which return the
 * new count and possibly a problem, and `take` passes both to the owner. The owner must store what
 * `onChange` gives, or the `count` shown here stays the old one.
 */
import type { Ref } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { DigitsField } from '@/ui/dialog/DigitsField';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { type Count, type CountChange, stepCount, typeCount } from './countRules';

interface CountFieldProps {
  count: Count;
  limit: number;
  /**
   * Passed on to `typeCount` only; the step buttons ignore it.
   */
  keepsZeros?: boolean;
  ref?: Ref<TextFieldHandle>;
  /** The word after the field. */
  unit?: string;
  onChange: (count: Count) => void;
  /** The count was corrected; the owner says why. */
  onProblem: (problem: NonNullable<CountChange['problem']>) => void;
}

/** A number from 1 to a limit, between "-" and "+". */
export function CountField({
  count,
  limit,
  keepsZeros = false,
  ref,
  unit,
  onChange,
  onProblem,
}: CountFieldProps) {
  // The count is reported before the problem, so the owner already has the corrected value when it
  // explains. The keyboard is put away only for 'zero'.
  const take = (change: CountChange) => {
    onChange(change.count);
    if (change.problem === 'zero') Keyboard.dismiss();
    if (change.problem) onProblem(change.problem);
  };
  // Steps from the `count` of the current render. At either end the button stays pressable, and
  // `stepCount` decides the result with `limit`.
  const stepButton = (sign: string, step: 1 | -1) => (
    <Pressable
      accessibilityRole="button"
      hitSlop={6}
      onPress={() => take(stepCount(count, step, limit))}
      style={styles.step}
    >
      <Text style={styles.sign}>{sign}</Text>
    </Pressable>
  );
  return (
    <View style={styles.row}>
      {stepButton('-', -1)}
      <DigitsField
        accessibilityLabel={tranlationText('数量')}
        ref={ref}
        value={String(count)}
        onChangeText={(digits) => take(typeCount(digits, limit, keepsZeros))}
        style={styles.field}
      />
      {unit ? <Text style={textStyles.note}>{tranlationText(unit)}</Text> : null}
      {stepButton('+', 1)}
    </View>
  );
}

/**
 * Shared by the step buttons and the field, so that all three have the same height.
 */
const SIDE = scaleSizeW(56);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10) },
  step: {
    width: SIDE,
    height: SIDE,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.soft,
  },
  sign: { fontSize: setSpText(36), lineHeight: setSpText(44), fontWeight: '600', color: colors.deep },
  field: {
    width: scaleSizeW(84),
    height: SIDE,
    paddingHorizontal: scaleSizeW(14),
    borderRadius: radii.small,
    textAlign: 'right',
    backgroundColor: colors.page,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
