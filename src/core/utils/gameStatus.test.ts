import { sendMessage } from '@/core/host/rnToNativeUtils';
import { formatGameStatusData, getGameStatus } from './gameStatus';
import { getWolfName, setAudioTypes, setZuvovereTypes, zuvovereGame } from './roomTypes';
import { userLevelSource } from './userLevel';

jest.mock('@/core/host/rnToNativeUtils', () => ({ sendMessage: jest.fn() }));

const badge = (type: string, childType = '') => formatGameStatusData(`:::${type}:${childType}`);

test('a status text is read field by field', () => {
  expect(getGameStatus('3:1700000000000:12345:audio:scene:4:s1:more')).toEqual({
    game_status: 3,
    updateTime: '1700000000000',
    room_id: '12345',
    type: 'audio',
    child_type: 'scene',
    position: '4',
    sceneType: 's1',
  });
  expect(getGameStatus('0:1700000000000')).toEqual({ game_status: 0, updateTime: '1700000000000' });
  expect(getGameStatus('')).toEqual({});
});

test('a friend without a status has a plain badge', () => {
  expect(formatGameStatusData('')).toEqual({
    gameName: '',
    gameBgColor: '#5B6DFA',
    textColor: '#fff',
    isMiniGame: false,
    isWatching: false,
    childName: '',
  });
});

test('before the lobby and the configuration are loaded', () => {
  expect(zuvovereGame('pre_simple')).toEqual({ isZuvovere: false, zuvovereName: '' });
  expect(badge('undercover')).toMatchObject({ gameName: '谁是卧底', gameBgColor: '#67C94D' });
  expect(badge('audio', 'chat')).toMatchObject({ gameName: '语音房', childName: '' });
});

test.each([
  ['clocktower', '', '血染钟楼', '#7677b3'],
  ['fm', '', 'FM', '#eb5871'],
  ['audio', 'scene', '', '#38B8B3'],
  ['audio', 'video', 'Lunvale影院', '#8E60FF'],
  ['audio', 'interactive_v1', 'LIVE', '#8E60FF'],
  ['voravu', '', 'Voravu', 'transparent'],
])('%s %s is called "%s"', (type, childType, gameName, gameBgColor) => {
  expect(badge(type, childType)).toMatchObject({ gameName, gameBgColor, icon: expect.anything() });
});

test.each([
  ['pre_simple', 11, false],
  ['pre_simple', 12, true],
  ['clocktower', 12, false],
  ['clocktower', 13, true],
  ['clocktower', '', false],
])('in %s, seat "%s" watches: %p', (type, seat, isWatching) => {
  expect(formatGameStatusData(`3:1:2:${type}::${seat}`).isWatching).toBe(isWatching);
});

test('mini-games are named elsewhere', () => {
  expect(badge('game_pool')).toMatchObject({ isMiniGame: true, gameName: '' });
  expect(badge('game_pool').icon).toBeUndefined();
});

test('room types of the lobby replace names already shown, and reach the host', () => {
  const king = { level: 'high_king', child_type: 'moon_wolf', name: '月下狼王' };
  expect(badge('high_king', 'moon_wolf').gameName).toBe('');
  setZuvovereTypes({ high_king_moon_wolf: king });

  expect(badge('high_king', 'moon_wolf')).toMatchObject({ gameName: '月下狼王', gameBgColor: '#FFDE3B' });
  expect(badge('undercover', 'chat')).toMatchObject({ gameName: '谁是卧底', gameBgColor: '#FFDE3B' });
  expect(badge('audio', 'chat').gameName).toBe('语音房');
  expect(getWolfName('high_king', 'moon_wolf')).toBe('月下狼王');
  expect([getWolfName('pre_simple', 'chat'), getWolfName('fm'), getWolfName()]).toEqual(['', '', '']);

  expect(sendMessage).toHaveBeenCalledWith({
    action: 'UPDATE_ALL_ZUVOVERE_TYPES',
    type: 'RN_Native',
    params: { high_king_moon_wolf: king, pre_simple: { level: 'pre_simple', name: '6-10人局' } },
  });
});

test('room types are taken over also when the host fails', () => {
  jest.mocked(sendMessage).mockImplementationOnce(() => {
    throw new Error('host');
  });
  setZuvovereTypes({ high_quick: { level: 'high_quick', name: '快速局' } });
  expect(getWolfName('high_quick')).toBe('快速局');
});

test('kinds of voice rooms come from the configuration', () => {
  setAudioTypes({ sing: { k: 'sing', t: 'K歌' } });
  expect(badge('audio', 'sing')).toMatchObject({ gameName: '语音', childName: 'K歌' });
});

test('levels have icons', () => {
  const icons: unknown[] = [];
  for (const level of ['villager', 'zeus', 'king', undefined])
    userLevelSource(level, (icon) => icons.push(icon));
  expect(icons).toEqual([expect.anything(), expect.anything(), undefined, undefined]);
});
