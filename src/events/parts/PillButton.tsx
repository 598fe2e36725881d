/*
 * Draws a translated, one-line text on a gradient button with round ends, leaving taps and the
 * disabled state to ReactButton.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, radii, textStyles } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

interface PillButtonProps {
  /** Is translated here. */
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Counts only while disabled is true.
   */
  disabledOpacity?: number;
  colors?: readonly string[];
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the theme's button text style, so a caller can change single fields such as the
   * colour.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** A round-ended button. It guards no tap. */
export function PillButton(props: PillButtonProps) {
  const { text, onPress, disabled, disabledOpacity = 0.5, colors = gradients.pink } = props;
  // The opacity for the disabled state stands last in the list, so it also beats an opacity in the
  // caller's style.
  return (
    <ReactButton
      {...{ onPress, disabled }}
      noRepeatTime={0}
      colorsArray={colors}
      style={[styles.button, props.style, disabled && { opacity: disabledOpacity }]}
    >
      <Text numberOfLines={1} style={[textStyles.button, props.textStyle]}>
        {tranlationText(text)}
      </Text>
    </ReactButton>
  );
}

const styles = StyleSheet.create({
  button: {
    height: scaleSizeW(88),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
});
