/** What stands for a `{key}` of a message; it may carry more, for the card that a tap opens. */
export interface TemplateValue {
  name?: string | number | null;
  color?: string;
  clickable?: boolean;
}

export interface NewsletterMessage {
  id: unknown;
  event_time?: number;
  /** a template with `{key}` placeholders */
  text?: string;
  data?: Record<string, TemplateValue | null | undefined> | null;
  /** the row has a button into a room */
  join_room?: boolean;
  btn_text?: string;
  room_id?: string;
  entry_from?: string;
}

/** A circle of messages. A newer list waits until the pass through the current one is over. */
export class NewsQueue {
  private list: readonly NewsletterMessage[] = [];
  private pending: readonly NewsletterMessage[] | null = null;
  private cursor = 0;
  private loopCompleted = false;

  get isEmpty(): boolean {
    return this.list.length === 0;
  }

  /** Of the current pass. */
  get remaining(): number {
    return this.list.length - this.cursor;
  }

  offer(list: readonly NewsletterMessage[]): void {
    if (this.isEmpty) this.list = [...list];
    else this.pending = [...list];
  }

  next(): NewsletterMessage | undefined {
    if (this.loopCompleted && this.pending) {
      this.list = this.pending;
      this.pending = null;
      this.cursor = 0;
    }
    return this.take(1)[0];
  }

  /** From the current list, round the circle as often as needed. */
  take(count: number): NewsletterMessage[] {
    const { list, cursor } = this;
    if (this.isEmpty) return [];
    this.cursor = (cursor + count) % list.length;
    this.loopCompleted = cursor + count >= list.length;
    return Array.from({ length: count }, (_, i) => list[(cursor + i) % list.length]!);
  }

  /** From the start of the list when it doesn't hold that message. */
  takeAfter(id: unknown, count: number): NewsletterMessage[] {
    if (!this.goOnAfter(id)) this.cursor = 0;
    const taken = this.take(count);
    this.loopCompleted = false;
    return taken;
  }

  /** Answers whether the list holds that message. */
  goOnAfter(id: unknown): boolean {
    const place = this.list.findIndex((message) => message.id === id);
    if (place < 0) return false;
    this.cursor = (place + 1) % this.list.length;
    this.loopCompleted = false;
    return true;
  }
}
