import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { List } from 'immutable';
import { Modal, StyleSheet, Text } from 'react-native';
import { Provider } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { createTestStore, setPlatform } from '@/testing';
import { DropDownMenuModal, type DropDownMenuModalProps } from './DropDownMenuModal';
import { DropDownMenuView } from './DropDownMenuView';
import { OptionModalView, type OptionModalViewProps } from './OptionModalView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function sheet(props: Partial<OptionModalViewProps>) {
  render(
    <Provider store={createTestStore()}>
      <OptionModalView visible optionArray={['拍照', '从相册选择']} onClose={() => {}} {...props} />
    </Provider>,
  );
}

test.each([
  ['without a title', undefined, 0],
  ['with a title', '换头像', 1],
  ['with an empty title', '', 1],
])('the action sheet counts its rows as drawn: %s', (_name, title, index) => {
  const selectItemFunc = jest.fn();
  sheet({ title, selectItemFunc });
  if (title) fireEvent.press(screen.getByText(title));
  fireEvent.press(screen.getByText('拍照'));
  expect(selectItemFunc.mock.calls).toEqual([[index, '拍照']]);
});

test('the cancel card closes, unless it has an action of its own', () => {
  const [onClose, cancelFunc] = [jest.fn(), jest.fn()];
  sheet({ onClose });
  fireEvent.press(screen.getByText('取消'));
  expect(onClose.mock.calls).toEqual([[]]);
  screen.unmount();
  sheet({ onClose, cancelFunc });
  fireEvent.press(screen.getByText('取消'));
  expect(cancelFunc.mock.calls).toEqual([[]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

const store = createTestStore();
function menu(props: DropDownMenuModalProps) {
  return (
    <Provider store={store}>
      <DropDownMenuModal itemsSize={3} style={{ top: 50 }} {...props}>
        <Text>菜单</Text>
      </DropDownMenuModal>
    </Provider>
  );
}

test('the drop-down menu grows open, and stays when it is opened again while it closes', () => {
  setPlatform('android');
  const onAnimationEnd = jest.fn();
  const { rerender } = render(menu({ onAnimationEnd }));
  expect(screen.queryByText('菜单')).toBeNull();
  rerender(menu({ onAnimationEnd, visible: true }));
  wait(500);
  const box = StyleSheet.flatten(screen.getByText('菜单').parent!.parent!.props.style);
  expect(box).toMatchObject({ height: scaleSizeW(94 * 3 + 50), opacity: 1 });

  rerender(menu({ onAnimationEnd }));
  wait(100);
  rerender(menu({ onAnimationEnd, visible: true }));
  wait(500);
  expect(screen.getByText('菜单')).toBeTruthy();
  expect(onAnimationEnd.mock.calls).toEqual([[true], [false], [true]]);

  rerender(menu({ onAnimationEnd }));
  wait(500);
  expect(screen.queryByText('菜单')).toBeNull();
});

test('the back request closes the menu also when its mask does not', () => {
  const onClose = jest.fn();
  render(menu({ visible: true, maskClosable: false, onClose }));
  fireEvent.press(screen.getByTestId('menu-mask'));
  expect(onClose).not.toHaveBeenCalled();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a closing menu takes no taps', () => {
  const onClose = jest.fn();
  render(menu({ visible: true, onClose })).rerender(menu({ onClose }));
  fireEvent.press(screen.getByTestId('menu-mask'));
  expect(onClose).not.toHaveBeenCalled();
});

test('a row hands over its whole entry', () => {
  const selectFunc = jest.fn();
  const entry = { key: 'add', value: '加好友', img: 'own field' };
  render(<DropDownMenuView sortOptionList={List([entry])} selectFunc={selectFunc} />);
  fireEvent.press(screen.getByText('加好友'));
  expect(selectFunc.mock.calls[0][0]).toBe(entry);
});
