import type { HostCallback } from '@/core/platform/hostTypes';
import { launchProps } from '../../web/launchProps';

/** Keeps the file in the stand-in service and answers where it is now. */
export async function uploadFile(path: string, callback: HostCallback): Promise<void> {
  try {
    callback(null, JSON.stringify(await upload(path)));
  } catch (error) {
    callback({ message: `上传失败: ${(error as Error).message}` });
  }
}

export async function upload(path: string): Promise<{ result: true; file_url: string; file_id: string }> {
  const file = await (await fetch(path)).blob();
  const { host } = launchProps();
  const response = await fetch(`${host}/__dev/upload`, {
    method: 'POST',
    headers: { 'Content-Type': file.type || 'application/octet-stream' },
    body: file,
  });
  const answer = await response.json();
  const { file_url, file_id } = answer.data ?? answer;
  if (!file_url) throw new Error(answer.message);
  return { result: true, file_url: new URL(file_url, host).href, file_id };
}
