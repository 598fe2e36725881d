/*
 * Tests the player against a real test store and sounds that do nothing by themselves. Each loaded
 * sound is recorded in `mockSounds`, and a test fires its load, error, stop or end event when it
 * wants. What is checked is which sounds play, the status in the store and the listening times
 * sent to the service. Timers are faked, so positions are copied only when a test advances the
 * clock.
 */
import { takeSoundTurn } from '@/core/platform/soundTurn';
import { changeAppEnterStatus, changeEnterRoomStatus } from '@/core/store/state/appActions';
import { Moment, type PostAudio } from '@/features/square/state/records';
import {
  updateFocusMomentDetailParams,
  updateHasShowAudioRemmendBtn,
  updatePlayMusicFloatBtnStatus,
} from '@/features/square/state/squareMediaActions';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { createTestStore, installHost, type RecordingHost, type TestStore } from '@/testing';
import type { MusicPlayer, Playable } from '.';
import { createSquareMusicPlayer } from './squareMusicPlayer';

/** A sound whose loading and end the test decides. */
class MockSound {
  time = 0;
  isPlaying = false;
  isReleased = false;
  constructor(
    readonly address: string,
    readonly events: { onLoad(): void; onError(): void; onStop(): void; onEnd(): void },
  ) {}
  play() {
    // Makes a test fail if the player starts a sound it has already let go.
    if (this.isReleased) throw new Error('played after its release');
    this.isPlaying = true;
  }
  pause() {
    this.isPlaying = false;
  }
  position() {
    return this.time;
  }
  moveTo(seconds: number) {
    this.time = seconds;
  }
  release() {
    this.isPlaying = false;
    this.isReleased = true;
  }
  /** Ends as a device does: at rest, back at the start. */
  end() {
    // The position is back at 0 before the event goes out, so the player cannot learn the heard
    // time from the sound at this point.
    this.isPlaying = false;
    this.time = 0;
    this.events.onEnd();
  }
}

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer only to outer variables
 * whose names begin with "mock". The list is read when a sound is loaded, by which time it exists.
 */
const mockSounds: MockSound[] = [];
jest.mock('@/core/platform/audioPlayer', () => ({
  loadSound: (...args: ConstructorParameters<typeof MockSound>) => {
    mockSounds.push(new MockSound(...args));
    return mockSounds.at(-1);
  },
}));

/**
 * Playable by default, with 60 seconds; `audio` overrides single values to spoil it.
 */
const post = (id: string, audio: Partial<PostAudio> = {}) =>
  Moment({ _id: id, audios: [{ url: `${id}.mp3`, size: 1000, length: 60, ...audio }] });
/**
 * Carries its id inside the audio and has no length, unlike a post.
 */
const voice = (id: string): Playable => ({
  audios: [{ url: `${id}.mp3`, size: 8, id }],
  fromKey: 'recommend',
});
const [a, b] = [post('a'), post('b')];

let store: TestStore;
let host: RecordingHost;
let player: MusicPlayer;
/**
 * The latest sound unless an index is given; `sound(0)` is the first of the test.
 */
const sound = (at = mockSounds.length - 1) => mockSounds[at]!;
const playing = () => mockSounds.filter(({ isPlaying }) => isPlaying).map(({ address }) => address);
const audio = () => store.getState().squareMedia.audioInfo;
/** What the service was told, as post and seconds. */
const reports = () =>
  store.actions
    .filter(({ payload }) => payload?.api === '/feed/post/views/add/audio')
    .map(({ payload: { body } }) => [body.post_id, body.time_len]);
const positions = () => store.actions.filter(({ type }) => type === 'UPDATE_PLAY_MUSIC_CURRENT_TIME').length;

/**
 * Fires the load event on the latest sound, so it suits only an item that is not held yet.
 */
const start = (item: Playable) => {
  player.playMusic(item);
  sound().events.onLoad();
};

// The player keeps the store it is created with, so both are made anew, the store first.
beforeEach(() => {
  jest.useFakeTimers();
  mockSounds.length = 0;
  host = installHost();
  store = createTestStore();
  player = createSquareMusicPlayer(store);
});
afterEach(() => jest.useRealTimers());

test('a post is loaded, played, paused, resumed, heard to its end and played again', () => {
  player.playMusic(a);
  expect(audio()).toMatchObject({ id: 'a', status: audioStatus.loading });
  // A second tap during loading neither loads again nor pauses.
  player.playMusic(a);
  expect(mockSounds).toHaveLength(1);
  sound().events.onLoad();
  expect([playing(), audio()?.status]).toEqual([['a.mp3'], audioStatus.playing]);

  // Paused at 12.7 seconds, reported as 12: the fraction is cut, not rounded.
  sound().time = 12.7;
  player.playMusic(a);
  expect([playing(), audio()?.status, reports()]).toEqual([[], audioStatus.paused, [['a', 12]]]);
  player.playMusic(a);
  // The second report says 60, the length in the post, as the sound itself already stands at 0.
  sound().end();
  expect(audio()).toMatchObject({ status: audioStatus.ended, currentTime: 0 });
  expect(reports()).toEqual([
    ['a', 12],
    ['a', 60],
  ]);
  // The ended sound is still held, so it plays again without a second load.
  player.playMusic(a);
  expect([playing(), mockSounds.length]).toEqual([['a.mp3'], 1]);
});

test('another post takes the place of the one that plays', () => {
  start(a);
  sound().time = 20;
  // The 20 seconds of the first post are reported as the second takes over, and its sound is
  // released.
  start(b);
  expect(reports()).toEqual([['a', 20]]);
  expect([playing(), sound(0).isReleased, audio()?.id]).toEqual([['b.mp3'], true, 'b']);
});

test('while a post still loads another is tapped: what comes of the first no longer matters', () => {
  player.playMusic(a);
  player.playMusic(b);
  // The first sound is no longer the held one, so its load, error and end must change nothing: no
  // playing, no cleared disc, no report.
  sound(0).events.onLoad();
  expect([playing(), audio()?.status]).toEqual([[], audioStatus.loading]);
  sound(0).events.onError();
  expect(audio()?.id).toBe('b');
  sound(1).events.onLoad();
  sound(0).events.onEnd();
  expect([playing(), audio()?.status, reports()]).toEqual([['b.mp3'], audioStatus.playing, []]);
});

// A zero is refused where an absent value would not be. The check comes before the playing sound
// is touched, so 'a' goes on and no time is reported for it.
test.each([
  ['without a size', post('bad', { size: 0 })],
  ['without a length', post('bad', { length: 0 })],
  ['without an audio', Moment({ _id: 'bad' })],
])('a post %s leaves alone what plays', (_case, bad) => {
  start(a);
  player.playMusic(bad);
  expect([playing(), audio()?.id, reports()]).toEqual([['a.mp3'], 'a', []]);
  expect(host.toasts()).toEqual(['播放失败,请稍后重试']);
});

test('an audio that does not load takes the disc away', () => {
  player.playMusic(a);
  sound().events.onError();
  expect([audio(), sound().isReleased]).toEqual([null, true]);
});

test('a song and whatever else sounds silence each other, and a song that the device stops is shown as paused', () => {
  const silenceVideo = jest.fn();
  // Stands for any other sound in the app: it takes the turn and leaves a callback by which it can
  // be silenced.
  const openVideo = () => takeSoundTurn(silenceVideo);
  start(a);
  openVideo();
  expect([playing(), audio()?.status]).toEqual([[], audioStatus.paused]);
  player.playMusic(a);
  // Resuming the song takes the turn back, which calls the video's callback once.
  expect([playing(), silenceVideo.mock.calls.length]).toEqual([['a.mp3'], 1]);

  player.playMusic(b);
  // The song is still loading when it loses its turn. The pause is remembered, so the load ends in
  // paused and not in playing.
  openVideo();
  sound().events.onLoad();
  expect([playing(), audio()?.status]).toEqual([[], audioStatus.paused]);

  player.playMusic(b);
  // The device stops the sound without the player having asked for it; the status has to follow.
  sound().events.onStop();
  expect(audio()?.status).toBe(audioStatus.paused);
});

test('inside a room nothing plays', () => {
  store.dispatch(changeEnterRoomStatus(1));
  player.playMusic(a);
  expect([mockSounds.length, host.toasts()]).toEqual([0, ['房间内无法播放音乐']]);
});

test('an audio that loads in the background, or was stopped while it loaded, waits for a tap', () => {
  // Status 0 means that the app is in the background: the audio loads, but does not start.
  store.dispatch(changeAppEnterStatus(0));
  start(a);
  expect([playing(), audio()?.status]).toEqual([[], audioStatus.paused]);

  store.dispatch(changeAppEnterStatus(1));
  player.playMusic(b);
  // Asked for before there is anything to pause, and kept until the load event.
  player.stopPlayMusic();
  sound().events.onLoad();
  expect([playing(), audio()?.status]).toEqual([[], audioStatus.paused]);
  // The audio is loaded by now, so one tap starts it.
  player.playMusic(b);
  expect(playing()).toEqual(['b.mp3']);
});

test('voice introductions are told apart, and neither counted nor explained', () => {
  // Marks the hint as not shown yet; otherwise its absence after the two voices would prove
  // nothing.
  store.dispatch(updateHasShowAudioRemmendBtn({ status: false }));
  start(voice('v1'));
  start(voice('v2'));
  expect(playing()).toEqual(['v2.mp3']);
  // A fresh object with the same id pauses the held voice, so items are matched by id and not by
  // reference.
  player.playMusic(voice('v2'));
  expect([playing(), mockSounds.length, reports()]).toEqual([[], 2, []]);
  expect(store.getState().squareMedia.needShowAudioRemmendBtn).toBeNull();

  // The first post brings up the hint, which goes away again after five seconds.
  start(a);
  expect(store.getState().squareMedia.needShowAudioRemmendBtn).toBe(true);
  jest.advanceTimersByTime(5000);
  expect(store.getState().squareMedia.needShowAudioRemmendBtn).toBe(false);
});

test('the position reaches the store only where it is seen', () => {
  start(a);
  sound().time = 30;
  jest.advanceTimersByTime(3000);
  // The page of another post does not show this position, so still nothing is written.
  store.dispatch(updateFocusMomentDetailParams({ postId: 'b' }));
  jest.advanceTimersByTime(3000);
  expect(positions()).toBe(0);

  // The page may be given by a whole post as well as by an id. 30 of 60 seconds make 0.5.
  store.dispatch(updateFocusMomentDetailParams({ item: a }));
  jest.advanceTimersByTime(1000);
  expect(audio()).toMatchObject({ currentTime: 30, currentTimePercent: 0.5 });
  // The page is again that of another post; now the open disc alone is enough for the second
  // update.
  store.dispatch(updateFocusMomentDetailParams({ postId: 'b' }));
  store.dispatch(updatePlayMusicFloatBtnStatus({ openStatus: true }));
  jest.advanceTimersByTime(1000);
  expect(positions()).toBe(2);
  player.stopPlayMusic();
  jest.advanceTimersByTime(3000);
  expect(positions()).toBe(2);
});

test('the slider moves the sound when it is let go, and ends it at its end', () => {
  start(a);
  store.dispatch(updatePlayMusicFloatBtnStatus({ openStatus: true }));
  player.onSliderSlidingStart();
  // A quarter of 60 seconds puts 15 in the store, while the sound stays at 0. In the two seconds
  // that follow, the timer must not write the sound's own position over it.
  player.onSliderValueChange(0.25);
  jest.advanceTimersByTime(2000);
  expect([audio()?.currentTime, sound().time]).toEqual([15, 0]);
  player.onSliderSlidingComplete(0.5, a);
  expect([audio()?.currentTime, sound().time]).toEqual([30, 30]);
  // Letting go at the very end counts as having heard the whole post: 60 seconds are reported, and
  // the sound rests at its start.
  player.onSliderSlidingComplete(1, a);
  expect(audio()).toMatchObject({ status: audioStatus.ended, currentTime: 0 });
  expect([playing(), sound().time, reports()]).toEqual([[], 0, [['a', 60]]]);
});
