/*
 * Turns a ticket's status into a button label and a line of time; an unknown status gives two
 * empty texts.
 */
import { formatDate } from '@/core/utils/dateUtils';
import type { Ticket } from '../state/Ticket';

export const USABLE = 1;
const USED = 2;
const EXPIRED = 3;

/**
 * For null, 0 and -1 the event word is dropped along with the date.
 */
const dated = (time: number | null, event: string) =>
  time && time > 0 ? formatDate(time, 'yyyy/MM/dd') + event : '';

/**
 * An `expires` of -1 means endless on a usable ticket; on an expired one it leaves the time empty.
 */
export function ticketTexts({ status, expires, use_time }: Ticket): { button: string; time: string } {
  if (status === USABLE)
    return { button: '使用', time: expires === -1 ? '永久有效' : dated(expires, '到期') };
  if (status === USED) return { button: '已使用', time: dated(use_time, '使用') };
  return status === EXPIRED ? { button: '已过期', time: dated(expires, '到期') } : { button: '', time: '' };
}
