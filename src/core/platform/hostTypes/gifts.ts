/** How the sending of a gift ended. All other parameters of the request come back as they were. */
export interface GiftEnd extends Record<string, unknown> {
  /** 1000 when the gift was paid; of "ACTION_NATIVE_SEND_GIFT_END" its absence means the same. */
  code?: number;
  /** As in the request: it names the screen that plays the gift. */
  type?: string;
  /** The gift that the user chose, as the service names it. */
  gift_type?: string;
  /** Of a gift for a post, as in the request. */
  post_id?: string;
  /** The post's new totals: all its gifts, and the popularity that they brought. Without them it keeps the old ones. */
  gifts?: { count: number; popular: number };
}

/** A gift, also one that is no longer sold. */
export interface KnownGift {
  /** As the service names it. */
  type: string | number;
  /** The name that users read. */
  gift_name?: string;
  /** The address of its picture. */
  gift_image?: string;
  /** The picture's file as a "file://" address, which goes before `gift_image`. */
  gift_image_local?: string;
}
