import { useState } from 'react';
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { settings } from '@/constants/settings';
import { storageKeys } from '@/constants/storageKeys';
import { refresh } from '@/core/api/refresh';
import { adjustReport } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import { useAppDispatch } from '@/core/store/connect';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { getAnnouncements } from '@/features/home/state/announcementActions';
import { updateNoruDerssVersion, updateProfileModeStatus } from '@/features/settings/state/themeActions';
import type { ReceivedGifts, Relationships, SignedInUser } from '@/socialData/serverUser';
import { getUserInfo } from '@/socialData/state/userActions';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { usePropsBadges } from '../parts/header/usePropsBadges';
import { useAchievements } from '../parts/record/useAchievements';
import { requestData, requestReceivedGifts } from '../state/profileRequests';

declare global {
  interface Endpoints {
    [apiPaths.API_NEXUS_LIST]: {
      body: { user_id: string; limit: number; skip: number };
      data: Relationships | null;
    };
  }
}

const RELATIONSHIP_INTERVAL = 60_000;
const FULL_RELOAD_INTERVAL = 600_000;

const updateNoruDressInfo = () =>
  refresh('avatar clothes', {
    api: '/noru/dress/info',
    method: 'GET',
    body: {},
    success: newActionTypes.UPDATE_NORU_DRESS_INFO,
  });

/** What can't be read counts as never stored. */
export const readStored = <Value>(key: string) => DB.get<Value>(key).catch(() => null);

/** What the Me tab loads when it is first shown, and again, within limits, whenever the user comes back. */
export function useMeData(user: SignedInUser) {
  const dispatch = useAppDispatch();
  const { propsBadges, updatePropsBadgeData } = usePropsBadges(user.id);
  const { achievementData, updateAchievementView } = useAchievements(user.id);
  const [loadId, setLoadId] = useState(() => String(Date.now()));
  const [relationships, setRelationships] = useState<Relationships | null>(null);
  const [receivedGift, setReceivedGift] = useState<ReceivedGifts | null>(null);
  const [hasNewGiftMap, setHasNewGiftMap] = useState(false);
  const oncePerMinute = useTapGuard(RELATIONSHIP_INTERVAL);
  const oncePerTenMinutes = useTapGuard(FULL_RELOAD_INTERVAL);

  const reload = () => {
    oncePerMinute(() => {
      const take = (data: Relationships | null) => data?.datas && setRelationships(data);
      dispatch(requestData(apiPaths.API_NEXUS_LIST, { user_id: user.id, limit: 2, skip: 0 }, take));
    });
    if (user.use_new_gift) dispatch(requestReceivedGifts(user.id, setReceivedGift));
    updatePropsBadgeData();
  };

  useMount(() => {
    updateAchievementView();
    reload();
    dispatch(getAnnouncements());
    readStored<Record<string, { version?: number }>>(storageKeys.USED_AVATAR_3D).then((seen) => {
      dispatch(updateNoruDressInfo());
      dispatch(updateNoruDerssVersion({ version: seen?.[user.id]?.version ?? 0 }));
    });
    readStored<{ mode?: string }>(storageKeys.PROFILE_MODE).then((chosen) =>
      dispatch(updateProfileModeStatus({ status: chosen?.mode ? 1 : 0 })),
    );
    readStored(storageKeys.NEW_GIFT_MAP).then((seen) => setHasNewGiftMap(seen === null));
  });

  useOnRefocus(() => {
    reload();
    setLoadId(String(Date.now()));
    oncePerTenMinutes(() => {
      if (user.group) adjustReport(settings.familyReturnToken, { code: settings.familyReturnToken });
      dispatch(getUserInfo(user.id));
      updateAchievementView();
      dispatch(updateNoruDressInfo());
      dispatch(checkOpenRegister());
      dispatch(getAnnouncements());
    });
  });

  const markGiftMapSeen = () => {
    if (!hasNewGiftMap) return;
    setHasNewGiftMap(false);
    DB.put(storageKeys.NEW_GIFT_MAP, { hasNew: false }).catch(() => {});
  };

  return {
    propsBadges,
    achievementData,
    loadId,
    relationships,
    receivedGift,
    hasNewGiftMap,
    markGiftMapSeen,
  };
}
