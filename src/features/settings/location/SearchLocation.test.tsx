import { fireEvent, screen } from '@testing-library/react-native';
import type { HostCallback } from '@/core/platform/hostTypes';
import { position } from '@/core/platform/position';
import { DB } from '@/core/storage';
import { ok, onEmptyPhone, queryOf, refusal } from '@/testing';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { leavePage, tapLabelled } from '@/testing/touches';

jest.mock('@/core/platform/position', () => ({ position: { askPermission: jest.fn(async () => true) } }));
onEmptyPhone();

const place = { id: 7, address: { country: 'A', state: 'B', city: 'C' } };
const at = (json: string) => ({ getCurrentPosition: (answer: HostCallback) => answer(null, json) });

async function openPicker(from: string, scene: Scene) {
  const app = await openSignedIn({ route: 'SearchLocation', ...scene });
  await leavePage();
  await app.open('SearchLocation', { from });
  return app;
}

test("a post gets the device's place with a detail, and no request is made for it", async () => {
  const { asked, toasts, routes } = await openPicker('pushMoment', {
    user: { privacy: { state: 32 } },
    host: at('{"latitude":25,"longitude":121}'),
    answers: { '/api/map/reverse': ok(place) },
  });
  expect(asked('/api/map/reverse')[0]?.body).toEqual({ lat: 25, lon: 121 });
  await tap('保存');
  await tap('A B C');
  type('输入你的详细位置', ' D ');
  screen.getByText('A·B·C·D');
  await tap('保存');
  expect(await DB.get('LOCATION_DATA')).toEqual({ location: place, type: 1, unshow: '1', input: 'D' });
  expect([toasts(), asked('/user/update_location'), routes()]).toEqual([
    ['未选择地理位置'],
    [],
    ['BottomTabScreen'],
  ]);
});

test.each([
  ['is no JSON', at('nowhere')],
  ['lacks its numbers', at('{}')],
  ['never comes', {}],
])('a position that %s counts as a failure', async (_title, host) => {
  const { asked } = await openSignedIn({ route: 'SearchLocation', host });
  await pass(20_000);
  screen.getByText('获取地理位置失败');
  expect(asked('/api/map/reverse')).toEqual([]);
});

test('who has refused the location for good learns at a tap where to allow it', async () => {
  jest.mocked(position.askPermission).mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  const { toasts } = await openSignedIn({ route: 'SearchLocation' });
  expect(toasts()).toEqual([]);
  await tap('获取地理位置失败');
  expect(toasts()).toEqual(['无法获取位置，请在系统设置中允许']);
});

test('the box goes back when the server refuses to hide the place', async () => {
  const { asked, toasts } = await openPicker('profile', {
    user: { privacy: { state: 1025 } },
    answers: { '/user/updatePrivacy': refusal(1001, '稍后再试') },
  });
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  screen.getByRole('checkbox', { checked: false });
  await pass();
  screen.getByRole('checkbox', { checked: true });
  expect([asked('/user/updatePrivacy').map(queryOf), toasts()]).toEqual([[{ state: '1057' }], ['稍后再试']]);
});

test('an empty search keeps the results; one answered after leaving is not there at the next visit', async () => {
  const server = heldAnswers();
  const { store, toasts } = await openSignedIn({
    route: 'SearchLocation',
    answers: { '/api/map/search': server.answer },
  });
  type('搜索地理位置', 'C');
  for (const _search of [0, 1, 2]) await tapLabelled('搜索');
  await server.give(0, ok([place, {}]));
  await server.give(1, ok([]));
  screen.getByText('A B C');
  expect(toasts()).toEqual(['没有找到你的位置']);
  await leavePage();
  await server.give(2, ok([place]));
  expect(store.getState().locations.locationList.size).toBe(0);
});
