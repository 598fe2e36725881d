import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { inTurn, refresh } from '@/core/api/refresh';
import type { AppDispatch, AppThunk, RootState } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';
import { updateMyEnablePet } from './petActions';
import { petActionTypes } from './petActionTypes';
import type { StoreQuery } from './petAnswers';
import type { PagedName } from './petState';

/** The source for `usePaging` of one of the slice's lists. */
export const pagesOf = (name: PagedName, request: (page: number) => CallApiOptions) => ({
  first: () => request(0),
  next: ({ pet }: RootState) => (pet.get(`${name}NoMore`) ? null : request(pet.get(`${name}Page`) + 1)),
});

export const getPetOptList = (page: number): CallApiOptions => ({
  api: apiPaths.API_PET_OPT_LIST,
  body: { page, limit: 30, egg: false },
  success: petActionTypes.GET_PET_OPT_LIST,
});

const getPetEggOptList = (): CallApiOptions => ({
  api: apiPaths.API_PET_EGG_OPT_LIST,
  body: { page: 0, limit: 10, egg: true },
  success: petActionTypes.GET_PET_EGG_LIST,
});

/** The picker's pets; with `hatching` only those that still grow. */
export const getPetOptFuseList = (
  page: number,
  hatching: boolean,
  limit = 30,
): CallApiOptions<typeof apiPaths.API_PET_OPT_LIST> => ({
  api: apiPaths.API_PET_OPT_LIST,
  body: { page, limit, hatching, ...(hatching && { only_hatching: true }) },
  success: petActionTypes.GET_PET_OPT_FUSE_LIST,
});

const getPetPackList = (state: RootState, limit?: number): CallApiOptions => ({
  api: apiPaths.API_PET_DECOR_PACK,
  method: 'GET',
  body: { page: 0, ...(limit && { limit }), user_id: userIdOf(state) },
  success: petActionTypes.GET_PET_DECOR_PACK_LIST,
});

export const getPetStoreList = (body: StoreQuery): CallApiOptions => ({
  api: apiPaths.API_PET_DECOR_SKIN_SHOP,
  body,
  success: petActionTypes.GET_PET_DECOR_SKIN_SHOP,
});

/** What the user owns. Whatever changes the cards or the pack loads them anew, whichever screen is open. */
const loadOwned =
  (subject: string, request: (state: RootState) => CallApiOptions) =>
  (more?: Pick<CallApiOptions, 'fail'>): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (state.userInfoReducer.isLoginIn) dispatch(refresh(subject, { ...request(state), ...more }));
  };
export const loadPetCards = loadOwned('pet cards', getPetEggOptList);
export const loadPetPack = loadOwned('pet pack', getPetPackList);
export const loadPets = loadOwned('pets', () => getPetOptList(0));

/** What `loadPetCards` and `loadPetPack` ask for, as the page of a list. */
export const petCardsPage = () => inTurn('pet cards', getPetEggOptList());
export const petPackPage = (state: RootState, limit?: number) =>
  inTurn('pet pack', getPetPackList(state, limit));

/** For the `done` of a request that changes them: the service may have acted on it although no answer came. */
export const loadIfLost =
  (dispatch: AppDispatch, ...loads: (typeof loadPetPack)[]) =>
  (isAnswered: boolean): void => {
    if (isAnswered) return;
    for (const load of loads) dispatch(load({ fail: () => {} }));
  };

/** The kinds of pet that the store is filtered by. */
export const getPetAllTypes = () => getPetStoreList({ type: 'category' });

/** The tabs of the store. */
export const getPetProductAllTypes = () => refresh('pet store tabs', getPetStoreList({}));

/** The tabs of the dress-up screen. */
export const getPetDecorAllTypes = () =>
  refresh('pet wardrobe tabs', {
    api: apiPaths.API_PET_DECOR_ALL_MAIN_TYPES,
    method: 'GET',
    success: petActionTypes.GET_PET_DECOR_ALL_MAIN_TYPES,
  });

/** Loads the pet that the user shows. */
export const getPetOptInfo =
  (pet_id: string): AppThunk =>
  (dispatch) =>
    dispatch(
      refresh('pet', {
        api: apiPaths.API_PET_OPT_INFO,
        body: { pet_id },
        success: ({ data }) => dispatch(updateMyEnablePet({ data })),
      }),
    );
