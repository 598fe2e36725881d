import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider } from '@/core/store/connect';
import type { AppThunk, StoreAction } from '@/core/store/types';
import { NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { Moment } from '@/features/square/state/records';
import {
  updatePlayMusicFloatBtnStatus,
  updatePlayMusicInfo,
  updatePlayMusicMomentInfo,
} from '@/features/square/state/squareMediaActions';
import { createTestStore, installHost, installHttp, ok } from '@/testing';
import { post } from '@/testing/posts';
import { pass } from '@/testing/screens';
import { DISC_SIZE, dropAt, MID_HEIGHT } from './discPlaces';
import { FloatButton } from './FloatButton';

jest.useFakeTimers();

const song = (id: string, fields?: object) =>
  Moment(post(id, { feed_type: 2, audios: [{ song_id: `song-${id}` }], ...fields }));

const press = async (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  await pass(1100);
};

async function openPanel(playing: Moment) {
  const host = installHost();
  const requests = installHttp(() => ok());
  const store = createTestStore({}, [apiMiddleware]);
  const dispatch = (action: StoreAction | AppThunk) => act(() => void store.dispatch(action as AppThunk));
  dispatch(updatePlayMusicMomentInfo(playing));
  dispatch(updatePlayMusicInfo(playing));
  render(
    <Provider store={store}>
      <FloatButton />
    </Provider>,
  );
  await press('音乐播放器');
  return { host, requests, dispatch };
}

test.each([
  [WINDOW_WIDTH / 2 - 1, 400, { side: 'left', isRemoved: false, rest: { y: 400 - DISC_SIZE / 2 } }],
  [WINDOW_WIDTH / 2, 10, { side: 'right', isRemoved: false, rest: { y: NAV_HEIGHT / 2 } }],
  [0, WINDOW_HEIGHT - 88, { isRemoved: false }],
  [0, WINDOW_HEIGHT - 87, { isRemoved: true, rest: { y: MID_HEIGHT } }],
])('a drop at %d, %d', (x, y, drop) => {
  expect(dropAt(x, y)).toMatchObject(drop);
});

test('the panel acts on the song that plays, also after another one could not be played', async () => {
  const { requests, dispatch } = await openPanel(song('a'));
  dispatch(updatePlayMusicMomentInfo(song('unplayable')));
  await press('收藏歌曲');
  await press('取消收藏歌曲');
  expect(requests.map(({ body }) => body)).toEqual([
    { music_id: 'a', plist_id: 1000, song_id: 'song-a', song_type: 4 },
    { music_ids: ['a'], plist_id: 1000, song_ids: ['song-a'] },
  ]);
});

test('a song that only this device has can not be liked', async () => {
  const { requests, host } = await openPanel(song('a', { isLocal: true }));
  await press('点赞歌曲');
  expect(requests).toEqual([]);
  expect(host.sent('ACTION_SHOW_NATIVE_TOAST')).toMatchObject([{ message: '请先把歌曲上传到广场' }]);
});

test('a disc that was hidden while open comes back closed', async () => {
  const { dispatch } = await openPanel(song('a'));
  dispatch(updatePlayMusicFloatBtnStatus({ isShow: 0, openStatus: false }));
  dispatch(updatePlayMusicMomentInfo(song('a')));
  await press('音乐播放器');
  expect(screen.getByLabelText('关闭播放器')).toBeTruthy();
});
