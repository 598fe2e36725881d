/*
 * Draws one reward as a tile with a picture and a one-line name, and lets it be tapped only when
 * `hasPreview` accepts its `decor`. That one answer drives the button role, the disabled state and
 * the badge, so the three can't disagree. A tap hands the award back through `onPreview`; the
 * message to the host is sent by the pop-up, not here.
 */
import { ImageBackground, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { Award } from '@/core/store/state/popUps';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textStyles } from '@/ui/theme/theme';
import { AwardPicture } from './AwardPicture';
import { hasPreview } from './rewards';

interface AwardCellProps {
  award: Award;
  onPreview: (award: Award) => void;
}

export function AwardCell({ award, onPreview }: AwardCellProps) {
  // True for the decor 'card_effect', for example; for 'role' it is false, and the cell is then
  // just a picture with a name.
  const canPreview = hasPreview(award);
  return (
    <Pressable
      accessibilityRole={canPreview ? 'button' : undefined}
      disabled={!canPreview}
      onPress={() => onPreview(award)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <ImageBackground source={require('@assets/img/decoration_item_bg.png')} style={styles.tile}>
        <AwardPicture {...award} />
        {canPreview ? (
          <ImageBackground source={require('@assets/img/decoration_item_bt.png')} style={styles.badge}>
            <Text style={styles.badgeText}>{tranlationText('点击预览')}</Text>
          </ImageBackground>
        ) : null}
      </ImageBackground>
      <Text numberOfLines={1} style={styles.name}>
        {tranlationText(award.name)}
      </Text>
    </Pressable>
  );
}

/**
 * Two cells make up the width of the pop-up's award area (2 × 230 = 460), and two rows fit its
 * height (2 × 228 = 456 of 460). A larger cell would break the grid of two by two.
 */
const styles = StyleSheet.create({
  cell: { width: scaleSizeW(230), height: scaleSizeW(228), alignItems: 'center' },
  pressed: { opacity: 0.7 },
  tile: {
    width: scaleSizeW(178),
    height: scaleSizeW(178),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    bottom: scaleSizeW(8),
    width: scaleSizeW(140),
    height: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { fontSize: setSpText(20), fontWeight: '600', color: '#fff' },
  name: { ...textStyles.note, maxWidth: scaleSizeW(220), marginTop: scaleSizeW(4), color: '#4B3F9E' },
});
