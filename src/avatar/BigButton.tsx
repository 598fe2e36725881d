/*
 * Draws a wide rounded button with one or two lines of text, and the row that sets such buttons
 * side by side. The button takes out the props that shape its look and hands the rest, such as
 * onPress and disabled, to ReactButton. Its flex of 1 needs a row as parent to turn into width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, radii, textStyles, colors as theme } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

interface BigButtonProps {
  /**
   * Translated here, as is the note, so give the untranslated text.
   */
  text: string;
  /** A second, smaller line. */
  note?: string;
  /**
   * Has no effect together with quiet, which puts a single pale colour in its place.
   */
  colors?: readonly string[];
  /** Violet on a pale ground, for the lesser of two choices. */
  quiet?: boolean;
  /**
   * Reaches ReactButton and also halves the opacity.
   */
  disabled?: boolean;
  onPress: () => void;
  /** After the text. */
  children?: ReactNode;
}

/** Shares the width of a `ButtonRow` with its neighbours. Guards no taps. */
export function BigButton({
  text,
  note,
  colors = gradients.main,
  quiet,
  children,
  ...button
}: BigButtonProps) {
  return (
    <ReactButton
      {...button}
      colorsArray={quiet ? [theme.placeholder] : colors}
      noRepeatTime={0}
      style={[styles.button, button.disabled && styles.faded]}
    >
      <View style={styles.lines}>
        <Text style={[textStyles.button, quiet && styles.quiet]}>{tranlationText(text)}</Text>
        {note ? <Text style={styles.note}>{tranlationText(note)}</Text> : null}
      </View>
      {children}
    </ReactButton>
  );
}

/**
 * Two buttons split what is left after 40 of padding on either side and a gap of 24, in scaled
 * units.
 */
export function ButtonRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(40),
    paddingVertical: scaleSizeW(20),
  },
  button: {
    flex: 1,
    height: scaleSizeW(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  faded: { opacity: 0.5 },
  quiet: { color: theme.deep },
  lines: { alignItems: 'center' },
  note: { ...textStyles.caption, color: 'rgba(255, 255, 255, 0.9)' },
});
