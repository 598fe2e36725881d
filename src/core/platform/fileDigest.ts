import { File } from 'expo-file-system';
import { files } from './files';

export interface FileDigest {
  /** in bytes */
  size: number;
  /** hexadecimal digits in lower case */
  md5: string;
}

/** Reads a whole file; fails when there is none. */
export async function readDigest(path: string): Promise<FileDigest> {
  const { exists, size, md5 } = new File(files.addressOf(path)).info({ md5: true });
  if (!exists || size === undefined || !md5) throw new Error('The file can not be read');
  return { size, md5: md5.toLowerCase() };
}
