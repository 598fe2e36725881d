import type { Map as ImmutableMap } from 'immutable';

/**
 * Fields of a slice whose names come from the server, such as its tabs: no type can list them. With a door of
 * their own, the compiler still refuses a misspelt name anywhere else.
 */
const byName = (slice: object) => slice as ImmutableMap<string, unknown>;

/** `otherwise` tells the type, and is the answer until the field is set. */
export const getNamed = <Value>(slice: object, name: string, otherwise: Value): Value =>
  (byName(slice).get(name) as Value | null | undefined) ?? otherwise;

export const setNamed = <Slice extends object>(slice: Slice, fields: Record<string, unknown>): Slice =>
  byName(slice).merge(fields) as object as Slice;
