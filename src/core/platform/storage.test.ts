import { keyValueStore } from './storage';

const mockTexts = new Map<string, string>();
let mockIsLocked = false;

/** The library itself, over an iPhone on which some entries can't be read: it tells so once, and then has none. */
jest.mock('@react-native-async-storage/async-storage', () => {
  const { NativeModules } = require('react-native');
  NativeModules.RNCAsyncStorage = {
    multiGet(keys: string[], answer: (errors: object[] | null, found: unknown[]) => void) {
      if (mockIsLocked) return answer([{ message: 'locked' }], []);
      const broken = keys.filter((key) => mockTexts.get(key) === 'broken');
      for (const key of broken) mockTexts.delete(key);
      const errors = broken.map((key) => ({ message: `${key} is unreadable`, key }));
      answer(
        errors.length > 0 ? errors : null,
        keys.map((key) => [key, mockTexts.get(key) ?? null]),
      );
    },
  };
  return jest.requireActual('@react-native-async-storage/async-storage');
});

beforeEach(() => {
  for (const [key, text] of Object.entries({ a: '1', empty: '', drafts: 'broken' })) mockTexts.set(key, text);
});

test('an entry that the device cannot read fails only who asks for it', async () => {
  const together = ['a', 'empty', 'drafts', 'missing'].map((key) => keyValueStore.get(key));
  expect(await Promise.allSettled(together)).toMatchObject([
    { value: '1' },
    { value: '' },
    { reason: { message: 'drafts is unreadable' } },
    { value: null },
  ]);
});

test('among many it counts as missing', async () => {
  expect(await keyValueStore.getMany(['drafts', 'a', 'empty'])).toEqual([
    ['drafts', null],
    ['a', '1'],
    ['empty', ''],
  ]);
});

test('a device that can read nothing does not count as empty', async () => {
  mockIsLocked = true;
  await expect(keyValueStore.getMany(['a', 'empty'])).rejects.toThrow('locked');
});
