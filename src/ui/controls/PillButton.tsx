import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { centred, gradients, radii, textStyles, colors as theme } from '@/ui/theme/theme';
import { ReactButton, type ReactButtonProps } from './ReactButton';

export interface PillButtonProps
  extends Pick<ReactButtonProps, 'onPress' | 'noRepeatTime' | 'disabled' | 'style' | 'testID'> {
  /** Is translated here. */
  text: string;
  /** Large for a page or a dialog, medium beside a field, small in a row. */
  size?: keyof typeof sizes;
  /** Violet on a pale ground, for the lesser of two choices. */
  quiet?: boolean;
  colors?: readonly string[];
  /** While disabled, the violet button turns grey; any other fades to this. */
  disabledOpacity?: number;
  textStyle?: StyleProp<TextStyle>;
  /** After the text. */
  children?: ReactNode;
}

const sizeOf = (height: number, padding: number, fontSize: number) => ({
  box: { height: scaleSizeW(height), paddingHorizontal: scaleSizeW(padding) },
  text: { fontSize: setSpText(fontSize), lineHeight: setSpText(fontSize + 12) },
});
const sizes = { large: sizeOf(88, 24, 30), medium: sizeOf(70, 28, 28), small: sizeOf(52, 20, 24) };
const pale = [theme.soft];

/** The app's round-ended button. It guards no tap unless it is given `noRepeatTime`. */
export function PillButton(props: PillButtonProps) {
  const {
    text,
    size = 'large',
    quiet,
    colors,
    disabledOpacity = 0.5,
    textStyle,
    children,
    ...button
  } = props;
  const fill = colors ?? (quiet ? pale : undefined);
  return (
    <ReactButton
      noRepeatTime={0}
      {...button}
      colorsArray={fill ?? (button.disabled ? gradients.disabled : gradients.main)}
      style={[
        styles.button,
        sizes[size].box,
        button.style,
        button.disabled && fill && { opacity: disabledOpacity },
      ]}
    >
      <Text numberOfLines={1} style={[styles.text, sizes[size].text, quiet && styles.quiet, textStyle]}>
        {tranlationText(text)}
      </Text>
      {children}
    </ReactButton>
  );
}

const styles = StyleSheet.create({
  button: { ...centred, borderRadius: radii.round },
  text: { ...textStyles.button, userSelect: 'none' },
  quiet: { color: theme.deep },
});
