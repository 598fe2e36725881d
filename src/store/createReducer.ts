import type { StoreAction } from './types';

export type Handler<State> = (state: State, action: StoreAction) => State;
export type HandlerMap<State> = { readonly [type: string]: Handler<State> | undefined };

export interface SliceReducer<State> {
  (state: State | undefined, action: StoreAction): State;
  /** The action types that can change the slice: the root reducer asks no other slice. */
  readonly handlers: HandlerMap<State>;
}

/**
 * A slice from its declared start and a table of what each action type does.
 * A start that needs the device's language or the clock is given as a function.
 */
export function createReducer<State>(
  initialState: State | (() => State),
  handlers: HandlerMap<State>,
): SliceReducer<State> {
  let start: State | undefined;
  const initial = () => {
    start ??= typeof initialState === 'function' ? (initialState as () => State)() : initialState;
    return start;
  };
  const known = new Map(Object.entries(handlers));
  const reducer = (state: State | undefined, action: StoreAction): State => {
    const current = state === undefined ? initial() : state;
    const handler = known.get(action.type);
    return handler ? handler(current, action) : current;
  };
  return Object.assign(reducer, { handlers });
}
