/*
 * Checks that Android's frame view gets a text whatever type the server sent: the number 7 becomes
 * "7", and an object becomes the empty text.
 */
import { render } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { setPlatform } from '@/testing';
import { FamilyAvatar } from './FamilyAvatar';

test.each([
  ['gold', 'gold'],
  [7, '7'],
  [{ type: 'gold' }, ''],
])('on Android the frame %j reaches the host as the text "%s"', (group_avatar, text) => {
  setPlatform('android');
  const frame = jest.fn((_props: { setDecor?: string }) => null);
  standInForHost({}, { FamilyDecorView: frame });
  render(<FamilyAvatar decor={{ group_avatar: group_avatar as string }} />);
  expect(frame.mock.lastCall?.[0].setDecor).toBe(text);
});
