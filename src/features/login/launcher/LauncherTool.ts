import { Dimensions } from 'react-native';
import { files } from '@/core/platform/files';
import type { Download } from '@/core/platform/filesTypes';
import { isIOS } from '@/core/platform/system';
import { builtInLaunchImage } from './builtInLaunchImage';
import { cacheDirectory, extensionOf, hashText, randomName, tmpDirectory } from './launcherFiles';

export interface LauncherSource {
  uri: string;
  headers?: Record<string, string>;
}

type Handler = (path: string) => void;

interface CacheEntry {
  source: LauncherSource;
  handlers: Handler[];
  /** Named by its address, so that the next run finds the file. */
  immutable: boolean;
  /** The file that stands for the address; there may be none yet. */
  path?: string;
  task?: Download;
}

/** How often a finished download is tried again because its file could not be moved. */
const MOVE_RETRIES = 2;

const { width, height } = Dimensions.get('window');

/** Launch pictures on the device: this run downloads them, the next one shows them. */
class LauncherCache {
  private readonly entries = new Map<string, CacheEntry>();

  /** Gets the picture when it isn't there yet; the handler hears its path each time it is ready. */
  on(source: LauncherSource, handler: Handler, immutable = false, level?: number): void {
    const known = this.entries.get(source.uri);
    if (known) known.handlers.push(handler);
    else {
      const path = this.getPath(source.uri, immutable, level);
      this.entries.set(source.uri, { source, handlers: [handler], immutable: immutable === true, path });
    }
    this.get(source.uri);
  }

  async get(address: string): Promise<void> {
    const entry = this.entries.get(address);
    if (!entry) return;
    if (entry.path && (await exists(entry.path))) this.notify(address);
    else await this.download(entry);
  }

  async download(entry: CacheEntry, retries = MOVE_RETRIES): Promise<void> {
    if (entry.task) return;
    const { uri, headers } = entry.source;
    const path = this.getPath(uri, entry.immutable);
    const temporary = this.getPath(uri, entry.immutable, 1, true);
    try {
      entry.task = files.download(uri, temporary, headers);
      await entry.task.done;
    } catch {
      entry.task = undefined;
      await this.giveUp(entry, temporary);
      return;
    }
    try {
      await files.move(temporary, path);
    } catch {
      entry.task = undefined;
      if (retries > 0) await this.download(entry, retries - 1);
      else await this.giveUp(entry, temporary);
      return;
    }
    entry.task = undefined;
    entry.path = path;
    this.notify(uri);
  }

  private async giveUp({ source }: CacheEntry, temporary: string): Promise<void> {
    const removed = files.remove(temporary).catch(() => {});
    if (isIOS()) await removed;
    this.notify(source.uri);
  }

  notify(address: string): void {
    const entry = this.entries.get(address);
    for (const handler of [...(entry?.handlers ?? [])]) handler(String(entry?.path ?? ''));
  }

  dispose(address: string, handler: Handler): void {
    const entry = this.entries.get(address);
    if (entry) entry.handlers = entry.handlers.filter((registered) => registered !== handler);
  }

  /** Gets a picture anew that isn't named by its address. */
  bust(address: string): void {
    const entry = this.entries.get(address);
    if (!entry || entry.immutable) return;
    entry.path = undefined;
    this.get(address);
  }

  cancel(address: string): void {
    this.entries.get(address)?.task?.cancel();
  }

  /** Answers "" when no earlier run has got the picture, or when the device can't say. */
  async getCachePath(address: string, callback: Handler, level?: number): Promise<void> {
    const path = this.getPath(address, true, level);
    callback((await exists(path)) ? path : '');
  }

  /** Without `immutable` every call gives a new name. */
  getPath(address: string, immutable = false, _level?: number, temporary = false): string {
    const name = immutable ? hashText(address) : randomName();
    return `${temporary ? tmpDirectory() : cacheDirectory()}/${name}${extensionOf(address)}`;
  }

  /** Without an address all pictures go. */
  clear(address?: string, immutable = false, level?: number): void {
    files.remove(address ? this.getPath(address, immutable, level) : cacheDirectory()).catch(() => {});
  }

  /** The built-in picture whose shape is nearest to the window's. */
  _getDefaultLauncher(): number {
    return builtInLaunchImage(height / width);
  }
}

const exists = (path: string) => files.exists(path).catch(() => false);

export const LauncherTool = new LauncherCache();
