import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { GradientView } from '@/components/GradientView';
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
    <Pressable
      accessibilityRole="button"
      onPress={() => pressGuard.onPress(() => onPress?.())}
      style={({ pressed }) => [styles.button, styleContainer, pressed && styles.pressed]}
    >
      <GradientView
        pointerEvents="none"
        colorsArray={gradients.main}
        gradientDirection="maindiagonal"
        style={[StyleSheet.absoluteFill, styles.ground]}
      />
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </Pressable>
  );
}

const RADIUS = scaleSizeW(20);

const styles = StyleSheet.create({
  button: {
    width: scaleSizeW(650),
    height: scaleSizeW(100),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
    ...shadows.button,
  },
  ground: { borderRadius: RADIUS },
  pressed: { opacity: 0.7 },
  text: { fontSize: setSpText(34), fontWeight: '600', color: '#fff' },
});
