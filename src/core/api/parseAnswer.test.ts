import { parseAnswer } from './parseAnswer';

const parsed = (data: unknown) => parseAnswer<{ data: unknown }>(JSON.stringify({ code: 1000, data })).data;

test.each([
  ['a null row goes', { join_list: [null, { id: 'a' }] }, { join_list: [{ id: 'a' }] }],
  ['a number among words is read', [{ poster: { name: 7 } }], [{ poster: { name: '7' } }]],
  ['what is no word is empty', { text: {}, title: [1], desc: true }, { text: '', title: '', desc: '' }],
  ['an address that is no text is none', { image: 5, cover: { url: {} } }, { image: '', cover: { url: '' } }],
])('%s', (_name, sent, expected) => expect(parsed(sent)).toEqual(expected));

test('all else stays as it came, also a null that keeps a place', () => {
  const sent = { name: null, count: 3, level: { val: 2 }, reward_map: [null, [{ id: 1 }]], ids: ['a', null] };
  expect(parsed(sent)).toEqual(sent);
});

test("a match's table, which only the host reads, keeps its empty seats and its values", () => {
  const sent = { docs: [{ info: { table_info: [[{ id: 'a', title: 2 }, null]] } }] };
  expect(parsed(sent)).toEqual(sent);
});

test.each(['app_config', 'skinMap', 'new_skin'])('%s goes to the host as it came', (field) => {
  const sent = { [field]: { icon: 7, title: { size: 2 }, parts: [{ id: 1 }, null] } };
  expect(parsed(sent)).toEqual(sent);
});

test("the placeholders of the game's news keep their values, whatever they are called", () => {
  const news = (name: unknown) => ({ event_time: 1, text: '{title}', data: { title: { name } } });
  expect(parsed({ infos: [news(7)] })).toEqual({ infos: [news('7')] });
});

test('an answer that the host draws keeps what the app does not know', () => {
  const sent = { data: { datas: [{ title: { level: 2 }, icon: 3 }] } };
  expect(parseAnswer(JSON.stringify(sent), 'https://api.test/nexus/list_v2?user_id=a')).toEqual(sent);
});
