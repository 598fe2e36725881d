import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { parseJson } from '@/core/utils/parseJson';
import { motions } from '@/ui/hostViews/standInViews/motions';
import { FastImage } from '@/ui/pictures/FastImage';
import type { PetAnimateViewProps } from './PetAnimateView';

const cat = require('@assets/img/pet/live/cat.png');
const kinds: { readonly [type: string]: number } = {
  pet_egg_dog: require('@assets/img/pet/live/dog.png'),
  pet_egg_tree: require('@assets/img/pet/live/tree.png'),
  pet_egg_bowl: require('@assets/img/pet/live/bowl.png'),
};

/** The share of the view that a pet fills at scale 1. */
const FILL = 0.72;

/** Where the host has no pet view: the pet's own picture, or one of its kind, swaying on a small cloud. Children sway with it. */
export function StandInPet({ nativeID, petInfo, style, children }: PropsWithChildren<PetAnimateViewProps>) {
  const pet = parseJson<{ type: string; image?: string; scale?: number }>(petInfo);
  if (!pet) return <View nativeID={nativeID} style={style} />;
  const side = `${Math.min(1, FILL * (pet.scale ?? 1)) * 100}%` as const;
  return (
    <View nativeID={nativeID} pointerEvents="none" style={[style, styles.view]}>
      <View style={{ width: side, height: side }}>
        <Image source={require('@assets/img/pet/live/cloud.png')} resizeMode="contain" style={styles.cloud} />
        <View style={[styles.pet, motions.sway]}>
          <FastImage
            source={pet.image ? { uri: pet.image } : null}
            defaultSource={kinds[pet.type ?? ''] ?? cat}
            resizeMode="contain"
            style={styles.pet}
          />
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center' },
  cloud: { position: 'absolute', left: 0, bottom: '-12%', width: '100%', height: '36%' },
  pet: { width: '100%', height: '100%' },
});
