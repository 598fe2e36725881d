import type { ApiFailure, ResponseOf } from '@/core/api/apiTypes';
import type { BodyOf, Endpoint, OthersOf } from '@/core/api/endpoints';

declare global {
  /**
   * What each action carries beside its type, declared beside its creator or else its reducer:
   * `interface Actions { [actionType.SHOW_RN_MODAL]: { payload: { name: string } } }`.
   * Older actions carry their data at the top level. The outcome of a request is `Answered` or `Refused`.
   */
  interface Actions {}
}

export type ActionType = keyof Actions;

export type ActionOf<Type extends ActionType> = { [Each in Type]: { type: Each } & Actions[Each] }[Type];

export type PayloadOf<Type extends ActionType> = Type extends unknown
  ? 'payload' extends keyof Actions[Type]
    ? Exclude<Actions[Type]['payload'], undefined>
    : object
  : never;

/** What the reducers get. */
export type StoreAction = ActionOf<ActionType>;

interface Asked<Name extends Endpoint> {
  /** The request's options. */
  payload?: { body?: BodyOf<Name>; others?: OthersOf<Name> };
}

/** The action that a request to this endpoint may name as its `success`. Read it with `readAnswer`. */
export interface Answered<Name extends Endpoint> extends Asked<Name> {
  response: Partial<ResponseOf<Name>>;
  /** Never set: it ties the action type to its endpoint. */
  answers?: Name;
}

/** The action that a request may name as its `fail`. */
export interface Refused<Name extends Endpoint> extends Asked<Name> {
  error: ApiFailure;
}

type EndpointOf<Action> = 'answers' extends keyof Action ? Action['answers'] & Endpoint : never;
type SuccessTypes = { [Type in ActionType as EndpointOf<Actions[Type]>]: Type };

export type SuccessType<Name extends Endpoint> = SuccessTypes[Name & keyof SuccessTypes];

export type FailureType = {
  [Type in ActionType]: 'error' extends keyof Actions[Type] ? Type : never;
}[ActionType];
