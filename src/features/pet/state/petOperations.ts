/*
 * Runs what a user does with pets and pet cards: each thunk sends one request, and on success
 * updates the store through the pet actions or reloads the affected lists, and calls back the
 * screen. Requests go through `callOnce`, or `moveMoney` for feeding, under a key built from the
 * pet or card they touch. Actions that must not overlap share a key: feeding and releasing use
 * `careTarget`, hatching and fusing use `cardTarget`. A new operation on the same pet or card
 * should use the same key.
 */
import { apiPaths } from '@/constants/apiPaths';
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import type { ApiFailure, IsInFront } from '@/core/api/apiTypes';
import { callOnce } from '@/core/api/callOnce';
import { failureText } from '@/core/api/failureText';
import { openQuickRecharge, sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import type { AppThunk } from '@/core/store/types';
import { moveMoney } from '@/socialData/state/moveMoney';
import { refreshUser } from '@/socialData/state/refreshUser';
import { userIdOf } from '@/socialData/state/selectors';
import type { PetInfo } from './PetInfo';
import { changePetActive, updatePetActiveCount, updatePetMoney, updatePetState } from './petActions';
import type { PetEggInfo, PetMoneyInfoFields, PetProductInfo } from './petItems';
import { loadIfLost, loadPetCards, loadPetPack, loadPets } from './petRequests';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_OPT_FEED]: { body: FeedChoice & { pet_id: string }; data: FeedAnswer | null };
    [apiPaths.API_PET_OPT_ACTIVE]: { body: { pet_id?: string } };
    [apiPaths.API_PET_OPT_GIVE_UP]: {
      body: { pet_id: string; force?: true };
      data: Partial<PetInfoFields> | null;
    };
    [apiPaths.API_PET_OPT_CANCEL_GIVE_UP]: { body: { pet_id: string } };
    [apiPaths.API_PET_OPT_GIFT_HATCH]: { body: HatchChoice & { new_skin_type: string } };
    [apiPaths.API_PET_OPT_MERGE]: { body: { pet_id: string; type: string; new_skin_type: string } };
    [apiPaths.API_PET_DECOR_USE_SPECIAL_CARD]: {
      body: { pet_id: string; card_type: string; user_id: string };
    };
  }
}

export type MoneyKind = 'gold' | 'dim';
/**
 * Either a paid amount, as a string, in one kind of money, or a rescue, which names neither. Code
 * tells them apart with `'save' in choice`.
 */
export type FeedChoice = { count: string; wealth_type: MoneyKind } | { save: true };
export interface HatchChoice {
  gender: number;
  name: string;
  /** the card's `_id` */
  type: string;
}

interface FeedAnswer {
  active?: { count?: number };
  money?: Partial<PetMoneyInfoFields>;
}

/**
 * `kind` is undefined for a rescue. A low balance then counts as missing diamonds, but the
 * recharge screen stays closed, since that opens only for "dim".
 */
function tellFeedFailure(failure: ApiFailure, isInFront: IsInFront, kind?: MoneyKind): void {
  const isPoor = failure.code === BALANCE_TOO_LOW;
  if (isPoor) {
    // The request may fail after the user has moved on, so the recharge screen opens only while
    // the asking screen is still in front.
    if (kind === 'dim' && isInFront()) openQuickRecharge();
    toast(kind === 'gold' ? '您的金币不足' : '您的钻石不足');
  }
  // A low balance without a server message has already been told above. Any other failure gets a
  // toast even without one, with the text that `failureText` finds.
  if (failure.message || !isPoor) toast(failureText(failure));
}

/** A pet is fed, rescued or released, one at a time. */
export const careTarget = (petId: string) => `pet:care:${petId}`;

/** Feeds a pet, or with `save` rescues it. */
export const feedPet =
  ({ _id: pet_id }: PetInfo, choice: FeedChoice, onFed: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      moveMoney(careTarget(pet_id), {
        api: apiPaths.API_PET_OPT_FEED,
        body: { ...choice, pet_id },
        // The screen is called back before the store changes. `count` replaces the pet's old
        // value, with 0 for an answer that has none, while the money is touched only if the answer
        // brings it. The pack is then loaded again, because feeding may have used up items in it.
        success({ data }) {
          onFed();
          dispatch(updatePetActiveCount({ pet_id, count: data?.active?.count ?? 0 }));
          toast('save' in choice ? '救治成功' : '喂养成功');
          if (data?.money) dispatch(updatePetMoney({ money: data.money }));
          dispatch(loadPetPack());
        },
        fail: (failure, isInFront) =>
          tellFeedFailure(failure, isInFront, 'save' in choice ? undefined : choice.wealth_type),
        done: loadIfLost(dispatch, loadPetPack, loadPets),
      }),
    );
  };

/** Shows this pet on the profile and the homes; null shows none. */
export const showPet =
  (pet: PetInfo | null): AppThunk =>
  (dispatch, getState) => {
    // Passed on to `changePetActive`, which needs it to name the home screen that loses its old
    // pet.
    const userId = userIdOf(getState());
    dispatch(
      callOnce(`pet:show:${pet?._id}`, {
        api: apiPaths.API_PET_OPT_ACTIVE,
        body: pet ? { pet_id: pet._id } : {},
        // The store follows only after the server agreed. Without a pet, `data: null` clears the
        // shown one, and the user is not refreshed.
        success() {
          dispatch(changePetActive(pet ? { pet_id: pet._id, userId } : { data: null, userId }));
          if (pet) dispatch(refreshUser());
        },
      }),
    );
  };

/** Begins the 24 hours of a release; `force` ends them at once. */
export const giveUpPet =
  (pet: PetInfo, force: boolean, onDone: () => void): AppThunk =>
  (dispatch) => {
    const pet_id = pet._id;
    // `force` is left out of the body rather than sent as false, as its type allows only true.
    dispatch(
      callOnce(careTarget(pet_id), {
        api: apiPaths.API_PET_OPT_GIVE_UP,
        body: force ? { pet_id, force } : { pet_id },
        success({ data }) {
          if (!force) toast('放生成功');
          onDone();
          // A forced release takes the pet out of the list. Otherwise it stays, marked
          // "give_uping", and takes over the fields in the answer, such as the time left.
          dispatch(updatePetState(force ? { pet_id, force } : { pet_id, state: 'give_uping', data }));
          // `pet` is the record from before the update, since records never change in place; the
          // host therefore gets the old state. It is told in both cases, as a plain object.
          sendMessage({ action: 'ACTION_GIVE_UP_PET', params: pet.toObject() });
        },
      }),
    );
  };

/**
 * Shares its key with the release it undoes. On success the state goes back to "boined", without
 * any data from the answer.
 */
export const cancelGiveUpPet =
  ({ _id: pet_id }: PetInfo, onDone: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      callOnce(careTarget(pet_id), {
        api: apiPaths.API_PET_OPT_CANCEL_GIVE_UP,
        body: { pet_id },
        success() {
          toast('取消成功');
          onDone();
          dispatch(updatePetState({ pet_id, state: 'boined' }));
        },
      }),
    );
  };

/** One card of a kind is spent at a time, be it hatched or fused. */
export const cardTarget = (kind: string) => `pet:card:${kind}`;

/**
 * The choice's `type` is the card's `_id`, while the look comes from the card itself. On success
 * the cards are loaded again because one has been spent. The thunk returns what `callOnce`
 * returns, so a caller can use the boolean.
 */
export const apiHatchPet =
  (card: PetEggInfo, choice: HatchChoice, onHatched: () => void): AppThunk<boolean> =>
  (dispatch) =>
    dispatch(
      callOnce(cardTarget(card._id), {
        api: apiPaths.API_PET_OPT_GIFT_HATCH,
        body: { ...choice, new_skin_type: card.new_skin_type },
        success() {
          dispatch(loadPetCards());
          onHatched();
        },
        done: loadIfLost(dispatch, loadPetCards, loadPets),
      }),
    );

/**
 * Uses the key of the card, not of the pet, so it is kept apart from hatching with the same kind
 * of card.
 */
export const apiMergePet =
  (card: PetEggInfo, pet: PetInfo, onFused: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      callOnce(cardTarget(card._id), {
        api: apiPaths.API_PET_OPT_MERGE,
        body: { pet_id: pet._id, type: card._id, new_skin_type: card.new_skin_type },
        success() {
          dispatch(loadPetCards());
          onFused();
        },
        done: loadIfLost(dispatch, loadPetCards, loadPets),
      }),
    );
  };

/**
 * These cards come from the pack, so the key and `card_type` are the item's `skin_type`, not its
 * `_id`, and the pack is what gets reloaded.
 */
export const apiUseSpecialCard =
  (item: PetProductInfo, pet: PetInfo, onUsed: () => void): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      callOnce(cardTarget(item.skin_type), {
        api: apiPaths.API_PET_DECOR_USE_SPECIAL_CARD,
        body: { pet_id: pet._id, card_type: item.skin_type, user_id: userIdOf(getState()) },
        success() {
          dispatch(loadPetPack());
          onUsed();
        },
        done: loadIfLost(dispatch, loadPetPack, loadPets),
      }),
    );
  };
