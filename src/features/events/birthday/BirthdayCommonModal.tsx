/*
 * Wraps `NoticeDialog` in the birthday look, with defaults that announce an expired surprise. The
 * caller controls visibility, and a press is reported through `onClick`.
 */
import { Image, StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NoticeDialog } from '@/ui/dialog/NoticeDialog';
import { gradients } from '@/ui/theme/theme';
import { party } from './look';

interface BirthdayCommonModalProps {
  visible?: boolean;
  /** Texts are shown as they are: give them translated. */
  message?: string;
  buttonText?: string;
  /**
   * The argument is always true, as there is no button for refusing.
   */
  onClick?: (confirmed: true) => void;
  onAnimationEnd?: (visible: boolean) => void;
}

/** A notice under a birthday cake. Only its button closes it. */
export function BirthdayCommonModal({
  message = tranlationText('生日惊喜已过期'),
  buttonText = tranlationText('好的'),
  onClick,
  ...frame
}: BirthdayCommonModalProps) {
  // `visible` and `onAnimationEnd` pass through in `frame`. A press does not hide the dialog here:
  // the owner has to change `visible`.
  return (
    <NoticeDialog
      {...frame}
      {...{ message, buttonText }}
      ornament={<Image source={require('@assets/img/birthday/cake.png')} style={styles.cake} />}
      buttonColors={gradients.pink}
      messageStyle={styles.message}
      onPress={() => onClick?.(true)}
    />
  );
}

/**
 * The negative margin lifts the cake, so of its height of 200 just 70 takes up room above the
 * text.
 */
const styles = StyleSheet.create({
  cake: {
    width: scaleSizeW(400),
    height: scaleSizeW(200),
    marginTop: -scaleSizeW(130),
    marginBottom: scaleSizeW(24),
  },
  message: { fontSize: setSpText(30), lineHeight: setSpText(48), color: party.ink },
});
