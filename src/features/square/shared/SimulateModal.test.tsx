/*
 * Checks how far the song card is lifted when the keyboard comes, when the layout changes under it
 * and when it goes. Layout and keyboard events are sent by hand, and the lift is read as the
 * target of the latest `Animated.timing` call, so no animation has to finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, DeviceEventEmitter } from 'react-native';
import { Provider } from '@/core/store/connect';
import { createTestStore, setPlatform } from '@/testing';
import { SimulateModal } from './SimulateModal';

jest.useFakeTimers();
jest.mock('@/ui/hooks/useBackKey');

test.each([
  ['ios', 'Will'],
  ['android', 'Did'],
] as const)('on %s the card rises by as much as the keyboard covers of it', (system, tense) => {
  setPlatform(system);
  const timing = jest.spyOn(Animated, 'timing');
  const lift = () => timing.mock.lastCall?.[1].toValue;
  const keyboard = (event: string) =>
    act(() => DeviceEventEmitter.emit(`keyboard${tense}${event}`, { endCoordinates: { screenY: 400 } }));
  const placeCard = (y: number) =>
    fireEvent(screen.getByTestId('song-card'), 'layout', { nativeEvent: { layout: { y, height: 300 } } });
  render(
    <Provider store={createTestStore()}>
      <SimulateModal visible onClose={() => {}} />
    </Provider>,
  );

  // The card's lower edge is at 180 + 300 = 480, the keyboard's top at 400: 80 are covered.
  placeCard(180);
  keyboard('Show');
  expect(lift()).toBe(-80);
  // The window has shrunk for the keyboard.
  placeCard(110);
  // The edge is now at 110 + 300 = 410, which leaves 10 to lift although no new keyboard event
  // came.
  expect(lift()).toBe(-10);
  keyboard('Hide');
  expect(lift()).toBe(0);
});
