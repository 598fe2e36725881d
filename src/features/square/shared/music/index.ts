import type { Moment } from '@/features/square/state/records';
import type { VoiceDescription } from '@/features/square/state/squareMediaReducer';

/** A post with an audio, or a voice introduction. */
export type Playable = Moment | VoiceDescription;

/**
 * Plays the audio of the feed's posts and the voice introductions. There is one for the whole app, so that it
 * goes on while screens change.
 */
export interface MusicPlayer {
  /** Plays this one; if it is the one that plays, pauses it, and the other way round. */
  playMusic(item: Playable): void;
  /** Pauses. */
  stopPlayMusic(): void;
  /** Ends the audio and takes its disc away. */
  releaseAudio(): void;

  // The position slider of the disc; a fraction runs from 0 to 1.
  onSliderSlidingStart(): void;
  onSliderValueChange(fraction: number): void;
  onSliderSlidingComplete(fraction: number, item?: Playable | null): void;
}

const nothing = () => {};
const silent: MusicPlayer = {
  playMusic: nothing,
  stopPlayMusic: nothing,
  releaseAudio: nothing,
  onSliderSlidingStart: nothing,
  onSliderValueChange: nothing,
  onSliderSlidingComplete: nothing,
};
let current = silent;

/** The app's player; before there is one, nothing sounds. */
export const musicPlayer = (): MusicPlayer => current;

export function setMusicPlayer(player: MusicPlayer | undefined): void {
  current = player ?? silent;
}
