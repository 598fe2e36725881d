import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { iconGlyphs } from '@/components/iconGlyphs';
import { pressGuard } from '@/utils/press';
import { tranlationText } from '@/utils/tranlation';
import { formRow } from './formRow';

export interface LoginGenderProps {
  /** 1 he, 2 she, 3 not told; anything else asks for a choice. */
  gender?: number;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
}

const names: { [gender: number]: string | undefined } = { 1: '男', 2: '女', 3: '暂不设置' };

export function LoginGender({ gender = 1, onPress, styleContainer }: LoginGenderProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={({ pressed }) => [formRow.row, styles.row, styleContainer, pressed && formRow.pressed]}
    >
      <Text style={formRow.text}>{tranlationText(names[gender] ?? '请选择性别')}</Text>
      <Text style={formRow.arrow}>{iconGlyphs.choose}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'space-between' } });
