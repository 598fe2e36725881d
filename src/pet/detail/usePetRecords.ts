/*
 * Loads a pet's record, its two logs and its level gifts, each through its own paging hook. The
 * entry `gift` asks for the pet record itself; its answer updates the store and raises `emptied`,
 * which is the key of both logs and permits the open tab's log to load.
 */
import { useState } from 'react';
import { type CallApiOptions, callApi } from '@/actions/callApi';
import { apiPaths } from '@/constants/apiPaths';
import { usePaging } from '@/hooks/usePaging';
import { useAppStore } from '@/store/connect';
import type { PetInfoFields } from '../state/PetInfo';
import { updateSelectPet } from '../state/petActions';
import { petActionTypes } from '../state/petActionTypes';
import { pagesOf } from '../state/petRequests';
import { selectedPet } from '../state/petSelectors';

const tabs = ['action', 'grow', 'gift'] as const;
export const logFields = { action: 'petActionList', grow: 'petGrowList' } as const;
export type LogKind = keyof typeof logFields;

const getPetOptLog =
  (pet_id: string, type: 'action' | 'grow_up') =>
  (page: number): CallApiOptions => ({
    api: apiPaths.API_PET_OPT_LOG,
    body: { pet_id, page, limit: 10, type },
    success: petActionTypes.GET_PET_OPT_LOG,
  });

/** The selected pet itself, its two logs and its level gifts, and when each is loaded. */
export function usePetRecords(pet_id: string) {
  const store = useAppStore();
  /** Null on the first page, until the user turns one. */
  const [turnedTo, setTurnedTo] = useState<(typeof tabs)[number] | null>(null);
  const currentTab = turnedTo ?? 'action';
  /** Each fresh record of the pet empties both logs, which then start again. */
  const [emptied, setEmptied] = useState(0);

  const askForPet = (unResetLog: boolean): CallApiOptions<Partial<PetInfoFields> | null> => ({
    api: apiPaths.API_PET_OPT_INFO,
    body: { pet_id },
    success({ data }) {
      // An answer for a pet that is no longer selected does not reach the store, though `emptied`
      // below still rises.
      if (data?._id === selectedPet(store.getState())._id)
        store.dispatch(updateSelectPet({ data, unResetLog }));
      if (!unResetLog) setEmptied((count) => count + 1);
    },
  });

  // Logs wait for the pet's first answer, which would empty them again, unless the user turns a
  // tab earlier.
  const mayLoad = emptied > 0 || turnedTo !== null;
  const gift = usePaging({ first: () => askForPet(false) });
  const action = usePaging({
    ...pagesOf('petActionList', getPetOptLog(pet_id, 'action')),
    key: emptied,
    auto: mayLoad && currentTab === 'action',
  });
  const grow = usePaging({
    ...pagesOf('petGrowList', getPetOptLog(pet_id, 'grow_up')),
    key: emptied,
    auto: mayLoad && currentTab === 'grow',
  });
  const levelGifts = usePaging({
    first: () => ({
      api: apiPaths.API_PET_DECOR_LEVEL_GIFTS,
      body: { pet_id },
      success: petActionTypes.GET_PET_DECOR_LEVEL_GIFTS,
    }),
  });
  const pages = { action, grow, gift };

  const onChangeTab = ({ i }: { i: number }) => {
    const tab = tabs[i] ?? 'action';
    setTurnedTo(tab);
    // A log that has loaded but holds no rows is asked for again when its tab is opened.
    const cameEmpty =
      tab !== 'gift' && pages[tab].loaded && store.getState().pet.get(logFields[tab]).size === 0;
    if (cameEmpty) pages[tab].refresh();
  };
  const onGiftSent = () => {
    // On the gift tab this asks for the pet with a reset, so both logs start again; on a log tab
    // only that log does.
    pages[currentTab].refresh();
    store.dispatch(callApi(askForPet(true)));
  };

  return { ...pages, levelGifts, onChangeTab, onGiftSent };
}
