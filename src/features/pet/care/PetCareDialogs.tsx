import { useIsFocused } from '@react-navigation/native';
import { useIsRunning } from '@/core/api/useIsRunning';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { PetInfo } from '../state/PetInfo';
import { setPetCommonModalData, setPetFeedVisible } from '../state/petActions';
import { cancelGiveUpPet, careTarget, type FeedChoice, feedPet, giveUpPet } from '../state/petOperations';
import { getPetActive } from '../state/petRules';
import { promptOf } from '../state/petSelectors';
import { PayPetModal } from './PayPetModal';
import { PetCommonModal } from './PetCommonModal';

const DEFAULT_SAVE_COST = 30;
const nobody = PetInfo();

interface PetCareDialogsProps {
  /** The pet that the screen last opened one of the dialogs for. */
  pet: PetInfo | undefined;
}

/**
 * Feeding, rescue and release. The store says which dialog is open; the screen on top draws it, since a covered
 * screen is detached on a device.
 */
export function PetCareDialogs({ pet = nobody }: PetCareDialogsProps) {
  const dispatch = useAppDispatch();
  const mayShow = useIsFocused() && pet._id !== '';
  const prompt = useAppSelector(promptOf);
  const isFeeding = useAppSelector((state) => state.pet.get('feedPetModalVisible')) && mayShow;
  const isAsking = prompt.visible && mayShow;
  const isBusy = useIsRunning(careTarget(pet._id));
  const petMoney = useAppSelector((state) => state.pet.get('petMoney'));

  const closeFeed = () => dispatch(setPetFeedVisible({ visible: false }));
  const closePrompt = () => dispatch(setPetCommonModalData({ ...prompt.toObject(), visible: false }));
  useMount(() => () => {
    closeFeed();
    closePrompt();
  });

  /** A late answer leaves alone what has been opened since for another pet or question. */
  const closeAnswered = useEvent((petId: string, kind: string) => {
    if (petId !== pet._id) return;
    if (kind === 'feed') closeFeed();
    else if (kind === prompt.type) closePrompt();
  });

  const feed = (choice: FeedChoice, kind: string) =>
    dispatch(feedPet(pet, choice, () => closeAnswered(pet._id, kind)));
  const confirmFeed = (choice: FeedChoice) => onPress(() => feed(choice, 'feed'));
  const onConfirmFunc = () => {
    const { type } = prompt;
    const close = () => closeAnswered(pet._id, type);
    onPress(() => {
      if (type === 'save') feed({ save: true }, type);
      else if (type === 'cancel_give_up') dispatch(cancelGiveUpPet(pet, close));
      else if (type === 'give_up') dispatch(giveUpPet(pet, false, close));
      else if (type === 'confirm_give_up') dispatch(giveUpPet(pet, true, close));
    });
  };

  const { count, max } = getPetActive(pet);
  return (
    <>
      <PayPetModal
        visible={isFeeding}
        isBusy={isBusy}
        activeCount={count}
        activeMaxCount={max}
        petMoney={petMoney}
        confirmFunc={confirmFeed}
        cancelFunc={closeFeed}
      />
      <PetCommonModal
        {...prompt.toObject()}
        visible={isAsking}
        isBusy={isBusy}
        saveCost={pet.wake?.save_cost ?? DEFAULT_SAVE_COST}
        confirmFunc={onConfirmFunc}
        cancelFunc={closePrompt}
      />
    </>
  );
}
