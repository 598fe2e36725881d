import { List, Record, type RecordOf } from 'immutable';
import { readRows } from '@/core/store/answers';
import { append, indexBy } from '@/core/store/listIndex';
import { formatDate } from '@/core/utils/dateUtils';

export interface PlanetOwner {
  user_id?: string;
  name?: string;
  image?: string;
  /** the decoration around the picture; the host gets all of it */
  avatar_box?: { avatar_box_type?: string } | null;
  /** popularity */
  pop?: number;
  role?: { titles?: readonly { text?: string; type?: string | number }[] | null } | null;
}

export interface PlanetFields {
  _id: string;
  name: string;
  /** when it was occupied, in milliseconds */
  owner_time: number;
  expire_time: number;
  status: number;
  created_at: string;
  updated_at: string;
  /** what the owner announces */
  describe: string;
  /** its picture */
  url: string;
  owners: readonly unknown[];
  owner_infos: readonly PlanetOwner[] | null;
  /** In the history: the first row of its year, and of its day. */
  showYear: boolean;
  showDate: boolean;
}

/** A planet, or the record of somebody occupying one. */
export const Planet = Record<PlanetFields>(
  {
    _id: '',
    name: '',
    owner_time: 0,
    expire_time: 0,
    status: 1,
    created_at: '',
    updated_at: '',
    describe: '',
    url: '',
    owners: [],
    owner_infos: [],
    showYear: true,
    showDate: true,
  },
  'Planet',
);
export type Planet = RecordOf<PlanetFields>;

export interface PlanetUserFields {
  /** of the request or the residence */
  _id: string;
  /** the planet */
  galaxy_id: string;
  user_id: string;
  apply_time: number;
  join_time: number;
  status: number;
}

/** Somebody who lives on a planet, or asks to. */
export const PlanetUser = Record<PlanetUserFields>(
  { _id: '', galaxy_id: '', user_id: '', apply_time: 0, join_time: 0, status: 0 },
  'PlanetUser',
);
export type PlanetUser = RecordOf<PlanetUserFields>;

/** More planets fit on the sphere only when they all have owners. */
const SPHERE_SIZE = 60;

type SentFields = Partial<PlanetFields>;

/** The server spreads a planet's fields over three levels; the innermost holds. */
export interface PlanetRow extends SentFields {
  star_info?: SentFields & { info?: SentFields };
  record_info?: SentFields;
}

export const ownersOf = ({ owner_infos }: SentFields): readonly PlanetOwner[] => readRows(owner_infos) ?? [];

export const hasOwners = (planet: SentFields): boolean => ownersOf(planet).length > 0;

/** Chooses the planets for the sphere, in the server's order: all that have owners, then the first of the others. */
export function choosePlanets(rows: readonly PlanetRow[]): List<Planet> {
  let free = SPHERE_SIZE - rows.filter(hasOwners).length;
  const chosen = rows.filter((row) => hasOwners(row) || free-- > 0);
  return List(chosen.map((row) => Planet({ ...row, ...row.star_info, ...row.star_info?.info })));
}

const yearOf = (time: number) => formatDate(time, 'yyyy');
const dayOf = (time: number) => formatDate(time, 'yyyy-MM-dd');
const positionsByYear = indexBy<Planet>(({ owner_time }) => yearOf(owner_time));
const positionsByDay = indexBy<Planet>(({ owner_time }) => dayOf(owner_time));

export function appendRecords(held: List<Planet>, rows: readonly PlanetRow[]): List<Planet> {
  const seen = new Set<string>();
  const records = rows.map((row) => {
    const record = Planet({ ...row, ...row.star_info, ...row.record_info });
    const year = yearOf(record.owner_time);
    const day = dayOf(record.owner_time);
    const showYear = !seen.has(year) && positionsByYear(held, year).length === 0;
    const showDate = !seen.has(day) && positionsByDay(held, day).length === 0;
    seen.add(year).add(day);
    return record.merge({ showYear, showDate });
  });
  return append(held, records);
}
