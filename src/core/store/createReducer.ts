import type { UnknownAction } from 'redux';
import type { ActionOf, ActionType, StoreAction } from './actions';

export type Handler<State, Type extends ActionType> = (state: State, action: ActionOf<Type>) => State;
export type HandlerMap<State> = { readonly [Type in ActionType]?: Handler<State, Type> };

export interface SliceReducer<State> {
  (state: State | undefined, action: StoreAction | UnknownAction): State;
  /** By the action types that can change the slice: the root reducer asks no other slice. */
  readonly handlers: object;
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
  const known = new Map<string, (state: State, action: never) => State>(Object.entries(handlers));
  const reducer = (state: State | undefined, action: StoreAction | UnknownAction): State => {
    const current = state === undefined ? initial() : state;
    const handler = known.get(action.type);
    // It was found by the action's type.
    return handler ? handler(current, action as never) : current;
  };
  return Object.assign(reducer, { handlers });
}
