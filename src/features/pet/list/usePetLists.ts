import { useMemo, useRef } from 'react';
import type { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { useAppStore } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { usePaging } from '@/ui/list/usePaging';
import { petActionTypes } from '../state/petActionTypes';
import {
  getPetAllTypes,
  getPetOptFuseList,
  getPetOptList,
  pagesOf,
  petCardsPage,
  petPackPage,
} from '../state/petRequests';

const tabs = ['pet', 'egg', 'pack'] as const;
type Tab = (typeof tabs)[number];
const rowFields = { pet: 'petList', egg: 'eggList', pack: 'petPackList' } as const;

/** The three lists of the screen, and when each is loaded. */
export function usePetLists(isPickerOpen: () => boolean) {
  const store = useAppStore();
  const currentTab = useRef<Tab>('pet');

  /** Renews `hasPetFused`. The answer shares the picker's list, so it must not land in an open picker. */
  const fusableRequest = (limit: number): CallApiOptions<typeof apiPaths.API_PET_OPT_LIST> => {
    const payload = getPetOptFuseList(0, false, limit);
    return {
      ...payload,
      success(response) {
        if (!isPickerOpen())
          store.dispatch({ type: petActionTypes.GET_PET_OPT_FUSE_LIST, payload, response });
      },
    };
  };

  const pets = usePaging({ ...pagesOf('petList', getPetOptList), rows: ({ pet }) => pet.get('petList') });
  const cards = usePaging({ first: () => store.dispatch(petCardsPage()), auto: false });
  const pack = usePaging({ first: (state) => store.dispatch(petPackPage(state)), auto: false });

  // What the dialogs and the store need comes at the opening; what fails then, with the pets' next load.
  const food = usePaging({ first: (state) => store.dispatch(petPackPage(state, 10)) });
  const fusable = usePaging({ first: () => fusableRequest(10) });
  const kinds = usePaging({ first: getPetAllTypes });
  const withMissing = (load: () => void) => () => {
    load();
    // A pack that has come by its own tab is whole, and has brought the food.
    if (food.failed && !pack.loaded) food.retry();
    if (fusable.failed) fusable.retry();
    if (kinds.failed) kinds.retry();
  };
  const refreshPets = useEvent(withMissing(pets.refresh));
  const retryPets = useEvent(withMissing(pets.retry));
  const pet = useMemo(() => ({ ...pets, refresh: refreshPets, retry: retryPets }), [pets]);
  const renewFusable = () => store.dispatch(callApi(fusableRequest(30)));
  const refreshCards = useEvent(() => {
    cards.refresh();
    renewFusable();
  });
  const egg = useMemo(() => ({ ...cards, refresh: refreshCards, retry: refreshCards }), [cards]);
  const lists = { pet, egg, pack };

  const refreshList = () => lists[currentTab.current].refresh();
  useOnRefocus(refreshList);

  const onChangeTab = ({ i }: { i: number }) => {
    const tab = tabs[i] ?? 'pet';
    currentTab.current = tab;
    // What the opening brings of the pack is only its head.
    const isPartial = tab === 'pack' && !pack.loaded;
    if (isPartial || store.getState().pet.get(rowFields[tab]).size === 0) refreshList();
  };
  const onPetsChanged = useEvent(() => {
    pets.reload();
    renewFusable();
  });

  return { ...lists, onChangeTab, onPetsChanged };
}
