import type { HostCallback, HostError } from '@/core/platform/hostTypes';
import { callHost, missingMethodError, sendMessageToNative } from './transport';

const TIMEOUT = 60_000;

/**
 * Uploads a picture. The callback is called once: with the JSON text `{result, file_url, file_id}`, or with
 * an error. The returned function ends the time limit, not the upload: its answer still arrives.
 */
export function uploadImageToQiNiu(
  path: string,
  timeoutMs: number | undefined = TIMEOUT,
  callback: HostCallback,
): () => void {
  return upload('uploadImageToQiNiu', path, timeoutMs, callback);
}

/** Uploads a video, `{path, size}` as JSON text. The callback is called as for a picture. */
export function uploadVideoToQiNiu(
  video: string,
  timeoutMs: number | undefined = TIMEOUT,
  callback: HostCallback,
): void {
  upload('uploadVideoToQiNiu', video, timeoutMs, callback);
}

function upload(
  method: 'uploadImageToQiNiu' | 'uploadVideoToQiNiu',
  file: string,
  timeoutMs: number,
  callback: HostCallback,
): () => void {
  let done = false;
  const finish = (error: HostError, result?: string) => {
    if (done) return;
    done = true;
    clearTimeout(timer);
    callback(error, result);
  };
  const timer = setTimeout(() => finish(new Error('Upload timeout')), timeoutMs);
  try {
    if (!callHost(method, file, timeoutMs, finish)) finish(missingMethodError());
  } catch (error) {
    finish(error as Error);
  }
  return () => clearTimeout(timer);
}

/** Uploads a file; the host answers with a message of the given action. */
export function uploadFile(path: string, action: string, timeout: number): void {
  sendMessageToNative(
    JSON.stringify({
      action,
      type: 'RN_Native',
      options: { needcallback: true, timeout },
      params: { path, platform: 'qiniu' },
    }),
  );
}
