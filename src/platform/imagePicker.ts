import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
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
 * Pictures from the photo library and from the camera. With a `size` the person crops them in its shape; a
 * browser has no such page, so there the middle is taken. The answer is null when nothing was chosen.
 */
export const imagePicker = {
  async pick(size: PictureSize): Promise<PickedPicture | null> {
    return cropTo(await launchImageLibraryAsync(optionsFor(size)), size);
  },

  /** Uncropped, in the order of choosing. A browser ignores the limit. */
  async pickSeveral(limit: number): Promise<PickedPicture[] | null> {
    return asChosen(
      await launchImageLibraryAsync({
        ...whole,
        allowsMultipleSelection: limit > 1,
        orderedSelection: true,
        selectionLimit: limit,
      }),
    );
  },

  async capture(size?: PictureSize): Promise<PickedPicture | null> {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new PickerError('E_NO_CAMERA_PERMISSION');
    if (size) return cropTo(await launchCameraAsync(optionsFor(size)), size);
    return asChosen(await launchCameraAsync(whole))?.[0] ?? null;
  },

  /** Writes a JPEG of the size that `sizeFor` makes of the picture's own. */
  async resize(path: string, sizeFor: (size: PictureSize) => PictureSize): Promise<PickedPicture> {
    const original = await decode(path);
    try {
      const { width, height } = sizeFor({ width: original.width, height: original.height });
      const size = { width: Math.max(1, Math.round(width)), height: Math.max(1, Math.round(height)) };
      return await save(ImageManipulator.manipulate(original).resize(size));
    } finally {
      // A decoded photo takes some 50 MB, of which the garbage collector knows nothing.
      original.release();
    }
  },
};

const whole: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

const asChosen = ({ assets }: ImagePickerResult) =>
  assets?.map(({ uri, width, height }) => ({ path: uri, width, height })) ?? null;

/** Only the decoded picture tells its size as it is seen, whichever way the phone was held. */
const decode = (path: string) => ImageManipulator.manipulate(path).renderAsync();

async function save(changed: ImageManipulatorContext): Promise<PickedPicture> {
  const picture = await changed.renderAsync();
  const { uri, width, height } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  return { path: uri, width, height };
}

const optionsFor = ({ width, height }: PictureSize): ImagePickerOptions => ({
  ...whole,
  allowsEditing: true,
  aspect: [width, height],
});

async function cropTo(
  { canceled, assets }: ImagePickerResult,
  size: PictureSize,
): Promise<PickedPicture | null> {
  const [chosen] = assets ?? [];
  if (canceled || !chosen) return null;
  try {
    const original = await decode(chosen.uri);
    return await save(ImageManipulator.manipulate(original).crop(middleOf(original, size)).resize(size));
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
