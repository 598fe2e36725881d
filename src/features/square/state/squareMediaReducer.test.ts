/*
 * Runs the media actions against a real test store and checks the state that the reducer leaves.
 * The cases follow one audio from the request through loading and playing to its release, then
 * cover a voice introduction, sign-out and the favourites hint. The order of dispatches matters,
 * since status, time and duration have an effect only while audio is loaded.
 */
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { DB } from '@/core/storage';
import { createTestStore, type TestStore } from '@/testing';
import { post } from '@/testing/posts';
import { Moment } from './records';
import {
  clearPlayMusicInfo,
  updatePlayMusicCurrentTime,
  updatePlayMusicDuration,
  updatePlayMusicFloatBtnStatus,
  updatePlayMusicInfo,
  updatePlayMusicMomentInfo,
  updatePlayMusicStatus,
  updateStopPlayMusicActionStatus,
} from './squareMediaActions';

/**
 * The length of 200 becomes `duration` and is the divisor in the position check below.
 */
const song = Moment(
  post('song', { audios: [{ url: 'a.mp3', length: 200, song_name: '晴天', song_img: 'a.png' }] }),
);
/**
 * Reads the store anew at each call, since every change replaces the state object.
 */
const media = (store: TestStore) => store.getState().squareMedia;

/**
 * The status has to come last: loading the audio creates `audioInfo` with status 2, and a status
 * sent before that would be dropped.
 */
function playing(): TestStore {
  const store = createTestStore();
  store.dispatch(updatePlayMusicMomentInfo(song));
  store.dispatch(updatePlayMusicInfo(song));
  store.dispatch(updatePlayMusicStatus({ status: 1 }));
  return store;
}

test('a song is asked for, loaded, heard and let go', () => {
  const store = createTestStore();
  const silent = store.getState();
  store.dispatch(updatePlayMusicStatus({ status: 1 }));
  store.dispatch(updatePlayMusicCurrentTime(3));
  store.dispatch(updatePlayMusicDuration(3));
  // `toBe` compares references: with no audio loaded, all three actions must return the very same
  // state, not an equal one.
  expect(store.getState()).toBe(silent);

  store.dispatch(updatePlayMusicMomentInfo(song));
  store.dispatch(updatePlayMusicInfo(song));
  expect(media(store).floatBtnStatus.isShow).toBe(1);
  // Status 2 is `loading`, and the name and duration come from the first entry of `audios`.
  expect(media(store).audioInfo).toMatchObject({
    id: 'song',
    name: '晴天',
    duration: 200,
    status: 2,
    currentTime: 0,
  });
  store.dispatch(updatePlayMusicCurrentTime(61.5));
  // 61.5 is rounded to 62 first, and the fraction uses the rounded value: 62 / 200 = 0.31.
  expect(media(store).audioInfo).toMatchObject({ currentTime: 62, currentTimePercent: 0.31 });
  store.dispatch(clearPlayMusicInfo());
  expect([media(store).audioInfo, media(store).floatBtnStatus.isShow]).toEqual([null, 0]);
});

// The song is playing first, so its disc is visible and the voice has to hide it.
test('a voice plays without the disc, and its position needs no length', () => {
  const store = playing();
  // It has no `_id` and no `length`, only a `size`, which the reducer doesn't read. Hence the null
  // id and a fraction of 0 instead of a division by a missing duration.
  const voice = { audios: [{ url: 'v.mp3', size: 8, id: 'v' }], fromKey: 'recommend' as const };
  store.dispatch({ type: newActionTypes.UPDATE_PLAY_MUSIC_PROFILE_INFO, payload: voice });
  store.dispatch(updatePlayMusicInfo(voice));
  store.dispatch(updatePlayMusicCurrentTime(4));
  expect([media(store).currentMoment, media(store).floatBtnStatus.isShow]).toEqual([voice, 0]);
  expect(media(store).audioInfo).toMatchObject({ id: null, currentTime: 4, currentTimePercent: 0 });
});

// Playing and paused audio must end alike. `audioInfo` becomes an empty record, not null as after
// `clearPlayMusicInfo`.
test.each([1, 0])('sign-out at audio status %i lets go of the song', (status) => {
  const store = playing();
  store.dispatch(updatePlayMusicStatus({ status }));
  store.dispatch({ type: actionType.USER_LOGOUT, payload: {} });
  expect(media(store)).toMatchObject({
    audioInfo: { id: null },
    loadedMoment: null,
    stopAudioPlay: true,
    floatBtnStatus: { isShow: 0 },
  });
  // The request to stop stays set until the player confirms it with this action.
  store.dispatch(updateStopPlayMusicActionStatus());
  expect(media(store).stopAudioPlay).toBeFalsy();
});

test('closing the panel for the first time ends the hint at the favourites', async () => {
  const store = playing();
  const put = jest.spyOn(DB, 'put');
  // Opening the panel must not count as seeing the hint; only `openStatus: false` does.
  store.dispatch(updatePlayMusicFloatBtnStatus({ openStatus: true }));
  expect(media(store).favoritesHintStatus).toBe(0);
  store.dispatch(updatePlayMusicFloatBtnStatus({ openStatus: false }));
  store.dispatch(updatePlayMusicFloatBtnStatus({ openStatus: false }));
  expect(media(store).favoritesHintStatus).toBe(1);
  // Two closings give one write, because the thunk stores only when the hint's status differs
  // before and after its dispatch.
  expect(put).toHaveBeenCalledTimes(1);
  expect(await DB.get('PLAYER_FAVORITES_HINT')).toEqual({ state: 1 });
});
