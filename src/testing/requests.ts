import { fromJS } from 'immutable';
import { legacyActionTypes } from '@/constants/actionTypes';
import type { AnyRequest, CallApiOptions } from '@/core/api/apiTypes';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { installHttp } from './http';
import { createTestStore } from './store';
import { ming } from './users';

export const HOST = 'https://api.test';

/** A store with a signed-in user, on a server that answers like this. */
export function signedInStore(reply: Parameters<typeof installHttp>[0]) {
  const calls = installHttp(reply);
  const store = createTestStore({ props: fromJS({ host: HOST, v: '1.2', channel: '官方' }) as any }, [
    apiMiddleware,
  ]);
  store.dispatch({ type: legacyActionTypes.USER_INFO, data: ming, token: ming.token });
  store.actions.length = 0;
  return { ...store, calls, types: () => store.actions.map(({ type }) => type) };
}

/** A request to an endpoint that the test has made up, for code that takes only declared ones. */
export const madeUp = <Request extends AnyRequest>(request: Request) =>
  request as AnyRequest as CallApiOptions & Pick<Request, 'success'>;
