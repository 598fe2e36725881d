/** A friend's birthday, with the greeting card for it. */
export interface BirthdayUserFields {
  /** The service's id of this birthday. */
  event_id: string | null;
  /** None of "pending", "editing", "error" and "": a card was sent. */
  status: string | null;
  /** The friend; of a received card, its sender. */
  user_id: string | null;
  /** That person's name. */
  name: string | null;
  /** The address of that person's avatar. */
  image: string | null;
  /** The birthday, in ms since 1970 or as a date's text. */
  birthday_time: number | string | null;
  /** The birthday as a text to be shown. */
  birthday_str: string;
  /** The user has seen the reminder. */
  is_read: boolean | null;
  /** The service's; the app only hands it on. */
  valid_send_times: readonly unknown[];
  /** The service's; the app only hands it on. */
  words: string;
  /** The service's; the app only hands it on. */
  uid: number;
  /** The service's; the app only hands it on. */
  update_time: string;
  /** When the card is delivered; of a sent or received one a date such as "2024-05-03". */
  send_time_str: string;
  /** `type` of the card. */
  theme_type: string;
  /** "send" or "recv" for a card that was sent or received, else "". */
  action_type: string;
}

/** A greeting card on offer. */
export interface BirthdayThemeFields {
  /** Tells the cards apart. */
  type: string;
  /** The card's name. */
  name: string;
  /** The address of its picture. */
  image: string;
  /** The address of another picture; the app doesn't show it. */
  background: string;
  /** None, or a count of 0: free. "dim" are diamonds, any other type gold coins; `pop` is what the friend gains. */
  price: { count?: number; type?: string; pop?: number } | null;
  /** The service's; the app only hands it on. */
  good_type: string;
  /** The service's; the app only hands it on. */
  gift_type: string;
}
