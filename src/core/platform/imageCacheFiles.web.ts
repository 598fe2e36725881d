import type { ImageCacheFiles } from './imageCacheFilesTypes';

/** A browser keeps its pictures where a page can't look: the cache is always empty. */
export const imageCacheFiles: ImageCacheFiles = {
  directory: () => '/cache/images',
  status: async () => null,
  names: async () => [],
  remove: async () => {},
  clear: async () => true,
};
