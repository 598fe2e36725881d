import { position } from './position';

let mockAnswer: object;
jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: async () => mockAnswer }));

test.each([
  [{ granted: true, android: { accuracy: 'fine' } }, true],
  [{ granted: true, android: { accuracy: 'coarse' } }, false],
  [{ granted: false, android: { accuracy: 'none' } }, false],
  [{ granted: true }, true],
])('the answer %j allows the exact position: %s', async (answer, isAllowed) => {
  mockAnswer = answer;
  expect(await position.askPermission()).toBe(isAllowed);
});
