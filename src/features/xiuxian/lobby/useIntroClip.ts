import { useState } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { freeText } from '@/core/api/queryText';
import { simpleApi } from '@/core/api/simpleApi';
import { DB } from '@/core/storage';
import { useAppStore } from '@/core/store/connect';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { getClipAddress } from '../state/requests';
import { eraHasClip } from '../state/selectors';

const GUIDE_PAGE = '/hl/html/xiuxian_video_guide/index.html?webType=transparent&video_url=';

/** The era's clip: it opens by itself until it has been closed once, and a new one wears a dot. */
export function useIntroClip() {
  const { dispatch, getState } = useAppStore();
  const [isWanted, setWanted] = useState(false);
  const [latestGameClipVideo, setLatest] = useState('');
  const [localGameClipVideo, setLocal] = useState('');
  // A slow answer must not open the guide over another screen.
  const isVisible = useScreenVisible({ ignoreBackground: true });

  useMount(() => {
    DB.get<{ url?: string }>(storageKeys.XIUXIAN_GAME_CLIP_VIDEO)
      .then((seen) => seen?.url && setLocal(seen.url))
      .catch(() => {});
    if (!eraHasClip(getState())) return;
    dispatch(
      getClipAddress((address) => {
        setLatest(address);
        DB.get(storageKeys.XIU_XIAN_VIDEO_GUIDE)
          .then((showed) => showed || setWanted(true))
          .catch(() => {});
      }),
    );
  });

  return {
    showVideoGuide: isWanted && isVisible,
    hasNewVideo: latestGameClipVideo !== '' && latestGameClipVideo !== localGameClipVideo,
    htmlUrl: simpleApi.getHost() + GUIDE_PAGE + freeText(latestGameClipVideo),
    show(isNew: boolean) {
      setWanted(true);
      if (!isNew) return;
      setLocal(latestGameClipVideo);
      DB.put(storageKeys.XIUXIAN_GAME_CLIP_VIDEO, { url: latestGameClipVideo }).catch(() => {});
    },
    hide: () => setWanted(false),
  };
}
