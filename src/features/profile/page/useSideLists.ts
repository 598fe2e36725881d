import { useEffect, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { useAppStore } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { Person, ReceivedGifts, Relationships } from '@/socialData/serverUser';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { usePropsBadges } from '../parts/header/usePropsBadges';
import { useAchievements } from '../parts/record/useAchievements';
import { entriesOf } from '../state/ProfileUser';
import { requestData, requestReceivedGifts } from '../state/profileRequests';
import type { CoupleInfoConfig } from './sections/MyCpView';
import type { Profile } from './useProfileUser';

declare global {
  interface Endpoints {
    [apiPaths.API_RANK_GUARD_GIFT_LIST]: {
      body: { rank_user_id: string; rank_type: string; skip: number; limit: number };
      data: { ranks?: Person[] } | null;
    };
    [apiPaths.API_NEXUS_LIST_V2]: { body: { user_id: string }; data: Relationships | null };
    [apiPaths.API_COUPLE_INFO_CONFIG]: { body: { couple_info_id: string }; data: CoupleInfoConfig | null };
  }
}

/** What a profile page loads beside the user's record. */
export function useSideLists({ id, isMySelf, merged }: Profile) {
  const { dispatch, getState } = useAppStore();
  const { propsBadges, updatePropsBadgeData } = usePropsBadges(id);
  const { achievementData, updateAchievementView } = useAchievements(id);
  const [rankGuardList, setGuards] = useState<readonly Person[]>([]);
  const [nexusData, setNexusData] = useState<Relationships | null>(null);
  const [coupleInfoConfig, setCoupleInfoConfig] = useState<CoupleInfoConfig | null>(null);
  const [receivedGift, setReceivedGift] = useState<ReceivedGifts | null>(null);

  useMount(() => {
    if (isMySelf) updateAchievementView();
    dispatch(
      requestData(
        apiPaths.API_RANK_GUARD_GIFT_LIST,
        { rank_user_id: id, rank_type: 'a', skip: 0, limit: 3 },
        (data) => setGuards(entriesOf(data?.ranks)),
      ),
    );
    if (isSwitchedOn(getState(), 'open_nexus')) {
      dispatch(requestData(apiPaths.API_NEXUS_LIST_V2, { user_id: id }, setNexusData));
    }
  });

  const updateGiftList = useEvent(() => {
    if (merged?.use_new_gift) dispatch(requestReceivedGifts(id, setReceivedGift));
  });

  useEffect(() => {
    if (!merged) return;
    updateGiftList();
    updatePropsBadgeData();
    updateAchievementView();
  }, [merged, updateGiftList, updatePropsBadgeData, updateAchievementView]);
  useOnRefocus(updatePropsBadgeData);

  const couple_info_id = merged?.couple?.couple_info_id;
  useEffect(() => {
    if (couple_info_id)
      dispatch(requestData(apiPaths.API_COUPLE_INFO_CONFIG, { couple_info_id }, setCoupleInfoConfig));
  }, [couple_info_id, dispatch]);

  return {
    propsBadges,
    achievementData,
    rankGuardList,
    nexusData,
    coupleInfoConfig,
    receivedGift,
    updateGiftList,
  };
}

export type SideLists = ReturnType<typeof useSideLists>;
