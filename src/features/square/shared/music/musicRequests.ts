/*
 * Turns changes in the store, and one app event, into calls to the music player. Each new state is
 * compared with the one seen before, so a request is acted on when it appears and not for as long
 * as it stands.
 */
import { onAppEvent } from '@/core/platform/host';
import type { AppStore } from '@/core/store/types';
import {
  updateAudioFavoritesHintStatus,
  updateStopPlayMusicActionStatus,
} from '@/features/square/state/squareMediaActions';
import { musicPlayer } from '.';

/** How long the hint at the favourites stays beside the opened disc. */
const HINT_TIME = 10_000;

/** Has the player do what screens ask for through the store, until the returned function is called. */
export function followMusicRequests({ getState, subscribe, dispatch }: AppStore): () => void {
  // What already stands in the store at this moment is the baseline and triggers nothing.
  let { squareMedia: media, app } = getState();

  const unsubscribe = subscribe(() => {
    const next = getState();
    if (next.squareMedia === media && next.app === app) return;
    const [mediaBefore, appBefore] = [media, app];
    // Moved on before anything below runs: the player and the dispatches change the store, which
    // calls this listener again from within. With the old baseline the nested call would find the
    // same request once more.
    media = next.squareMedia;
    app = next.app;

    // The timestamp is what tells a second tap on the same post from an unrelated change.
    if (media.currentMoment && media.clickTimestamp !== mediaBefore.clickTimestamp) {
      musicPlayer().playMusic(media.currentMoment);
    }
    const entersRoom = app.enterRoomStatus && !appBefore.enterRoomStatus;
    const opensVideo = app.squareVideoVisible && !appBefore.squareVideoVisible;
    const isToStop =
      media.stopAudioPlay &&
      !mediaBefore.stopAudioPlay &&
      media.stopAudioPlayTimestamp !== mediaBefore.stopAudioPlayTimestamp;
    if (entersRoom || opensVideo || isToStop) musicPlayer().releaseAudio();
    if (isToStop) dispatch(updateStopPlayMusicActionStatus());

    const opensDisc = media.floatBtnStatus.openStatus && !mediaBefore.floatBtnStatus.openStatus;
    if (opensDisc && !media.favoritesHintStatus) {
      setTimeout(() => dispatch(updateAudioFavoritesHintStatus(1)), HINT_TIME);
    }
  });

  // A 'stop' without audios is ignored, while a 'release' needs none.
  const forgetVoices = onAppEvent('PROFILE_VOICE_PLAYER', (voice) => {
    if (voice?.status === 'release') musicPlayer().releaseAudio();
    else if (voice?.status === 'stop' && voice.audios) musicPlayer().stopPlayMusic();
  });

  return () => {
    unsubscribe();
    forgetVoices();
  };
}
