/*
 * Fills a `TcModal` with a card: an ornament and a title if given, then a message that can scroll,
 * then the button. It holds no state, so whether it shows follows from `visible` alone.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { card, dimmingMask, radii, textStyles } from '@/ui/theme/theme';
import { TcModal, type TcModalProps } from './TcModal';

/**
 * Of the frame's props just these three are open to the owner; the mask's style is set here.
 */
export interface NoticeDialogProps extends Pick<TcModalProps, 'visible' | 'onClose' | 'onAnimationEnd'> {
  /** Title and message are shown as they are: give them translated. */
  title?: string;
  /**
   * Without it the empty message box is still drawn, whereas a missing or empty title is left out.
   */
  message?: string;
  buttonText: string;
  /**
   * The button calls this and not `onClose`, so an owner that wants a press to close the dialog
   * clears `visible` here.
   */
  onPress?: () => void;
  /** Drawn first, above the texts. */
  ornament?: ReactNode;
  buttonColors?: readonly string[];
  /** Of the box around the message. */
  contentStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

/** A message with one button. Only its owner closes it; the mask and the back key call `onClose`. */
export function NoticeDialog(props: NoticeDialogProps) {
  const { visible, onClose, onAnimationEnd, title } = props;
  return (
    <TcModal {...{ visible, onClose, onAnimationEnd }} maskStyle={dimmingMask}>
      <View style={styles.card}>
        {props.ornament}
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <ScrollView bounces={false} style={[styles.messageBox, props.contentStyle]}>
          <Text style={[styles.message, props.messageStyle]}>{props.message}</Text>
        </ScrollView>
        <PillButton
          text={props.buttonText}
          colors={props.buttonColors}
          onPress={props.onPress}
          style={[styles.button, props.buttonStyle]}
        />
      </View>
    </TcModal>
  );
}

/**
 * `flexGrow: 0` keeps the message box as low as its text. From a scaled 460 on the text scrolls,
 * so a long message can't push the button off the card.
 */
const styles = StyleSheet.create({
  card: {
    ...card,
    width: scaleSizeW(570),
    padding: scaleSizeW(44),
    borderRadius: radii.sheet,
    alignItems: 'center',
  },
  title: { ...textStyles.title, marginBottom: scaleSizeW(20), textAlign: 'center' },
  messageBox: { flexGrow: 0, alignSelf: 'stretch', maxHeight: scaleSizeW(460) },
  message: { ...textStyles.body, textAlign: 'center' },
  button: { width: scaleSizeW(360), marginTop: scaleSizeW(40) },
});
