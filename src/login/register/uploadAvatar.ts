import { showToast, uploadImageToQiNiu } from '@/support/common/rnToNativeUtils';
import { fileHeader1, filePathFormat } from '@/utils/commonUtils';
import { tranlationText } from '@/utils/tranlation';

export interface UploadedAvatar {
  file_url: string;
  file_id: string;
}

const TIMEOUT = 60_000;

/**
 * Uploads a picked avatar. Whatever goes wrong with it, a slow network included, must not keep anybody from
 * signing up: then there is none, and the user knows.
 */
export function uploadAvatar(path: string): Promise<UploadedAvatar | undefined> {
  return new Promise((resolve) => {
    filePathFormat(fileHeader1, path, (file) => {
      uploadImageToQiNiu(file, TIMEOUT, (error, json) => {
        const avatar = error ? undefined : parse(json);
        if (!avatar) showToast(tranlationText('头像上传失败，稍后可在个人资料中重新上传'));
        resolve(avatar);
      });
    });
  });
}

function parse(json: string | undefined): UploadedAvatar | undefined {
  try {
    const answer = JSON.parse(json ?? '');
    return answer?.result === true ? answer : undefined;
  } catch {
    return undefined;
  }
}
