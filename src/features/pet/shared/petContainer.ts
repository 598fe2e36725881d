import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { PetInfoFields } from '@/core/platform/hostTypes';

/** A container is the area of one `PetAnimateView`; the host knows it by its id. All home styles share this one. */
export const homeContainerId = (userId: string | undefined): string => `Home-${userId}`;

/** For every other screen, once: `const [containerId] = useState(newPetContainerId)`. */
export const newPetContainerId = (): string => `pet_${newUuid()}`;

/** Version 4. The ids are no secrets. */
export function newUuid(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
}

/** The screen around the container is shown again (1), hidden (0) or gone (2). */
export function sendPetStatus(containerId: string, status: 0 | 1 | 2): void {
  sendMessage({ action: 'ACTION_PERSON_INFO_RESUME', params: { containerId, status } });
}

export function removePet(containerId: string, petId: string): void {
  sendMessage({ action: 'ACTION_REMOVE_PET', params: { containerId, petId } });
}

/** Replaces the look that the pet shows; an empty list undresses it. */
export function petTrySkin(
  containerId: string,
  pet: Partial<PetInfoFields>,
  skin: readonly string[] = [],
): void {
  const { _id: petId = '', type: petType = '', level } = pet;
  sendMessage({
    action: 'ACTION_PET_TRY_SKIN',
    params: { containerId, petId, skin: [...skin], petType, step: level?.step ?? '' },
  });
}

/** The two kinds that are drawn smaller than the animals. */
export const isTreeOrBowl = (type: string | undefined): boolean =>
  type === 'pet_egg_tree' || type === 'pet_egg_bowl';
