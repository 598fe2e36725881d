import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { Provider } from '@/core/store/connect';
import { setAudioTypes, setZuvovereTypes } from '@/core/utils/roomTypes';
import { initZuvovereData } from '@/features/zuvovere/state/zuvovereActions';
import { createTestStore, installHost } from '@/testing';
import { AudioRoomCell } from './AudioRoomCell';
import { getItemIcon, getLvSource } from './roomIcons';
import { defaultCover, getRoomCover, getRoomTypeLabel } from './roomLooks';
import { ShakeAnimation, type ShakeHandle } from './ShakeAnimation';

const theme = { name: '学校', cover: 'theme.png' };

beforeEach(() => {
  installHost();
  setZuvovereTypes({ fm_x: { level: 'fm', name: '电台局' } });
  setAudioTypes({ ktv: { k: 'ktv', t: '唱歌' } });
});

test.each([
  ['audio', 'ktv', { t: '页签' }, null, '页签'],
  ['audio', 'ktv', {}, null, '唱歌'],
  ['audio', 'other', {}, null, ''],
  ['audio', 'scene', { t: '页签' }, theme, '学校'],
  ['audio', 'scene', { t: '页签' }, null, '页签'],
  ['audio', 'video', { t: '页签' }, null, 'Lunvale影院'],
  ['audio', 'interactive_v1', {}, null, 'LIVE'],
  ['fm', 'video', {}, null, 'FM'],
  ['fm', 'x', {}, null, '电台局'],
  ['pair', '', {}, null, '游戏大厅'],
  ['other', 'ktv', {}, null, ''],
])('the label of %s/%s with %j and %j is "%s"', (level, child_type, tab, themeSource, label) => {
  expect(getRoomTypeLabel({ level, child_type }, tab, themeSource)).toBe(label);
});

test.each([
  [{ level: 'audio', child_type: 'scene', cover: { url: 'own.png' } }, { uri: 'theme.png' }],
  [{ level: 'audio', cover: { url: 'own.png' }, image: 'owner.png' }, { uri: 'own.png' }],
  [{ level: 'audio', cover: null, image: 'owner.png' }, { uri: 'owner.png' }],
  [{ level: 'audio' }, defaultCover],
  [{ level: 'undercover', image: 'owner.png' }, require('@assets/img/voiceRoom/zuvovere_cover.png')],
])('the cover of %j', (room, source) => expect(getRoomCover(room, theme)).toEqual(source));

test('there are pictures for the levels 1 to 20 and for known kinds only', () => {
  expect([undefined, 0, 1, 20, 21].map((level) => !!getLvSource(level))).toEqual([
    false,
    false,
    true,
    true,
    false,
  ]);
  expect(getItemIcon('scene')).toBeNull();
});

test('a card drawn before the room types learns its type’s name', () => {
  const store = createTestStore();
  render(
    <Provider store={store}>
      <AudioRoomCell data={{ room_id: '1', level: 'simple_9' }} />
    </Provider>,
  );
  expect(screen.queryByText(/9人屠边局/)).toBeNull();
  act(() => void store.dispatch(initZuvovereData()));
  expect(screen.getByText(/9人屠边局/)).toBeTruthy();
});

test('a shake runs once at a time, and not after it has gone', () => {
  let running = 0;
  const movement = () => ({ start: () => running++, stop: () => running--, reset() {} });
  jest.spyOn(Animated, 'timing').mockImplementation(movement);
  jest.spyOn(Animated, 'loop').mockImplementation(movement);
  const shake = createRef<ShakeHandle>();
  const { unmount } = render(<ShakeAnimation ref={shake} imageSource="bag.png" />);
  const after = (step?: () => void) => {
    step?.();
    return running;
  };
  const { pauseShakeAnimation: pause, resumeShakeAnimation: resume } = shake.current!;
  expect([resume, pause, resume, unmount].map(after)).toEqual([1, 0, 1, 0]);
  jest.restoreAllMocks();
});
