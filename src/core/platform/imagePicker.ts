import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { clamp } from '@/core/utils/values';
import { raiseAppEvent } from './host';

export interface PictureSize {
  width: number;
  height: number;
}

/** A file of the app's cache. */
export interface PickedPicture extends PictureSize {
  path: string;
}

/** A part of a picture, in its pixels. */
export interface PictureArea extends PictureSize {
  originX: number;
  originY: number;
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
 * Pictures from the photo library and from the camera. With a `size` the person crops them in its shape; only of a
 * square a browser takes the middle. The answer is null when nothing was chosen.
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
    return withImage(ImageManipulator.manipulate(path), (original) => {
      const { width, height } = sizeFor({ width: original.width, height: original.height });
      const size = { width: Math.max(1, Math.round(width)), height: Math.max(1, Math.round(height)) };
      return save(ImageManipulator.manipulate(original).resize(size));
    });
  },
};

const whole: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

const asChosen = ({ assets }: ImagePickerResult) =>
  assets?.map(({ uri, width, height }) => ({ path: uri, width, height })) ?? null;

/**
 * Only the decoded picture tells its size as it is seen, whichever way the phone was held. It takes some 50 MB, of
 * which the garbage collector knows nothing, and is held by both the context and the image until they are released.
 */
async function withImage<Result>(
  context: ImageManipulatorContext,
  work: (image: ImageRef) => Promise<Result>,
): Promise<Result> {
  let image: ImageRef | undefined;
  try {
    image = await context.renderAsync();
    return await work(image);
  } finally {
    image?.release();
    context.release();
  }
}

const save = (changed: ImageManipulatorContext): Promise<PickedPicture> =>
  withImage(changed, async (image) => {
    const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    return { path: uri, width, height };
  });

/** Android's page crops to any shape and iOS's only to a square; the rest is left to the app's own view. */
const needsOwnView = ({ width, height }: PictureSize) => width !== height && Platform.OS !== 'android';

const optionsFor = (size: PictureSize): ImagePickerOptions =>
  needsOwnView(size) ? whole : { ...whole, allowsEditing: true, aspect: [size.width, size.height] };

const askForArea = (picture: PickedPicture, shape: PictureSize) =>
  new Promise<PictureArea | null>((answer) => raiseAppEvent('FRAME_PICTURE', { picture, shape, answer }));

async function cropTo(
  { canceled, assets }: ImagePickerResult,
  size: PictureSize,
): Promise<PickedPicture | null> {
  const [chosen] = assets ?? [];
  if (canceled || !chosen) return null;
  try {
    return await withImage(ImageManipulator.manipulate(chosen.uri), async (original) => {
      const picture = { path: chosen.uri, width: original.width, height: original.height };
      const area = needsOwnView(size) ? await askForArea(picture, size) : middleOf(picture, size);
      return area && save(ImageManipulator.manipulate(original).crop(within(picture, area)).resize(size));
    });
  } catch {
    throw new PickerError('E_NO_IMAGE_DATA_FOUND');
  }
}

/** The largest part of the picture that has the shape of `size`. */
function middleOf(picture: PictureSize, size: PictureSize): PictureArea {
  const scale = Math.min(picture.width / size.width, picture.height / size.height);
  const [width, height] = [size.width * scale, size.height * scale];
  return { originX: (picture.width - width) / 2, originY: (picture.height - height) / 2, width, height };
}

/** In whole pixels. A phone refuses an area that passes the picture's edge by ever so little. */
function within(picture: PictureSize, area: PictureArea): PictureArea {
  const width = clamp(Math.round(area.width), 1, picture.width);
  const height = clamp(Math.round(area.height), 1, picture.height);
  return {
    originX: clamp(Math.round(area.originX), 0, picture.width - width),
    originY: clamp(Math.round(area.originY), 0, picture.height - height),
    width,
    height,
  };
}
