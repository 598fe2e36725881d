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
  /** It can't be loaded. */
  onError(): void;
  /** It has played to its end, and rests at its start. */
  onEnd(): void;
}

/** Nobody listens to the library's regular reports; loading, failing and ending are told at once in any case. */
const REPORT_INTERVAL = 60_000;

let isModeSet = false;

/** Sounds play beside those of other apps, also on a phone that is set to silent. */
function setMode(): void {
  if (isModeSet) return;
  isModeSet = true;
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(() => {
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
  const moveTo = (seconds: number) => void player.seekTo(seconds).catch(() => {});

  const subscription = player.addListener('playbackStatusUpdate', ({ isLoaded, error, didJustFinish }) => {
    if (state === 'loading' && (error || isLoaded)) {
      state = error ? 'failed' : 'ready';
      if (error) events.onError();
      else events.onLoad();
    }
    // The end is reported more than once by some devices.
    if (state === 'ready' && didJustFinish && !isAtEnd) {
      isAtEnd = true;
      player.pause();
      moveTo(0);
      events.onEnd();
    }
  });

  return {
    play() {
      isAtEnd = false;
      player.play();
    },
    pause: () => player.pause(),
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
