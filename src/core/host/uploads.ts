import type { HostCallback } from '@/core/platform/hostTypes';
import { fileHeader1, filePathFormat } from '@/core/utils/commonUtils';
import { parseJson } from '@/core/utils/parseJson';
import { uploadImageToQiNiu, uploadVideoToQiNiu } from './rnToNativeUtils';

export interface UploadedFile {
  file_url: string;
  /** "" when the host names none */
  file_id: string;
}

const TIMEOUT = 60_000;

/** Has the host upload a picture of this device. Null for every failure, the time-out too; shows nothing. */
export function uploadPicture(path: string): Promise<UploadedFile | null> {
  return upload((answer) =>
    filePathFormat(fileHeader1, path, (file) => uploadImageToQiNiu(file, TIMEOUT, answer)),
  );
}

/** The same for a video; `size` as its picker has reported it. */
export function uploadVideo(path: string, size: number): Promise<UploadedFile | null> {
  return upload((answer) => uploadVideoToQiNiu(JSON.stringify({ path, size }), TIMEOUT, answer));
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
