/*
 * Runs the badge and the pill text over literal status strings. The store is filled by
 * `initZuvovereData` first, and the pill cases read names from that same state.
 */
import { initZuvovereData } from '@/features/zuvovere/state/zuvovereActions';
import { createTestStore } from '@/testing';
import { formatGameType, statusBadge } from './friendStatus';

const store = createTestStore();
store.dispatch(initZuvovereData());

// Positions 11 and 12 lie on both sides of the usual seat limit: 11 still counts as seated, 12 as
// watching.
test.each([
  ['', undefined],
  ['1:0:7:pre_simple::5:', undefined],
  ['2:0:7:pre_simple::11:', { text: '准', color: '#ffb02f' }],
  ['2:0:7:pre_simple::12:', { text: '观', color: '#3cb5fe' }],
  ['3:0:7:undercover:chat::', { text: '游', color: '#fd6b42' }],
  ['3:0:7:pre_simple::12:', { text: '观', color: '#30b0fe' }],
  ['3:0:7:audio:chat:1:', undefined],
])('the badge for "%s"', (status, badge) => {
  expect(statusBadge(status)).toEqual(badge);
});

test('the pill names the game, the mini-game or the scene, else says that the friend is online', () => {
  const state = store.getState();
  // Key and name come from the store's first scene, so the test doesn't depend on a particular
  // scene, only on there being one.
  const [scene, { name }] = [...state.voiceRoomReducer.get('themeChildTypes')][0]!;
  const statuses = [
    '',
    '3:0:7:hig_ludo:::',
    '3:0::game_tetris:::',
    `2:0:7:audio:scene:1:${scene}`,
    '2:0:7:audio:scene:1:unknown',
  ];
  expect(statuses.map((status) => formatGameType(state, status))).toEqual([
    '在线',
    '飞行棋',
    '俄罗斯方块',
    name,
    '在线',
  ]);
});
