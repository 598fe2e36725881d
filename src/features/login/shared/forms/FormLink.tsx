import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

/** A way on from an account form, below its fields. */
export function FormLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="link" hitSlop={12} onPress={onPress}>
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: setSpText(26), color: colors.deep },
});
