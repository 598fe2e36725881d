import { toast } from '@/core/host/toast';
import { type UploadedFile, uploadPicture } from '@/core/host/uploads';

/**
 * Uploads a picked avatar. Whatever goes wrong with it, a slow network included, must not keep anybody from
 * signing up: then there is none, and the user knows.
 */
export async function uploadAvatar(path: string): Promise<UploadedFile | null> {
  const avatar = await uploadPicture(path);
  if (!avatar) toast('头像上传失败，稍后可在个人资料中重新上传');
  return avatar;
}
