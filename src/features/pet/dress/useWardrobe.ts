/*
 * Talks to the server about one pet's clothes and keeps two records of what it wears: the store's
 * `dressActiveList`, which `wornAs` reads, and a ref holding the outfit on show. Loading a list
 * refills both. A successful wear or removal patches the ref, redraws the pet from it and then
 * raises `revision`, as activating and merging also do, so that the shown tab loads again.
 * `getPetDressList` sends nothing itself: it returns the request for the caller to run.
 */
import { useRef, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { toast } from '@/core/host/toast';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { userIdOf } from '@/socialData/state/selectors';
import { useEvent } from '@/ui/hooks/useEvent';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { petTrySkin } from '../shared/petContainer';
import { petActionTypes } from '../state/petActionTypes';
import type { PetProductInfo } from '../state/petItems';
import { wearerOf } from '../state/petRules';
import { noCards } from '../state/petSelectors';
import { changeOutfit, type DressedPet, isWornBy, outfitOf, skinsOf } from './dressRules';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_DECOR_ACTIVE_CARD]: { body: Activation };
    [apiPaths.API_PET_DECOR_ACTIVE_UNUSED_CARD]: { body: Activation };
    [apiPaths.API_PET_DECOR_LOAD_OR_UNLOAD]: {
      body: {
        user_id: string;
        card_id: string;
        pid?: string | number;
        main_type: string;
        child_type: string;
        load_type: 'load' | 'unload';
      };
    };
    [apiPaths.API_PET_DECOR_MERGE_ACTIVE_CARD]: { body: { user_id: string; from_id: string; to_id: string } };
  }
}

/** `card_type` is the card's `_id`. */
type Activation = { user_id: string; card_type: string };

type ActivationPath =
  typeof apiPaths.API_PET_DECOR_ACTIVE_CARD | typeof apiPaths.API_PET_DECOR_ACTIVE_UNUSED_CARD;

/**
 * A `list_type` without an entry gives undefined, and `dressAction` then goes on to test for
 * 'active'.
 */
const activationPaths: { readonly [listType: string]: ActivationPath | undefined } = {
  unactive: apiPaths.API_PET_DECOR_ACTIVE_CARD,
  unused: apiPaths.API_PET_DECOR_ACTIVE_UNUSED_CARD,
};

/** What a pet wears, and all that can be done with a dress card. */
export function useWardrobe(pet: DressedPet, containerId: string) {
  const store = useAppStore();
  const isOpen = useIsOpen();
  // A ref, because success callbacks that run long after the tap need the newest outfit, and
  // changing it has nothing to render.
  const outfit = useRef(outfitOf([]));
  // Until an answer for this pet, the store holds what the pet before wore.
  const [isAnswered, setAnswered] = useState(false);
  const worn = useAppSelector((state) => (isAnswered ? state.pet.get('dressActiveList') : noCards));
  /** The shown tab reloads whenever this grows. */
  const [revision, setRevision] = useState(0);
  // Counts from the previous value, so two refreshes in one batch still raise the number twice.
  const refreshList = () => setRevision((count) => count + 1);
  useOnRefocus(refreshList);

  const userId = () => userIdOf(store.getState());

  const getPetDressList = useEvent(
    (main_type: string): CallApiOptions => ({
      api: apiPaths.API_PET_DECOR_SELF,
      method: 'GET',
      body: { main_type, user_id: userId(), pid: pet.pid, pet_type: pet.type },
      success(response) {
        store.dispatch({
          type: petActionTypes.UPDATE_PET_DRESS_LIST,
          response,
          payload: { body: { main_type } },
        });
        // Must follow the dispatch: the list is read back as the reducer left it, and read earlier
        // it would be the previous one.
        outfit.current = outfitOf(store.getState().pet.get('dressActiveList').toArray());
        setAnswered(true);
      },
    }),
  );

  // The key names the pet and not the card, so wearing, activating and merging for one pet share a
  // single `callOnce` key.
  const send = (request: CallApiOptions) =>
    store.dispatch(callOnce(`pet:dress:${pet._id}`, { ...request, loading: true }));

  const apiLoadOrUnload = (card: PetProductInfo) => {
    // A card with a wearer is taken off, even if the wearer is another pet. With pet 3 open, a
    // card worn by pet 7 is sent as 'unload' with pid 7; a free card is sent as 'load' with pid 3.
    const isWorn = wearerOf(card) !== '';
    send({
      api: apiPaths.API_PET_DECOR_LOAD_OR_UNLOAD,
      body: {
        user_id: userId(),
        card_id: card._id,
        pid: isWorn ? card.pet.pid : pet.pid,
        main_type: card.type,
        child_type: card.skin_type,
        load_type: isWorn ? 'unload' : 'load',
      },
      success({ message }) {
        // The picture changes only while the screen is open, and not when the card came off
        // another pet. The toast and the reload below happen in either case.
        if (isOpen() && (!isWorn || isWornBy(card, pet))) {
          outfit.current = changeOutfit(outfit.current, card);
          petTrySkin(containerId, pet, skinsOf(outfit.current));
        }
        toast(message || (isWorn ? '装扮已卸下' : '穿戴成功'));
        refreshList();
      },
    });
  };

  const activate = (api: ActivationPath, card: PetProductInfo) =>
    send({
      api,
      body: { user_id: userId(), card_type: card._id },
      success({ message }: ApiResponse) {
        toast(message || `${card.title}已激活`);
        refreshList();
      },
    });

  /** Wears, takes off or activates; false for a card in a state that is not known. */
  const dressAction = (card: PetProductInfo): boolean => {
    const activation = activationPaths[card.list_type];
    if (activation) activate(activation, card);
    else if (card.list_type === 'active') apiLoadOrUnload(card);
    else return false;
    return true;
  };

  // Shows no message of its own on success; the reloaded list is the only sign.
  const dressMerge = (from: PetProductInfo, to: PetProductInfo) =>
    send({
      api: apiPaths.API_PET_DECOR_MERGE_ACTIVE_CARD,
      body: { user_id: userId(), from_id: from._id, to_id: to._id },
      success: refreshList,
    });

  // If several worn cards share a type, the last in the list wins; with no match the result is
  // undefined.
  const wornAs = (mainType: string | undefined) => worn.findLast(({ type }) => type === mainType);

  return { revision, getPetDressList, wornAs, dressAction, dressMerge };
}
