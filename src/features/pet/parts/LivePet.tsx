import { NavigationContext } from '@react-navigation/native';
import { memo, useContext, useEffect } from 'react';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { PetAnimateView } from '../shared/PetAnimateView';
import { sendPetStatus } from '../shared/petContainer';

interface LivePetProps {
  containerId: string;
  /** Plain data. Keep the object while the pet is the same: a new text may make the host start it anew. */
  pet: Partial<PetInfoFields> & { scale: number; ownerImg?: string; containerId?: string };
  from: 'pet_detail' | 'dress';
  /** In design units, as is `toldSide`, the size that the host is told. */
  side: number;
  toldSide?: number;
  /** The host reads the kind of the store's made-up pet under another name. */
  kindField?: 'petType' | 'type';
}

export const LivePet = memo(function LivePet(props: LivePetProps) {
  const { containerId, pet, from, side, toldSide = side, kindField = 'petType' } = props;
  const setPet = {
    from,
    disabled: true,
    containerId,
    petId: pet._id,
    [kindField]: pet.type,
    status: 1,
    width: scaleSizeW(toldSide),
    height: scaleSizeW(toldSide),
    is_new: pet.is_new ?? false,
  };
  return (
    <PetAnimateView
      nativeID={containerId}
      petInfo={JSON.stringify(pet)}
      setPet={JSON.stringify(setPet)}
      style={{ width: scaleSizeW(side), height: scaleSizeW(side) }}
    />
  );
});

interface Covers {
  /** Report when another screen of the app opens over this one, and when it closes. */
  byScreen?: boolean;
  /** Report the same of the host's screens, while this one is on top of the app's. */
  byHost?: boolean;
}

/** Tells the host when the container goes out of sight and when it comes back. */
export function usePetStatus(containerId: string, { byScreen = false, byHost = false }: Covers): void {
  const navigation = useContext(NavigationContext);
  const store = useAppStore();

  useEffect(() => {
    if (!byScreen || !navigation) return;
    let wasCovered = false;
    const endBlur = navigation.addListener('blur', () => {
      wasCovered = true;
      sendPetStatus(containerId, 0);
    });
    const endFocus = navigation.addListener('focus', () => {
      if (wasCovered) sendPetStatus(containerId, 1);
    });
    return () => {
      endBlur();
      endFocus();
    };
  }, [byScreen, navigation, containerId]);

  useEffect(() => {
    if (!byHost) return;
    let appears = store.getState().app.rnViewAppear;
    return store.subscribe(() => {
      if (store.getState().app.rnViewAppear === appears) return;
      appears = !appears;
      if (navigation?.isFocused()) sendPetStatus(containerId, appears ? 1 : 0);
    });
  }, [byHost, navigation, containerId]);
}
