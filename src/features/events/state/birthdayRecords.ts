import { Record, type RecordOf } from 'immutable';
import type { BirthdayThemeFields, BirthdayUserFields } from '@/core/platform/hostTypes';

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
