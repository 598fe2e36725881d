import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { deleteOneMoment, updateMomentPraiseStatus } from '@/features/square/state/momentActions';
import { Moment } from '@/features/square/state/records';
import {
  updatePlayMusicCurrentTime,
  updatePlayMusicInfo,
  updatePlayMusicStatus,
} from '@/features/square/state/squareMediaActions';
import { startState } from '@/shell/store/configureStore';
import { createTestStore, hua, ok, refusal } from '@/testing';
import { post } from '@/testing/posts';
import { pass, tap } from '@/testing/screens';
import { openSquare } from '@/testing/square';
import { tapLabel } from '@/testing/touches';
import * as header from './PostHeader';
import { shownPictures, singlePictureSize } from './pictureLayout';
import { SquareCell } from './SquareCell';
import { barKeysOf } from './SquareCellBottom';

beforeEach(() => void jest.useFakeTimers());

const comment = (text: string) => ({ _id: text, text, poster: { user_id: hua.id, name: '路人' } });
const song = (id: string) => post(id, { feed_type: 2, audios: [{ url: 'a.mp3', length: 9, size: 9 }] });

test.each([
  [{}, 'message praise gift'],
  [{ feed_type: 2 }, 'message praise gift headphone'],
  [{ feed_type: 2, anonymous: true }, 'message praise headphone'],
  [{ feed_type: 2, showed: { showed_to: 5 } }, 'edit send'],
  [{ feed_type: 1, showed: { showed_to: 5 } }, 'message praise gift'],
])('the bar of %j', (fields, keys) => {
  expect(barKeysOf(Moment(fields)).join(' ')).toBe(keys);
});

test.each([
  [1, 1, '600x450'],
  [4, 4, '400x400'],
  [10, 9, '350x350'],
])('of %i pictures %i are drawn, as thumbnails of %s', (count, drawn, size) => {
  const pictures = shownPictures(Array(count).fill({ url: 'https://img.own.example/a.png' }));
  expect(pictures).toHaveLength(drawn);
  expect(pictures[0]?.defaultUrl).toContain(size);
});

test.each([
  [10, 440, 88],
  [0.2, 176, 440],
  [undefined, 440, 440],
])('one picture with a ratio of %s is %i by %i', (ratio, width, height) => {
  expect(singlePictureSize(ratio).width).toBeCloseTo(scaleSizeW(width));
  expect(singlePictureSize(ratio).height).toBeCloseTo(scaleSizeW(height));
});

test.each([
  [false, 2],
  [true, 0],
])("a friend's remark never unmasks: anonymous %s", (anonymous, shown) => {
  const friendReducer = startState().friendReducer.set('remarks', { [hua.id]: '老友' });
  const moment = Moment(post('a', { anonymous, comments: { count: 1, datas: [comment('嗯')] } }));
  render(
    <Provider store={createTestStore({ friendReducer })}>
      <SquareCell moment={moment} />
    </Provider>,
  );
  expect(screen.queryAllByText(/老友/)).toHaveLength(shown);
});

test('the comment key unfolds several comments; the cell and its comment button share one clock', async () => {
  const square = await openSquare({
    posts: [post('a', { comments: { count: 2, datas: [comment('一'), comment('二')] } })],
  });
  expect(screen.queryByText('二')).toBeNull();
  await tapLabel('评论');
  expect(screen.getByText('二')).toBeTruthy();
  const button = screen.getByText('评论');
  fireEvent.press(button);
  fireEvent.press(screen.getByText('更多'));
  await pass();
  expect(square.host.calls.filter(({ name }) => name === 'openMentionsTextInput')).toHaveLength(1);
  expect(square.routes()).not.toContain('MomentDetail');
});

test("a tourist's like of a video opens the login screen and is reported all the same", async () => {
  const square = await openSquare({ posts: [post('a', { feed_type: 3 })], isTourist: true });
  await tapLabel('点赞');
  expect(square.routes()?.at(-1)).toBe('SplashLogin');
  expect(square.asked('/feed/like/add')).toEqual([]);
  expect(square.host.calls.map(({ name }) => name)).not.toContain('adjustReport');
  expect(square.host.sent('ACTION_REPORT_EVENT')).toContainEqual({
    event: 'likeCount',
    properties: { post_id: 'a', app_square: '广场', desc: '点赞' },
  });
});

describe('cards', () => {
  const room = (id: string) => post(id, { addon_data: { room_id: id, level: 'audio', child_type: 'ktv' } });
  const family = (id: string, gid: unknown) => post(id, { addon_data: { gid, gName: `家族${id}` } });

  test('a room unfolds once loaded and is entered; one that fails has expired', async () => {
    const square = await openSquare({
      posts: [room('1'), room('2')],
      answers: {
        '/room/info': ({ url }) =>
          url.includes('room_id=1')
            ? ok({ title: '夜聊', room_id: '1', level: 'audio' })
            : refusal(1404, '没有'),
      },
    });
    for (const bar of screen.getAllByText('KTV房间')) fireEvent.press(bar);
    await pass();
    await tap('收起');
    await tap('KTV房间');
    await tap('房间已失效');
    await tap('夜聊');
    expect(square.asked('/room/info')).toHaveLength(2);
    expect(square.toasts()).toEqual([]);
    expect(square.host.sent('enterRoom')).toEqual([{ room_id: '1', room_password: '', room_type: 'audio' }]);
  });

  test('a family id that could lead elsewhere is never sent, and its bar stays folded', async () => {
    const square = await openSquare({ posts: [family('a', '../../../user/logout')] });
    await tap('家族a');
    await tap('家族a');
    expect(square.asked('/user/logout')).toEqual([]);
    expect(square.store.getState().square.getIn(['newestList', 0, 'groupInfoDetail', 'fail'])).toBe(true);
    expect(screen.queryByText('收起')).toBeNull();
  });

  test('an application stays with its post when the one above it goes', async () => {
    const square = await openSquare({
      posts: [post('a'), family('b', 7)],
      answers: {
        '/group/find/gid/7': ok({ group: { _id: 'g', name: '云上', members: [{ name: '族长甲' }] } }),
      },
    });
    await tap('家族b');
    await tap('申请加入');
    await square.dispatch(deleteOneMoment({ item: Moment({ _id: 'a' }) }));
    await tap('已申请');
    expect(screen.getByText('族长：族长甲')).toBeTruthy();
    expect(square.asked('/group/member/join/g')).toHaveLength(1);
  });
});

describe('what draws again', () => {
  test('a like: one row; an open menu: none', async () => {
    const drawn = jest.spyOn(header, 'PostHeader');
    const square = await openSquare({ posts: [post('a'), post('b'), post('c')] });
    drawn.mockClear();
    await tapLabel('更多操作');
    await square.dispatch(updateMomentPraiseStatus({ data: { item: Moment({ _id: 'b' }) } }));
    expect(drawn.mock.calls.map(([{ moment }]) => moment._id)).toEqual(['b']);
    drawn.mockRestore();
  });

  test("the player's status: the playing post; its tick: none", () => {
    const store = createTestStore();
    const drawn: string[] = [];
    const songs = [Moment(song('a')), Moment(song('b'))];
    render(
      <Provider store={store}>
        {songs.map((moment) => (
          <Profiler key={moment._id} id={moment._id!} onRender={(id) => drawn.push(id)}>
            <SquareCell moment={moment} />
          </Profiler>
        ))}
      </Provider>,
    );
    const drawnBy = (...actions: object[]) => {
      drawn.length = 0;
      act(() => actions.forEach((action) => void store.dispatch(action as never)));
      return drawn;
    };
    expect(drawnBy(updatePlayMusicInfo(songs[1]!), updatePlayMusicStatus({ status: 1 }))).toEqual(['b']);
    expect(drawnBy(updatePlayMusicCurrentTime(3))).toEqual([]);
  });
});
