/*
 * Draws the small rounded buttons that stand on the cover. CoverPill is the plain form, and
 * PageConcernButton wraps it, choosing the follow wording and a gold ground for a user not yet
 * followed. Neither keeps any state: the caller passes the relation in and handles the press.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface PillProps {
  onPress?: () => void;
  /**
   * Goes on the pill itself, for its looks; containerStyle goes on the pressable area around it,
   * for its position.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A faint button on the cover. */
export function CoverPill({ text, onPress, style, containerStyle }: PillProps & { text: string }) {
  return (
    <Pressable accessibilityRole="button" hitSlop={8} style={containerStyle} onPress={() => onPress?.()}>
      <View style={[styles.pill, style]}>
        <Text style={styles.text}>{tranlationText(text)}</Text>
      </View>
    </Pressable>
  );
}

interface PageConcernButtonProps extends PillProps {
  concerned?: boolean;
  /** The page's user follows the reader too. */
  isFans?: boolean;
}

export function PageConcernButton({ concerned = false, isFans, style, ...pill }: PageConcernButtonProps) {
  // Matters only when concerned is true. Followed both ways reads 互相关注, followed by the reader
  // alone reads 已关注, and without concerned the text is 关注 even for a fan.
  const followed = isFans ? '互相关注' : '已关注';
  // The caller's style comes last and so wins over the gold ground.
  return (
    <CoverPill {...pill} text={concerned ? followed : '关注'} style={[!concerned && styles.amber, style]} />
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: scaleSizeW(128),
    height: scaleSizeW(52),
    paddingHorizontal: scaleSizeW(20),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  amber: { backgroundColor: colors.gold },
  text: { ...textStyles.note, fontWeight: '600', color: colors.onMain },
});
