export interface PhotoLibrary {
  /** Answers the address of a copy of the picture, from the image cache or else from its server. */
  copyPicture: (address: string) => Promise<string>;
  savePicture: (file: string) => Promise<void>;
  /** Deletes the copy. */
  discard: (file: string) => Promise<void>;
}
