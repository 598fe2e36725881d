import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';

export interface LoginButtonProps {
  text?: string;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
}

/** The main action of an account form. */
export function LoginButton({ text = '', onPress, styleContainer }: LoginButtonProps) {
  return (
    <PillButton
      text={text}
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={[styles.button, styleContainer]}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: scaleSizeW(650),
    height: scaleSizeW(100),
    alignSelf: 'center',
    borderRadius: scaleSizeW(20),
  },
  text: { fontSize: setSpText(34) },
});
