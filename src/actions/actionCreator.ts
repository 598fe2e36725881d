import { buildConfig } from '@/constants/buildConfig';

export type AppAction<Payload = unknown> = {
  type: string;
  payload: Payload;
  err: unknown;
  /** The action may only take effect for a signed-in user who is no tourist. */
  needLogin: boolean | undefined;
  /** A mark of overlays and one-shot actions; the store treats them like any other. */
  noRepeat: boolean | undefined;
};

export interface ActionDescription<Payload> {
  type: string;
  payload?: Payload;
  err?: unknown;
  needLogin?: boolean;
  noRepeat?: boolean;
}

/** The common form of an action. Reducers may read fields of the payload without a test. */
export function actionCreator<Payload = {}>({
  type,
  payload = {} as Payload,
  err,
  needLogin,
  noRepeat,
}: ActionDescription<Payload>): AppAction<Payload> {
  if (buildConfig.DEBUG) {
    if (typeof type !== 'string') throw new Error('action 的type 必须是actionType中定义的');
    if (typeof payload !== 'object') throw new Error('payload 必须是object');
  }
  return { type, payload, err, needLogin, noRepeat };
}
