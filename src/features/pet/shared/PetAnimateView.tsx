import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { StandInPet } from './StandInPet';

export interface PetAnimateViewProps {
  /** The container id, by which messages to the host address this view. */
  nativeID?: string;
  /** JSON text of the pet, with `scale` and, where known, `ownerImg`. */
  petInfo?: string;
  /** JSON text of {from, disabled, containerId, petId, petType, status, width, height, is_new}. */
  setPet?: string;
  style?: StyleProp<ViewStyle>;
}

/** One pet, animated and dressed by the host. */
export function PetAnimateView(props: PetAnimateViewProps) {
  const HostPetView = hostView('PetAnimateView') ?? StandInPet;
  return <HostPetView {...props} />;
}
