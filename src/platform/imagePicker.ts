import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export interface PictureSize {
  width: number;
  height: number;
}

/** A file of the app's cache. */
export interface PickedPicture extends PictureSize {
  path: string;
}

type PickerErrorCode =
  /** The chosen file holds no picture that can be read. */
  | 'E_NO_IMAGE_DATA_FOUND'
  /** The camera may not be used. */
  | 'E_NO_CAMERA_PERMISSION';

export class PickerError extends Error {
  constructor(readonly code: PickerErrorCode) {
    super(code);
  }
}

/**
 * Pictures from the photo library and from the camera. The person crops them in the shape of `size`; a browser
 * has no such page, so there the middle is taken. Both answer null when nothing was chosen.
 */
export const imagePicker = {
  async pick(size: PictureSize): Promise<PickedPicture | null> {
    return cropTo(await launchImageLibraryAsync(optionsFor(size)), size);
  },

  async capture(size: PictureSize): Promise<PickedPicture | null> {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new PickerError('E_NO_CAMERA_PERMISSION');
    return cropTo(await launchCameraAsync(optionsFor(size)), size);
  },
};

const optionsFor = ({ width, height }: PictureSize): ImagePickerOptions => ({
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [width, height],
  quality: 1,
});

async function cropTo(
  { canceled, assets }: ImagePickerResult,
  size: PictureSize,
): Promise<PickedPicture | null> {
  const [chosen] = assets ?? [];
  if (canceled || !chosen) return null;
  try {
    // Only the decoded picture tells its size as it is seen, whichever way the phone was held.
    const original = await ImageManipulator.manipulate(chosen.uri).renderAsync();
    const fitted = await ImageManipulator.manipulate(original)
      .crop(middleOf(original, size))
      .resize(size)
      .renderAsync();
    const { uri, width, height } = await fitted.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    return { path: uri, width, height };
  } catch {
    throw new PickerError('E_NO_IMAGE_DATA_FOUND');
  }
}

/** The largest part of the picture that has the shape of `size`. */
function middleOf(picture: PictureSize, size: PictureSize) {
  const scale = Math.min(picture.width / size.width, picture.height / size.height);
  const width = Math.floor(size.width * scale);
  const height = Math.floor(size.height * scale);
  return {
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
    width,
    height,
  };
}
