import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, shadows } from '@/components/theme';
import { pressGuard } from '@/utils/press';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

export interface LoginButtonProps {
  text?: string;
  onPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
}

/** The main action of an account form. */
export function LoginButton({ text = '', onPress, styleContainer }: LoginButtonProps) {
  return (
    <ReactButton
      colorsArray={gradients.main}
      gradientDirection="maindiagonal"
      noRepeatTime={0}
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={[styles.button, styleContainer]}
    >
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </ReactButton>
  );
}

const styles = StyleSheet.create({
  button: {
    width: scaleSizeW(650),
    height: scaleSizeW(100),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(20),
    ...shadows.button,
  },
  text: { fontSize: setSpText(34), fontWeight: '600', color: '#fff' },
});
