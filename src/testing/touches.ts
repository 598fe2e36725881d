import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { type GestureResponderEvent, Modal } from 'react-native';
import { pop } from '@/core/routing/navigationService';
import { noteTap } from '@/core/utils/taps';
import { testIds } from '@/ui/controls/testIds';
import { PullToRefresh } from '@/ui/list/PullToRefresh';
import { pass } from './screens';

/** Where a finger comes down, as the app's windows note it; the taps below have no place. */
export const touchAt = (pageX: number, pageY: number) =>
  noteTap({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);

/** A tap on the first control with this label, after every tap guard has run out. */
export async function tapLabel(label: string): Promise<void> {
  await pass(2001);
  fireEvent.press(screen.getAllByLabelText(label)[0]!);
  await pass();
}

/** `tapLabel` where only one control has the label, and the app's own guard is the only one. */
export async function tapLabelled(label: string): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByLabelText(label));
  await pass();
}

export async function tapBack(): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_BACK));
  await pass(500);
}

/** As Android's back key does, also under the loading overlay. */
export async function leavePage(): Promise<void> {
  act(() => pop());
  await pass(500);
}

/** A tap that may be refused: `fireEvent` would then hand it to any `onPress` property further up. */
export const tapAsFinger = (text: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText(text));

/** Android's back key while a dialog is up. */
export function backOutOfDialog(): void {
  fireEvent(screen.UNSAFE_getAllByType(Modal).findLast(({ props }) => props.visible)!, 'requestClose');
}

/** A tap on one of several things with this text, after the time in which the app drops a second one. */
export async function tapAt(text: string, place: number): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getAllByText(text).at(place)!);
  await pass();
}

/** The right side of the header of the page on top, after the time in which the app drops a second tap. */
export async function tapHeaderButton(): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_RIGHT));
  await pass();
}

/** A tap on the first of these, without waiting for any guard. */
export async function press(textOrLabel: string): Promise<void> {
  fireEvent.press([...screen.queryAllByLabelText(textOrLabel), ...screen.queryAllByText(textOrLabel)][0]!);
  await pass();
}

/** Two taps of one double tap, on what `find` finds at each; answers have time to come between them. */
export async function doubleTap(find: () => ReturnType<typeof screen.getByText>): Promise<void> {
  await pass(2001);
  for (const _tap of [1, 2]) {
    fireEvent.press(find());
    await pass(300);
  }
}

const listOf = (testID?: string) =>
  testID ? within(screen.getByTestId(testID, { includeHiddenElements: true })) : screen;

export const isPulled = (testID?: string): boolean =>
  listOf(testID).UNSAFE_getByType(PullToRefresh).props.refreshing;

export async function pull(testID?: string): Promise<void> {
  act(() => listOf(testID).UNSAFE_getByType(PullToRefresh).props.onRefresh());
  await pass();
}

export async function reachEnd(testID: string): Promise<void> {
  fireEvent(screen.getByTestId(testID), 'endReached');
  await pass();
}

/** Lays a list out in a window of this height, and scrolls it. */
export async function scrollTo(
  testID: string,
  y: number,
  height = 700,
  contentHeight = 100_000,
): Promise<void> {
  const list = screen.getByTestId(testID);
  const layoutMeasurement = { width: 375, height };
  fireEvent(list, 'layout', { nativeEvent: { layout: layoutMeasurement } });
  fireEvent(list, 'contentSizeChange', 375, contentHeight);
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 0, y },
      layoutMeasurement,
      contentSize: { width: 375, height: contentHeight },
    },
  });
  await pass(200);
}
