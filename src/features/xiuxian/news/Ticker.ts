import { Animated, Easing } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { type NewsletterMessage, NewsQueue } from './NewsQueue';

export interface TickerOptions {
  /** Of a row with its margins, in points. */
  itemTotalHeight: number;
  pollInterval: number;
  /** Rows of the window: collapsed, expanded, and at the start. */
  minDisplay: number;
  maxDisplay: number;
  defaultDisplay: number;
  expandAnimationDuration: number;
  /** With so many messages left in a pass, more are asked for. */
  preloadThreshold: number;
  loadMoreEnabled: boolean;
  onLoadMore?: () => void;
  onCallbackExpanded?: (expanded: boolean) => void;
}

export interface TickerRow extends NewsletterMessage {
  _key: string;
  /** Counts the rows of an endless strip. A row keeps its place, so that dropping the top one moves nothing. */
  place: number;
}

const SCROLL_TIME = 500;
const SHORTEST_SCROLL = 100;
const easing = Easing.out(Easing.cubic);

/** The rows, timers and motion of the news box, apart from React. */
export class Ticker {
  rows: readonly TickerRow[] = [];
  readonly translateY = new Animated.Value(0);
  readonly height: Animated.Value;

  private queue = new NewsQueue();
  private keyCounter = 0;
  private displayCount: number;
  private isExpanded = false;
  private isRunning = true;
  private isResizing = false;
  private isLoadingMore = false;
  /** `from` is the share of a row that had been scrolled before. */
  private scrolling: { from: number; startedAt: number; duration: number } | null = null;
  /** The share at which a pause stopped a scroll. */
  private stoppedAt: number | null = null;
  private pauseTime = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly options: TickerOptions,
    private readonly onRows: (rows: readonly TickerRow[]) => void,
  ) {
    this.displayCount = options.defaultDisplay;
    this.height = new Animated.Value(this.heightOf(options.defaultDisplay));
  }

  appendNewData(list?: readonly NewsletterMessage[] | null): void {
    this.isLoadingMore = false;
    if (!Array.isArray(list) || list.length === 0) return;
    const isFirst = this.queue.isEmpty;
    this.queue.offer(list);
    if (!isFirst) return;
    this.append(this.queue.take(this.displayCount + 1));
    this.stepIn(this.options.pollInterval);
  }

  pause(): void {
    if (this.isMoving) this.halt();
    this.isRunning = false;
  }

  resume(): void {
    if (this.isRunning) return;
    this.isRunning = true;
    this.goOn();
  }

  expand = (done?: () => void) => this.resize(true, done);
  collapse = (done?: () => void) => this.resize(false, done);
  toggle = (done?: () => void) => this.resize(!this.isExpanded, done);

  clear(): void {
    this.queue = new NewsQueue();
    this.isLoadingMore = false;
    this.halt();
    this.stoppedAt = null;
    this.show([]);
  }

  reset(list?: readonly NewsletterMessage[]): void {
    this.clear();
    this.keyCounter = 0;
    this.isExpanded = false;
    this.displayCount = this.options.defaultDisplay;
    this.height.setValue(this.heightOf(this.displayCount));
    this.appendNewData(list);
    this.options.onCallbackExpanded?.(false);
  }

  stop(): void {
    this.pause();
    clearTimeout(this.timer);
    this.height.stopAnimation();
  }

  private get isMoving(): boolean {
    return this.isRunning && !this.isResizing;
  }

  private heightOf = (rows: number) => Math.max(1, rows) * this.options.itemTotalHeight;

  private offsetAt = (share: number) => -((this.rows[0]?.place ?? 0) + share) * this.options.itemTotalHeight;

  private show(rows: readonly TickerRow[]): void {
    this.rows = rows;
    this.translateY.setValue(this.offsetAt(this.stoppedAt ?? 0));
    this.onRows(rows);
  }

  /** Keeps the last `most` rows. */
  private append(messages: readonly NewsletterMessage[], most = Number.POSITIVE_INFINITY): void {
    const first = (this.rows.at(-1)?.place ?? -1) + 1;
    const added = messages.map((message, i) => ({
      ...message,
      _key: `msg-${++this.keyCounter}`,
      place: first + i,
    }));
    this.show([...this.rows, ...added].slice(-most));
  }

  private stepIn(wait: number): void {
    clearTimeout(this.timer);
    if (this.isMoving && !this.queue.isEmpty) this.timer = setTimeout(() => this.step(), wait);
  }

  private step(): void {
    const { pollInterval, loadMoreEnabled, preloadThreshold, onLoadMore } = this.options;
    this.stepIn(pollInterval);
    const message = this.scrolling ? undefined : this.queue.next();
    if (!message) return;
    this.append([message], this.displayCount + 1);
    if (this.rows.length > this.displayCount) this.scroll(0);
    if (!loadMoreEnabled || this.isLoadingMore || this.queue.remaining !== preloadThreshold) return;
    this.isLoadingMore = true;
    onLoadMore?.();
  }

  private scroll(from: number, then?: () => void): void {
    const duration = Math.max((1 - from) * SCROLL_TIME, SHORTEST_SCROLL);
    const scrolling = { from, startedAt: Date.now(), duration };
    this.scrolling = scrolling;
    const motion = { toValue: this.offsetAt(1), duration, easing, useNativeDriver: USE_NATIVE_DRIVER };
    Animated.timing(this.translateY, motion).start(() => {
      if (this.scrolling !== scrolling) return;
      this.scrolling = null;
      this.show(this.rows.slice(1));
      then?.();
    });
  }

  private halt(): void {
    this.pauseTime = Date.now();
    clearTimeout(this.timer);
    if (!this.scrolling) return;
    // Worked out, not read: the native side tells an animated value only later.
    const { from, startedAt, duration } = this.scrolling;
    this.scrolling = null;
    this.stoppedAt = from + (1 - from) * easing(Math.min(1, (Date.now() - startedAt) / duration));
    this.translateY.setValue(this.offsetAt(this.stoppedAt));
  }

  private goOn(): void {
    if (!this.isMoving || this.queue.isEmpty) return;
    const { pollInterval } = this.options;
    const from = this.stoppedAt;
    this.stoppedAt = null;
    const wait = pollInterval - (Date.now() - this.pauseTime);
    if (from !== null) this.scroll(from, () => this.stepIn(pollInterval));
    else if (wait > 0) this.stepIn(Math.min(wait, pollInterval));
    else this.step();
  }

  private resize(expand: boolean, done?: () => void): void {
    // A change that is under way completes first.
    this.height.stopAnimation();
    if (expand === this.isExpanded) return void done?.();
    const { minDisplay, maxDisplay, expandAnimationDuration: duration, onCallbackExpanded } = this.options;
    const count = expand ? maxDisplay : minDisplay;
    if (this.isRunning) this.halt();
    this.isResizing = true;
    if (expand) this.fillTo(count + 1);
    else this.cutTo(count + 1);
    const motion = { toValue: this.heightOf(count), duration, easing, useNativeDriver: false };
    Animated.timing(this.height, motion).start(() => {
      this.isExpanded = expand;
      this.displayCount = count;
      this.isResizing = false;
      this.goOn();
      done?.();
      onCallbackExpanded?.(expand);
    });
  }

  private fillTo(count: number): void {
    const last = this.rows.at(-1);
    if (last && this.rows.length < count)
      this.append(this.queue.takeAfter(last.id, count - this.rows.length));
  }

  private cutTo(count: number): void {
    this.stoppedAt = null;
    this.show(this.rows.slice(0, count));
    this.queue.goOnAfter(this.rows.at(-1)?.id);
  }
}
