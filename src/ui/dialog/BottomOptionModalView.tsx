import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, WINDOW_WIDTH } from '@/core/utils/sizes';
import { GREY_COLOR_23, RED_COLOR_11 } from '@/ui/theme/theme';
import type { OptionModalViewProps } from './OptionModalView';
import { SheetFoot } from './SheetFoot';
import { TcModal } from './TcModal';

/** The action sheet in its flat look, as wide as the window. A choice leaves hiding it to the owner. */
export function BottomOptionModalView({
  optionArray,
  title,
  optionTextColor = GREY_COLOR_23,
  cancelText = tranlationText('取消'),
  selectItemFunc,
  cancelFunc,
  ...frame
}: Omit<OptionModalViewProps, 'lineHeight'>) {
  const first = title ? 1 : 0;
  return (
    <TcModal {...frame} wrapStyle={styles.wrap}>
      <View style={styles.sheet}>
        {title ? <Row label={title} color="#9b9b9b" /> : null}
        {optionArray.map((label, index) => (
          <Row
            key={index}
            label={label}
            color={optionTextColor}
            onPress={() => selectItemFunc?.(first + index, label)}
          />
        ))}
        <Row label={cancelText} color={RED_COLOR_11} onPress={() => (cancelFunc ?? frame.onClose)()} />
        <SheetFoot />
      </View>
    </TcModal>
  );
}

function Row({ label, color, onPress }: { label: string; color: string; onPress?: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : 'header'}
      activeOpacity={0.6}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  sheet: {
    paddingTop: scaleSizeW(10),
    paddingBottom: NAV_BOTTOM,
    backgroundColor: '#fff',
    opacity: 0.9,
    boxShadow: '0px 0px 12px rgba(38, 36, 58, 0.16)',
  },
  row: { width: WINDOW_WIDTH, height: scaleSizeW(108), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: setSpText(28) },
});
