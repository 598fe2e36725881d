/*
 * Checks the wording of last-seen times around their limits, and what is shown or withheld for
 * sample status strings.
 */
import { HOUR } from '@/constants/time';
import { describeStatus, lastActiveText } from './friendStatus';

// Half an hour in the future still counts as just now, 1.1 hours does not. 15 days and 20 hours
// are cut to 15 days and pass; 16 days are too long ago.
test.each([
  [0.5, '刚刚'],
  [-0.5, '刚刚'],
  [1.5, '1小时前'],
  [24, '1天前'],
  [15 * 24 + 20, '15天前'],
  [16 * 24, ''],
  [-1.1, ''],
  [Number.NaN, ''],
])('last seen %d hours ago', (hours, text) => {
  expect(lastActiveText(String(Date.now() - hours * HOUR))).toBe(text);
});

/**
 * Plain maps are enough, since the rules need only a `get`.
 */
const rules = {
  miniGame: new Map([['game_jumps', { name: '跳一跳' }]]),
  themeChildTypes: new Map([['school', { name: '开心学校' }]]),
  silentTypes: ['audio'],
};

test.each([
  ['1:5:::::', { gameName: '', text: '在线', canFollow: false }],
  ['3:5:123:pre_simple::2:', { gameName: '6-10人局', shownRoomId: '123', text: '游戏中', canFollow: true }],
  ['2:5:123:pre_simple::12:', { text: '观战中' }],
  ['2:5:123:audio:scene:1:school', { gameName: '开心学校', shownRoomId: '123', text: '' }],
  ['2:5:123:privacy::13:', { gameName: '私密房', roomId: '123', shownRoomId: '', text: '' }],
  [
    '3:5:123:game_jumps:::',
    { gameName: '跳一跳', gameBgColor: '#FF4EFB', isMiniGame: true, shownRoomId: '' },
  ],
  ['3:5:123:game_unknown:::', { gameName: '', isMiniGame: true, text: '' }],
  ['nonsense', { gameName: '', text: '', shownRoomId: '', canFollow: true }],
])('the status %s', (status, shown) => {
  // `toMatchObject` compares just the listed fields, so each case names only what matters to it.
  expect(describeStatus(status, rules)).toMatchObject(shown);
});
