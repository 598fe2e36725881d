import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import { TcImage } from '@/ui/pictures/TcImage';
import { radii, shadows } from '@/ui/theme/theme';
import type { RoomMiniGame } from '../state/AudioRoom';
import { getMiniGameIcon } from './roomLooks';

interface PetIconViewProps {
  petInfo?: { icon?: string; type?: string } | null;
  container?: StyleProp<ViewStyle>;
}

const eggs = new Map<string | undefined, PictureSource>([
  ['pet_egg_cat', require('@assets/img/voiceRoom/pet_egg_cat.png')],
  ['pet_egg_dog', require('@assets/img/voiceRoom/pet_egg_dog.png')],
]);

/** The pet of a room, in a white circle. */
export const PetIconView = memo(function PetIconView({ petInfo, container }: PetIconViewProps) {
  const source = petInfo?.icon
    ? { uri: updateImageWithLimit(petInfo.icon, 40, 40, false) }
    : eggs.get(petInfo?.type);
  return source ? <CircledIcon source={source} size={34} style={container} /> : null;
});

/** The icon of the mini-game that a room shows, in the same circle; nothing without one. */
export function MiniGameIcon({ game, style }: { game?: RoomMiniGame | null; style?: StyleProp<ViewStyle> }) {
  const uri = getMiniGameIcon(game);
  return uri ? <CircledIcon source={{ uri }} size={44} style={style} /> : null;
}

function CircledIcon(props: { source: PictureSource; size: number; style?: StyleProp<ViewStyle> }) {
  const size = scaleSizeW(props.size);
  return (
    <View pointerEvents="none" style={[styles.circle, props.style]}>
      <TcImage
        source={props.source}
        displayError={false}
        resizeMode="contain"
        style={[styles.icon, { width: size, height: size, borderRadius: props.size > 40 ? radii.round : 0 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: scaleSizeW(50),
    height: scaleSizeW(50),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    ...shadows.card,
  },
  // A browser asks the picture's own box, whatever the view around it says.
  icon: { overflow: 'hidden', pointerEvents: 'none' },
});
