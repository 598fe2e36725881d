/*
 * Checks the gift code page from the typed code to the request and the modal. Server answers are
 * held back or refused, to show what happens while a request is open and after it fails.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ok, onEmptyPhone, refusal } from '@/testing';
import { heldAnswers, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { GetGiftModal } from './GetGiftModal';

onEmptyPhone();
const REDEEM = '/activation_code/activation';

test('only a well-formed code is sent, once, and its gifts show', async () => {
  const server = heldAnswers();
  const { asked, toasts } = await openSignedIn({
    route: 'GiftPackage',
    answers: { [REDEEM]: server.answer },
  });
  // The empty code and the one with a hyphen each end in a toast. The first 'VU1' is sent, and the
  // second adds no request because the answer is still held back.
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
  // Both gifts are listed, but only the one with count 9 has a badge; a count of 0 shows none.
  expect(screen.getAllByText(/^x\d/)).toHaveLength(1);
});

test('a refused code is told, and shows no gifts', async () => {
  const answers = { [REDEEM]: refusal(1001, '激活码已使用') };
  const { toasts } = await openSignedIn({ route: 'GiftPackage', answers });
  fireEvent.changeText(screen.getByLabelText('输入激活码'), 'VU1');
  await tap('确认');
  expect(toasts()).toEqual(['激活码已使用']);
  expect(screen.UNSAFE_getByType(GetGiftModal).props.visible).toBe(false);
});
