/*
 * Derives what the birthday pages show from a friend, a card theme or the state. The functions
 * change nothing and turn missing data into false, "" or "免费".
 */
import type { RootState } from '@/core/store/types';
import { formatDate } from '@/core/utils/dateUtils';
import { textOf } from '@/core/utils/values';
import type { BirthdayTheme, BirthdayUser } from '../state/birthdayRecords';

const unsent = new Set(['pending', 'editing', 'error']);

/**
 * A missing status counts as unsent; any status outside the set counts as sent.
 */
export const isSent = ({ status }: BirthdayUser): boolean => !!status && !unsent.has(status);

/**
 * The year is left out: a birth on 2000-05-03 matches each 3 May.
 */
export const isBirthdayToday = ({ birthday_time }: BirthdayUser): boolean =>
  formatDate(birthday_time, 'M-d') === formatDate(Date.now(), 'M-d');

/** "" when the time of delivery holds no date. */
export const deliveryDay = ({ send_time_str }: BirthdayUser): string =>
  /\d{4}-\d{1,2}-\d{1,2}/.exec(send_time_str)?.[0] ?? '';

/**
 * A count of 0 or none is free. 30 of type 'dim' gives "30 钻"; any other type is priced in "金币".
 */
export function priceText({ price }: BirthdayTheme): string {
  if (!price?.count) return '免费';
  return `${price.count} ${price.type === 'dim' ? '钻' : '金币'}`;
}

/** "" for a card that is not among those on offer. */
export const themeNameOf = ({ birthday }: RootState, themeType: string | undefined): string =>
  themeType ? textOf(birthday.birthdayThemes.find(({ type }) => type === themeType)?.name) : '';

export const eventIdOf = ({ event_id }: BirthdayUser) => event_id;
