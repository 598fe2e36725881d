/*
 * Checks the centre crop and the error codes of `imagePicker` with the pickers and the image
 * library mocked, so neither a real photo nor a camera is involved. The library mock supplies the
 * choice, `installPicture` supplies the decoded picture, and the crop rectangle is read from the
 * spy it returns.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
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

/** A picture of this size behind every address; answers how it is cut. */
function installPicture(width: number, height: number) {
  const crop = jest.fn();
  // One object plays both the manipulation context and the decoded picture: `renderAsync` answers
  // the object itself, so its `width` and `height` are what the crop is computed from.
  const picture: any = {
    width,
    height,
    crop: (part: object) => {
      crop(part);
      return picture;
    },
    resize: (to: object) => ({
      renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///a.jpg', ...to }) }),
    }),
    renderAsync: async () => picture,
  };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(picture);
  return crop;
}

// The scale is the smaller of the two ratios. For 1200 by 900 it is min(2, 1.5) = 1.5, which gives
// a 900 square starting at (1200 - 900) / 2 = 150.
test.each([
  [1200, 900, { originX: 150, originY: 0, width: 900, height: 900 }],
  [300, 500, { originX: 0, originY: 100, width: 300, height: 300 }],
])('of a picture of %d by %d the middle is taken', async (width, height, part) => {
  const crop = installPicture(width, height);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen);
  expect(await imagePicker.pick(size)).toEqual({ path: 'file:///a.jpg', ...size });
  expect(crop).toHaveBeenCalledWith(part);
});

test('whoever changes their mind gets nothing; other failures have a code', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await imagePicker.pick(size)).toBeNull();

  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen);
  // Throws while the file is being decoded, inside the `try` of `cropTo`, which turns it into the
  // code.
  jest.mocked(ImageManipulator.manipulate).mockImplementation(() => {
    throw new Error('not a picture');
  });
  await expect(imagePicker.pick(size)).rejects.toMatchObject({ code: 'E_NO_IMAGE_DATA_FOUND' });

  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: false } as any);
  await expect(imagePicker.capture(size)).rejects.toMatchObject({ code: 'E_NO_CAMERA_PERMISSION' });
  expect(launchCameraAsync).not.toHaveBeenCalled();
});
