/*
 * Creates a player that holds at most one sound and mirrors its state in the store. A tap either
 * toggles the held sound or releases it and loads another, whose events then decide whether it
 * plays, rests, ends or is dropped. While it plays, a timer copies the position to the store, but
 * only where it is seen. Loading and starting both take the app's sound turn and leave
 * `stopPlayMusic` as the way to be silenced.
 */
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { loadSound, type Sound } from '@/core/platform/audioPlayer';
import { takeSoundTurn } from '@/core/platform/soundTurn';
import { DB } from '@/core/storage';
import type { AppStore } from '@/core/store/types';
import type { OfPost } from '@/features/square/state/postEndpoints';
import { isMoment, type PostAudio } from '@/features/square/state/records';
import {
  clearPlayMusicInfo,
  updateHasShowAudioRemmendBtn,
  updatePlayMusicCurrentTime,
  updatePlayMusicInfo,
  updatePlayMusicStatus,
  updateShowAudioRemmendBtn,
} from '@/features/square/state/squareMediaActions';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import type { MusicPlayer, Playable } from '.';

/**
 * Merges the body of this request into the global `Endpoints` interface; from within a module that
 * needs `declare global`.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_FEED_VIEW_AUDIO]: { body: OfPost & { time_len: number } };
  }
}

const POSITION_INTERVAL = 1000;
const DRAG_HINT_TIME = 5000;
/** Its value only has to be there once the hint was shown. */
const DRAG_HINT_KEY = 'hasShowRemmendBtn';

/** The one sound of the player. */
interface Held {
  item: Playable;
  sound: Sound;
  /**
   * Until this is true, a stop only leaves a note in `restsOnceLoaded`, and no position is asked
   * of the sound.
   */
  isLoaded: boolean;
  /** A pause was asked for before there was anything to pause. */
  restsOnceLoaded: boolean;
}

/**
 * Only the first audio of an item counts; an empty or absent list gives undefined.
 */
const firstAudio = (item: Playable): Partial<PostAudio & { id: string }> | undefined => item.audios?.[0];

/** Voice introductions have an id of their own only inside. */
const idOf = (item: Playable) => (isMoment(item) ? item._id : firstAudio(item)?.id || firstAudio(item)?.url);

/**
 * An absent size or length counts as 1, so a voice introduction without a length passes. A given 0
 * fails, and so does a missing url.
 */
function canPlay(item: Playable): boolean {
  const { url, size = 1, length = 1 } = firstAudio(item) ?? {};
  return !!url && size > 0 && length > 0;
}

export function createSquareMusicPlayer({ dispatch, getState }: AppStore): MusicPlayer {
  let held: Held | undefined;
  let positionTimer: ReturnType<typeof setInterval> | undefined;
  let isDragging = false;

  const media = () => getState().squareMedia;
  const setStatus = (status: number) => dispatch(updatePlayMusicStatus({ status }));
  const stopTimer = () => clearInterval(positionTimer);

  function playMusic(item: Playable): void {
    // Comes before everything else, so inside a room a tap does not reach the held sound either.
    if (getState().app.enterRoomStatus !== 0) {
      toast('房间内无法播放音乐');
      return;
    }
    const { audioInfo } = media();
    // Compared by id, as the same post may arrive as another object. Once the store's audio info
    // is cleared, even the same item is loaded anew.
    const isHeld = held !== undefined && audioInfo !== null && idOf(held.item) === idOf(item);
    if (!isHeld && !canPlay(item)) {
      // Whatever plays goes on.
      toast('播放失败,请稍后重试');
      return;
    }
    if (isMoment(item)) showDragHintOnce();
    // `isHeld` already implies `held`; the direct test is there for TypeScript, which does not
    // narrow a `let` through a stored condition.
    if (!held || !isHeld) {
      // Has to come before `letGo`, which releases the sound whose position is read here.
      if (held?.isLoaded) reportListening(held.item, held.sound.position());
      letGo();
      newPlay(item);
    } else if (audioInfo.status === audioStatus.playing) {
      reportListening(item, held.sound.position());
      stopPlayMusic();
    } else if (held.isLoaded) {
      startPlay(held);
    } else {
      // Still loading: the tap takes back an earlier wish to pause, and without such a wish it
      // changes nothing.
      held.restsOnceLoaded = false;
    }
  }

  function newPlay(item: Playable): void {
    // Taken before loading, so that other sounds fall silent at the tap. Nothing is held at this
    // point, so `stopPlayMusic` would have no effect if it were called now.
    takeSoundTurn(stopPlayMusic);
    dispatch(updatePlayMusicInfo(item));
    // Its events may come after another sound has taken its place.
    const ifHeld = (act: (loaded: Held) => void) => () => {
      if (held === next) act(next);
    };
    // The events compare against `next`, so they must not fire before `loadSound` has returned and
    // `held` is set below.
    const next: Held = {
      item,
      isLoaded: false,
      restsOnceLoaded: false,
      sound: loadSound(firstAudio(item)?.url ?? '', {
        onLoad: ifHeld((loaded) => {
          // Set first: `stopPlayMusic` would otherwise take the sound for one still loading and
          // only note the wish again, leaving the status at loading.
          loaded.isLoaded = true;
          const isInBackground = getState().app.appEnterStatus === 0;
          if (isInBackground || loaded.restsOnceLoaded) stopPlayMusic();
          else startPlay(loaded);
        }),
        onError: ifHeld(releaseAudio),
        onStop: ifHeld(stopPlayMusic),
        onEnd: ifHeld((ended) => playMusicEnd(ended.item)),
      }),
    };
    held = next;
  }

  function startPlay({ sound }: Held): void {
    // Taken again at each start, since something else may have sounded during the load or the
    // pause.
    takeSoundTurn(stopPlayMusic);
    setStatus(audioStatus.playing);
    sound.play();
    // Clears a timer that may still run, so that two never write positions side by side.
    stopTimer();
    positionTimer = setInterval(() => {
      if (!isDragging && isPositionShown()) dispatch(updatePlayMusicCurrentTime(sound.position()));
    }, POSITION_INTERVAL);
  }

  /** By the open disc, or by the post's own page. */
  function isPositionShown(): boolean {
    // The open disc shows the position of whatever is held, so the page matters only when the disc
    // is closed. `postId` goes before the id of the page's item.
    const { floatBtnStatus, currentDetailParams: page, audioInfo } = media();
    if (floatBtnStatus.openStatus) return true;
    if (!page || audioInfo?.status !== audioStatus.playing) return false;
    return (page.postId || page.item?._id) === audioInfo.id;
  }

  // Reached by the sound's own end and by a slider let go at the far end. The sound stays held, so
  // the next tap plays it again without loading.
  function playMusicEnd(item: Playable): void {
    stopTimer();
    // The length comes from the item, because an ended sound may already stand at its start.
    reportListening(item, firstAudio(item)?.length);
    setStatus(audioStatus.ended);
    dispatch(updatePlayMusicCurrentTime(0));
  }

  // Serves the screens, the sound turn and the device's own stop alike. The sound stays held and
  // keeps its position for the next tap.
  function stopPlayMusic(): void {
    if (!held) return;
    if (!held.isLoaded) {
      held.restsOnceLoaded = true;
      return;
    }
    held.sound.pause();
    stopTimer();
    setStatus(audioStatus.paused);
  }

  // Leaves the store alone: `newPlay` writes the next item there, and `releaseAudio` clears it.
  // Emptying `held` also makes late events of the old sound count for nothing.
  function letGo(): void {
    stopTimer();
    held?.sound.release();
    held = undefined;
    isDragging = false;
  }

  function releaseAudio(): void {
    letGo();
    dispatch(clearPlayMusicInfo());
  }

  /** Voice introductions and songs that only this device has are not counted. */
  function reportListening(item: Playable, seconds = 0): void {
    if (!isMoment(item) || item.isLocal) return;
    dispatch(
      callApi({
        api: apiPaths.API_FEED_VIEW_AUDIO,
        body: { post_id: item._id, time_len: Math.trunc(seconds) },
        // Nothing in the player waits for the answer, so playing goes on whether or not the report
        // arrives.
        success: () => {},
        fail: () => {},
      }),
    );
  }

  function showDragHintOnce(): void {
    if (media().hasShowRemmendBtn) return;
    // The flag in the store is set at once, so the next tap on a post returns above without
    // waiting for the write to storage.
    dispatch(updateHasShowAudioRemmendBtn({ status: true }));
    dispatch(updateShowAudioRemmendBtn({ status: true }));
    DB.put(DRAG_HINT_KEY, 'true').catch(() => {});
    setTimeout(() => dispatch(updateShowAudioRemmendBtn({ status: false })), DRAG_HINT_TIME);
  }

  return {
    playMusic,
    stopPlayMusic,
    releaseAudio,
    onSliderSlidingStart() {
      // Keeps the timer from writing the sound's position over the one being dragged.
      isDragging = true;
    },
    // Moves only the shown position; the sound follows when the slider is let go.
    onSliderValueChange(fraction) {
      const duration = media().audioInfo?.duration;
      if (duration) dispatch(updatePlayMusicCurrentTime(fraction * duration));
    },
    onSliderSlidingComplete(fraction, item) {
      // Reset before the early return, so that a drag without a sound does not block later
      // position updates.
      isDragging = false;
      const duration = media().audioInfo?.duration;
      if (!duration || !held) return;
      // Brings the sound to the state of a natural end, at rest at its start, before the common
      // end handling. Without an item it is merely moved like any other fraction.
      if (fraction === 1 && item) {
        held.sound.pause();
        held.sound.moveTo(0);
        playMusicEnd(item);
      } else {
        held.sound.moveTo(fraction * duration);
        dispatch(updatePlayMusicCurrentTime(fraction * duration));
      }
    },
  };
}
