import { type List, Record, type RecordOf } from 'immutable';
import { givenFields, readRows } from '@/core/store/answers';
import { append, indexBy } from '@/core/store/listIndex';
import { formatDate } from '@/core/utils/dateUtils';
import { textOf } from '@/core/utils/values';
import type { LevelGift } from './petItems';

export interface PetLogFields {
  _id: string;
  time: number | null;
  status: string;
  pet_id: string;
  /** who gave, fed or received */
  user_id: string;
  /** the gift, the room of a summons or the food */
  child_type: string;
  /** "gift", "send_gift", "feed", "save", "export", "merge", "boined", "grow_up", "hatching" or "level_gift" */
  type: string;
  user_image: string;
  user_name: string;
  /** the first entry of its date in the list */
  showTime: boolean;
  /** the local date, as "YYYY-MM-DD" */
  formatTime: string;
  count: number;
  /** experience that the pet got */
  exp: number;
  /** a ready-made line in place of the composed one */
  text: string;
  extra: {
    real_exp?: number;
    leave_time?: number | null;
    hatch_duration?: number;
    hatch_left?: number;
    boin_time?: number;
    multi?: number;
    gifts?: ReadonlyArray<LevelGift | null>;
  };
}

/** An entry of a pet's action list, growth diary or gift history. */
export const PetLog = Record<PetLogFields>(
  {
    _id: '',
    time: null,
    status: '',
    pet_id: '',
    user_id: '',
    child_type: '',
    type: '',
    user_image: '',
    user_name: '',
    showTime: false,
    formatTime: 'YYYY-MM-DD',
    count: 1,
    exp: 0,
    text: '',
    extra: {
      real_exp: 0,
      leave_time: null,
      hatch_duration: 0,
      hatch_left: 0,
      boin_time: 0,
      multi: 1,
      gifts: [],
    },
  },
  'PetLog',
);
export type PetLog = RecordOf<PetLogFields>;

export type LogRow = Partial<PetLogFields>;

export interface LogUser {
  _id?: string;
  name?: string;
  image?: string;
}

/** Names and pictures come beside the entries. */
function withUsers(rows: readonly LogRow[], users?: readonly LogUser[]): LogRow[] {
  const byId = new Map((readRows(users) ?? []).map((user) => [user._id, user]));
  return rows.map((row) => {
    const user = byId.get(row.user_id);
    return {
      ...givenFields(row),
      child_type: textOf(row.child_type),
      user_image: user?.image ?? '',
      user_name: user?.name ?? '',
    };
  });
}

const positionsByDate = indexBy<PetLog>(({ formatTime }) => formatTime);

/** Adds a page of entries; the first of each date shows it. */
export function appendDatedLogs(
  held: List<PetLog>,
  rows: readonly LogRow[],
  users?: readonly LogUser[],
): List<PetLog> {
  const dates = new Set<string>();
  const logs = withUsers(rows, users).map((row) => {
    const formatTime = formatDate(row.time, 'yyyy-MM-dd');
    const showTime = !!formatTime && !dates.has(formatTime) && positionsByDate(held, formatTime).length === 0;
    dates.add(formatTime);
    return PetLog({ ...row, formatTime, showTime });
  });
  return append(held, logs);
}

/** Adds the gifts among the entries. */
export function appendGiftLogs(
  held: List<PetLog>,
  rows: readonly LogRow[],
  users?: readonly LogUser[],
): List<PetLog> {
  const gifts = rows.filter(({ type, child_type }) => type === 'gift' && child_type);
  return held.concat(withUsers(gifts, users).map((row) => PetLog(row)));
}
