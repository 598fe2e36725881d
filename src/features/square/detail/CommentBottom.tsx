/*
 * Draws the row of actions under a post: comment, like and gift. It keeps no state: the two flags
 * choose the like icon and whether the gift button is there, and presses go straight to the
 * caller's callbacks. The private `Button` gives them one look and translates the label.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, ONE_PIXEL_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { postItemIcons } from '@/features/square/shared/postItemKeys';
import { colors } from '@/ui/theme/theme';

interface CommentBottomProps {
  /**
   * Swaps the icon of the like button and nothing else; `onPressPraise` is called in both states.
   */
  parised: boolean;
  /**
   * Leaves the gift button out altogether instead of disabling it.
   */
  anonymous: boolean;
  onPressMessage: () => void;
  onPressPraise: () => void;
  onPressGift: () => void;
}

/** The bar at the foot of a post's page. */
export function CommentBottom({
  parised,
  anonymous,
  onPressMessage,
  onPressPraise,
  onPressGift,
}: CommentBottomProps) {
  return (
    <View style={styles.bar}>
      <Button icon={postItemIcons.message} label="评论" onPress={onPressMessage} />
      <Button
        icon={parised ? postItemIcons.praiseHighlight : postItemIcons.praise}
        label="赞"
        onPress={onPressPraise}
      />
      {anonymous ? null : <Button icon={postItemIcons.gift} label="礼物" onPress={onPressGift} />}
    </View>
  );
}

function Button({ icon, label, onPress }: { icon: number; label: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.button}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{tranlationText(label)}</Text>
    </TouchableOpacity>
  );
}

/**
 * A button is a third of the window wide even when two are shown; `justifyContent` then centres
 * the pair, with a sixth of the width free on either side.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingBottom: NAV_BOTTOM,
    borderTopWidth: ONE_PIXEL_HEIGHT,
    borderTopColor: colors.line,
  },
  button: {
    width: WINDOW_WIDTH / 3,
    height: scaleSizeW(100),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(10),
  },
  icon: { width: scaleSizeW(36), height: scaleSizeW(36) },
  label: { fontSize: setSpText(30), color: colors.secondary },
});
