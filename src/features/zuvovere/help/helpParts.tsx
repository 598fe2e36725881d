/*
 * Building blocks that the help pages put together: a title banner, bordered cards, picture-backed
 * labels and gold lines. Each part is stateless and lays its content over a `Plate` or plain
 * views. `Label` is the base of `CornerLabel`, and `GoldLine` of `CardFoot`. `Label` and
 * `GoldLine` run their text through `tranlationText` themselves, while `TitleLable` shows its
 * title as given, so callers have to know which side translates.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred, radii } from '@/ui/theme/theme';
import { night } from '../parts/NightScreen';
import { Plate } from '../parts/Plate';

/**
 * Shared with the pages that use these parts. The sizes are worked out once, when the module
 * loads.
 */
export const helpStyles = StyleSheet.create({
  list: { paddingBottom: BOTTOM_PADDING + scaleSizeW(30) },
  text: { fontSize: setSpText(25), lineHeight: setSpText(40), color: '#E4E1F0' },
  gold: { fontSize: setSpText(25), lineHeight: setSpText(38), color: night.gold },
});

/** The banner over a section; give the title translated. */
export function TitleLable({
  title = '',
  titleLable,
}: {
  /**
   * Without a title the banner is still drawn, just empty.
   */
  title?: string;
  titleLable?: StyleProp<ViewStyle>;
}) {
  return (
    <Plate
      source={require('@assets/img/zuvovere/zuvovereHelp/title_lable.png')}
      style={[styles.banner, titleLable]}
    >
      <Text style={styles.bannerText}>{title}</Text>
    </Plate>
  );
}

/**
 * `style` comes after the card's own style, so a caller can override the width or give a height.
 */
export function HelpCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <Plate source={require('@assets/img/zuvovere/zuvovereHelp/line_border.png')} style={[styles.card, style]}>
      {children}
    </Plate>
  );
}

interface LabelProps {
  picture: PictureSource;
  /** Translated here. */
  text: string;
  /** The least width and the height, in design units. */
  size: readonly [number, number];
  style?: StyleProp<ViewStyle>;
}

/**
 * The text takes 0.54 of the height but never less than 22: a height of 52 gives 28.08, a height
 * of 30 would give 16.2 and so gets 22. The width is a minimum, so a longer translation widens the
 * label instead of being cut at once. Both numbers are scaled here; pass them unscaled.
 */
export function Label({ picture, text, size: [width, height], style }: LabelProps) {
  return (
    <Plate
      source={picture}
      style={[styles.label, { minWidth: scaleSizeW(width), height: scaleSizeW(height) }, style]}
    >
      <Text
        numberOfLines={1}
        style={[styles.labelText, { fontSize: setSpText(Math.max(22, height * 0.54)) }]}
      >
        {tranlationText(text)}
      </Text>
    </Plate>
  );
}

/** A label that is folded around the top left corner of its box. */
export function CornerLabel(label: LabelProps) {
  // The box is placed absolutely, 14 units left of its parent's edge. The fold is 14 wide, so it
  // fills just that overhang above the label.
  return (
    <View style={styles.corner}>
      <CachedImage source={require('@assets/img/zuvovere/zuvovereHelp/lable_icon.png')} style={styles.fold} />
      <Label {...label} />
    </View>
  );
}

/** A line in gold after a small ornament. */
export function GoldLine({ text }: { text: string }) {
  // `ornament` follows `gold` in the array to shrink the glyph to 14 while it keeps the line
  // height of 38, which lines it up with the text's first line. `goldText` may shrink, so long
  // text wraps inside the row.
  return (
    <View style={styles.goldLine}>
      <Text style={[helpStyles.gold, styles.ornament]}>{iconGlyphs.disc}</Text>
      <Text style={[helpStyles.gold, styles.goldText]}>{tranlationText(text)}</Text>
    </View>
  );
}

/** The darker strip at a card's foot. */
export function CardFoot({ text }: { text: string }) {
  // Its automatic top margin pushes the strip to the bottom when the card is taller than its
  // content. The margin of 1 on the other sides leaves the card's edge visible.
  return (
    <View style={styles.foot}>
      <GoldLine text={text} />
    </View>
  );
}

/**
 * Declared after the components that use it, which works because they read it while rendering,
 * once the module has loaded.
 */
const styles = StyleSheet.create({
  banner: {
    ...centred,
    alignSelf: 'center',
    width: scaleSizeW(360),
    height: scaleSizeW(52),
    marginTop: scaleSizeW(36),
    marginBottom: scaleSizeW(20),
  },
  bannerText: { fontSize: setSpText(28), fontWeight: '600', color: '#fff' },
  card: {
    alignSelf: 'center',
    width: scaleSizeW(690),
    borderRadius: radii.small,
    backgroundColor: night.card,
  },
  label: { ...centred, paddingHorizontal: scaleSizeW(14) },
  labelText: { fontWeight: '600', color: '#fff' },
  corner: { position: 'absolute', top: scaleSizeW(2), left: -scaleSizeW(14) },
  fold: { width: scaleSizeW(14), height: scaleSizeW(10) },
  goldLine: { flexDirection: 'row', gap: scaleSizeW(10) },
  ornament: { fontFamily: 'iconfont', fontSize: setSpText(14) },
  goldText: { flexShrink: 1 },
  foot: {
    marginTop: 'auto',
    marginHorizontal: 1,
    marginBottom: 1,
    paddingVertical: scaleSizeW(14),
    paddingHorizontal: scaleSizeW(32),
    borderBottomLeftRadius: radii.small,
    borderBottomRightRadius: radii.small,
    backgroundColor: night.strip,
  },
});
