import { useEffect, useState } from 'react';
import { Image, Text, View, type ViewStyle } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import type { HostViews } from '@/core/platform/hostTypes';
import { parseJson } from '@/core/utils/parseJson';
import { StandInPet } from '@/features/pet/shared/StandInPet';
import { motions } from '@/ui/hostViews/standInViews/motions';
import { type Container, watchContainer } from './petContainers';

/** Middle and side of each thing on a pet of the stand-in service, in hundredths of the pet. The first lies lowest. */
const places: [RegExp, x: number, y: number, side: number][] = [
  [/wings/, 50, 72, 96],
  [/suit|skirt/, 50, 79, 58],
  [/scarf|bell/, 50, 72, 46],
  [/glasses/, 50, 45, 46],
  [/hat/, 50, 14, 50],
  [/bow/, 68, 23, 30],
];

/** The host's pet view: the pet in its dress, which tries on, hides, leaves and answers a tap as it is told. */
export function PetView({ nativeID = '', petInfo, ...props }: HostViews['PetAnimateView']) {
  const style = props.style as ViewStyle;
  const [told, setTold] = useState<Container>({});
  useEffect(() => {
    setTold({});
    return watchContainer(nativeID, (change) => setTold((before) => ({ ...before, ...change })));
  }, [nativeID, petInfo]);

  const pet = parseJson(petInfo);
  if (!pet || told.isHidden || told.removedPet === pet._id) return <View nativeID={nativeID} style={style} />;

  const pictures = `${simpleApi.getHost()}/img`;
  const image = pet.image || `${pictures}/pet/${String(pet.type).replace('pet_egg_', '')}-0.svg`;
  // The parts of a suit, "skirt_5_top" and "skirt_5_bottom", are one picture.
  const worn = (told.skin ?? Object.values(pet.skinMap ?? {})).map((skin) =>
    String(skin).split('_', 2).join('-'),
  );
  return (
    <StandInPet nativeID={nativeID} petInfo={JSON.stringify({ ...pet, image })} style={style}>
      {places.map(([kind, x, y, side]) => {
        const thing = worn.find((name) => kind.test(name));
        return thing ? (
          <Image
            key={thing}
            testID={`wears-${thing}`}
            source={{ uri: `${pictures}/thing/${thing}.svg` }}
            style={{
              position: 'absolute',
              left: `${x - side / 2}%`,
              top: `${y - side / 2}%`,
              width: `${side}%`,
              height: `${side}%`,
              zIndex: thing.startsWith('wings') ? -1 : 0,
            }}
          />
        ) : null;
      })}
      {told.isCuddled ? (
        <View style={[{ position: 'absolute', top: 0, right: 0 }, motions.burst]}>
          <Text style={{ fontSize: 28, color: '#FF5A79' }}>♥</Text>
        </View>
      ) : null}
    </StandInPet>
  );
}
