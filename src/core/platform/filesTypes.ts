export interface ListedFile {
  path: string;
  name: string;
  /** in bytes, 0 when unknown */
  size: number;
  /** last change, in ms since 1970, 0 when unknown */
  mtime: number;
}

export interface Download {
  /** Fails without a network, with a status outside 200 to 299 and when it was cancelled. */
  done: Promise<void>;
  cancel(): void;
}

/** Files of the app, by their full paths. */
export interface Files {
  /** Where the system may delete files when the device runs low on storage. */
  cacheDirectory(): string;
  exists(path: string): Promise<boolean>;
  /** The files of a directory, without its sub-directories. */
  list(directory: string): Promise<ListedFile[]>;
  /** Removes a file, or a directory with all it holds. */
  remove(path: string): Promise<void>;
  /** Replaces a file that has the new path. */
  move(from: string, to: string): Promise<void>;
  /** Gets the address into this file; its directory need not exist. */
  download(address: string, path: string, headers?: Record<string, string>): Download;
  /** What a picture view shows an existing file by. */
  addressOf(path: string): string;
}
