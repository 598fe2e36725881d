/*
 * Frames a lobby form as a rounded card with a decorated title band above a padded body. The
 * caller gives the title untranslated and the form as children, and can change the card's measures
 * through `style`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface LobbyPanelProps {
  /**
   * Translated here, so pass the source text and not a translated one.
   */
  title: string;
  /**
   * Applied after the panel's own style, so it wins: CreateForm widens the panel from 574 to 620
   * this way.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white panel of the lobby's forms, with its title between two paws on a violet band. */
export function LobbyPanel({ title, style, children }: LobbyPanelProps) {
  // The band's picture comes first and fills the band, which puts it under the paws and the title.
  return (
    <View style={[styles.panel, style]}>
      <View style={styles.band}>
        <CachedImage source={require('@assets/img/zuvovere/search_bg.png')} style={StyleSheet.absoluteFill} />
        <CachedImage source={require('@assets/img/zuvovere/paw_l.png')} style={styles.paw} />
        <Text style={styles.title}>{tranlationText(title)}</Text>
        <CachedImage source={require('@assets/img/zuvovere/paw_r.png')} style={styles.paw} />
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/**
 * The height is only a minimum, so the panel grows when a list in the form unfolds. The hidden
 * overflow cuts the band's square corners to the panel's radius.
 */
const styles = StyleSheet.create({
  panel: {
    width: scaleSizeW(574),
    minHeight: scaleSizeW(340),
    overflow: 'hidden',
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  band: {
    height: scaleSizeW(110),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(18),
    backgroundColor: colors.deep,
  },
  paw: { width: scaleSizeW(40), height: scaleSizeW(40) },
  title: { ...textStyles.title, color: colors.onMain },
  body: { padding: scaleSizeW(36) },
});
