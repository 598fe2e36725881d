// The newer calls of the package are synchronous: ten thousand files would stop the app for seconds.
import { deleteAsync, getInfoAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import { Image } from 'expo-image';
import { files } from './files';
import type { ImageCacheFiles } from './imageCacheFilesTypes';
import { isIOS } from './system';

export const imageCacheFiles: ImageCacheFiles = {
  // expo-image doesn't tell it; these are the defaults of its loaders.
  directory: () =>
    `${files.cacheDirectory()}/${isIOS() ? 'com.hackemist.SDImageCache/default' : 'image_manager_disk_cache'}`,

  async status(path) {
    const info = await getInfoAsync(files.addressOf(path));
    if (!info.exists) return null;
    const type = info.isDirectory ? 'directory' : 'file';
    return { path, type, size: info.size, lastModified: info.modificationTime * 1000 };
  },
  names: (directory) => readDirectoryAsync(files.addressOf(directory)),
  remove: (path) => deleteAsync(files.addressOf(path)),
  clear: () => Image.clearDiskCache(),
};
