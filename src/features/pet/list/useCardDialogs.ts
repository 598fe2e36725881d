import { useState } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
import { changePetChecked, emptyPetFuseList } from '../state/petActions';
import type { PetEggInfo, PetProductInfo } from '../state/petItems';

/** The item dialog has gone by then. */
const PICKER_DELAY = 500;

export type PickerDialog = { kind: 'fuse'; card: PetEggInfo } | { kind: 'useCard'; item: PetProductInfo };
export type CardDialog =
  PickerDialog | { kind: 'hatch'; card: PetEggInfo } | { kind: 'item'; item: PetProductInfo };

export const isPicker = (dialog: CardDialog | null): dialog is PickerDialog =>
  dialog?.kind === 'fuse' || dialog?.kind === 'useCard';

/** Which dialog about a card or an item is open. Each carries the record that was tapped. */
export function useCardDialogs() {
  const dispatch = useAppDispatch();
  const [dialog, setDialog] = useState<CardDialog | null>(null);
  const openPetListTimer = useTimer();

  const isPickerOpen = useEvent(() => isPicker(dialog));
  const open = useEvent((next: CardDialog) => {
    if (isPickerOpen()) return;
    openPetListTimer.stop();
    // The pets of the last opening may not be fit for this card.
    if (isPicker(next)) dispatch(emptyPetFuseList());
    setDialog(next);
  });
  /** Only this opening: a late answer must not close a later one. */
  const close = useEvent((opening: CardDialog | null) => {
    if (opening !== dialog) return;
    if (isPickerOpen()) dispatch(changePetChecked({ pet_id: '' }));
    setDialog(null);
  });
  const openUseCardPet = (item: PetProductInfo) => {
    setDialog(null);
    openPetListTimer.start(() => open({ kind: 'useCard', item }), PICKER_DELAY);
  };

  return { dialog, isPickerOpen, open, close, openUseCardPet };
}
