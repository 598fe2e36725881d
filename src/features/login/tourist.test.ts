/*
 * Fixes chance and clock to check what a new tourist is given.
 */
import { createNewTourist } from './tourist';

// At 0.5 the number is round(0.5 * 17 - 1) + 1 = 9, and the avatar 4 + 1 = 5.
test.each([
  [0, '1', '1'],
  [0.5, '9', '5'],
  [0.9999, '17', '10'],
])('with chance at %s the tourist has number %s and avatar %s', (chance, number, avatar) => {
  jest.spyOn(Math, 'random').mockReturnValue(chance);
  jest.spyOn(Date, 'now').mockReturnValue(1700000000000);
  expect(createNewTourist()).toMatchObject({
    name: `游客${number}`,
    id: '1700000000000',
    image: expect.stringMatching(new RegExp(`/default_avatar/${avatar}\\.png$`)),
    token: { access_token: '0'.repeat(40) },
    isTourist: true,
    fastTrack: false,
  });
  jest.restoreAllMocks();
});
