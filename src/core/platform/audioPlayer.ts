import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** One remote audio file, loaded and ready to play. Times in seconds. */
export interface Sound {
  play(): void;
  pause(): void;
  position(): number;
  moveTo(seconds: number): void;
  /** Stops and frees it; it takes no call and reports nothing from then on. */
  release(): void;
}

export interface SoundEvents {
  onLoad(): void;
  /** It can't be loaded, or breaks off when the network goes: it will never sound again. */
  onError(): void;
  /** The device has stopped it, as when its headphones are pulled out or a call comes. */
  onStop(): void;
  /** It has played to its end, and rests at its start. */
  onEnd(): void;
}

/** Nobody listens to the library's regular reports; what changes a sound is told at once in any case. */
const REPORT_INTERVAL = 60_000;

let isModeSet = false;

/**
 * Sounds play beside those of other apps, also on a phone that is set to silent. In the background it is the app that
 * pauses them: the library would let them sound again by itself on the return.
 */
function setMode(): void {
  if (isModeSet) return;
  isModeSet = true;
  setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
    shouldPlayInBackground: true,
  }).catch(() => {
    isModeSet = false;
  });
}

/** Begins to load at once. */
export function loadSound(address: string, events: SoundEvents): Sound {
  setMode();
  const player = createAudioPlayer(
    { uri: address },
    // iOS would switch the audio session off after each pause, and the host's rooms share it.
    { updateInterval: REPORT_INTERVAL, keepAudioSessionActive: true },
  );
  let state: 'loading' | 'ready' | 'failed' = 'loading';
  let isAtEnd = false;
  /** What was last asked of it; after a call, iOS lets it sound again whatever was asked meanwhile. */
  let isWanted = false;
  const moveTo = (seconds: number) => void player.seekTo(seconds).catch(() => {});

  const pause = () => {
    isWanted = false;
    player.pause();
  };
  /** Reports may be older than the last call, so this asks the player itself. */
  const followDevice = () => {
    const { timeControlStatus, isBuffering } = player.currentStatus;
    // A browser calls a sound at its very start paused; Android one that waits for data.
    const rests = player.paused && timeControlStatus === 'paused' && !isBuffering;
    if (isWanted && rests) {
      isWanted = false;
      events.onStop();
    } else if (!isWanted && timeControlStatus === 'playing') player.pause();
  };

  const subscription = player.addListener('playbackStatusUpdate', ({ isLoaded, error, didJustFinish }) => {
    if (state === 'failed') return;
    if (error) {
      state = 'failed';
      events.onError();
      return;
    }
    if (state === 'loading' && isLoaded) {
      state = 'ready';
      events.onLoad();
    }
    // The end is reported more than once by some devices.
    if (state === 'ready' && didJustFinish && !isAtEnd) {
      isAtEnd = true;
      pause();
      moveTo(0);
      events.onEnd();
      return;
    }
    followDevice();
  });

  return {
    play() {
      isAtEnd = false;
      isWanted = true;
      player.play();
    },
    pause,
    position: () => player.currentTime,
    moveTo,
    release() {
      subscription.remove();
      // On a phone `remove` only takes it off the library's list, and Android frees it a moment later.
      player.pause();
      player.remove();
      player.release();
    },
  };
}
