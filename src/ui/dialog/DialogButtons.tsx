import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';

interface DialogButtonsProps {
  /** Both texts are translated here. */
  cancelText?: string;
  confirmText?: string;
  onCancel: () => void;
  onConfirm: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The two buttons at the foot of a white dialog. They guard no tap. */
export function DialogButtons(props: DialogButtonsProps) {
  const { cancelText = '取消', confirmText = '确定' } = props;
  return (
    <View style={[styles.row, props.style]}>
      <PillButton quiet text={cancelText} onPress={props.onCancel} style={styles.button} />
      <PillButton text={confirmText} onPress={props.onConfirm} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSizeW(28), marginTop: scaleSizeW(32) },
  button: { flex: 1, height: scaleSizeW(80) },
});
