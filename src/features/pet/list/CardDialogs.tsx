/*
 * Turns the single `dialog` value into the props of three modals that stay mounted, and sends what
 * they confirm. Hatching closes its dialog as soon as the request is dispatched. Fusing and using
 * a card leave the picker open and close it from the callback given to the operation, so a refusal
 * keeps the choice on screen.
 */
import { useIsRunning } from '@/core/api/useIsRunning';
import { toast } from '@/core/host/toast';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import type { PetInfo } from '../state/PetInfo';
import { emptyPetFuseList } from '../state/petActions';
import {
  apiHatchPet,
  apiMergePet,
  apiUseSpecialCard,
  cardTarget,
  type HatchChoice,
} from '../state/petOperations';
import { SPEED_CARD } from '../state/petRules';
import { HatchPetModal } from './dialogs/HatchPetModal';
import { PetListModal } from './dialogs/PetListModal';
import { UserPetProductModal } from './dialogs/UserPetProductModal';
import { type CardDialog, isPicker, type useCardDialogs } from './useCardDialogs';

interface CardDialogsProps extends ReturnType<typeof useCardDialogs> {
  /** A card has gone to a pet, or has become one. */
  onSpent: () => void;
}

/** What confirming the dialog spends. */
const spentBy = (dialog: CardDialog | null) =>
  dialog && ('card' in dialog ? dialog.card._id : dialog.item.skin_type);

/** Hatching, fusing and using a card. */
export function CardDialogs({ dialog, close, isPickerOpen, openUseCardPet, onSpent }: CardDialogsProps) {
  const dispatch = useAppDispatch();
  // Passes on the dialog of this render, so a late answer still names the dialog it came from.
  const onClose = () => close(dialog);
  // Busy follows the thing to be spent, not the dialog. A hatch dialog reopened for the same card
  // while the first request runs is therefore busy from the start. The hook must run on every
  // render, hence the empty id when no dialog is open.
  const isBusy = useIsRunning(cardTarget(spentBy(dialog) ?? ''));

  // Without a hatch dialog there is no card to spend, so a confirmation that comes too late does
  // nothing.
  const hatch = useEvent((choice: HatchChoice) => {
    if (dialog?.kind !== 'hatch') return;
    dispatch(apiHatchPet(dialog.card, choice, onSpent));
    onClose();
  });

  const onFused = () => {
    onClose();
    onSpent();
  };
  const onUsed = () => {
    onClose();
    toast('使用成功');
    onSpent();
  };
  const fuse = useEvent((pet: PetInfo) => {
    if (dialog?.kind === 'fuse') onPress(() => dispatch(apiMergePet(dialog.card, pet, onFused)));
    if (dialog?.kind === 'useCard') onPress(() => dispatch(apiUseSpecialCard(dialog.item, pet, onUsed)));
  });
  // Runs after the closing animation, so the list does not empty before the user's eyes. If a
  // picker is open again by then, the list is in use and stays.
  const onPickerGone = () => {
    if (!isPickerOpen()) dispatch(emptyPetFuseList());
  };

  const card = dialog?.kind === 'hatch' ? dialog.card : undefined;
  // False for other kinds of dialog, which is why the mode below falls back with `||`: `??` would
  // let the false through.
  const cardMode =
    dialog?.kind === 'useCard' && (dialog.item.skin_type === SPEED_CARD ? 'speed' : 'experience');
  return (
    <>
      <HatchPetModal
        visible={Boolean(card)}
        isBusy={isBusy}
        petId={card?._id ?? ''}
        avatar={card?.display?.icon}
        confirmFunc={hatch}
        onClose={onClose}
      />
      <PetListModal
        visible={isPicker(dialog)}
        isBusy={isBusy}
        mode={cardMode || 'fuse'}
        confirmFunc={fuse}
        onClose={onClose}
        onAnimationEnd={onPickerGone}
      />
      <UserPetProductModal
        dressInfo={dialog?.kind === 'item' ? dialog.item : undefined}
        confirmFunc={openUseCardPet}
        cancelFunc={onClose}
      />
    </>
  );
}
