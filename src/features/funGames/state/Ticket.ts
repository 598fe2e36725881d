import { Record, type RecordOf } from 'immutable';

export interface TicketFields {
  _id: string;
  /** milliseconds; -1 while it is unused */
  use_time: number;
  /** 1 usable, 2 used, 3 expired */
  status: number;
  create_time: number | null;
  /** milliseconds; -1 for never */
  expires: number | null;
  game_type: string;
  user_id: string;
}

/** Admits to one match of a championship. */
export const Ticket = Record<TicketFields>(
  { _id: '', use_time: -1, status: 3, create_time: null, expires: null, game_type: '', user_id: '' },
  'Ticket',
);
export type Ticket = RecordOf<TicketFields>;
