/*
 * Draws the cards of the launch screen: one large picture, or a small one beside a text. Both put
 * their content into the same inner card, which decides by the entry's `jump_to` whether it can be
 * pressed and passes that link to the owner. The server's pictures lie on grounds that come with
 * the app, and a picture that fails to load shows no error image.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors } from '@/ui/theme/theme';
import type { LauncherEntry } from './launcherConfig';

interface CardProps {
  entry: LauncherEntry;
  /**
   * Gets the entry's `jump_to`, and is never called for an entry without one.
   */
  onPress: (link: string) => void;
}

/**
 * An empty text counts as missing too, so a link always has words.
 */
const linkText = ({ jump_txt }: LauncherEntry) => tranlationText(jump_txt || '立即进入');

/** A picture in a frame, with a button across its lower edge. */
export function LargeCard({ entry, onPress }: CardProps) {
  // The button across the edge is only a picture with a text: the whole card takes the press. It
  // is 102 high and hangs 51 below the card, so half of it lies on each side of the edge.
  return (
    <Card entry={entry} onPress={onPress} style={styles.large}>
      <Image source={require('@assets/img/content1_bg.png')} style={styles.largeGround} />
      <FastImage source={{ uri: entry.url ?? '' }} showErrorImage={false} style={styles.largePicture} />
      {entry.jump_to ? (
        <View style={styles.enter}>
          <Image source={require('@assets/img/enter_bt.png')} style={styles.enterGround} />
          <Text numberOfLines={1} style={styles.enterText}>
            {linkText(entry)}
          </Text>
        </View>
      ) : null}
    </Card>
  );
}

/** From the top; the picture changes sides. */
const rows = [
  { ground: require('@assets/img/content2_1bg.png'), width: 708, height: 300, isPictureLeft: true },
  { ground: require('@assets/img/content2_2bg.png'), width: 700, height: 266, isPictureLeft: false },
  { ground: require('@assets/img/content2_3bg.png'), width: 714, height: 272, isPictureLeft: true },
];

/** A picture beside a text with a link. */
export function SmallCard({ entry, row, onPress }: CardProps & { row: number }) {
  // `row` has to be 0, 1 or 2, since there is no entry for another and taking it apart would
  // throw. What is left in `units` is just width and height.
  const { ground, isPictureLeft, ...units } = rows[row]!;
  // Card and ground share this size, so the ground fills the card exactly. Row 1, for example, is
  // 700 by 266 units before scaling.
  const size = { width: scaleSizeW(units.width), height: scaleSizeW(units.height) };
  // The picture comes last and so lies over the panel, which it exceeds in height (271 to 186).
  // The text keeps to the other side: in row 0 the picture covers 26 to 233 units from the left,
  // and the text begins at 252.
  return (
    <Card entry={entry} onPress={onPress} style={[styles.small, size]}>
      <Image source={ground} style={[styles.smallGround, size]} />
      <View style={[styles.panel, isPictureLeft && styles.textRight]}>
        <View style={styles.textArea}>
          <Text numberOfLines={2} style={styles.description}>
            {tranlationText(entry.child_desc ?? '')}
          </Text>
          {entry.jump_to ? (
            <Text numberOfLines={1} style={styles.link}>
              {linkText(entry)}
            </Text>
          ) : null}
        </View>
      </View>
      <FastImage
        source={{ uri: entry.url ?? '' }}
        showErrorImage={false}
        resizeMode="contain"
        style={[styles.smallPicture, isPictureLeft ? styles.pictureLeft : styles.pictureRight]}
      />
    </Card>
  );
}

interface TappableProps extends CardProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Shared by both cards, so that the look of a link and the ability to press it depend on the same
 * field.
 */
function Card({ entry: { jump_to }, onPress, style, children }: TappableProps) {
  // Without a link a plain view is used, so that screen readers don't announce a button that does
  // nothing.
  if (!jump_to) return <View style={style}>{children}</View>;
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress(jump_to)} style={style}>
      {children}
    </Pressable>
  );
}

/**
 * In row 0 this is also where the panel begins: (708 - 656) / 2 = 26.
 */
const pictureEdge = scaleSizeW(26);

/**
 * The sizes of a ground and its card have to change together, as do the height of `enter` and its
 * negative `bottom`, which is half of it. The widths of `textArea` and `smallPicture` must
 * together fit beside each other in the narrowest row, 700 units.
 */
const styles = StyleSheet.create({
  large: {
    width: scaleSizeW(694),
    height: scaleSizeW(856),
    alignItems: 'center',
    justifyContent: 'center',
  },
  largeGround: { position: 'absolute', left: 0, top: 0, width: scaleSizeW(694), height: scaleSizeW(856) },
  largePicture: { width: scaleSizeW(640), height: scaleSizeW(840), borderRadius: scaleSizeW(40) },
  enter: {
    position: 'absolute',
    bottom: -scaleSizeW(51),
    width: scaleSizeW(374),
    height: scaleSizeW(102),
    paddingHorizontal: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  enterGround: { position: 'absolute', left: 0, top: 0, width: scaleSizeW(374), height: scaleSizeW(102) },
  enterText: { fontSize: setSpText(34), fontWeight: '600', color: '#FFFFFF' },

  small: { alignItems: 'center', justifyContent: 'center' },
  smallGround: { position: 'absolute', left: 0, top: 0 },
  panel: {
    width: scaleSizeW(656),
    height: scaleSizeW(186),
    borderRadius: scaleSizeW(32),
    paddingHorizontal: scaleSizeW(16),
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
  textRight: { alignItems: 'flex-end' },
  textArea: { width: scaleSizeW(414), height: scaleSizeW(130), justifyContent: 'space-between' },
  description: { fontSize: setSpText(28), lineHeight: setSpText(40), color: colors.strong },
  link: {
    alignSelf: 'flex-end',
    fontSize: setSpText(26),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: colors.deep,
  },
  smallPicture: {
    position: 'absolute',
    width: scaleSizeW(207),
    height: scaleSizeW(271),
    borderRadius: scaleSizeW(24),
  },
  pictureLeft: { left: pictureEdge },
  pictureRight: { right: pictureEdge },
});
