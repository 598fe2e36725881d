/*
 * Drives the pet store through taps and faked service answers, then checks the requests, host
 * messages, toasts and store state that follow. openStore prepares each test: it starts the app
 * with the given answers, puts tabs and pet kinds in the store and opens the page. Where timing
 * matters, heldAnswers keeps an answer back until the test gives it by its index, so taps or
 * closing can come first. Timers are faked, so a delay runs out when the test passes time.
 */
import { act, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { type HttpReply, ok, refusal } from '@/testing';
import { leave, openPets } from '@/testing/pets';
import { success } from '@/testing/posts';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { petActionTypes } from '../state/petActionTypes';

jest.useFakeTimers();

const SHOP = '/pet/opt/skin_shop';
const products = (title: string) =>
  ok([{ skin_type: 'suit', title, price: 20, days: 30, component: ['top'] }]);

/**
 * The caller's answers are spread last, so a test can replace the shop's default one. Both lists
 * must be in the store before the page opens, because its first render picks the current tab and
 * the try-on pet from them.
 */
async function openStore(answers: Parameters<typeof openPets>[0]) {
  const app = await openPets({ [SHOP]: products('猫装'), ...answers });
  // Tabs and pet kinds arrive under the same action type and differ in the request body: an empty
  // one for the tabs, `type: 'category'` for the kinds.
  const take = (body: object, data: object[]) =>
    app.store.dispatch(success(petActionTypes.GET_PET_DECOR_SKIN_SHOP, data, { body }));
  take(
    {},
    ['套装', '头饰', '颈饰'].map((title) => ({ title, type: title, category: 'decor' })),
  );
  take(
    { type: 'category' },
    ['cat', 'dog', 'tree'].map((title) => ({ title, pet_type: `pet_egg_${title}` })),
  );
  await app.open('PetStore');
  return app;
}

test('a grid is drawn and asked for when its tab is first shown', async () => {
  const { asked } = await openStore({});
  // Hidden grids count too, because a visited tab stays mounted behind the current one.
  const grids = () => screen.queryAllByTestId(/^pet-store-/, { includeHiddenElements: true }).length;
  expect(grids()).toBe(1);
  await tap('颈饰');
  await tap('套装');
  // Three tabs give two grids and two requests: 头饰 was not tapped, and going back to 套装 asks for
  // nothing new.
  expect([grids(), asked(SHOP).map(({ body }) => body.type)]).toEqual([2, ['套装', '颈饰']]);
});

test('only products for the checked kind of pet are shown, after a late answer and after a failure', async () => {
  const shop = heldAnswers();
  await openStore({ [SHOP]: shop.answer });
  await shop.give(0, products('猫装'));
  expect(screen.getByText('猫装')).toBeTruthy();
  await tap('dog');
  await tap('tree');
  // Answer 1 belongs to dog, which is no longer checked when it arrives. Answer 2 fails for tree,
  // and the grid must then stay empty instead of showing another kind's products.
  await shop.give(1, products('狗装'));
  await shop.give(2, 'offline');
  expect(screen.queryByText(/[猫狗]装/)).toBeNull();
  await tap('重试');
  await shop.give(3, products('树装'));
  expect(screen.getByText('树装')).toBeTruthy();
});

test.each([
  ['stays', 1],
  ['leaves', 0],
])('with too few diamonds, a user who %s is offered %d recharge', async (user, recharges) => {
  const { asked, host, toasts } = await openStore({ '/pet_decor/buy_card': refusal(1008, '') });
  await tap('猫装');
  await tap('+');
  await tap('购买');
  // The parts go on when the dialog has opened, and an empty list takes them off when it closes.
  expect(host.sent('ACTION_PET_TRY_SKIN').map(({ skin }) => skin)).toEqual([['top'], []]);
  expect(asked('/pet_decor/buy_card')).toMatchObject([
    { body: { category: 'decor', skin_type: 'suit', type: '套装', days: 30, wealth_type: 'dim', count: 2 } },
  ]);
  expect(toasts()).toEqual(['钻石不足']);
  if (user === 'leaves') await leave();
  // One second is longer than the 500 ms that the recharge panel waits.
  await pass(1000);
  expect(host.sent('SHOW_QUICK_RECHARGE')).toHaveLength(recharges);
});

test('a product whose purchase is under way is not bought again', async () => {
  const buy = heldAnswers();
  const { asked, toasts } = await openStore({ '/pet_decor/buy_card': buy.answer });
  // The second round of taps falls while the first answer is held back.
  for (const text of ['猫装', '购买', '猫装', '购买']) await tap(text);
  await buy.give(0);
  expect([asked('/pet_decor/buy_card').length, toasts()]).toEqual([1, ['购买成功']]);
});

test('a store that closes after a sign-out asks for nothing', async () => {
  const { asked, store } = await openStore({});
  act(() => void store.dispatch({ type: actionType.USER_LOGOUT }));
  await leave();
  // Grid requests carry their tab's type, so the filter leaves only a request without one, such as
  // closing the store could send.
  expect(asked(SHOP).filter(({ body }) => !body?.type)).toEqual([]);
});

test.each<[string, HttpReply]>([
  ['comes', ok()],
  ['is lost', 'offline'],
])(
  'what was bought is among the cards and the food when the answer %s after the store has closed',
  async (_how, answer) => {
    const buy = heldAnswers();
    const { store } = await openStore({
      '/pet_decor/buy_card': buy.answer,
      '/pet/opt/egg_info': ok({ eggs: [{ _id: 'cat', count: 1 }] }),
      '/pet_decor/unused_special_card': ok([{ _id: 'f', skin_type: 'gold', count: 3 }]),
    });
    for (const text of ['猫装', '购买']) await tap(text);
    await leave();
    // No egg is held before the answer, so the one counted below comes from the reload after it.
    expect(store.getState().pet.get('eggList').size).toBe(0);
    await buy.give(0, answer);
    await pass();
    const { pet } = store.getState();
    expect([pet.get('eggList').size, pet.get('petMoney').gold]).toEqual([1, 3]);
  },
);
