/*
 * Shows a label and a button with the current value, and under it the options while the list is
 * open. The component has no state of its own: the parent holds `isOpen` and the chosen option,
 * and changes them when `onToggle` or `onPick` is called. The options can be of any type, since
 * `nameOf` gives their text and identity decides which one is marked.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';

interface DropDownRowProps<Option> {
  /** The label and the value are translated here, the options' names are not. */
  label: string;
  /**
   * Shown as it is given. It is not derived from `chosen`, so the parent must keep the two in
   * step.
   */
  value: string;
  /**
   * Shown in this order. An empty array unfolds to an empty area.
   */
  options: readonly Option[];
  /**
   * Compared with ===. For objects it must be the very object in `options`; an equal copy would
   * leave no option marked.
   */
  chosen?: Option;
  nameOf: (option: Option) => string;
  /**
   * Held by the parent, so that it can keep several rows from being open together.
   */
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Picking does not fold the list, so the parent has to set `isOpen` to false itself. It is also
   * called when the chosen option is pressed again.
   */
  onPick: (option: Option) => void;
}

/** A labelled choice whose options unfold under it. */
export function DropDownRow<Option>(props: DropDownRowProps<Option>) {
  // Also the button's accessibility label, so the row is found by its label and not by its
  // changing value.
  const label = tranlationText(props.label);
  // The options lie in the normal flow, so unfolding pushes the rows below down and doesn't cover
  // them. Their place serves as key because an option of any type has no known unique field; two
  // plays can even share a `type`.
  return (
    <View style={styles.section}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.box}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-expanded={props.isOpen}
          onPress={props.onToggle}
          style={styles.row}
        >
          <Text numberOfLines={1} style={styles.value}>
            {tranlationText(props.value)}
          </Text>
          <Text style={[styles.arrow, props.isOpen && styles.arrowUp]}>{iconGlyphs.smallArrow}</Text>
        </TouchableOpacity>
        {props.isOpen ? (
          <View style={styles.options}>
            {props.options.map((option, place) => (
              <TouchableOpacity
                key={place}
                accessibilityRole="menuitem"
                onPress={() => props.onPick(option)}
                style={[styles.option, option === props.chosen && styles.chosen]}
              >
                <Text numberOfLines={1} style={[styles.name, option === props.chosen && styles.chosenName]}>
                  {props.nameOf(option)}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Two options of 48.8% fill 97.6% of a line, and `space-between` turns the other 2.4% into the gap
 * between them. Three options make two lines, with the last one at the left.
 */
const styles = StyleSheet.create({
  section: { marginBottom: scaleSizeW(18) },
  label: { marginBottom: scaleSizeW(10), fontSize: setSpText(26), color: colors.secondary },
  box: { borderRadius: radii.medium, backgroundColor: colors.soft },
  row: {
    height: scaleSizeW(80),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSizeW(24),
  },
  value: { flex: 1, fontSize: setSpText(30), fontWeight: '500', color: colors.strong },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.deep },
  arrowUp: { transform: [{ rotate: '180deg' }] },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(16),
    paddingBottom: scaleSizeW(16),
  },
  option: {
    width: '48.8%',
    height: scaleSizeW(68),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.small,
    backgroundColor: colors.card,
  },
  chosen: { backgroundColor: colors.main },
  name: { fontSize: setSpText(26), color: colors.text },
  chosenName: { color: colors.onMain },
});
