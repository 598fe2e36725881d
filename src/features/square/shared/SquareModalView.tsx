/*
 * Lays out a dialog card: an optional title, the caller's content and a row of one or two buttons.
 * It holds no state and closes nothing; a tap just calls the handler it was given. The presence of
 * `leftButtonOnpress` decides between the two forms.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, radii, textStyles } from '@/ui/theme/theme';

export interface SquareModalViewProps {
  title?: string;
  leftButtonText?: string;
  rightButtonText?: string;
  /** Without it there is only the right button. */
  leftButtonOnpress?: () => void;
  /**
   * The right button is drawn even when this is missing.
   */
  rightButtonOnpress?: () => void;
  children: ReactNode;
}

/** The card of the feed's small dialogs. */
export function SquareModalView(props: SquareModalViewProps) {
  const { title, leftButtonOnpress, rightButtonOnpress } = props;
  // The defaults replace only undefined, so an empty string would leave a button without text.
  const { leftButtonText = '取消', rightButtonText = '确定' } = props;
  return (
    <View style={styles.card}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {props.children}
      <View style={styles.buttons}>
        {leftButtonOnpress ? (
          <PillButton
            text={leftButtonText}
            colors={['#eee']}
            onPress={leftButtonOnpress}
            style={styles.button}
            textStyle={styles.cancel}
          />
        ) : null}
        <PillButton
          text={rightButtonText}
          colors={['#c875f8']}
          onPress={rightButtonOnpress}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Before scaling, the padding leaves 610 - 2 × 36 = 538 inside the card. Two buttons with their
 * gap need 244 + 30 + 244 = 518, so wider ones would soon overflow.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(610),
    padding: scaleSizeW(36),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...textStyles.title, fontSize: setSpText(32), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(30), marginTop: scaleSizeW(20) },
  button: { width: scaleSizeW(244), height: scaleSizeW(72) },
  cancel: { color: '#666' },
});
