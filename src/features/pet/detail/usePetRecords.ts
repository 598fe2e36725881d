/*
 * Loads a pet's record, its two logs and its level gifts, each through a paging of its own. The
 * answer with the pet's record raises freshRecords, the key of both logs, and shows the action tab
 * if none is shown yet. A sent gift refreshes the shown list and asks for the record again with
 * unResetLog, an answer that leaves the key and the tab alone.
 */
import { useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { usePaging } from '@/ui/list/usePaging';
import { useTabPaging } from '@/ui/list/useTabPaging';
import { updateSelectPet } from '../state/petActions';
import { petActionTypes } from '../state/petActionTypes';
import { pagesOf } from '../state/petRequests';
import { selectedPet } from '../state/petSelectors';

/**
 * The order matters, since a tab is looked up by its index: 1 means grow.
 */
const tabs = ['action', 'grow', 'gift'] as const;
export const logFields = { action: 'petActionList', grow: 'petGrowList' } as const;
export type LogKind = keyof typeof logFields;

const logTypes = { action: 'action', grow: 'grow_up' } as const;

const getPetOptLog =
  (pet_id: string, kind: LogKind) =>
  (page: number): CallApiOptions => ({
    api: apiPaths.API_PET_OPT_LOG,
    body: { pet_id, page, limit: 10, type: logTypes[kind] },
    success: petActionTypes.GET_PET_OPT_LOG,
  });

/** Each fresh record of the pet empties the log, which then starts again. */
function useLog(pet_id: string, kind: LogKind, isShown: boolean, freshRecords: number) {
  const isEmpty = useAppSelector((state) => state.pet.get(logFields[kind]).size === 0);
  const pages = pagesOf(logFields[kind], getPetOptLog(pet_id, kind));
  return useTabPaging({ ...pages, key: freshRecords, isShown, isEmpty, refill: 'refresh' });
}

/** The selected pet itself, its two logs and its level gifts, and when each is loaded. */
export function usePetRecords(pet_id: string) {
  const store = useAppStore();
  /** Null while the first log waits for the pet's record, which would empty it. */
  const [shownTab, setShownTab] = useState<(typeof tabs)[number] | null>(null);
  const [freshRecords, setFreshRecords] = useState(0);

  const askForPet = (unResetLog: boolean): CallApiOptions => ({
    api: apiPaths.API_PET_OPT_INFO,
    body: { pet_id },
    success({ data }) {
      // Another pet may have been selected while the request ran; its data must not be
      // overwritten, though the logs still restart.
      if (data?._id === selectedPet(store.getState())._id)
        store.dispatch(updateSelectPet({ data, unResetLog }));
      if (unResetLog) return;
      setFreshRecords((count) => count + 1);
      // A tab that the user picked while the record was loading is kept.
      setShownTab((tab) => tab ?? 'action');
    },
  });

  // This tab pages the pet's record itself, so refreshing it restarts both logs too.
  const gift = usePaging({ first: () => askForPet(false) });
  const action = useLog(pet_id, 'action', shownTab === 'action', freshRecords);
  const grow = useLog(pet_id, 'grow', shownTab === 'grow', freshRecords);
  const levelGifts = usePaging({
    first: () => ({
      api: apiPaths.API_PET_DECOR_LEVEL_GIFTS,
      body: { pet_id },
      success: petActionTypes.GET_PET_DECOR_LEVEL_GIFTS,
    }),
  });
  const pages = { action, grow, gift };

  const onChangeTab = ({ i }: { i: number }) => setShownTab(tabs[i] ?? 'action');
  const onGiftSent = () => {
    // The action log stands in while no tab is shown yet.
    pages[shownTab ?? 'action'].refresh();
    store.dispatch(callApi(askForPet(true)));
  };

  return { ...pages, levelGifts, onChangeTab, onGiftSent };
}
