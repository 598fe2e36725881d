import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { iconGlyphs } from '@/components/iconGlyphs';
import { pressGuard } from '@/utils/press';
import { tranlationText } from '@/utils/tranlation';
import { formRow } from './formRow';

export interface LoginCountryProps {
  countryName?: string;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
}

/** The country whose dial code goes before the phone number. */
export function LoginCountry({ countryName = '', onPress, styleContainer }: LoginCountryProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={({ pressed }) => [formRow.row, styles.row, styleContainer, pressed && formRow.pressed]}
    >
      <Text style={formRow.text}>{tranlationText('国家/地区')}</Text>
      <Text style={formRow.text}>
        {tranlationText(countryName)} <Text style={formRow.arrow}>{iconGlyphs.choose}</Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'space-between' } });
