import type { SliceReducer } from '@/core/store/createReducer';

const rows = [null, 'text', 3, {}, { _id: null }];
/** What a server can answer that nobody expects: nothing, an empty list for an object, rows that are none. */
const oddData = (fields: readonly string[]) => [
  undefined,
  null,
  {},
  [],
  ...(fields.includes('data') ? [rows] : []),
  Object.fromEntries(fields.map((field) => [field, null])),
  Object.fromEntries(fields.map((field) => [field, 'text'])),
  Object.fromEntries(fields.map((field) => [field, rows])),
];

/**
 * Sends a slice every action that it knows, with odd answers whose `fields` are lists by right ("data": the answer
 * itself), and without any answer. A slice that fails throws.
 */
export function sendOddAnswers<State>(
  reducer: SliceReducer<State>,
  fields: readonly string[],
  bodies: readonly object[] = [{}],
): void {
  for (const type of Object.keys(reducer.handlers)) {
    let state = reducer(undefined, { type: '' });
    state = reducer(state, { type });
    state = reducer(state, { type, payload: null, response: null });
    for (const body of bodies) {
      for (const data of oddData(fields)) {
        state = reducer(state, { type, payload: { body }, response: { code: 1000, data } });
      }
    }
  }
}
