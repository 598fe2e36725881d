/*
 * Draws the button with which one user follows another, and keeps no state of its own. `concerned`
 * picks both the wording and the grey look, so the button changes only when its owner passes a new
 * value after a tap. The owner's `style` comes last and can override the box.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { testProps } from '@/ui/controls/testIds';

interface HeaderFollowButtonProps {
  concerned?: boolean | null;
  /** The other one follows the user too. */
  isFolllowee?: boolean | null;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Follows a recommended user. It only shows what it is told, and tells of taps. */
export function HeaderFollowButton(props: HeaderFollowButtonProps) {
  const { concerned, isFolllowee, onPress, disabled, style, testID } = props;
  // Used only when `concerned` is truthy. With `isFolllowee` true and `concerned` false the button
  // still reads 关注, since a one-sided follow from the other user isn't mutual.
  const followedLabel = isFolllowee ? '相互关注' : '已关注';
  return (
    <TouchableOpacity
      {...testProps(testID)}
      accessibilityRole="button"
      activeOpacity={0.6}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.box, concerned && styles.followedBox, style]}
    >
      <Text style={[styles.label, concerned && styles.followedLabel]}>
        {tranlationText(concerned ? followedLabel : '关注')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    width: scaleSizeW(210),
    height: scaleSizeW(50),
    borderRadius: scaleSizeW(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#A877FF',
  },
  followedBox: { backgroundColor: '#c0c0c0' },
  label: { fontSize: setSpText(26), color: '#fff' },
  followedLabel: { color: '#747474' },
});
