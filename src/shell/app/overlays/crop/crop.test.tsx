/*
 * Checks that a framing request outlives a change of the current route's parameters, but is
 * answered with null and taken off the screen once another route is in front.
 */
import { act, render, screen } from '@testing-library/react-native';
import { raiseAppEvent } from '@/core/platform/host';
import { navigationRef } from '@/core/routing/navigationService';
import { openScreens } from '@/testing/screens';
import { Crop } from '.';

jest.mock('react-native-zoom-toolkit', () => ({ CropZoom: () => null, fitContainer: () => ({}) }));
jest.useFakeTimers();

test('the framing ends as a cancel when another screen comes in front of the one that asked', async () => {
  const { open } = await openScreens({ real: [] });
  render(<Crop />);
  const answer = jest.fn();
  const shape = { width: 600, height: 600 };
  act(() => raiseAppEvent('FRAME_PICTURE', { picture: { path: 'a.jpg', ...shape }, shape, answer }));

  // New parameters change the navigation state but not the route's key, so the listener in Crop
  // must leave the request alone.
  act(() => navigationRef.dispatch({ type: 'SET_PARAMS', payload: { params: { page: 1 } } }));
  expect(screen.getByText('移动和缩放')).toBeTruthy();
  expect(answer).not.toHaveBeenCalled();

  await open('MomentDetail');
  expect(screen.queryByText('移动和缩放')).toBeNull();
  // One call, from the effect's cleanup; onEnd has not run.
  expect(answer.mock.calls).toEqual([[null]]);
});
