/*
 * Draws a glyph and a title as one pressable choice. It keeps no state: the parent passes
 * `isChosen` and changes it in `onPress`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

interface RoleTickProps {
  /** Shown as it is. */
  title: string;
  /**
   * Only tells assistive technology whether the choices exclude each other; the look is the same
   * for both.
   */
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  /**
   * Called on a press of a chosen entry too, so the parent decides whether that clears it.
   */
  onPress: () => void;
}

/** One of a few choices that stand side by side. */
export function RoleTick({ title, role, isChosen, onPress }: RoleTickProps) {
  return (
    <Pressable role={role} aria-checked={isChosen} hitSlop={8} onPress={onPress} style={styles.choice}>
      <Text style={[styles.text, styles.tick, isChosen && styles.chosen]}>
        {isChosen ? iconGlyphs.chosen : iconGlyphs.notChosen}
      </Text>
      <Text style={[styles.text, isChosen && styles.chosen]}>{title}</Text>
    </Pressable>
  );
}

/**
 * Later styles win: `tick` raises the size from 26 to 30, and `chosen` has to come last to replace
 * the grey.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: setSpText(26), color: '#C6C6C6' },
  tick: { marginRight: scaleSizeW(6), fontFamily: 'iconfont', fontSize: setSpText(30) },
  chosen: { color: '#8464FF' },
});
