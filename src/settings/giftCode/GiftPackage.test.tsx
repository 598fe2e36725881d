import { fireEvent, screen } from '@testing-library/react-native';
import { ok, onEmptyPhone } from '@/testing';
import { heldAnswers, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';

onEmptyPhone();
const REDEEM = '/activation_code/activation';

test('only a well-formed code is sent, once, and its gifts show', async () => {
  const server = heldAnswers();
  const { asked, toasts } = await openSignedIn({
    route: 'GiftPackage',
    answers: { [REDEEM]: server.answer },
  });
  for (const code of ['', 'VU-1', 'VU1', 'VU1']) {
    fireEvent.changeText(screen.getByLabelText('输入激活码'), code);
    await tap('确认');
  }
  expect(toasts()).toEqual(['请输入激活码', '请输入正确格式的激活码']);
  expect(asked(REDEEM).map(({ body }) => body)).toEqual([{ code_key: 'VU1' }]);
  await server.give(
    0,
    ok([
      { type: 1, name: '玫瑰', count: 9 },
      { type: 1, name: '头像框', count: 0 },
    ]),
  );
  screen.getByText('头像框');
  expect(screen.getAllByText(/^x\d/)).toHaveLength(1);
});
