import { Record, type RecordOf } from 'immutable';

export interface BirthdayUserFields {
  event_id: string | null;
  /** None of "pending", "editing", "error" and "": a card was sent. */
  status: string | null;
  user_id: string | null;
  name: string | null;
  image: string | null;
  birthday_time: number | string | null;
  birthday_str: string;
  is_read: boolean | null;
  valid_send_times: readonly unknown[];
  words: string;
  uid: number;
  update_time: string;
  /** when the card is delivered; in the history a date such as "2024-05-03" */
  send_time_str: string;
  /** `type` of the card */
  theme_type: string;
  /** "send" or "recv" in the history */
  action_type: string;
}

/** A friend's birthday, with the card for it. The host gets the whole record when a card is sent. */
export const BirthdayUser = Record<BirthdayUserFields>(
  {
    event_id: null,
    status: null,
    user_id: null,
    name: null,
    image: null,
    birthday_time: null,
    birthday_str: '',
    is_read: null,
    valid_send_times: [],
    words: '',
    uid: 0,
    update_time: '',
    send_time_str: '',
    theme_type: '',
    action_type: '',
  },
  'BirthdayUser',
);
export type BirthdayUser = RecordOf<BirthdayUserFields>;

export interface BirthdayThemeFields {
  type: string;
  name: string;
  image: string;
  background: string;
  /** None, or a count of 0: free. "dim" are diamonds, any other type gold coins; `pop` is what the friend gains. */
  price: { count?: number; type?: string; pop?: number } | null;
  good_type: string;
  gift_type: string;
}

/** A greeting card. */
export const BirthdayTheme = Record<BirthdayThemeFields>(
  { type: '', name: '', image: '', background: '', price: null, good_type: '', gift_type: '' },
  'BirthdayTheme',
);
export type BirthdayTheme = RecordOf<BirthdayThemeFields>;

export interface BirthdayProductFields {
  good_type: string;
  name: string;
  image: string;
  /** texts to be shown, as the next two */
  old_price: string;
  new_price: string;
  rate_off: string;
  /** Only a product that the server calls unbought can be bought. */
  had_buy: boolean;
}

/** Something that costs less around the user's birthday. */
export const BirthdayProduct = Record<BirthdayProductFields>(
  { good_type: '', name: '', image: '', old_price: '', new_price: '', rate_off: '', had_buy: true },
  'BirthdayProduct',
);
export type BirthdayProduct = RecordOf<BirthdayProductFields>;
