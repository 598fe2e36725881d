import { MINUTE } from '@/constants/time';
import type { HostCallback } from '@/core/platform/hostTypes';
import { fileHeader1, filePathFormat } from '@/core/utils/commonUtils';
import { parseJson } from '@/core/utils/parseJson';
import { uploadImageToQiNiu, uploadVideoToQiNiu } from './rnToNativeUtils';

export interface UploadedFile {
  file_url: string;
  /** "" when the host names none */
  file_id: string;
}

const TIMEOUT = MINUTE;
/** Bytes in a millisecond: a slow mobile network still brings a video through. */
const SLOWEST_UPLOAD = 100;
/** For a video whose picker has told no size. */
const UNKNOWN_SIZE_TIMEOUT = 10 * MINUTE;

/** Has the host upload a picture of this device. Null for every failure, the time-out too; shows nothing. */
export function uploadPicture(path: string): Promise<UploadedFile | null> {
  return upload((answer) =>
    filePathFormat(fileHeader1, path, (file) => uploadImageToQiNiu(file, TIMEOUT, answer)),
  );
}

/** `uploadPicture` for a video; `size` as its picker has reported it. */
export function uploadVideo(path: string, size: number): Promise<UploadedFile | null> {
  const limit = size > 0 ? TIMEOUT + Math.ceil(size / SLOWEST_UPLOAD) : UNKNOWN_SIZE_TIMEOUT;
  return upload((answer) => uploadVideoToQiNiu(JSON.stringify({ path, size }), limit, answer));
}

function upload(start: (answer: HostCallback) => void): Promise<UploadedFile | null> {
  return new Promise((resolve) => {
    start((error, json) => {
      const { result, file_url, file_id } =
        parseJson<Partial<UploadedFile> & { result?: unknown }>(json) ?? {};
      // The answer for a video has no `result`.
      const isRefused = result !== undefined && !result;
      resolve(error || isRefused || !file_url ? null : { file_url, file_id: file_id ?? '' });
    });
  });
}
