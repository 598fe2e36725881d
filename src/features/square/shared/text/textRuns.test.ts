import { startState } from '@/shell/store/configureStore';
import { mentionRuns, textRuns } from './textRuns';
import { type AtUsers, getAtUsersString } from './useAtUsersString';

const marked = (text: string) =>
  textRuns(text, ['#c++#', '#夜跑#'])
    .map(({ type, text: run }) => (type === 'plain' ? run : `<${type} ${run}>`))
    .join('');

test.each([
  ['看https://a.example/x?y=1#z吧', '看<url https://a.example/x?y=1#z>吧'],
  ['(see www.a.example).', '(see <url www.a.example>).'],
  ['http://a.example/Wolf_(game)!', '<url http://a.example/Wolf_(game)>!'],
  ['awww.so cute，看www.a.example', 'awww.so cute，看<url www.a.example>'],
  ['http://... 没有', 'http://... 没有'],
  ['#c++##夜跑#和#别的#', '<subject #c++#><subject #夜跑#>和#别的#'],
  ['##夜跑#c++#', '#<subject #夜跑#>c++#'],
  ['https://a.example#夜跑#', '<url https://a.example><subject #夜跑#>'],
])('%s', (text, runs) => {
  expect(marked(text)).toBe(runs);
});

test('mentions are drawn in the order of the text, and cut at its end', () => {
  const first = { start_index: 0, end_index: 2, user_id: 'a' };
  const last = { start_index: 4, end_index: 99, user_id: 'b' };
  expect(mentionRuns('@甲你好@乙', Object.freeze([last, first]))).toEqual([
    { text: '@甲', mention: first },
    { text: '你好' },
    { text: '@乙', mention: last },
  ]);
});

const named = (names: string) => [...names].map((name) => ({ id: name, name }));

test.each<[AtUsers, string]>([
  [null, ''],
  [named('A'), '@A'],
  [[{ id: 'friend', name: 'A' }, { user_id: 'friend', name: 'B' }, { name: 'C' }], '@老友、老友、C...3人'],
  [[null, ...named('B')], '、B...2人'],
  [named('ABCDEFGHIJKL'), '@A、B、C、D、E、F、G、H、I、J...12人'],
])('mentioned users, case %#', (users, suffix) => {
  const state = startState();
  const friendReducer = state.friendReducer.set('remarks', { friend: '老友' });
  expect(getAtUsersString({ ...state, friendReducer }, users)).toBe(suffix);
});
