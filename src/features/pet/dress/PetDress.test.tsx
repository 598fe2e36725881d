/*
 * Drives the dress screen against faked answers and checks the requests, toasts and host messages
 * that result. The card tests open the screen for a pet, tap a card and its dialog button, and
 * then read what was asked. Two requests for the card list mean one on opening and one reload
 * after the change.
 */
import { act, screen } from '@testing-library/react-native';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import { ming, ok } from '@/testing';
import { leave, openPets, testPet } from '@/testing/pets';
import { tap } from '@/testing/screens';
import { tapAt } from '@/testing/touches';

jest.useFakeTimers();

const suit = {
  _id: 's',
  type: 'pet_decor_suit',
  title: '水手服',
  img: 's.png',
  list_type: 'active',
  component: ['top'],
};

test('taking a card off another pet names that pet and tries nothing on', async () => {
  // Pet 8 is not the pet on the stage, so the unload has to carry pid 8 and the staged pet keeps
  // its look.
  const { open, asked, host, toasts } = await openPets({
    '/pet_decor/get_self': ok({ list: [{ ...suit, pet: { pid: 8 } }] }),
  });
  await open('PetDress', { petInfo: testPet('甲') });
  await tap('水手服');
  await tap('卸下');
  expect(asked('/pet_decor/load_or_unload')).toMatchObject([
    { body: { card_id: 's', pid: 8, load_type: 'unload' } },
  ]);
  expect([host.sent('ACTION_PET_TRY_SKIN'), toasts(), asked('/pet_decor/get_self').length]).toEqual([
    [],
    ['装扮已卸下'],
    2,
  ]);
});

test.each([
  ['unactive', '/pet_decor/active_card'],
  ['unused', '/pet_decor/active_unused_card'],
])('an %s card is activated at %s, and the cards are loaded again', async (list_type, path) => {
  const { open, asked, toasts } = await openPets({
    '/pet_decor/get_self': ok({ list: [{ ...suit, list_type }] }),
  });
  await open('PetDress', { petInfo: testPet('甲') });
  await tap('水手服');
  await tapAt('激活', -1);
  // The card_type field carries the card's _id, here s, and not its type.
  expect(asked(path).map(({ body }) => body)).toEqual([{ user_id: ming.id, card_type: 's' }]);
  expect(toasts()).toEqual(['水手服已激活']);
  expect(asked('/pet_decor/get_self')).toHaveLength(2);
});

test('a second card of what the pet wears is merged into the worn one, after a question', async () => {
  // The two cards share a skin type but differ in _id, which turns wearing into merging.
  const spare = { ...suit, skin_type: 'sailor' };
  const worn = { ...spare, _id: 'worn', pet: { pid: '甲' } };
  const { open, asked } = await openPets({ '/pet_decor/get_self': ok({ list: [spare], loaded: [worn] }) });
  const merges = () => asked('/pet_decor/merge_active_card').map(({ body }) => body);
  await open('PetDress', { petInfo: testPet('甲') });
  await tap('水手服');
  await tap('穿戴');
  // The first confirm only brings up the question, so nothing has been sent yet.
  expect(merges()).toEqual([]);
  await tap('确定');
  expect(merges()).toEqual([{ user_id: ming.id, from_id: 's', to_id: 'worn' }]);
  expect(asked('/pet_decor/load_or_unload')).toEqual([]);
  expect(asked('/pet_decor/get_self')).toHaveLength(2);
});

test('the host hears when the pet is covered and gone, and the next pet shows none of its dress', async () => {
  const answers: Parameters<typeof openPets>[0] = {
    '/pet_decor/get_self': ok({ list: [suit], loaded: [suit] }),
  };
  const { open, host, store } = await openPets(answers);
  const coverByHost = () => {
    for (const appears of [false, true]) act(() => void store.dispatch(changeRNViewAppearStatus(appears)));
  };
  await open('PetDress', { petInfo: testPet('甲') });
  expect(screen.getAllByTestId('worn-badge')).toHaveLength(1);
  coverByHost();
  await open('Setting');
  coverByHost();
  await leave();
  // The first cover by the host gives 0 and 1; opening Setting gives 0 and leaving it gives 1. The
  // second cover by the host finds the pet already hidden and adds nothing.
  expect(host.sent('ACTION_PERSON_INFO_RESUME').map(({ status }) => status)).toEqual([0, 1, 0, 1]);
  await leave();
  expect(host.sent('ACTION_REMOVE_PET')).toMatchObject([{ petId: '甲' }]);

  // No cards arrive for the second pet, so a badge or a title could only come from the first
  // visit.
  answers['/pet_decor/get_self'] = 'offline';
  await open('PetDress', { petInfo: testPet('乙') });
  expect([screen.queryByTestId('worn-badge'), screen.queryByText('水手服')]).toEqual([null, null]);
});
