import { fireEvent, screen } from '@testing-library/react-native';
import { ming, ok, refusal } from '@/testing';
import { openGameScreen } from '@/testing/funGames';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { wordModeOf } from './wordModes';

const NOT_A_WORD = '仅允许输入汉字，最多不能超过5个';

test.each([
  [undefined, ['a', '', '笔'], '词汇不能为空'],
  [undefined, ['钢笔', '铅笔', '一二三四五六'], NOT_A_WORD],
  [undefined, ['钢笔', '铅笔', '钢笔'], '不能重复填写同一词汇'],
  [undefined, ['钢笔', '铅笔', '一二三四五'], undefined],
  ['WORDS_DRAW', ['', ''], '词汇内容不能为空'],
  ['WORDS_DRAW', ['跑 步', ''], NOT_A_WORD],
  ['WORDS_DRAW', ['跑步', ''], '提示内容不能为空'],
  ['WORDS_DRAW', ['跑步', '跑步'], undefined],
])('in the mode %s, %j gets %s', (type, words, flaw) => {
  expect(wordModeOf(type).validate(words)).toBe(flaw);
});

test('an unknown type is a whole draw form, whose words outlast a refusal', async () => {
  jest.useFakeTimers();
  const answers = {
    '/vocabulary/class/list': ok([{ _id: 'c1', title: '运动' }]),
    '/vocabulary/add': refusal(2000, '稍后再试'),
  };
  const { open, asked, toasts, store } = await openGameScreen('WordTypes', { answers });
  await open('WordUpload', { type: 'other' });
  fireEvent.changeText(screen.getByLabelText('词汇内容'), '跑步');
  fireEvent.changeText(screen.getByLabelText('提示内容'), '出汗');
  for (const text of ['提 交', '词汇分类', '运动', '提 交']) await tap(text);
  answers['/vocabulary/add'] = ok();
  for (const text of ['提 交', '确 定', '提 交']) await tap(text);

  const body = { word: '跑步', wordDes: '出汗', classId: 'c1', uid: ming.uid, type: 'draw' };
  expect(asked('/vocabulary/add').map((call) => call.body)).toEqual([body, body]);
  expect(toasts()).toEqual(['请选择词汇分类', '稍后再试', '词汇内容不能为空']);
  screen.unmount();
  expect(store.getState().words.selectDrawType._id).toBe('');
});

test('a late success waits until the dialog of categories has gone', async () => {
  jest.useFakeTimers();
  const upload = heldAnswers();
  const { open } = await openGameScreen('WordTypes', {
    answers: {
      '/vocabulary/class/list': ok([
        { _id: 'c1', title: '运动' },
        { _id: 'c2', title: '食物' },
      ]),
      '/vocabulary/add': upload.answer,
    },
  });
  await open('WordUpload', { type: 'WORDS_DRAW' });
  for (const label of ['词汇内容', '提示内容']) fireEvent.changeText(screen.getByLabelText(label), '跑步');
  for (const text of ['词汇分类', '运动', '提 交', '词汇分类']) await tap(text);
  await upload.give(0, ok());
  expect(screen.queryByText('确 定')).toBeNull();
  await tap('食物');
  expect(screen.queryByText('确 定')).toBeNull();
  await pass(600);
  expect(screen.getByText('确 定')).toBeTruthy();
});
