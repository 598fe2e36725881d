/*
 * Turns taps on a pet's row into store updates, prompts or navigation. Feeding and the prompt
 * actions first remember the pet in `handlePet`, for the dialog that follows; showing, taking back
 * and dressing leave it alone.
 */
import { useState } from 'react';
import { toast } from '@/core/host/toast';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress, pressInPlace } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import { openPrompt } from '../care/prompts';
import type { PetInfo } from '../state/PetInfo';
import { setPetFeedVisible, updateSelectPet } from '../state/petActions';
import { showPet } from '../state/petOperations';
import { getPetActive } from '../state/petRules';
import type { PetAction } from './PetCell';

/** What the buttons of a pet's row do. `handlePet` is the pet that the open dialog is about. */
export function usePetActions() {
  const dispatch = useAppDispatch();
  const [handlePet, setHandlePet] = useState<PetInfo>();

  // The full check comes first and leaves `handlePet` as it was. With a max of 5, a count of 5
  // only shows the toast, 3 opens the feeding panel, and 0 opens the 'save' prompt instead.
  const onFeed = (pet: PetInfo) => {
    const { count, max } = getPetActive(pet);
    if (count >= max) return toast('体力值已满');
    setHandlePet(pet);
    if (count <= 0) openPrompt(dispatch, 'save');
    else dispatch(setPetFeedVisible({ visible: true }));
  };

  // Actions without a branch of their own go to `openPrompt` under their own name, so a new
  // `PetAction` lands there by default.
  const onAction = useEvent((pet: PetInfo, action: PetAction) => {
    if (action === 'feed') onPress(() => onFeed(pet));
    else if (action === 'show') dispatch(showPet(pet));
    else if (action === 'goback') dispatch(showPet(null));
    else if (action === 'dress')
      pressInPlace(() => push('PetDress', { petInfo: pet.toJS() as PetInfoFields }));
    else {
      setHandlePet(pet);
      openPrompt(dispatch, action);
    }
  });

  // The pet goes into the store before the push, as `PetDetail` gets no route params.
  const onOpenPet = useEvent((pet: PetInfo) => {
    dispatch(updateSelectPet({ data: pet }));
    push('PetDetail');
  });

  return { handlePet, onAction, onOpenPet };
}
