import type { Moment } from '@/square/state/records';
import type { VoiceDescription } from '@/square/state/squareMediaReducer';

/**
 * Plays the audio of the feed's posts and the voice introductions. There is one for the whole app, so that it
 * goes on while screens change.
 */
export interface MusicPlayer {
  /** Plays this one; if it is the one that plays, pauses it, and the other way round. */
  playMusic(item: Moment | VoiceDescription): void;
  /** Pauses. */
  stopPlayMusic(): void;
  /** Ends the audio and takes its disc away. */
  releaseAudio(): void;
}

const silent: MusicPlayer = { playMusic() {}, stopPlayMusic() {}, releaseAudio() {} };
let current = silent;

/** The app's player; before there is one, nothing sounds. */
export const musicPlayer = (): MusicPlayer => current;

export function setMusicPlayer(player: MusicPlayer | undefined): void {
  current = player ?? silent;
}
