/*
 * Lays out a cancel and a confirm button side by side and passes each press to its own callback.
 * Both callbacks are required, and nothing here closes the dialog, so the owner must do that in
 * them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { colors, gradients, radii, textStyles } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

interface DialogButtonsProps {
  /**
   * Pass the untranslated text: both labels go through `tranlationText` when they are drawn, the
   * defaults included.
   */
  cancelText?: string;
  confirmText?: string;
  onCancel: () => void;
  onConfirm: () => void;
}

/** The two buttons at the foot of a dialog. */
export function DialogButtons({
  cancelText = '取消',
  confirmText = '确定',
  onCancel,
  onConfirm,
}: DialogButtonsProps) {
  return (
    <View style={styles.row}>
      <ReactButton colorsArray={[colors.soft]} noRepeatTime={0} style={styles.button} onPress={onCancel}>
        <Text style={[textStyles.button, styles.quiet]}>{tranlationText(cancelText)}</Text>
      </ReactButton>
      <ReactButton
        colorsArray={gradients.main}
        gradientDirection="row"
        noRepeatTime={0}
        style={styles.button}
        onPress={onConfirm}
      >
        <Text style={textStyles.button}>{tranlationText(confirmText)}</Text>
      </ReactButton>
    </View>
  );
}

/**
 * The row stretches to the width of its parent, and `flex: 1` gives each button half of what the
 * gap leaves, whatever the length of its label.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: scaleSizeW(24), marginTop: scaleSizeW(32) },
  button: {
    flex: 1,
    height: scaleSizeW(80),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  quiet: { color: colors.deep },
});
