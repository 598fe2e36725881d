import { useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { raiseAppEvent } from '@/core/platform/host';
import { useAppStore } from '@/core/store/connect';
import type { VoiceDescription } from '@/features/square/state/squareMediaReducer';
import { useMount } from '@/ui/hooks/useMount';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { updatePlayMusicProfileInfo } from '../state/recommendActions';
import type { VoiceIntroduceFields } from '../state/recommendRecords';

/** The deck's voice in the app's player: it pauses when the deck is covered, and ends with its card or the deck. */
export function useDeckVoice() {
  const { dispatch, getState } = useAppStore();
  const [voice] = useState(() => {
    let handle: VoiceDescription | undefined;
    const tell = (status: 'stop' | 'release') => {
      // A song that was started on a screen above the deck is not the deck's to end.
      if (handle && !getState().squareMedia.loadedMoment)
        raiseAppEvent('PROFILE_VOICE_PLAYER', { ...handle, status });
    };
    return {
      playMusic({ url, time, voice_id }: VoiceIntroduceFields) {
        handle = { audios: [{ url, size: time, id: voice_id }], fromKey: 'recommend' };
        dispatch(updatePlayMusicProfileInfo(handle));
        shushuReport(analyticsEvents.EVENT_PLAY_RECOMMEND_VOICE);
      },
      stop: () => tell('stop'),
      release() {
        tell('release');
        handle = undefined;
      },
    };
  });
  useWhileVisible(() => voice.stop, { ignoreBackground: true });
  useMount(() => voice.release);
  return voice;
}
