import type { FileDigest } from './fileDigest';
import { files } from './files';
import { md5 } from './md5';

export async function readDigest(path: string): Promise<FileDigest> {
  if (!(await files.exists(path))) throw new Error('The file can not be read');
  const bytes = new Uint8Array(await (await fetch(files.addressOf(path))).arrayBuffer());
  return { size: bytes.length, md5: md5(bytes) };
}
