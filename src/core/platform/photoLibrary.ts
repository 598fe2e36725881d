import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { escapedAddress } from './escapedAddress';
import type { PhotoLibrary } from './photoLibraryTypes';

const pictureName = /\.(jpe?g|png)$/i;

function asFileAddress(path: string): string {
  return path.includes('://') ? path : `file://${path}`;
}

/** The photo library asks for a picture's file name, which the files of the image cache don't have. */
export const photoLibrary: PhotoLibrary = {
  async copyPicture(address) {
    const local = /^https?:/i.test(address) ? await Image.getCachePathAsync(address) : address;
    const ending = pictureName.exec(local ?? address)?.[0] ?? '.jpg';
    const copy = new File(Paths.cache, `temp_${Date.now()}${ending}`);
    if (local) await new File(asFileAddress(local)).copy(copy);
    else await File.downloadFileAsync(escapedAddress(address), copy);
    return copy.uri;
  },

  savePicture: (file) => saveToLibraryAsync(file),

  async discard(file) {
    new File(file).delete();
  },
};
