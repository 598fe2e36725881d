import { imageCacheFiles } from '@/core/platform/imageCacheFiles';

export interface CachedPicture {
  size?: number;
  lastModified?: number;
  isLocked?: boolean;
}

/** Puts these pictures, by their paths below the image cache, in the place of the device's. */
export function installImageCache(pictures: Record<string, CachedPicture>): Map<string, CachedPicture> {
  const root = '/pictures';
  const disk = new Map(Object.entries(pictures).map(([name, file]) => [`${root}/${name}`, file]));
  const names = (directory: string) => {
    const below = [...disk.keys()].filter((path) => path.startsWith(`${directory}/`));
    return [...new Set(below.map((path) => path.slice(directory.length + 1).split('/')[0] ?? ''))];
  };
  Object.assign(imageCacheFiles, {
    directory: () => root,
    async status(path) {
      const file = disk.get(path);
      if (!file && names(path).length === 0) return null;
      return { path, type: file ? 'file' : 'directory', size: 1, lastModified: Date.now(), ...file };
    },
    names: async (directory) => names(directory),
    async remove(path) {
      if (disk.get(path)?.isLocked) throw new Error('in use');
      disk.delete(path);
    },
    async clear() {
      disk.clear();
      return true;
    },
  } satisfies typeof imageCacheFiles);
  return disk;
}
