import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from '@/core/store/connect';
import { setSpText } from '@/core/utils/screen';
import { createTestStore, type TestStore } from '@/testing';
import { CommonNormalModal } from './CommonNormalModal';
import { RemindModal, type RemindModalProps } from './RemindModal';

let store: TestStore;
beforeEach(() => {
  jest.useFakeTimers();
  store = createTestStore();
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(400));
const current = () => store.getState().app.currentModal;
const inStore = (element: React.ReactElement) => <Provider store={store}>{element}</Provider>;

test('the alert is the current modal from its arrival until it leaves', () => {
  const onAnimationEnd = jest.fn();
  const props = { remindText: '确定要删除吗？', onAnimationEnd };
  const { rerender } = render(inStore(<RemindModal {...props} />));
  rerender(inStore(<RemindModal {...props} visible />));
  settle();
  expect(current()).toBe('RemindModal');
  expect(onAnimationEnd).not.toHaveBeenCalled();

  rerender(inStore(<RemindModal {...props} />));
  expect(current()).toBe('');
  settle();
  expect(onAnimationEnd).toHaveBeenCalledTimes(1);
});

test('an alert that is closed while it arrives reports its end once', () => {
  const onAnimationEnd = jest.fn();
  const { rerender } = render(inStore(<RemindModal onAnimationEnd={onAnimationEnd} />));
  rerender(inStore(<RemindModal visible onAnimationEnd={onAnimationEnd} />));
  act(() => jest.advanceTimersByTime(100));
  rerender(inStore(<RemindModal onAnimationEnd={onAnimationEnd} />));
  settle();
  expect(onAnimationEnd).toHaveBeenCalledTimes(1);
});

test.each<[string, RemindModalProps, string, string[]]>([
  ['left', { leftButtonText: '取消' }, '取消', ['close']],
  [
    'left with an action of its own',
    { leftButtonText: '取消', leftButtonOnpress: () => done.push('left') },
    '取消',
    ['left'],
  ],
  ['right', {}, '确定', ['close', 'right']],
  ['right that leaves the dialog open', { rightButtonAndClose: false }, '确定', ['right']],
])('button: %s', (_name, props, label, expected) => {
  done.length = 0;
  render(
    inStore(
      <RemindModal
        visible
        onClose={() => done.push('close')}
        rightButtonOnpress={() => done.push('right')}
        {...props}
      />,
    ),
  );
  fireEvent.press(screen.getByText(label));
  expect(done).toEqual(expected);
});
const done: string[] = [];

test('a message of 14 characters or more wraps after 12', () => {
  const widthOf = (remindText: string) => {
    const { unmount } = render(inStore(<RemindModal visible remindText={remindText} />));
    const { width } = StyleSheet.flatten(screen.getByText(remindText).props.style);
    unmount();
    return width;
  };
  expect(widthOf('一'.repeat(14))).toBe(12 * setSpText(34));
  expect(widthOf('一'.repeat(13))).toBeGreaterThan(12 * setSpText(34));
});

test('the card dialog tells which button was tapped, and marks itself only when it is given the way to', () => {
  const answer = jest.fn();
  const { rerender } = render(
    inStore(<CommonNormalModal message="去看看？" confirmFunc={answer} cancelFunc={answer} />),
  );
  rerender(
    inStore(<CommonNormalModal visible message="去看看？" confirmFunc={answer} cancelFunc={answer} />),
  );
  settle();
  expect(current()).toBe('');
  fireEvent.press(screen.getByText('取消'));
  fireEvent.press(screen.getByText('确定'));
  expect(answer.mock.calls).toEqual([['cancel'], ['confirm']]);

  rerender(inStore(<CommonNormalModal dispatch={store.dispatch} />));
  settle();
  rerender(inStore(<CommonNormalModal visible dispatch={store.dispatch} />));
  settle();
  expect(current()).toBe('CommonNormalModal');
});
