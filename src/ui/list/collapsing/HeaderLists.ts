import { Animated } from 'react-native';
import type { PagedListHandle } from '../types';

export interface HeaderList {
  handle: PagedListHandle | null;
  /** Where the list stands; the header follows the current list's. */
  readonly scrollY: Animated.Value;
  offset: number;
  /** Where it was last put to match the header. */
  recorded?: number;
  /** It has had its first content and was put in place. */
  isPlaced: boolean;
}

/** Lists on several pages under one header: it shows by the same amount on each of them. */
export class HeaderLists {
  private readonly lists = new Map<string, HeaderList>();
  private readonly restListeners = new Set<() => void>();
  /** The offset of the current list, or of the one before it until the current one is in place. */
  y = 0;

  constructor(
    public headerHeight: number,
    private current: string,
    /** A list that was scrolled past the header keeps its place when it is left. */
    private readonly keepsPlace = false,
  ) {}

  of(key: string): HeaderList {
    let list = this.lists.get(key);
    if (!list) {
      list = { handle: null, scrollY: new Animated.Value(0), offset: 0, isPlaced: false };
      this.lists.set(key, list);
    }
    return list;
  }

  attach(key: string, handle: PagedListHandle | null): void {
    this.of(key).handle = handle;
  }

  /** The list is gone; another one under its key starts from the top. */
  forget(key: string): void {
    Object.assign(this.of(key), { offset: 0, recorded: undefined, isPlaced: false });
  }

  scrolled(key: string, offset: number): void {
    const list = this.of(key);
    list.offset = offset;
    if (key !== this.current) return;
    this.y = offset;
    if (this.keepsPlace) list.recorded = offset;
  }

  /** A list that is drawn late can be scrolled only once it has content. */
  filled(key: string): void {
    const list = this.of(key);
    if (list.isPlaced) return;
    list.isPlaced = true;
    list.recorded = undefined;
    this.goScrollToOffset(list);
  }

  select(key: string): void {
    if (key === this.current) return;
    this.current = key;
    this.syncScrollOffset();
    const list = this.of(key);
    this.goScrollToOffset(list);
    if (list.isPlaced) this.y = list.offset;
  }

  /** Puts every other list where it shows as much of the header as the current one. */
  readonly syncScrollOffset = (): void => {
    for (const [key, list] of this.lists) {
      if (key !== this.current) list.recorded = this.goScrollToOffset(list) ?? list.recorded;
    }
    for (const listener of this.restListeners) listener();
  };

  /** Tells each time that the lists have been put in line, as after every move, until the returned function is called. */
  onRest(listener: () => void): () => void {
    this.restListeners.add(listener);
    return () => this.restListeners.delete(listener);
  }

  scrollCurrentTo(offset: number, animated = false): void {
    this.of(this.current).handle?.scrollToOffset(offset, animated);
  }

  private goScrollToOffset(list: HeaderList): number | undefined {
    const { y, headerHeight } = this;
    const isPastHeader = (list.recorded ?? 0) >= headerHeight && list.offset >= headerHeight - 1;
    if (y < 0 || (y >= headerHeight && isPastHeader)) return undefined;
    list.offset = Math.min(y, headerHeight);
    list.scrollY.setValue(list.offset);
    list.handle?.scrollToOffset(list.offset, false);
    return list.offset;
  }
}
