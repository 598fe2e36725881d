import { DAY } from '@/constants/time';
import { isWithin } from '@/core/utils/isWithin';
import { files } from './files';
import { imageCacheFiles as disk } from './imageCacheFiles';

/** Below the cache directory: what the photo picker copies, and what is cropped or reduced of it. */
const folders = ['ImagePicker', 'ImageManipulator'];

async function listFiles(folder: string): Promise<string[]> {
  const directory = `${files.cacheDirectory()}/${folder}`;
  // Nothing was ever picked where there is no such directory.
  const names = await disk.names(directory).catch(() => []);
  return names.map((name) => `${directory}/${name}`);
}

/**
 * Removes the copies of picked photos, which the packages that write them leave behind for ever. A copy from the photos
 * may be as old as the photo itself, so this is for the start, before any is picked. Those of the last day stay: the host
 * may still upload one.
 */
export async function removeOldPicks(): Promise<void> {
  const listed = await Promise.all(folders.map(listFiles));
  for (const path of listed.flat()) {
    const file = await disk.status(path).catch(() => null);
    if (file && !isWithin(DAY, file.lastModified)) await disk.remove(path).catch(() => {});
  }
}
