import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import {
  BORDER_RADIUS_2,
  BOTTOM_PADDING,
  ONE_PIXEL_HEIGHT,
  WINDOW_HEIGHT,
  WINDOW_WIDTH,
} from '@/core/utils/sizes';
import { TcModal, type TcModalAnimation } from './TcModal';

export interface OptionSheetProps {
  /** Already translated. */
  optionArray: readonly string[];
  /** A greyed first row that takes no tap. */
  title?: string;
  /** Of every row, in points. */
  lineHeight?: number;
  optionTextColor?: string;
  cancelText?: string;
  /** Counts the rows as drawn: with a title the first option has index 1. */
  selectItemFunc?: (index: number, label: string) => void;
  /** Instead of `onClose`, for the cancel card. */
  cancelFunc?: () => void;
  onClose: () => void;
}

export interface OptionModalViewProps extends OptionSheetProps {
  visible?: boolean;
  animationType?: TcModalAnimation;
  onAnimationEnd?: (shown: boolean) => void;
}

/** The action sheet at the bottom edge. A choice leaves it open until the owner clears `visible`. */
export function OptionModalView({ visible, animationType, onAnimationEnd, ...sheet }: OptionModalViewProps) {
  return (
    <TcModal
      visible={visible}
      animationType={animationType}
      onAnimationEnd={onAnimationEnd}
      onClose={sheet.onClose}
      wrapStyle={styles.wrap}
    >
      <OptionSheet {...sheet} />
    </TcModal>
  );
}

export function OptionSheet({
  optionArray,
  title,
  lineHeight = 50,
  optionTextColor = '#0076F9',
  cancelText = tranlationText('取消'),
  selectItemFunc,
  cancelFunc,
  onClose,
}: OptionSheetProps) {
  const height = lineHeight || 60;
  const hasTitle = title !== undefined && title !== null;
  const rows = hasTitle ? [title, ...optionArray] : optionArray;
  return (
    <View>
      <ScrollView style={[styles.card, styles.options, { maxHeight: roomFor(height) }]} bounces={false}>
        {rows.map((label, index) => {
          const isTitle = hasTitle && index === 0;
          return (
            <Pressable
              key={index}
              accessibilityRole={isTitle ? 'header' : 'button'}
              disabled={isTitle}
              onPress={() => selectItemFunc?.(index, label)}
              style={({ pressed }) => [
                styles.row,
                { height },
                index < rows.length - 1 && styles.line,
                pressed && styles.pressed,
              ]}
            >
              <Text
                numberOfLines={1}
                style={[styles.label, { color: isTitle ? '#9b9b9b' : optionTextColor }]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <Outside height={10} onPress={onClose} />
      <Pressable
        accessibilityRole="button"
        onPress={() => (cancelFunc ?? onClose)()}
        style={({ pressed }) => [
          styles.card,
          styles.row,
          styles.cancel,
          { height },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.label, styles.cancelLabel]}>{cancelText}</Text>
      </Pressable>
      <Outside height={BOTTOM_PADDING + 10} onPress={onClose} />
    </View>
  );
}

/** The room between and below the cards closes the sheet as the window around it does. */
function Outside({ height, onPress }: { height: number; onPress: () => void }) {
  return <Pressable accessible={false} style={{ height }} onPress={() => onPress()} />;
}

/** Rows that don't fit can be scrolled to; half a row at the edge shows that there are more. */
const roomFor = (height: number) => (Math.floor((WINDOW_HEIGHT * 0.7) / height) - 0.5) * height;

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  card: {
    width: WINDOW_WIDTH - 40,
    backgroundColor: '#fff',
    borderRadius: BORDER_RADIUS_2,
    overflow: 'hidden',
  },
  options: { flexGrow: 0 },
  row: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  line: { borderBottomWidth: ONE_PIXEL_HEIGHT, borderBottomColor: '#cccccc' },
  pressed: { opacity: 0.6 },
  label: { fontSize: 16 },
  cancel: { padding: 5 },
  cancelLabel: { fontWeight: '500', color: '#0076F9' },
});
