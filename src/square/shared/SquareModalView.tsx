/*
 * Draws a dialog card: an optional title, the caller's content, and one or two buttons. It holds
 * no state and does not close itself; a press only calls the handler passed in, so the owner
 * decides when the card goes away.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors, radii, textStyles } from '@/components/theme';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

export interface SquareModalViewProps {
  title?: string;
  leftButtonText?: string;
  rightButtonText?: string;
  /** Without it there is only the right button. */
  leftButtonOnpress?: () => void;
  /**
   * The right button is drawn even without this handler; a press then does nothing.
   */
  rightButtonOnpress?: () => void;
  children: ReactNode;
}

/** The card of the feed's small dialogs. */
export function SquareModalView(props: SquareModalViewProps) {
  const { title, leftButtonOnpress, rightButtonOnpress } = props;
  // The defaults apply only to undefined, so an empty string gives a button without a label. They
  // are looked up at each render, and texts passed in are shown as they are, so the caller
  // translates those.
  const { leftButtonText = tranlationText('取消'), rightButtonText = tranlationText('确定') } = props;
  return (
    <View style={styles.card}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {props.children}
      <View style={styles.buttons}>
        {leftButtonOnpress ? (
          <Button label={leftButtonText} fill="#eee" color="#666" onPress={leftButtonOnpress} />
        ) : null}
        <Button label={rightButtonText} fill="#c875f8" color="#fff" onPress={rightButtonOnpress} />
      </View>
    </View>
  );
}

function Button({
  label,
  fill,
  color,
  onPress,
}: {
  label: string;
  fill: string;
  color: string;
  onPress?: () => void;
}) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPress?.()}
      style={[styles.button, { backgroundColor: fill }]}
    >
      <Text style={[textStyles.button, { color }]}>{label}</Text>
    </TouchableOpacity>
  );
}

/**
 * Before scaling, the card leaves 610 - 2 * 36 = 538 for its content, and two buttons with their
 * gap take 2 * 244 + 30 = 518. A wider button or gap has only 20 to spare.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(610),
    padding: scaleSizeW(36),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...textStyles.title, fontSize: setSpText(32), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(30), marginTop: scaleSizeW(20) },
  button: {
    width: scaleSizeW(244),
    height: scaleSizeW(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
});
