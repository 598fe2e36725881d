import { THEME_COLOR } from '@/constants/themeColor';
import {
  imagePicker,
  type PickedPicture,
  type PickerError,
  type PictureSize,
} from '@/core/platform/imagePicker';
import { isIOS } from '@/core/platform/system';
import { appWindows } from '@/core/platform/windowLine';
import { windowsTakeTime } from '@/core/platform/windows';
import { parseJson } from '@/core/utils/parseJson';
import { onNextTap } from '@/core/utils/taps';
import { checkPermissions, openIosMultiplePicker } from './rnToNativeUtils';
import { toast } from './toast';

export type PictureOrigin = 'camera' | 'photo_album';

export const AVATAR_SIZE = { width: 600, height: 600 };

/** The host's own question for the permission comes first. */
export const PERMISSION_DELAY = 200;

/** The picker takes its time to come, and to leave after it has answered. */
const PICKER_COMING = 1000;
const PICKER_LEAVING = 600;

interface PickOptions {
  /** No toast when the picker fails. A forbidden camera is told all the same: the button would seem dead. */
  quiet?: boolean;
  /** Between the permission notice and the picker, in milliseconds. */
  delay?: number;
  /** It is opened from a dialog that stays, and shows over it. */
  overDialog?: boolean;
}

/** One picture, cropped to `size`; null when there is none, and the user knows why. */
export function pickPicture(origin: PictureOrigin, size: PictureSize, options: PickOptions = {}) {
  const open = () => (origin === 'camera' ? imagePicker.capture(size) : imagePicker.pick(size));
  return pick(origin, options, options.overDialog ? open : () => inTurn(open));
}

/** Uncropped pictures: one of the camera, or up to `limit` of the album. None after a cancel or a failure. */
export async function pickPictures(origin: PictureOrigin, limit: number): Promise<PickedPicture[]> {
  const picked = await pick(origin, { quiet: true, delay: PERMISSION_DELAY }, async () => {
    // The host's picker takes no turn: if it kept silent about a cancel, no dialog would ever show again.
    if (origin === 'photo_album') return isIOS() ? pickWithHost(limit) : imagePicker.pickSeveral(limit);
    const photo = await inTurn(() => imagePicker.capture());
    return photo && [photo];
  });
  return picked ?? [];
}

async function pick<Picked>(
  origin: PictureOrigin,
  { quiet, delay }: PickOptions,
  open: () => Promise<Picked | null>,
): Promise<Picked | null> {
  checkPermissions(origin);
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  try {
    return await open();
  } catch (error) {
    const { code } = error as PickerError;
    if (!quiet || code === 'E_NO_CAMERA_PERMISSION') toast(reasons[code] ?? '图片选择失败');
    return null;
  }
}

/** On iOS the picker is a window like a dialog's: it waits until the one before has gone, and the next waits for it. */
async function inTurn<Picked>(open: () => Promise<Picked>): Promise<Picked> {
  if (!windowsTakeTime()) return open();
  let leave = () => {};
  await new Promise<void>((onTurn) => {
    leave = appWindows.join(onTurn);
  });
  // One that the host takes away answers nothing, and would keep all dialogs waiting. No tap reaches the app under it;
  // before it has come, the second one of a double tap does.
  let forget = () => {};
  const coming = setTimeout(() => {
    forget = onNextTap(leave);
  }, PICKER_COMING);
  try {
    return await open();
  } finally {
    clearTimeout(coming);
    forget();
    setTimeout(leave, PICKER_LEAVING);
  }
}

const reasons: { [code: string]: string | undefined } = {
  E_NO_IMAGE_DATA_FOUND: '不支持选择的图片',
  E_NO_CAMERA_PERMISSION: '无法使用相机，请在系统设置中允许',
} satisfies Record<PickerError['code'], string>;

function pickWithHost(maxFiles: number): Promise<PickedPicture[]> {
  const options = {
    cropping: false,
    mediaType: 'photo',
    multiple: true,
    maxFiles,
    cropperTintColor: THEME_COLOR,
  };
  return new Promise((resolve) => {
    openIosMultiplePicker(options, (error, json) =>
      resolve(error ? [] : readPictures(parseJson<{ images?: unknown }>(json)?.images)),
    );
  });
}

/** The usable ones of a list of pictures that the host has handed over. */
export function readPictures(images: unknown): PickedPicture[] {
  if (!Array.isArray(images)) return [];
  return images
    .filter((image) => typeof image?.path === 'string' && image.path)
    .map(({ path, width, height }) => ({ path, width: Number(width) || 0, height: Number(height) || 0 }));
}
