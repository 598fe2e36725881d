import { ImageManipulator } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { setPlatform } from '@/testing';
import { onAppEvent } from './host';
import { imagePicker } from './imagePicker';

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const size = { width: 600, height: 600 };
const chosen = { canceled: false, assets: [{ uri: 'file:///photo' }] } as any;

/** A picture of this size behind every address; answers how it is cut, and what holds its memory. */
function installPicture(width: number, height: number) {
  const crop = jest.fn();
  const held = new Set<object>();
  const hold = (fields: object): any => {
    const shared = { ...fields, release: () => held.delete(shared) };
    held.add(shared);
    return shared;
  };
  jest.mocked(ImageManipulator.manipulate).mockImplementation(() => {
    let now = { width, height };
    const context = hold({
      crop: (part: object) => {
        crop(part);
        return context;
      },
      resize: (to: typeof now) => {
        now = to;
        return context;
      },
      renderAsync: async () => hold({ ...now, saveAsync: async () => ({ uri: 'file:///a.jpg', ...now }) }),
    });
    return context;
  });
  return { crop, held };
}

test.each([
  [1200, 900, { originX: 150, originY: 0, width: 900, height: 900 }],
  [300, 500, { originX: 0, originY: 100, width: 300, height: 300 }],
])('of a picture of %d by %d the middle is taken', async (width, height, part) => {
  const { crop, held } = installPicture(width, height);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen);
  expect(await imagePicker.pick(size)).toEqual({ path: 'file:///a.jpg', ...size });
  expect(crop).toHaveBeenCalledWith(part);
  expect(held.size).toBe(0);
});

test.each([
  ['ios', { originX: -0.01, originY: 400.6, width: 1200.2, height: 500 }, 400],
  ['ios', null, undefined],
  ['android', undefined, 200],
] as const)('a cover on %s, framed as %j in the own view, is cut at %s', async (system, framed, originY) => {
  setPlatform(system);
  const { crop, held } = installPicture(1200, 900);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen);
  const end = onAppEvent('FRAME_PICTURE', ({ answer }) => answer(framed ?? null));
  const cover = await imagePicker.pick({ width: 600, height: 250 });
  end();

  const [options] = jest.mocked(launchImageLibraryAsync).mock.lastCall ?? [];
  expect(Boolean(options?.allowsEditing)).toBe(system === 'android');
  expect(cover === null).toBe(framed === null);
  expect(crop.mock.calls.flat()).toEqual(cover ? [{ originX: 0, originY, width: 1200, height: 500 }] : []);
  expect(held.size).toBe(0);
});

test('a photo that was reduced, or could not be, holds no memory', async () => {
  const { held } = installPicture(4000, 3000);
  expect(await imagePicker.resize('file:///photo', () => size)).toMatchObject(size);
  const refuse = () => {
    throw new Error('no size');
  };
  await expect(imagePicker.resize('file:///photo', refuse)).rejects.toThrow();
  expect(held.size).toBe(0);
});

test('whoever changes their mind gets nothing; other failures have a code', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await imagePicker.pick(size)).toBeNull();

  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen);
  jest.mocked(ImageManipulator.manipulate).mockImplementation(() => {
    throw new Error('not a picture');
  });
  await expect(imagePicker.pick(size)).rejects.toMatchObject({ code: 'E_NO_IMAGE_DATA_FOUND' });

  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: false } as any);
  await expect(imagePicker.capture(size)).rejects.toMatchObject({ code: 'E_NO_CAMERA_PERMISSION' });
  expect(launchCameraAsync).not.toHaveBeenCalled();
});
