import { buildConfig } from '@/constants/buildConfig';
import type { ActionOf, ActionType, PayloadOf } from './actions';

export type ActionMarks = {
  err?: unknown;
  /** The action may only take effect for a signed-in user who is no tourist. */
  needLogin?: boolean;
  /** A mark of overlays and one-shot actions; the store treats them like any other. */
  noRepeat?: boolean;
};

export type AppAction<Type extends ActionType> = ActionOf<Type> & ActionMarks;

/** A payload whose fields are all optional may be left out. */
type WithPayload<Payload> = {} extends Payload ? { payload?: Payload } : { payload: Payload };

/** The common form of an action. Reducers may read fields of the payload without a test. */
export function actionCreator<Type extends ActionType>(
  description: { type: Type } & ActionMarks & NoInfer<WithPayload<PayloadOf<Type>>>,
): AppAction<Type>;
export function actionCreator(description: { type: string; payload?: unknown } & ActionMarks): object {
  const { type, payload = {}, err, needLogin, noRepeat } = description;
  if (buildConfig.DEBUG) {
    if (typeof type !== 'string') throw new Error('action 的type 必须是actionType中定义的');
    if (typeof payload !== 'object') throw new Error('payload 必须是object');
  }
  return { type, payload, err, needLogin, noRepeat };
}
