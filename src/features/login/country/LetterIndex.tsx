/*
 * Draws a column of letters, centred on the window height, and reports the tapped one with its
 * position.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { colors } from '@/ui/theme/theme';

interface LetterIndexProps {
  /**
   * They serve as keys too, so no letter may come twice.
   */
  letters: readonly string[];
  /**
   * The index counts within the letters given, which after a search are fewer than in the full
   * list.
   */
  onPress: (letter: string, index: number) => void;
}

/**
 * Also needed for centring: ten letters take 500 units before scaling, and half of the remaining
 * height goes above them.
 */
const LETTER_HEIGHT = scaleSizeW(50);

/** The letters at the right edge that jump to their sections. */
export function LetterIndex({ letters, onPress }: LetterIndexProps) {
  return (
    <View style={[styles.column, { top: (WINDOW_HEIGHT - letters.length * LETTER_HEIGHT) / 2 }]}>
      {letters.map((letter, index) => (
        <Pressable
          key={letter}
          accessibilityRole="button"
          accessibilityLabel={letter}
          onPress={() => onPress(letter, index)}
          style={({ pressed }) => [styles.letter, pressed && styles.pressed]}
        >
          <Text style={styles.text}>{letter}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', right: 0, width: scaleSizeW(80) },
  letter: { height: LETTER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  text: { fontSize: setSpText(24), fontWeight: '600', color: colors.main },
});
