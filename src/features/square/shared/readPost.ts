import { isMoment, Moment } from '@/features/square/state/records';

/** The post in a route's parameter; a link may have put any text there. */
export function readPost(value: unknown): Moment | undefined {
  if (isMoment(value)) return value;
  return typeof value === 'object' && value !== null && '_id' in value
    ? Moment(value as Partial<Moment>)
    : undefined;
}
