import { imagePicker, type PickedPicture, type PickerError } from '@/platform/imagePicker';
import { checkPermissions, showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

const SIZE = { width: 600, height: 600 };

export type AvatarSource = 'camera' | 'photo_album';

/** A square picture of the camera or the photo library; null when there is none, and the user knows why. */
export async function pickAvatar(source: AvatarSource): Promise<PickedPicture | null> {
  checkPermissions(source);
  try {
    return await (source === 'camera' ? imagePicker.capture(SIZE) : imagePicker.pick(SIZE));
  } catch (error) {
    showToast(tranlationText(reasons[(error as PickerError).code] ?? '图片选择失败'));
    return null;
  }
}

const reasons: { [code: string]: string | undefined } = {
  E_NO_IMAGE_DATA_FOUND: '不支持选择的图片',
  E_NO_CAMERA_PERMISSION: '无法使用相机，请在系统设置中允许',
} satisfies Record<PickerError['code'], string>;
