/*
 * Shows a title and a message in a centred panel with one button. The text scrolls inside a panel
 * of limited height while the button stays below it. The dialog keeps no state: each way of
 * closing calls the same `onClose`, and the caller then changes `visible`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal, type TcModalAnimation } from '@/ui/dialog/TcModal';
import { colors, dimmingMask, radii, shadows, textStyles } from '@/ui/theme/theme';

interface ServerMessageModalViewProps {
  visible?: boolean;
  title?: string;
  message?: string;
  confirmText?: string;
  onClose: () => void;
  animationType?: TcModalAnimation;
}

/** A long message scrolls; mask, back key and button all close the dialog. */
export function ServerMessageModalView(props: ServerMessageModalViewProps) {
  // The defaults replace undefined only, not null. An empty title is left out altogether, so it
  // leaves no gap above the message.
  const { visible, title = '', message = '', confirmText = '确定', onClose, animationType } = props;
  return (
    <TcModal visible={visible} animationType={animationType} onClose={onClose} maskStyle={dimmingMask}>
      <View style={styles.panel}>
        <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
          {title ? <Text style={styles.title}>{tranlationText(title)}</Text> : null}
          <Text style={styles.message}>{tranlationText(message)}</Text>
        </ScrollView>
        <PillButton
          size="medium"
          text={confirmText}
          noRepeatTime={2000}
          onPress={onClose}
          style={styles.button}
        />
      </View>
    </TcModal>
  );
}

/**
 * Leaves 20 at each side of the window. The button is narrower by another 40: in a window 400
 * wide, the panel is 360 and the button 320.
 */
const WIDTH = WINDOW_WIDTH - 40;

/**
 * `texts` may shrink but not grow: a short message keeps the panel small, while a long one gives
 * way at two thirds of the window height and leaves the button in view.
 */
const styles = StyleSheet.create({
  panel: {
    width: WIDTH,
    maxHeight: (WINDOW_HEIGHT * 2) / 3,
    paddingBottom: 20,
    alignItems: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.card,
    ...shadows.floating,
  },
  texts: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch', marginBottom: 14 },
  content: { padding: 20, paddingBottom: 6 },
  title: { ...textStyles.title, marginBottom: 10, textAlign: 'center' },
  message: textStyles.body,
  button: { width: WIDTH - 40, height: 35 },
});
