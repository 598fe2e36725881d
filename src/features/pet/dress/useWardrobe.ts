// @ts-nocheck: its actions and answers have no types yet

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
    [apiPaths.API_PET_DECOR_ACTIVE_CARD]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_ACTIVE_UNUSED_CARD]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_SELF]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_LOAD_OR_UNLOAD]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_MERGE_ACTIVE_CARD]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [petActionTypes.UPDATE_PET_DRESS_LIST]: { response: Todo; payload: { body: { main_type: string } } };
  }
}

const activationPaths: { readonly [listType: string]: string | undefined } = {
  unactive: apiPaths.API_PET_DECOR_ACTIVE_CARD,
  unused: apiPaths.API_PET_DECOR_ACTIVE_UNUSED_CARD,
};

/** What a pet wears, and all that can be done with a dress card. */
export function useWardrobe(pet: DressedPet, containerId: string) {
  const store = useAppStore();
  const isOpen = useIsOpen();
  const outfit = useRef(outfitOf([]));
  // Until an answer for this pet, the store holds what the pet before wore.
  const [isAnswered, setAnswered] = useState(false);
  const worn = useAppSelector((state) => (isAnswered ? state.pet.get('dressActiveList') : noCards));
  /** The shown tab reloads whenever this grows. */
  const [revision, setRevision] = useState(0);
  const refreshList = () => setRevision((count) => count + 1);
  useOnRefocus(refreshList);

  const getPetDressList = useEvent(
    (main_type: string): CallApiOptions => ({
      api: apiPaths.API_PET_DECOR_SELF,
      method: 'GET',
      body: { main_type, user_id: userIdOf(store.getState()), pid: pet.pid, pet_type: pet.type },
      success(response) {
        store.dispatch({
          type: petActionTypes.UPDATE_PET_DRESS_LIST,
          response,
          payload: { body: { main_type } },
        });
        outfit.current = outfitOf(store.getState().pet.get('dressActiveList').toArray());
        setAnswered(true);
      },
    }),
  );

  const send = (api: string, body: object, onDone?: (response: ApiResponse) => void) =>
    store.dispatch(
      callOnce(`pet:dress:${pet._id}`, {
        api,
        body: { user_id: userIdOf(store.getState()), ...body },
        loading: true,
        success(response) {
          onDone?.(response);
          refreshList();
        },
      }),
    );

  const apiLoadOrUnload = (card: PetProductInfo) => {
    const isWorn = wearerOf(card) !== '';
    const body = {
      card_id: card._id,
      pid: isWorn ? card.pet.pid : pet.pid,
      main_type: card.type,
      child_type: card.skin_type,
      load_type: isWorn ? 'unload' : 'load',
    };
    send(apiPaths.API_PET_DECOR_LOAD_OR_UNLOAD, body, ({ message }) => {
      if (isOpen() && (!isWorn || isWornBy(card, pet))) {
        outfit.current = changeOutfit(outfit.current, card);
        petTrySkin(containerId, pet, skinsOf(outfit.current));
      }
      toast(message || (isWorn ? '装扮已卸下' : '穿戴成功'));
    });
  };

  /** Wears, takes off or activates; false for a card in a state that is not known. */
  const dressAction = (card: PetProductInfo): boolean => {
    const activation = activationPaths[card.list_type];
    if (activation)
      send(activation, { card_type: card._id }, ({ message }) => toast(message || `${card.title}已激活`));
    else if (card.list_type === 'active') apiLoadOrUnload(card);
    else return false;
    return true;
  };

  const dressMerge = (from: PetProductInfo, to: PetProductInfo) =>
    send(apiPaths.API_PET_DECOR_MERGE_ACTIVE_CARD, { from_id: from._id, to_id: to._id });

  const wornAs = (mainType: string | undefined) => worn.findLast(({ type }) => type === mainType);

  return { revision, getPetDressList, wornAs, dressAction, dressMerge };
}
