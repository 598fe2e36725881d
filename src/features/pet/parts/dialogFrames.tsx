import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';
import { PictureButton } from './PictureButton';

export const PetDialog = (frame: TcModalProps) => <TcModal maskStyle={dimmingMask} {...frame} />;

/** A dialog with a field, which only its buttons close: mask and back key put the keyboard away. */
export const FieldDialog = (frame: ComponentProps<typeof KeyboardDialog>) => (
  <KeyboardDialog maskClosable wrapStyle={styles.dimmed} onClose={() => Keyboard.dismiss()} {...frame} />
);

interface CardProps {
  /** In design units. */
  width: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const DialogCard = ({ width, style, children }: CardProps) => (
  <View style={[styles.card, { width: scaleSizeW(width) }, style]}>{children}</View>
);

interface ListPanelProps {
  title: string;
  note?: string;
  onClose: () => void;
  /** In the top right corner. */
  action?: ReactNode;
  children: ReactNode;
}

/** A tall card with a title, a close button and room for a list. */
export function ListPanel({ title, note, onClose, action, children }: ListPanelProps) {
  return (
    <DialogCard width={690} style={styles.panel}>
      <View style={[styles.head, { height: scaleSizeW(note ? 120 : 100) }]}>
        <Text style={textStyles.title}>{tranlationText(title)}</Text>
        {note ? <Text style={textStyles.note}>{tranlationText(note)}</Text> : null}
        <PictureButton
          picture={require('@assets/img/pet/close.png')}
          label="关闭"
          size={56}
          onPress={onClose}
          style={styles.close}
        />
        <View style={styles.action}>{action}</View>
      </View>
      {children}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { borderRadius: radii.card, overflow: 'hidden', backgroundColor: colors.card },
  panel: { height: scaleSizeW(1040) },
  head: { alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: scaleSizeW(22), left: scaleSizeW(24) },
  action: { position: 'absolute', top: scaleSizeW(10), right: scaleSizeW(10) },
});
