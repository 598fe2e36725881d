/*
 * Drives the dialog through the real API middleware with a faked server and fake timers. Reasons
 * outside the limits must not reach the server, a refused one must survive in the field, and an
 * accepted one must close the dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider } from '@/core/store/connect';
import { createTestStore, installHost, installHttp } from '@/testing';
import { ApplyJoinGroupModal } from './ApplyJoinGroupModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a reason of 10 to 100 characters is sent once; a refused one stays in the field', async () => {
  const host = installHost();
  // Read anew for each request, so changing it later turns the refusal into a success.
  let code = 1500;
  const requests = installHttp(() => ({ json: { code, message: '家族已满' } }));
  const store = createTestStore({}, [apiMiddleware]);
  const onClose = jest.fn();
  render(
    <Provider store={store}>
      <ApplyJoinGroupModal visible groupData={{ _id: 'f1' }} dispatch={store.dispatch} onClose={onClose} />
    </Provider>,
  );
  const field = () => screen.getByPlaceholderText('请输入10-100字的家族申请理由');
  // Presses twice to prove that the second tap sends nothing, then waits 600 ms, longer than the
  // dialog's tap interval of 500, so that the next call is not swallowed.
  const send = async (reason: string) => {
    fireEvent.changeText(field(), reason);
    const button = screen.getByText('确定');
    fireEvent.press(button);
    fireEvent.press(button);
    await act(() => jest.advanceTimersByTimeAsync(600));
  };
  // Blanks only, nine characters that reach eleven with their spaces, and one character too many.
  for (const reason of [' \n ', ` ${'一'.repeat(9)} `, '一'.repeat(101)]) await send(reason);
  expect(requests).toEqual([]);

  await send('一'.repeat(100));
  expect(requests).toHaveLength(1);
  expect(field().props.value).toHaveLength(100);
  expect(onClose).not.toHaveBeenCalled();
  code = 1000;
  await send(` ${'一'.repeat(10)} `);
  expect(requests[1]!.body).toEqual({ reason: '一'.repeat(10), group_id: 'f1' });
  expect(onClose.mock.calls).toEqual([['success']]);
  const hint = '请输入10-100字的家族申请理由';
  const toasts = host.toasts();
  expect(toasts).toEqual([hint, hint, hint, '家族已满', '申请已发送']);
});
