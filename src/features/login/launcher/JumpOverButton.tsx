/*
 * Draws a small "skip" button over the launch screen, in the corner that a text setting names. The
 * press is handed to the owner, who does the leaving.
 */
import { Pressable, StyleSheet, Text, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_PADDING } from '@/core/utils/sizes';

interface JumpOverButtonProps {
  /** "up_left", "up_right" or "down_left"; everything else is the lower right corner. */
  txtPosition?: string;
  doAcross?: () => void;
}

const edge = scaleSizeW(30);
const side = scaleSizeW(10);

/** Leaves the launch screen at once. */
export function JumpOverButton({ txtPosition, doAcross }: JumpOverButtonProps) {
  // The pressed style comes last, and the touch area reaches beyond the small outline on all
  // sides.
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={scaleSizeW(30)}
      onPress={() => doAcross?.()}
      style={({ pressed }) => [styles.button, placeOf(txtPosition), pressed && styles.pressed]}
    >
      <Text style={styles.text}>{tranlationText('跳过')}</Text>
    </Pressable>
  );
}

/**
 * Gives one vertical and one horizontal distance, as the button has a fixed size. The screen's own
 * margins are added to the vertical one: "up_right" gives `NAV_PADDING + edge` from the top and
 * `side` from the right.
 */
function placeOf(txtPosition?: string): ViewStyle {
  switch (txtPosition) {
    case 'up_left':
      return { top: NAV_PADDING + edge, left: side };
    case 'up_right':
      return { top: NAV_PADDING + edge, right: side };
    case 'down_left':
      return { bottom: NAV_BOTTOM + edge, left: side };
    // Takes a missing position as well as an unknown word.
    default:
      return { bottom: NAV_BOTTOM + edge, right: side };
  }
}

/**
 * A radius of 22 on a height of 44 makes the ends round. The dark shadow on both sides of the
 * white border sets it off from a light picture.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: scaleSizeW(100),
    height: scaleSizeW(44),
    borderRadius: scaleSizeW(22),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    boxShadow: '0px 0px 4px rgba(38, 36, 58, 0.45), inset 0px 0px 4px rgba(38, 36, 58, 0.35)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  text: {
    fontSize: setSpText(24),
    fontWeight: '600',
    color: '#FFFFFF',
    // The server's pictures may be light.
    textShadowColor: 'rgba(38, 36, 58, 0.9)',
    textShadowRadius: 4,
  },
});
