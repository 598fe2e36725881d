import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { pressGuard } from '@/core/utils/press';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { formRow } from './formRow';

export interface ChoiceRowProps {
  text: string;
  /** What is chosen, where the text is a label. */
  choice?: string;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
}

/** A row that opens a choice. */
export function ChoiceRow({ text, choice = '', onPress, styleContainer }: ChoiceRowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={({ pressed }) => [formRow.row, styles.row, styleContainer, pressed && formRow.pressed]}
    >
      <Text style={formRow.text}>{tranlationText(text)}</Text>
      <Text style={formRow.text}>
        {tranlationText(choice)} <Text style={formRow.arrow}>{iconGlyphs.choose}</Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'space-between' } });
