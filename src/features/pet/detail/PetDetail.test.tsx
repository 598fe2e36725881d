import { act, fireEvent, screen } from '@testing-library/react-native';
import { ok } from '@/testing';
import { leave, openPets, testPet } from '@/testing/pets';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { doubleTap } from '@/testing/touches';
import { updateSelectPet } from '../state/petActions';
import { selectedPet } from '../state/petSelectors';
import { profileProblem } from './profileRules';

jest.useFakeTimers();

async function openApp(answers: Parameters<typeof openPets>[0]) {
  const app = await openPets(answers);
  return {
    ...app,
    async openPet(id: string, more?: object) {
      act(() => void app.store.dispatch(updateSelectPet({ data: testPet(id, more) })));
      await app.open('PetDetail');
    },
    selected: () => selectedPet(app.store.getState()),
  };
}

async function tapPicture(label: string) {
  fireEvent.press(screen.getByLabelText(label));
  await pass(400);
}

test('late answers about the pet before reach neither the record nor the profile of this one', async () => {
  const [info, save] = [heldAnswers(), heldAnswers()];
  const { openPet, selected, routes, asked } = await openApp({
    '/pet/opt/info': info.answer,
    '/pet/opt/update_profile': save.answer,
  });
  await openPet('甲');
  await tapPicture('编辑宠物信息');
  type('请输入昵称', ' 新名 ');
  await tap('保存');
  expect(asked('/pet/opt/update_profile')[0]?.body).toEqual({
    name: '新名',
    signature: '',
    words: [null, null, null],
    pet_id: '甲',
  });
  await leave();
  await leave();

  await openPet('乙');
  await info.give(0, ok(testPet('甲')));
  await save.give(0, ok(testPet('甲', { profile: { name: '新名' } })));
  expect([selected()._id, selected().profile.name, routes()?.at(-1)]).toEqual(['乙', '乙', 'PetDetail']);
});

const SAVE = '/pet/opt/update_profile';

test('a pet that is called by a number can be saved', async () => {
  const { openPet, asked } = await openApp({});
  await openPet('甲', { profile: { name: 404 } });
  await tapPicture('编辑宠物信息');
  await tap('保存');
  expect(asked(SAVE)).toMatchObject([{ body: { name: '404', signature: '' } }]);
});

test('a double tap on the edit icon saves nothing', async () => {
  const { openPet, asked, routes } = await openApp({});
  await openPet('甲');
  await doubleTap(() => screen.queryByText('保存') ?? screen.getByLabelText('编辑宠物信息'));
  expect([asked(SAVE), routes()?.at(-1)]).toEqual([[], 'PetEdit']);
});

test('a level is claimed once, and the next pet does not show its rows', async () => {
  const claim = heldAnswers();
  const answers: Parameters<typeof openPets>[0] = {
    '/pet/opt/level_gifts': ok({ gifts: [{ level: 2, state: 'complete', gifts: [{ count: 5 }] }] }),
    '/pet/opt/get_level_gifts': claim.answer,
  };
  const { openPet, asked } = await openApp(answers);
  await openPet('甲');
  await tapPicture('升级福利');
  await tap('领取');
  await tap('领取');
  await claim.give(0, ok({ gifts: [] }));
  expect(asked('/pet/opt/get_level_gifts').map(({ body }) => body)).toEqual([{ level: 2, pet_id: '甲' }]);
  expect(screen.getAllByText('*5')).toHaveLength(2);
  await leave();

  answers['/pet/opt/level_gifts'] = 'offline';
  await openPet('乙');
  await tapPicture('升级福利');
  expect(screen.queryByText('LV.2')).toBeNull();
});

test.each([
  ['has come', true],
  ['is under way', false],
])(
  'gifts are not offered again when a screen covers the dialog while their answer %s',
  async (_, hasCome) => {
    const claim = heldAnswers();
    const answer = () => claim.give(0, ok({ gifts: [] }));
    const { openPet, open } = await openApp({
      '/pet/opt/level_gifts': ok({ gifts: [{ level: 2, state: 'complete' }] }),
      '/pet/opt/get_level_gifts': claim.answer,
    });
    await openPet('甲');
    await tapPicture('升级福利');
    await tap('领取');
    if (hasCome) await answer();
    await open('PetGiftDetail', { gift: { type: 'rose' } });
    await answer();
    await leave();
    screen.getByText('领取成功');
    expect(screen.queryAllByText('领取')).toHaveLength(0);
  },
);

test.each([
  [0, '救治'],
  [19, '价格:'],
  [20, '选择好友'],
])('a gift with stamina %d begins with "%s"', async (count, text) => {
  const { openPet } = await openApp({});
  await openPet('甲', { active: { count } });
  await tap('送礼');
  expect(screen.getByText(text)).toBeTruthy();
});

test('a gift history that arrives after leaving is dropped', async () => {
  const history = heldAnswers();
  const { openPet, open, store } = await openApp({ '/pet/opt/gift_detail': history.answer });
  await openPet('甲');
  await open('PetGiftDetail', { gift: { type: 'rose' } });
  await leave();
  await history.give(0, ok({ logs: [{ _id: '1', type: 'gift', child_type: 'rose' }] }));
  expect(store.getState().pet.get('petGiftDetailList').size).toBe(0);
});

test.each(['PetDetail', 'PetEdit', 'PetGiftDetail', 'PetDress'] as const)(
  'a link to %s without a pet sends nothing',
  async (route) => {
    const { open, asked, host } = await openApp({});
    await open(route, { gift: 'rose', petInfo: 'cat' });
    await leave();
    expect(['/pet/opt/info', '/pet/opt/gift_detail', '/pet_decor/get_self'].flatMap(asked)).toEqual([]);
    expect(host.sent('ACTION_REMOVE_PET')).toEqual([]);
  },
);

test.each([
  [{ name: '  ' }, '昵称不能为空'],
  [{ name: '一二三四五六', signature: '长'.repeat(31) }, '昵称最多5个字符'],
  [{ signature: '长'.repeat(31) }, '签名最多30个字符'],
  [{ words: [null, '', '一二三四五六七'] }, '收礼回复最多6个字符'],
  [{ name: ' 一二三四五 ', signature: '长'.repeat(30), words: ['一二三四五六'] }, null],
])('the profile %j', (entries, problem) =>
  expect(profileProblem({ name: '甲', signature: '', words: [], ...entries })).toBe(problem),
);
