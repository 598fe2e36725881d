import type { PhotoLibrary } from './photoLibraryTypes';

/** The browser's downloads are its photo library. */
export const photoLibrary: PhotoLibrary = {
  async copyPicture(address) {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(String(answer.status));
    return URL.createObjectURL(await answer.blob());
  },

  async savePicture(file) {
    const link = document.createElement('a');
    link.href = file;
    link.download = `${Date.now()}.jpg`;
    link.click();
  },

  async discard(file) {
    URL.revokeObjectURL(file);
  },
};
