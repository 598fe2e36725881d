import type { RefObject } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { TcModal, type TcModalProps } from './TcModal';

interface KeyboardDialogProps extends TcModalProps {
  /** A tap beside the content calls `onClose`; otherwise it only puts the keyboard away. */
  maskClosable?: boolean;
  /** Gets the focus after the opening: Android shows no keyboard for a field whose window is still on its way. */
  firstField?: RefObject<TextFieldHandle | null>;
}

/**
 * A centred dialog with text fields, over a dark window. It keeps above the keyboard and scrolls when it is too
 * tall. Its content is made anew at each opening, so a form that holds its own state always starts fresh.
 */
export function KeyboardDialog({
  children,
  maskClosable = false,
  wrapStyle,
  firstField,
  ...frame
}: KeyboardDialogProps) {
  const onAnimationEnd = (shown: boolean) => {
    frame.onAnimationEnd?.(shown);
    if (shown && frame.visible) firstField?.current?.focus();
  };
  return (
    <TcModal
      {...frame}
      onAnimationEnd={onAnimationEnd}
      haveMask={false}
      wrapStyle={[styles.dark, wrapStyle]}
      style={styles.window}
    >
      <KeyboardRoom style={styles.window}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.centre}
        >
          {maskClosable ? (
            <Pressable
              testID="modal-mask"
              accessible={false}
              onPress={() => frame.onClose?.()}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
          {children}
        </ScrollView>
      </KeyboardRoom>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  window: { flex: 1, alignSelf: 'stretch' },
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
});
