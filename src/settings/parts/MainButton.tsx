import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, radii, textStyles } from '@/components/theme';
import { scaleSizeW, setSpText } from '@/utils/screen';

interface MainButtonProps {
  /** Already translated. */
  text: string;
  onPress: () => void;
  disabled?: boolean;
  /** For a place beside a field or in a dialog. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A violet button that drops no tap. */
export function MainButton({ text, onPress, disabled = false, small = false, style }: MainButtonProps) {
  return (
    <ReactButton
      colorsArray={disabled ? gradients.disabled : gradients.main}
      noRepeatTime={0}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, small && styles.small, style]}
    >
      <Text style={[textStyles.button, small && styles.smallText]}>{text}</Text>
    </ReactButton>
  );
}

const styles = StyleSheet.create({
  button: {
    height: scaleSizeW(88),
    paddingHorizontal: scaleSizeW(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  small: { height: scaleSizeW(66) },
  smallText: { fontSize: setSpText(28) },
});
