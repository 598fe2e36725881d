/*
 * Draws the launch screen as a column: a plate with title and subtitle, the cards in the middle
 * and a picture at the bottom. The configuration's `templet_type` picks the kind of card, and a
 * card's tap goes to the caller through `onClickLauncher`. The component keeps no state, so what
 * it shows follows from its props.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_PADDING } from '@/core/utils/sizes';
import { GradientView } from '@/ui/pictures/GradientView';
import { LargeCard, SmallCard } from './LauncherCards';
import type { LauncherConfig } from './launcherConfig';

interface LauncherUIProps {
  /**
   * Its fields are optional: missing texts become empty lines, and missing `urls` leave the middle
   * without cards.
   */
  launcherData: LauncherConfig;
  /** Gets the link of the card that was tapped. */
  onClickLauncher: (link: string) => void;
}

const night = ['#251A63', '#4B2FAE', '#9A55E8', '#C98BF5'];

/** The launch screen that the server fills with texts, pictures and links. */
export function LauncherUI({ launcherData, onClickLauncher }: LauncherUIProps) {
  const { templet_type, body_title, body_desc, urls } = launcherData;
  // The data comes from outside and may not match its type; anything but an array counts as no
  // entries, where `slice` could otherwise throw.
  const entries = Array.isArray(urls) ? urls : [];
  // Later siblings are painted over earlier ones, so the plate's ground must come before its
  // texts. Template 1 takes the first entry, template 2 the first three, and another value leaves
  // the middle empty.
  return (
    <GradientView colorsArray={night} gradientDirection="column" style={styles.page}>
      <Image source={require('@assets/img/launcher_top_icon.png')} style={styles.lamps} />
      <View style={styles.plate}>
        <Image source={require('@assets/img/launcher_top_title.png')} style={styles.plateGround} />
        <Text numberOfLines={1} style={styles.title}>
          {tranlationText(body_title ?? '')}
        </Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {tranlationText(body_desc ?? '')}
        </Text>
      </View>
      <View style={styles.cards}>
        {templet_type === 1 && entries[0] ? <LargeCard entry={entries[0]} onPress={onClickLauncher} /> : null}
        {templet_type === 2
          ? entries
              .slice(0, 3)
              .map((entry, row) => (
                <SmallCard key={rows[row]} entry={entry} row={row} onPress={onClickLauncher} />
              ))
          : null}
      </View>
      <Image source={require('@assets/img/launcher_bottom_icon.png')} style={styles.mark} />
    </GradientView>
  );
}

/**
 * Keys by position, since entries carry no id of their own. The list must be as long as the
 * `slice` above allows, or further cards would share the key `undefined`.
 */
const rows = ['first', 'second', 'third'];

/**
 * `lamps` and `plateGround` are absolute and take no room in the column; `cards` with `flex: 1`
 * fills the height left over and so pushes `mark` to the bottom.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: NAV_PADDING + scaleSizeW(60),
    paddingBottom: NAV_BOTTOM + scaleSizeW(16),
  },
  lamps: {
    position: 'absolute',
    top: NAV_PADDING,
    right: 0,
    width: scaleSizeW(228),
    height: scaleSizeW(100),
  },
  plate: {
    width: scaleSizeW(560),
    height: scaleSizeW(180),
    paddingHorizontal: scaleSizeW(60),
    justifyContent: 'center',
  },
  plateGround: { position: 'absolute', left: 0, top: 0, width: scaleSizeW(560), height: scaleSizeW(180) },
  title: { fontSize: setSpText(44), fontWeight: 'bold', textAlign: 'center', color: '#FFFFFF' },
  subtitle: {
    marginTop: scaleSizeW(6),
    fontSize: setSpText(28),
    fontWeight: 'bold',
    textAlign: 'center',
    color: 'rgba(255, 255, 255, 0.92)',
  },
  cards: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  mark: { width: scaleSizeW(441), height: scaleSizeW(139) },
});
