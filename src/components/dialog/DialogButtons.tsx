/*
 * Lays out an outlined cancel button and a filled confirm button in equal widths, and passes their
 * taps straight to the owner.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { ReactButton } from '../ReactButton';
import { colors, gradients, radii, textStyles } from '../theme';

interface DialogButtonsProps {
  /** Both texts are translated here. */
  cancelText?: string;
  /**
   * The default applies when the text is undefined; an empty string stays and leaves the button
   * blank.
   */
  confirmText?: string;
  onCancel: () => void;
  /**
   * A quick second tap calls it again, so the owner must shut the dialog or ignore the repeat when
   * the action may run just once.
   */
  onConfirm: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The two buttons at the foot of a white dialog. They guard no tap. */
export function DialogButtons(props: DialogButtonsProps) {
  const { cancelText = '取消', confirmText = '确定' } = props;
  return (
    <View style={[styles.row, props.style]}>
      <ReactButton noRepeatTime={0} onPress={props.onCancel} style={[styles.button, styles.cancel]}>
        <Text style={[textStyles.button, styles.cancelText]}>{tranlationText(cancelText)}</Text>
      </ReactButton>
      <ReactButton
        noRepeatTime={0}
        colorsArray={gradients.main}
        onPress={props.onConfirm}
        style={styles.button}
      >
        <Text style={textStyles.button}>{tranlationText(confirmText)}</Text>
      </ReactButton>
    </View>
  );
}

/**
 * Both buttons have a flex of 1 and share the width left by the gap. The border of cancel lies
 * inside its height of 80, so the two stay equally tall.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSizeW(28), marginTop: scaleSizeW(32) },
  button: {
    flex: 1,
    height: scaleSizeW(80),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { borderWidth: 1, borderColor: colors.main, backgroundColor: colors.card },
  cancelText: { color: colors.deep },
});
