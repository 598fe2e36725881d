import type { GestureResponderEvent } from 'react-native';
import { imagePicker } from '@/core/platform/imagePicker';
import { appWindows } from '@/core/platform/windowLine';
import { noteTap } from '@/core/utils/taps';
import { installHost } from '@/testing';
import { AVATAR_SIZE, pickPicture } from './pictures';

jest.mock('@/core/platform/windows', () => ({ windowsTakeTime: () => true }));
jest.useFakeTimers();

const pick = jest.spyOn(imagePicker, 'pick');
beforeEach(() => {
  installHost();
  pick.mockReset();
});

test.each([
  ['a cancel', async () => null],
  ['a failure', () => Promise.reject(new Error('?'))],
])(
  'on iOS the picker waits for a dialog, and after %s the next waits until it has left',
  async (_, answer) => {
    pick.mockImplementation(answer);
    const leaveFirst = appWindows.join(() => {});
    void pickPicture('photo_album', AVATAR_SIZE);
    await jest.advanceTimersByTimeAsync(1000);
    expect(pick).not.toHaveBeenCalled();

    const showNext = jest.fn();
    const leaveNext = appWindows.join(showNext);
    leaveFirst();
    await jest.advanceTimersByTimeAsync(300);
    expect(pick).toHaveBeenCalled();
    expect(showNext).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(700);
    expect(showNext).toHaveBeenCalled();
    leaveNext();
  },
);

test('it does not wait for the dialog that opens it and stays', async () => {
  const leave = appWindows.join(() => {});
  void pickPicture('photo_album', AVATAR_SIZE, { overDialog: true });
  await jest.advanceTimersByTimeAsync(0);
  leave();
  expect(pick).toHaveBeenCalled();
});

test('one that is taken away without an answer keeps the next dialog waiting only until a finger reaches the app', async () => {
  pick.mockReturnValue(new Promise(() => {}));
  void pickPicture('photo_album', AVATAR_SIZE);
  const showNext = jest.fn();
  const tap = () => noteTap({ nativeEvent: { pageX: 0, pageY: 0 } } as GestureResponderEvent);
  await jest.advanceTimersByTimeAsync(300);
  tap();
  await jest.advanceTimersByTimeAsync(5000);
  const leaveNext = appWindows.join(showNext);
  expect(showNext).not.toHaveBeenCalled();
  tap();
  expect(showNext).toHaveBeenCalled();
  leaveNext();
});
