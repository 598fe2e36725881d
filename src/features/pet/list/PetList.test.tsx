/*
 * Drives the whole pet list screen by its visible texts against faked server answers, and checks
 * the request bodies, toasts, host messages and store that result. Answers from `heldAnswers` wait
 * until the test gives them by index, which lets it act while a request is running or answer
 * requests out of order. Each test opens a screen of its own, mostly through `openList`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Answers, type HttpCall, type HttpReply, ok, refusal } from '@/testing';
import { leave, openPets, testPet } from '@/testing/pets';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { backOutOfDialog, reachEnd, tapAt } from '@/testing/touches';
import { PullToRefresh } from '@/ui/list/PullToRefresh';
import * as rules from '../state/petRules';

// The closing animations and slow answers below run on a fake clock, so waits such as `pass(500)`
// cost no real time.
jest.useFakeTimers();

/**
 * The order matters, since tests pick a row by index: 0 is 甲, 1 is 乙 and 2 is 丙, whose count of 0
 * makes its dialog offer 救治.
 */
const grown = [testPet('甲'), testPet('乙'), testPet('丙', { active: { count: 0 } })];
const page = (pets: object[]) => ok({ pets, limit: 30, page: 0, current_count: pets.length });
const eggs = ok({ eggs: [{ _id: 'cat', count: 2, new_skin_type: 'tabby', display: { name: '猫卡' } }] });

/**
 * The given answers are spread last and so replace the defaults. `bodies` lists what was sent to a
 * path, in order, so an exact match also proves that nothing was sent twice.
 */
async function openList(answers: Parameters<typeof openPets>[0]) {
  const app = await openPets({ '/pet/opt/list': page(grown), '/pet/opt/egg_info': eggs, ...answers });
  await app.open('PetList');
  return { ...app, bodies: (path: string) => app.asked(path).map(({ body }) => body) };
}

test('a feed is paid once, cannot be called off, and redraws the row of its pet alone', async () => {
  const feed = heldAnswers();
  const { bodies } = await openList({ '/pet/opt/feed': feed.answer });
  // Set up after the first drawing, so that it records redraws only: the calls name the rows whose
  // countdown was worked out again.
  const drawn = jest.spyOn(rules, 'getCountdownTime');
  await tapAt('喂养', 0);
  await tap('+');
  await tap('确定');
  // The second tap comes while the first request is still held, and the single body below shows
  // that it paid nothing.
  await tap('确定');
  expect(bodies('/pet/opt/feed')).toEqual([{ count: '2', wealth_type: 'gold', pet_id: '甲' }]);

  // Neither the button nor the back gesture may close the dialog while the payment is unanswered;
  // the price must still be there after 500 ms.
  await tap('取消');
  backOutOfDialog();
  await pass(500);
  expect(screen.getByText('价格:')).toBeTruthy();
  await feed.give(0, ok({ active: { count: 52 } }));
  await pass(500);
  expect(screen.getByText('52/100')).toBeTruthy();
  expect(drawn.mock.calls.map(([pet]) => pet._id)).toEqual(['甲']);
  expect(screen.queryByText('价格:')).toBeNull();
  drawn.mockRestore();
});

test('the food is what the last feed left, also when the opening has asked first and hears last', async () => {
  const pack = heldAnswers();
  const { store } = await openList({ '/pet_decor/unused_special_card': pack.answer });
  await tapAt('喂养', 0);
  await tap('确定');
  // Request 0 is from the opening and request 1 from the feed. The newer answer, 1 gold, arrives
  // first; the older one, 5 gold, comes late and must not overwrite it.
  await pack.give(1, ok([{ skin_type: 'gold', count: 1 }]));
  await pack.give(0, ok([{ skin_type: 'gold', count: 5 }]));
  expect(store.getState().pet.get('petMoney').gold).toBe(1);
});

test('a dialog that is closing after a slow answer pays nothing more', async () => {
  const feed = heldAnswers();
  const { bodies } = await openList({ '/pet/opt/feed': feed.answer });
  await tapAt('喂养', 2);
  await tap('救治');
  await pass(1500);
  await feed.give(0, ok({ active: { count: 20 } }));
  // Pressed directly after the answer, while the dialog is still closing and its button can still
  // be found. One body means the press was ignored.
  fireEvent.press(screen.getByText('救治'));
  await pass();
  expect(bodies('/pet/opt/feed')).toEqual([{ save: true, pet_id: '丙' }]);
});

// The last column is how often the recharge panel is asked for: once when diamonds run out, not at
// all for gold. The app's own text comes before the server's.
test.each([
  ['肉', '您的钻石不足', 1],
  ['宠物粮食', '您的金币不足', 0],
])('too little money for %s', async (food, text, recharges) => {
  const { host, toasts } = await openList({ '/pet/opt/feed': refusal(1008, '余额不足') });
  await tapAt('喂养', 0);
  await tap(food);
  await tap('确定');
  expect(toasts()).toEqual([text, '余额不足']);
  expect(host.sent('SHOW_QUICK_RECHARGE')).toHaveLength(recharges);
});

// A failure without a message needs a text from the app. Code 1008 has its own even then, being
// offline has another, and the rest share the general one.
test.each<[HttpReply, string]>([
  [refusal(500, ''), '请求出错'],
  [{ status: 502, text: 'Bad Gateway' }, '请求出错'],
  ['offline', '当前网络不可用，请联网后重试'],
  [refusal(1008, ''), '您的金币不足'],
])('a feed that fails with %j says %s', async (failure, text) => {
  const { toasts } = await openList({ '/pet/opt/feed': failure });
  await tapAt('喂养', 0);
  await tap('确定');
  expect(toasts()).toEqual([text]);
});

test('a release begins and is cancelled, each only when the server agrees', async () => {
  const [release, cancel] = [heldAnswers(), heldAnswers()];
  const { bodies, toasts } = await openList({
    '/pet/opt/give_up': release.answer,
    '/pet/opt/cancel_give_up': cancel.answer,
  });
  // This button is drawn only for a pet being released, so its presence tells the state of the
  // row.
  const isReleasing = () => screen.queryByText('加速进程') !== null;
  await tapAt('放生', 1);
  await tapAt('确定放生', -1);
  await release.give(0, refusal(1001, '现在不能放生'));
  expect(isReleasing()).toBe(false);
  // No reopening in between: the refusal has left the dialog open, and the same button sends the
  // request again.
  await tapAt('确定放生', -1);
  await release.give(1);
  await pass(500);
  expect(isReleasing()).toBe(true);

  await tap('取消放生');
  await tap('确定');
  await cancel.give(0, refusal(1001, '现在不能取消'));
  expect(isReleasing()).toBe(true);
  await tap('确定');
  await cancel.give(1);
  expect(isReleasing()).toBe(false);
  expect(bodies('/pet/opt/give_up')).toEqual([{ pet_id: '乙' }, { pet_id: '乙' }]);
  expect(bodies('/pet/opt/cancel_give_up')).toEqual([{ pet_id: '乙' }, { pet_id: '乙' }]);
  expect(toasts()).toEqual(['现在不能放生', '放生成功', '现在不能取消', '取消成功']);
});

// The page is full, with 2 pets for a limit of 2. After 甲 leaves, one is loaded, and the server's
// next pet has moved up into the first page. Asking for page 1 would skip it, so the list must ask
// for page 0 again.
test('a sped-up release lowers the count and passes over no pet, and no dialog outlives the screen', async () => {
  const pets = [testPet('甲', { state: 'give_uping' }), testPet('乙')];
  const { host, store, bodies } = await openList({
    '/pet/opt/list': ok({ pets, limit: 2, page: 0, current_count: 2 }),
  });
  await tap('加速进程');
  await tap('确定');
  expect(bodies('/pet/opt/give_up')).toEqual([{ pet_id: '甲', force: true }]);
  expect(screen.getByText('养育中(1/10)')).toBeTruthy();
  expect(host.sent('ACTION_GIVE_UP_PET')).toMatchObject([{ _id: '甲' }]);
  await reachEnd('pet-list');
  expect(bodies('/pet/opt/list').at(-1)).toMatchObject({ page: 0, egg: false });

  // Leaves the screen with the feed dialog open; the flag in the store must not bring it back
  // later.
  await tap('喂养');
  await leave();
  expect(store.getState().pet.get('feedPetModalVisible')).toBe(false);
});

test('a long name keeps the hatch dialog open, and a double tap hatches one card', async () => {
  const { bodies, toasts } = await openList({});
  await tap('未激活');
  await tap('激活');
  // Six characters, one more than allowed. The next `type` finds the field again, which shows that
  // the dialog stayed. The spaces around the second name must be gone from the request.
  type('请输入昵称', '一二三四五六');
  await tap('女生');
  await tap('确定');
  expect(toasts()).toEqual(['宠物的昵称在五个字符以内']);
  type('请输入昵称', ' 小橘 ');
  await tap('确定');
  fireEvent.press(screen.getByText('确定'));
  await pass();
  expect(bodies('/pet/opt/hatch')).toEqual([
    { gender: 2, name: '小橘', type: 'cat', new_skin_type: 'tabby' },
  ]);
});

test('a speed-up card is offered growing pets only, whatever happens before the picker opens', async () => {
  const growing = heldAnswers();
  // The picker's request is told from the list's by `only_hatching`. Only the picker's is held, so
  // any radio seen before it is answered would be a grown pet from the other list.
  const { bodies } = await openList({
    '/pet/opt/list': ({ body }: HttpCall) => (body.only_hatching ? growing.answer() : page(grown)),
    '/pet_decor/unused_special_card': ok([{ _id: 's', skin_type: 'pet_func_speed_card', title: '提速卡' }]),
  });
  await tap('宠物背包');
  await tap('提速卡');
  await tap('使用');
  fireEvent.press(screen.getByText('未激活'));
  await pass(600);
  expect(screen.queryAllByRole('radio')).toHaveLength(0);

  await growing.give(0, page([testPet('丁', { state: 'hatching' })]));
  // Nothing is chosen yet, so this tap must send nothing; the single body below belongs to the tap
  // after 丁.
  await tap('确定');
  await tap('丁');
  await tap('确定');
  expect(bodies('/pet_decor/use_special_card')).toMatchObject([
    { pet_id: '丁', card_type: 'pet_func_speed_card' },
  ]);
});

test('a second hatch waits for the answer to the first', async () => {
  const hatch = heldAnswers();
  const { bodies } = await openList({ '/pet/opt/hatch': hatch.answer });
  const name = async (typed: string) => {
    type('请输入昵称', typed);
    await tap('女生');
    await tap('确定');
    await pass(500);
  };
  await tap('未激活');
  await tap('激活');
  await name('小橘');
  // The first dialog closed without waiting for its answer. Opened again for the same card, it
  // shows the running request until that is answered.
  await tap('激活');
  expect(screen.getByText('请求中...')).toBeTruthy();
  await hatch.give(0, ok());
  await name('小白');
  expect(bodies('/pet/opt/hatch')).toMatchObject([{ name: '小橘' }, { name: '小白' }]);
});

test('a hatched card is among the pets, also when the answer got lost', async () => {
  let hasHatched = false;
  // The server hatches the card, but its reply is lost. Both lists must be loaded again after the
  // failure: no cards are left, and three pets have become four.
  const { store } = await openList({
    '/pet/opt/hatch': () => {
      hasHatched = true;
      return 'offline';
    },
    '/pet/opt/egg_info': () => (hasHatched ? ok({ eggs: [] }) : eggs),
    '/pet/opt/list': () => page(hasHatched ? [...grown, testPet('丁')] : grown),
  });
  await tap('未激活');
  await tap('激活');
  type('请输入昵称', '丁');
  await tap('女生');
  await tap('确定');
  const { pet } = store.getState();
  expect([pet.get('eggList').size, pet.get('petList').size]).toEqual([0, 4]);
});

test('a card is fused once into the chosen pet; a refusal leaves the picker open and the cards alone', async () => {
  const fuse = heldAnswers();
  const { bodies, asked } = await openList({ '/pet/opt/merge': fuse.answer });
  await tap('未激活');
  await tap('融合');
  // Counted before the fuse, so that the refusal can be seen to add no load of the cards and the
  // success exactly one.
  const loads = asked('/pet/opt/egg_info').length;
  await tapAt('乙', -1);
  await tapAt('融合', -1);
  await tapAt('融合', -1);
  expect(bodies('/pet/opt/merge')).toEqual([{ pet_id: '乙', type: 'cat', new_skin_type: 'tabby' }]);
  await fuse.give(0, refusal(1001, '不能融合'));
  await pass(500);
  expect(asked('/pet/opt/egg_info')).toHaveLength(loads);

  await tapAt('融合', -1);
  await fuse.give(1);
  await pass(500);
  expect(screen.queryByText('融合宠物')).toBeNull();
  expect(asked('/pet/opt/egg_info')).toHaveLength(loads + 1);
});

test('picking another pet for a fuse redraws two rows', async () => {
  await openList({});
  await tap('未激活');
  await tap('融合');
  await tapAt('甲', -1);
  // Set up once 甲 is chosen. Choosing 乙 then redraws 甲, which loses the mark, and 乙, which gains
  // it, but not 丙.
  const drawn = jest.spyOn(rules, 'getCountdownTime');
  await tapAt('乙', -1);
  expect(drawn.mock.calls.map(([pet]) => pet._id)).toEqual(['甲', '乙']);
  drawn.mockRestore();
});

test.each([
  ['the retry', () => fireEvent.press(screen.getByText('重试'))],
  ['a pull', () => screen.UNSAFE_getAllByType(PullToRefresh)[0]!.props.onRefresh()],
])('after an opening without network %s brings the food and the kinds of pet too', async (_name, reload) => {
  const [LIST, PACK, KINDS] = ['/pet/opt/list', '/pet_decor/unused_special_card', '/pet/opt/skin_shop'];
  // The test keeps this object and changes it later, so it calls `openPets` directly: `openList`
  // spreads the answers into a new object, which later changes would not reach.
  const answers: Answers = { [LIST]: 'offline', [PACK]: 'offline', [KINDS]: 'offline' };
  const { open, asked, store } = await openPets(answers);
  await open('PetList');
  Object.assign(answers, { [LIST]: page(grown), [PACK]: ok([]), [KINDS]: ok([]) });
  act(reload);
  await pass();
  expect(store.getState().pet.get('hasPetFused')).toBe(true);

  // After a successful load a pull asks for neither again, so each path stays at two requests: the
  // failed opening and the reload.
  act(() => screen.UNSAFE_getAllByType(PullToRefresh)[0]!.props.onRefresh());
  await pass();
  expect([asked(PACK).length, asked(KINDS).length]).toEqual([2, 2]);
});
