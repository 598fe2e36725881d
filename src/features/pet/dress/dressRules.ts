import type { PetInfoFields } from '@/core/platform/hostTypes';
import type { PetProductInfo } from '../state/petItems';
import { wearerOf } from '../state/petRules';

export type DressedPet = Partial<PetInfoFields> & { _id: string };

/** What the pet view shows. */
export interface Outfit {
  /** By main type, in the order first written: a skin type, the parts of a suit, or nothing. */
  petSkinsMap: ReadonlyMap<string, string | readonly string[] | null>;
  /** The entry written last was a suit, which a single piece replaces. */
  petSkinBeforeIsSuit: boolean;
}

const isSuit = ({ component }: PetProductInfo) => component?.length > 0;
const lookOf = (card: PetProductInfo) => (isSuit(card) ? card.component : card.skin_type);

export function outfitOf(worn: readonly PetProductInfo[]): Outfit {
  const last = worn.at(-1);
  return {
    petSkinsMap: new Map(worn.map((card) => [card.type, lookOf(card)])),
    petSkinBeforeIsSuit: last !== undefined && isSuit(last),
  };
}

/** Puts the card on, or takes it off when it is worn. */
export function changeOutfit(outfit: Outfit, card: PetProductInfo): Outfit {
  const petSkinsMap = new Map(outfit.petSkinBeforeIsSuit && !isSuit(card) ? [] : outfit.petSkinsMap);
  petSkinsMap.set(card.type, wearerOf(card) ? null : lookOf(card));
  return { petSkinsMap, petSkinBeforeIsSuit: isSuit(card) };
}

/** The parts of the first suit, or else all single pieces. */
export function skinsOf({ petSkinsMap }: Outfit): readonly string[] {
  const looks = [...petSkinsMap.values()];
  const suit = looks.find((look) => Array.isArray(look));
  return suit ?? looks.filter((look): look is string => typeof look === 'string' && look !== '');
}

export const isWornBy = (card: PetProductInfo, pet: DressedPet): boolean =>
  wearerOf(card) !== '' && wearerOf(card) === String(pet.pid);

export const isTakenOff = (card: PetProductInfo): boolean =>
  card.list_type === 'active' && wearerOf(card) !== '';

/** What the confirm button of a card leads to; `worn` is the pet's card of the same main type. */
export function confirmOutcome(card: PetProductInfo, pet: DressedPet, worn: PetProductInfo | undefined) {
  if (isTakenOff(card)) return 'dressAction';
  if ((pet.level?.level ?? Infinity) < card.level) return 'levelTooLow';
  const isDuplicate =
    card.list_type === 'active' &&
    worn?.skin_type === card.skin_type &&
    worn._id !== card._id &&
    isWornBy(worn, pet);
  return isDuplicate ? 'dressMerge' : 'dressAction';
}
