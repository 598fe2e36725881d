export interface CacheEntry {
  path: string;
  type: 'file' | 'directory';
  /** in bytes */
  size: number;
  /** in ms since 1970 */
  lastModified: number;
}

/** Where the cached image view keeps its pictures. None of this works on the script thread. */
export interface ImageCacheFiles {
  directory(): string;
  /** Null when nothing has this path. */
  status(path: string): Promise<CacheEntry | null>;
  /** Of a directory's files and sub-directories. */
  names(directory: string): Promise<string[]>;
  remove(path: string): Promise<void>;
  /** Empties the directory through the view, which has it in use. False when that failed. */
  clear(): Promise<boolean>;
}
