import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Modal, StyleSheet, Text } from 'react-native';
import { Provider } from '@/core/store/connect';
import { showRNModal } from '@/core/store/state/appActions';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { createTestStore, type TestStore } from '@/testing';
import { TcModal, type TcModalProps } from './TcModal';

let store: TestStore;
beforeEach(() => {
  jest.useFakeTimers();
  store = createTestStore();
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

let drawn = 0;
function Content() {
  drawn++;
  return <Text>内容</Text>;
}

function open(props: TcModalProps) {
  const element = (next: TcModalProps) => (
    <Provider store={store}>
      <TcModal {...next}>
        <Content />
      </TcModal>
    </Provider>
  );
  const { rerender, unmount } = render(element(props));
  return { set: (next: TcModalProps) => rerender(element({ ...props, ...next })), unmount };
}

/** Where the content stands and how opaque it is. */
function content() {
  const style = StyleSheet.flatten(screen.getByText('内容').parent!.parent!.parent!.props.style);
  const [move] = (style.transform ?? [{}]) as [{ translateX?: number; translateY?: number }];
  return { x: move.translateX, y: move.translateY, opacity: style.opacity };
}

test.each([
  ['slide-up' as const, { y: WINDOW_HEIGHT }, { y: 0 }],
  ['slide-down' as const, { y: -WINDOW_HEIGHT }, { y: 0 }],
  ['slide-right' as const, { x: WINDOW_WIDTH }, { x: 0 }],
  ['fade' as const, { opacity: 0 }, { opacity: 0.9 }],
])('%s: arrives, and leaves its window open until it has gone', (animationType, hidden, shown) => {
  const onAnimationEnd = jest.fn();
  const dialog = open({ animationType, onAnimationEnd });
  expect(screen.queryByText('内容')).toBeNull();

  dialog.set({ visible: true });
  expect(content()).toMatchObject(hidden);
  wait(400);
  expect(content()).toMatchObject(shown);
  expect(onAnimationEnd.mock.calls).toEqual([[true]]);

  dialog.set({ visible: false });
  wait(150);
  expect(screen.getByText('内容')).toBeTruthy();
  wait(250);
  expect(screen.queryByText('内容')).toBeNull();
  expect(onAnimationEnd.mock.calls).toEqual([[true], [false]]);
});

test('a dimmed window gets lighter from the first moment of leaving', () => {
  const dialog = open({ maskStyle: { backgroundColor: '#000' } });
  const layer = () => screen.getByTestId('modal-mask').children[0] as any;
  const dimming = () => StyleSheet.flatten(layer().props.style).opacity.__getValue();
  dialog.set({ visible: true });
  wait(400);
  expect(dimming()).toBe(0.5);
  dialog.set({ visible: false });
  expect(dimming()).toBeLessThanOrEqual(0.5);
});

test('a dialog that is shown again while it leaves stays', () => {
  const onAnimationEnd = jest.fn();
  const dialog = open({ visible: true, onAnimationEnd });
  expect(content().y).toBe(0);
  dialog.set({ visible: false });
  wait(100);
  dialog.set({ visible: true });
  expect(onAnimationEnd.mock.calls).toEqual([[false]]);
  expect(content().y).toBe(WINDOW_HEIGHT);
  wait(400);
  expect(content().y).toBe(0);
  expect(onAnimationEnd.mock.calls).toEqual([[false], [true]]);
});

test('"none" opens and closes at once and reports no end', () => {
  const onAnimationEnd = jest.fn();
  const dialog = open({ animationType: 'none', onAnimationEnd });
  dialog.set({ visible: true });
  expect(screen.getByText('内容')).toBeTruthy();
  dialog.set({ visible: false });
  expect(screen.queryByText('内容')).toBeNull();
  wait(400);
  expect(onAnimationEnd).not.toHaveBeenCalled();
});

test.each([
  [{}, 2],
  [{ maskClosable: false }, 1],
  [{ maskRequestClose: false }, 1],
  [{ haveMask: false }, 1],
])('a tap outside and the back request with %j ask to close %i times', (props, times) => {
  const onClose = jest.fn();
  open({ ...props, visible: true, onClose });
  const mask = screen.queryByTestId('modal-mask');
  if (mask) fireEvent.press(mask);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(times);
});

/** Whether a click without a finger gets to a view: in a browser by a keyboard, on Android also by a screen reader. */
function takesClicks(text: string) {
  let [inBrowser, onAndroid] = [true, true];
  const stopPropagation = () => {
    onAndroid = false;
  };
  for (let view = screen.getByText(text).parent; view; view = view.parent) {
    if (view.props.inert) inBrowser = false;
    view.props.onClickCapture?.({ stopPropagation });
  }
  return [inBrowser, onAndroid];
}

test.each([
  [false, ['content', 'mask', 'back']],
  [true, []],
])('with isBusy %s a button, the mask and the back key reach the owner: %j', (isBusy, reached) => {
  const calls: string[] = [];
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const children = <Text onPress={() => calls.push('content')}>取消</Text>;
  const onClose = () => calls.push(calls.includes('mask') ? 'back' : 'mask');
  render(
    <Provider store={store}>
      <TcModal {...{ isBusy, onClose, children }} visible />
    </Provider>,
  );
  fireEvent.press(screen.getByText('取消'));
  fireEvent.press(screen.getByTestId('modal-mask'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(calls).toEqual(reached);
  expect(takesClicks('取消')).toEqual([!isBusy, !isBusy]);
  expect(screen.queryAllByText('请求中...')).toHaveLength(isBusy ? 1 : 0);
  expect(dismiss).toHaveBeenCalledTimes(isBusy ? 1 : 0);
  dismiss.mockRestore();
});

test.each([
  [{}, 0],
  [{ takesLateTaps: true }, 1],
])('while it closes, with %j, %i taps arrive, and all again when it is back', (props, times) => {
  const onClose = jest.fn();
  const dialog = open({ ...props, visible: true, onClose });
  dialog.set({ visible: false });
  fireEvent.press(screen.getByTestId('modal-mask'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(times);
  dialog.set({ visible: true });
  fireEvent.press(screen.getByTestId('modal-mask'));
  expect(onClose).toHaveBeenCalledTimes(times + 1);
});

test('a closed or closing dialog costs its screen no redraw, and shows its latest content when it opens', () => {
  const dialog = open({});
  drawn = 0;
  for (let i = 0; i < 5; i++) dialog.set({ wrapStyle: { margin: i } });
  expect(drawn).toBe(0);
  dialog.set({ visible: true });
  expect(drawn).toBe(1);

  dialog.set({ visible: false });
  drawn = 0;
  dialog.set({ wrapStyle: { margin: 1 } });
  expect(drawn).toBe(0);
});

test.each([
  ['Mine', 'Mine', ''],
  ['Mine', 'Other', 'Other'],
  [undefined, 'Other', 'Other'],
])('closed or removed, the dialog %s leaves of the mark %s: "%s"', (name, mark, left) => {
  const onAnimationEnd = jest.fn();
  const dialog = open({ name, visible: true, animateAppear: true, onAnimationEnd });
  const markAfter = (step: () => void) => {
    store.dispatch(showRNModal(mark));
    step();
    return store.getState().app.currentModal;
  };
  expect(markAfter(() => dialog.set({ visible: false }))).toBe(left);
  dialog.set({ visible: true });
  onAnimationEnd.mockClear();
  expect(markAfter(() => dialog.unmount())).toBe(left);
  wait(400);
  expect(onAnimationEnd).not.toHaveBeenCalled();
});
