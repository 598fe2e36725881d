/** With windows that take their time, as on iOS: they have come or gone only when the test says so. */

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Modal, StyleSheet, Text, TextInput } from 'react-native';
import { pop } from '@/core/routing/navigationService';
import { Provider } from '@/core/store/connect';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import { createTestStore } from '@/testing';
import { openScreens, pass } from '@/testing/screens';
import { leavePage, touchAt } from '@/testing/touches';
import { TapCover } from './TapCover';
import { TcModal, type TcModalProps } from './TcModal';
import { useAfterClose } from './useAfterClose';
import { useKeptState } from './useKeptState';

// Jest lifts this above the imports, so the dialogs' modules get this answer from the start.
jest.mock('@/core/platform/windows', () => ({ windowsTakeTime: () => true }));

jest.useFakeTimers();

const ends: string[] = [];
beforeEach(() => {
  // The windows of the test before go.
  jest.advanceTimersByTime(1000);
  // Cleared after the wait, so that an end reported during that second doesn't count for the next
  // test. The array is emptied in place because the dialogs push to this very one.
  ends.length = 0;
});

/**
 * The id serves as text, as `testID` of the window and as the name in `ends`, so a test can follow
 * one dialog through all three.
 */
function Dialog({ id, children = <Text>{id}</Text>, ...frame }: TcModalProps & { id: string }) {
  const onAnimationEnd = (shown: boolean) => ends.push(`${id} ${shown ? 'arrived' : 'gone'}`);
  return <TcModal {...{ ...frame, onAnimationEnd, children }} testID={id} />;
}

/**
 * Returns a function that draws the next state into the same store and then lets time pass, 400 ms
 * unless told otherwise. The dialogs keep their place in the tree, so they are updated and not
 * made anew.
 */
function draw(first: ReactNode) {
  const store = createTestStore();
  const inStore = (dialogs: ReactNode) => <Provider store={store}>{dialogs}</Provider>;
  const { rerender } = render(inStore(first));
  return async (next: ReactNode, ms = 400) => {
    rerender(inStore(next));
    await pass(ms);
  };
}

const modals = () => screen.UNSAFE_queryAllByType(Modal);
/**
 * Lists the windows that are mounted. One whose `visible` is already false still counts, as
 * 'leaving', until it is taken away.
 */
const windows = () => modals().map(({ props }) => `${props.testID}${props.visible ? '' : ' leaving'}`);
/**
 * Plays the part of iOS by calling the window's own handler. It throws if that window isn't
 * mounted, so each report also checks that it is there.
 */
const report = (id: string, event: 'onShow' | 'onDismiss') =>
  act(() =>
    modals()
      .find(({ props }) => props.testID === id)!
      .props[event](),
  );

const pair = (first: boolean, second: boolean) => (
  <>
    <Dialog id="first" visible={first} />
    <Dialog id="second" visible={second} />
  </>
);

test.each([
  ['reports its dismissal', async () => report('first', 'onDismiss')],
  ['has said nothing for a second', () => pass(1000)],
])('the next dialog begins to move in when the first %s', async (_, letGo) => {
  const set = draw(pair(true, false));
  report('first', 'onShow');
  // Five seconds of waiting don't help the second dialog while the first is open: silence counts
  // only once a window has been told to go.
  await set(pair(true, true), 5000);
  expect(windows()).toEqual(['first']);
  await set(pair(false, true), 800);
  expect(windows()).toEqual(['first leaving']);
  expect(ends).toEqual([]);

  await letGo();
  expect(windows()).toEqual(['second']);
  await pass(400);
  // The second counts as arrived although its `onShow` was never reported.
  expect(ends).toEqual(['first gone', 'second arrived']);
});

test.each([
  ['reports that it is there', async () => report('first', 'onShow')],
  ['has said nothing for a second', () => pass(1000)],
])('a window that is closed on its way in is dismissed only when it %s', async (_, arrive) => {
  // Closed before `onShow`: after 400 ms the window still has `visible` set, and it is told to go
  // only after the report or the second of silence.
  await draw(pair(true, false))(pair(false, false));
  expect(windows()).toEqual(['first']);
  await arrive();
  expect(windows()).toEqual(['first leaving']);
});

test('a window that iOS refuses is asked for again, but not while the host covers the app', async () => {
  // The store is made here and not by `draw`, because the test has to dispatch to it.
  const store = createTestStore();
  const cover = (covers: boolean) => act(() => void store.dispatch(changeRNViewAppearStatus(!covers)));
  render(
    <Provider store={store}>
      <Dialog id="warning" visible />
    </Provider>,
  );
  cover(true);
  const [first] = modals();
  await pass(5000);
  // The same instance after five seconds, so no new window was asked for while the host was in
  // front.
  expect(modals()[0]).toBe(first);
  cover(false);
  await pass(0);
  // With the host gone, the window that never reported is taken down at once; a new one is there
  // within 600 ms. Once that has reported, it is left alone.
  expect(windows()).toEqual([]);
  await pass(600);
  expect(windows()).toEqual(['warning']);
  report('warning', 'onShow');
  await pass(5000);
  expect(windows()).toEqual(['warning']);
});

test('while none arrives they come ever more rarely, and a finger that reaches one ends that', async () => {
  draw(<Dialog id="question" visible />);
  const seen = new Set<unknown>();
  // Looks four times a second and collects the different window instances, so the size of the set
  // is the number of windows asked for so far.
  const watch = async (seconds: number) => {
    for (let step = 0; step < seconds * 4; step++) {
      for (const modal of modals()) seen.add(modal);
      await pass(250);
    }
    return seen.size;
  };
  const times = await watch(30);
  expect([4, 5, 6]).toContain(times);
  // A touch that reaches the content proves that the window is there, even without `onShow`. The
  // next thirty seconds add no window.
  fireEvent(screen.getByText('question'), 'startShouldSetResponderCapture', {
    nativeEvent: { pageX: 10, pageY: 10 },
  });
  expect(await watch(30)).toBe(times);
});

test('one that is withdrawn while it waits reports its end, and never shows', async () => {
  const set = draw(pair(true, true));
  report('first', 'onShow');
  await set(pair(true, false), 0);
  // The second never had a window, yet its owner is told that it is gone; otherwise an owner
  // waiting for the end would wait forever.
  expect(ends).toEqual(['second gone']);
  await set(pair(false, false));
  report('first', 'onDismiss');
  expect(windows()).toEqual([]);
});

test('one that is wanted again while its window goes comes back in a new one', async () => {
  const set = draw(pair(true, false));
  report('first', 'onShow');
  await set(pair(false, false));
  await set(pair(true, false));
  expect(windows()).toEqual(['first leaving']);
  report('first', 'onDismiss');
  await pass(400);
  expect(windows()).toEqual(['first']);
  // No 'first arrived' at the start: the dialog was closed right after `onShow`, before it had
  // finished moving in.
  expect(ends).toEqual(['first gone', 'first arrived']);
});

test('a window that is removed with its owner is given time to go', async () => {
  const set = draw(pair(true, true));
  // The `null` holds the first dialog's place, so React keeps the second one and its turn in the
  // queue instead of making a new one.
  await set(
    <>
      {null}
      <Dialog id="second" visible />
    </>,
    100,
  );
  // The removed window is no longer mounted and can't report its dismissal, so time alone lets the
  // second in: not yet after 100 ms, but by 600.
  expect(windows()).toEqual([]);
  await pass(500);
  expect(windows()).toEqual(['second']);
});

test('a dialog inside another shows over it once that has arrived, and goes before it', async () => {
  const nested = (visible: boolean) => (
    <Dialog id="lower" visible={visible}>
      <Dialog id="upper" visible />
    </Dialog>
  );
  const set = draw(nested(true));
  expect(windows()).toEqual(['lower']);
  report('lower', 'onShow');
  expect(windows()).toEqual(['lower', 'upper']);
  report('upper', 'onShow');
  await set(nested(false));
  // The upper dialog is still wanted by its own `visible`; it goes because the one around it
  // closes, and that one waits for its dismissal.
  expect(windows()).toEqual(['lower', 'upper leaving']);
  report('upper', 'onDismiss');
  expect(windows()).toEqual(['lower leaving']);
});

test('where the tap fell that opens or closes a dialog, no other arrives for a moment', async () => {
  // Gives the centre of each cover, to be compared with the place of the tap.
  const covers = () =>
    screen.queryAllByTestId('tap-cover').map(({ props }) => {
      const { left, top, width, height } = StyleSheet.flatten(props.style);
      return [left + width / 2, top + height / 2];
    });
  const dialog = (visible: boolean) => (
    <>
      <Dialog id="dialog" visible={visible} />
      <TapCover />
    </>
  );
  touchAt(200, 500);
  const set = draw(dialog(false));
  await set(dialog(true), 300);
  // One cover belongs to the page, drawn by the `TapCover` above, and the other comes with the
  // dialog. After closing, the page's is the one left.
  expect(covers()).toEqual([
    [200, 500],
    [200, 500],
  ]);
  await pass(200);
  expect(covers()).toEqual([]);

  report('dialog', 'onShow');
  touchAt(90, 80);
  await set(dialog(false), 350);
  report('dialog', 'onDismiss');
  expect(covers()).toEqual([[90, 80]]);
  await pass(200);
  expect(covers()).toEqual([]);
});

test('a third tap is caught as well, wherever in the cover the second fell; one beside it arrives', async () => {
  const isCovered = () => screen.queryAllByTestId('tap-cover').length > 0;
  touchAt(200, 500);
  await draw(<Dialog id="question" visible={false} />)(<Dialog id="question" visible />, 250);
  act(() => void touchAt(240, 530));
  await pass(250);
  // 500 ms after the opening, when the cover of a single tap has gone in the test before. The tap
  // at 240, 530 fell inside it and made it last longer; the one at 100, 500 falls beside it and
  // doesn't.
  expect(isCovered()).toBe(true);
  act(() => void touchAt(100, 500));
  await pass(200);
  expect(isCovered()).toBe(false);
});

test('who goes on tapping reaches what has come after a second and a half at most', async () => {
  touchAt(200, 500);
  await draw(<Dialog id="question" visible={false} />)(<Dialog id="question" visible />, 0);
  report('question', 'onShow');
  // Five taps, at 0, 300, 600, 900 and 1200 ms, each soon enough to prolong the cover; at 1500 it
  // is gone all the same.
  for (let ms = 0; ms < 1500; ms += 300) {
    act(() => void touchAt(200, 500));
    await pass(300);
  }
  expect(screen.queryByTestId('tap-cover')).toBeNull();
});

test('a third tap is caught on a phone that draws for more than a second, too', async () => {
  touchAt(200, 500);
  const set = draw(<Dialog id="question" visible={false} />);
  // Not awaited yet: the drawing has happened and the wait has begun when the clock jumps 1200 ms
  // ahead. No timer runs through the jump, just as on a phone that is busy drawing.
  const drawn = set(<Dialog id="question" visible />, 250);
  jest.setSystemTime(Date.now() + 1200);
  await drawn;
  act(() => void touchAt(240, 530));
  await pass(250);
  expect(screen.queryAllByTestId('tap-cover')).not.toEqual([]);
});

test('who scrolls where a dialog has come is kept from it once', async () => {
  const release = (pageX: number, pageY: number) => {
    const nativeEvent = { changedTouches: [{ pageX, pageY }] };
    fireEvent(screen.getByTestId('tap-cover'), 'touchEnd', { nativeEvent });
  };
  touchAt(200, 500);
  await draw(<Dialog id="list" visible={false} />)(<Dialog id="list" visible />, 100);
  // Let go 10 points away in each direction, the finger has tapped and the cover stays; 40 points
  // away it has scrolled, and the cover goes.
  release(210, 490);
  screen.getByTestId('tap-cover');
  release(200, 460);
  expect(screen.queryByTestId('tap-cover')).toBeNull();
});

test('a closing dialog keeps what it showed', async () => {
  const prize = (name?: string) => (
    <Dialog id="prize" visible={!!name}>
      <Text>{name ?? '没有奖品'}</Text>
    </Dialog>
  );
  // The second drawing closes the dialog and hands it the text for no prize in one step; 100 ms
  // later the old name must still be there.
  await draw(prize('钻石'))(prize(), 100);
  screen.getByText('钻石');
});

function Field() {
  const [text, setText] = useKeptState('text', '');
  return <TextInput testID="field" value={text} onChangeText={setText} />;
}
const Tab = () => (
  <Dialog id="dialog" visible>
    <Field />
  </Dialog>
);

// The field goes away with the window, so its text has to be held outside it. The owner hears
// nothing of the window's absence: `ends` has one arrival and no 'gone'.
test('a dialog gives its window up while another screen is in front, and keeps what was typed', async () => {
  const { open } = await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Tab });
  report('dialog', 'onShow');
  fireEvent.changeText(screen.getByTestId('field'), '你好');
  await open('PlanetHistory');
  report('dialog', 'onDismiss');
  expect(windows()).toEqual([]);
  await leavePage();
  expect(windows()).toEqual(['dialog']);
  expect(screen.getByTestId('field').props.value).toBe('你好');
  expect(ends).toEqual(['dialog arrived']);
});

function Sheet() {
  const [isOpen, setOpen] = useState(true);
  const { hold, onAnimationEnd } = useAfterClose();
  // Holds the action before closing, to be run once the sheet has gone and not at the tap.
  const choose = () => {
    hold(() => ends.push('chosen'));
    setOpen(false);
  };
  return (
    <TcModal visible={isOpen} animateAppear onAnimationEnd={onAnimationEnd} testID="sheet">
      <Text onPress={choose}>举报</Text>
    </TcModal>
  );
}

test('a choice counts that is made while a sheet moves in again', async () => {
  const { open } = await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Sheet });
  report('sheet', 'onShow');
  await pass(400);
  await open('PlanetHistory');
  report('sheet', 'onDismiss');
  act(() => pop());
  await pass(100);
  report('sheet', 'onShow');
  fireEvent.press(screen.getByText('举报'));
  await pass(400);
  // The sheet has been told to close, but its window hasn't reported its dismissal, so the choice
  // still waits. It must not be lost because the tap came 100 ms into the sheet's return.
  expect(ends).toEqual([]);
  report('sheet', 'onDismiss');
  expect(ends).toEqual(['chosen']);
});
