/*
 * Builds the actions that the pet state reacts to, and declares their payload types in the shared
 * `Actions` map so that creators and reducers agree on them. A creator here hands its typed
 * payload to `actionCreator`, and the reducer does the actual change. `changePetActive` is the
 * exception: it is a thunk that first looks in the store for the pet shown so far, tells the host
 * to remove it and only then dispatches. Nothing here calls the server; request thunks dispatch
 * these actions once an answer is in.
 */
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf, StoreAction } from '@/core/store/types';
import type { PetCommonModalDataFields } from './PetCommonModalData';
import { petActionTypes } from './petActionTypes';
import type { PetMoneyInfoFields } from './petItems';

/**
 * Declaration merging adds these entries to the app-wide `Actions` interface, keyed by the action
 * type constants. `PayloadOf` looks payloads up there, so changing a shape here changes what the
 * creators below accept and what reducers receive.
 */
declare global {
  interface Actions {
    [petActionTypes.ACTIVE_PET_OPT]: { payload: { pet_id?: string; data?: null; userId?: string | number } };
    [petActionTypes.CHECKED_PET_OPT]: { payload: { pet_id: string } };
    [petActionTypes.RESET_PET_OPT_GIFT_DETAIL]: { payload: Record<string, never> };
    [petActionTypes.SEARCH_USER_FORM_NAME]: { payload: { name: string } };
    [petActionTypes.SET_PET_MODAL_COMMON_DATA]: { payload: Partial<PetCommonModalDataFields> };
    [petActionTypes.SET_FEED_MODAL_VISIBLE]: { payload: { visible: boolean } };
    [petActionTypes.UPDATE_MY_ENABLE_PET]: { payload: { data?: Data | null } | null };
    [petActionTypes.UPDATE_PET_OPT_ACTIVE]: { payload: { pet_id: string; count: number } };
    [petActionTypes.UPDATE_PET_MONEY]: { payload: { money: Partial<PetMoneyInfoFields> } };
    [petActionTypes.UPDATE_PET_OPT_STATE]: {
      payload: { pet_id: string; state?: string; data?: Data | null; skinMap?: object; force?: boolean };
    };
    [petActionTypes.UPDATE_SELECT_PET]: {
      payload: { data: Data; unResetLog?: boolean; onlychangeProfile?: boolean };
    };
    [petActionTypes.UPDATE_SELECTED_USER]: { payload: { id: string } };
    [petActionTypes.UPDATE_SHOP_PET_TYPE]: { payload: { tab: string; pet_type: string } };
  }
}

/**
 * Partial, because callers pass on whatever part of a pet they have, such as only `{ profile: {
 * give_up_left: 5 } }` from a release.
 */
type Data = Partial<PetInfoFields>;

/** Shows this pet on the home screens; without one, none. */
export const changePetActive =
  (payload: PayloadOf<typeof petActionTypes.ACTIVE_PET_OPT>): AppThunk =>
  (dispatch, getState) => {
    // This must be read before the dispatch below, which moves `enable` to the new pet. Read
    // afterwards, the search would find the new pet, and the host would be told to remove the
    // wrong one.
    const shown = getState()
      .pet.get('petList')
      .find(({ enable }) => enable === true);
    // The message needs both a pet to remove and a user id to name the container. With b shown,
    // user 7 and c chosen, it carries `Home-7` and b. If either is missing, no message goes out,
    // but the action below is still dispatched.
    if (shown && payload.userId) {
      const params = { containerId: `Home-${payload.userId}`, petId: shown._id };
      // The host takes the old pet off the home screen before that draws the new one.
      sendMessage({ action: 'ACTION_REMOVE_PET', params });
    }
    dispatch(actionCreator({ type: petActionTypes.ACTIVE_PET_OPT, payload }));
  };

/** Picks a pet in the picker; "" picks none. */
export const changePetChecked = (payload: PayloadOf<typeof petActionTypes.CHECKED_PET_OPT>) =>
  actionCreator({ type: petActionTypes.CHECKED_PET_OPT, payload });

/** As if a first page had come without pets. */
export const emptyPetFuseList = (): StoreAction => ({
  type: petActionTypes.GET_PET_OPT_FUSE_LIST,
  response: {},
});

export const restPetGiftDetail = (payload?: PayloadOf<typeof petActionTypes.RESET_PET_OPT_GIFT_DETAIL>) =>
  actionCreator({ type: petActionTypes.RESET_PET_OPT_GIFT_DETAIL, payload });

/**
 * An empty `name` brings the whole list of friends back.
 */
export const searchUser = (payload: PayloadOf<typeof petActionTypes.SEARCH_USER_FORM_NAME>) =>
  actionCreator({ type: petActionTypes.SEARCH_USER_FORM_NAME, payload });

/**
 * The payload may be partial: `{ visible: true }` alone opens the dialog with its default texts.
 */
export const setPetCommonModalData = (payload: PayloadOf<typeof petActionTypes.SET_PET_MODAL_COMMON_DATA>) =>
  actionCreator({ type: petActionTypes.SET_PET_MODAL_COMMON_DATA, payload });

export const setPetFeedVisible = (payload: PayloadOf<typeof petActionTypes.SET_FEED_MODAL_VISIBLE>) =>
  actionCreator({ type: petActionTypes.SET_FEED_MODAL_VISIBLE, payload });

/** Takes the pet as "/pet/opt/info" answers it. */
export const updateMyEnablePet = (payload?: PayloadOf<typeof petActionTypes.UPDATE_MY_ENABLE_PET>) =>
  actionCreator({ type: petActionTypes.UPDATE_MY_ENABLE_PET, payload });

/**
 * `count` is the new total, not a difference: a pet at 5 that gets 9 here ends at 9. Its `max`
 * stays.
 */
export const updatePetActiveCount = (payload: PayloadOf<typeof petActionTypes.UPDATE_PET_OPT_ACTIVE>) =>
  actionCreator({ type: petActionTypes.UPDATE_PET_OPT_ACTIVE, payload });

export const updatePetMoney = (payload: PayloadOf<typeof petActionTypes.UPDATE_PET_MONEY>) =>
  actionCreator({ type: petActionTypes.UPDATE_PET_MONEY, payload });

/** `force` takes the pet out of the list: it is gone. */
export const updatePetState = (payload: PayloadOf<typeof petActionTypes.UPDATE_PET_OPT_STATE>) =>
  actionCreator({ type: petActionTypes.UPDATE_PET_OPT_STATE, payload });

/** Opens a pet in the detail screens; `onlychangeProfile` takes over its edited profile. */
export const updateSelectPet = (payload: PayloadOf<typeof petActionTypes.UPDATE_SELECT_PET>) =>
  actionCreator({ type: petActionTypes.UPDATE_SELECT_PET, payload });

/**
 * An empty `id` clears the choice.
 */
export const updateSelectUser = (payload: PayloadOf<typeof petActionTypes.UPDATE_SELECTED_USER>) =>
  actionCreator({ type: petActionTypes.UPDATE_SELECTED_USER, payload });

/**
 * The choice is held per store tab, so picking a kind of pet in one tab names that tab.
 */
export const updateShopPetType = (payload: PayloadOf<typeof petActionTypes.UPDATE_SHOP_PET_TYPE>) =>
  actionCreator({ type: petActionTypes.UPDATE_SHOP_PET_TYPE, payload });
