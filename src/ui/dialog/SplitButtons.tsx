import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, radii } from '@/ui/theme/theme';

interface SplitButtonsProps {
  /** Is translated here. */
  confirmText?: string;
  confirmColors?: readonly string[];
  confirmTextColor?: string;
  onCancel?: () => void;
  onConfirm?: () => void;
}

const grey = [colors.line];

/** Two buttons that fill the foot of a white card from edge to edge. They guard no tap. */
export function SplitButtons(props: SplitButtonsProps) {
  const { confirmText = '确定', confirmTextColor = colors.onMain } = props;
  return (
    <View style={styles.bar}>
      <PillButton
        text="取消"
        colors={grey}
        onPress={props.onCancel}
        style={styles.half}
        textStyle={styles.cancel}
      />
      <PillButton
        text={confirmText}
        colors={props.confirmColors}
        onPress={props.onConfirm}
        style={styles.half}
        textStyle={{ color: confirmTextColor }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
  },
  half: { flex: 1, height: scaleSizeW(80), borderRadius: 0 },
  cancel: { color: colors.secondary },
});
