import { buildConfig } from '@/constants/buildConfig';
import { apiHosts } from '@/core/api/apiHosts';
import type { AnyRequest, IsInFront } from '@/core/api/apiTypes';
import { cacheType } from '@/core/api/cachePolicy';
import { requireParam } from '@/core/api/callApi';
import { deviceHeaders } from '@/core/api/deviceHeaders';
import { mayGetToken } from '@/core/api/ownHost';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { watchScreen } from '@/core/routing/watchScreen';
import type { CallApiAction, RootState } from '@/core/store/types';

/** A request action with everything settled that is known before anything is sent. */
export interface ApiRequest {
  action: CallApiAction;
  /** The options, with those filled in that have a default. */
  options: Omit<AnyRequest, 'fail'> &
    Required<Pick<AnyRequest, 'method' | 'cache' | 'timeout'>> & {
      fail: NonNullable<AnyRequest['fail']> | typeof SHOW_TOAST;
    };
  url: string;
  headers: Readonly<Record<string, unknown>>;
  /** JSON text; none for a GET */
  body: string | undefined;
  /** Address and body as one text: names the stored response and tells repeats. */
  key: string;
  /** The state when the action was dispatched. */
  state: RootState;
  isInFront: IsInFront;
}

/** The failure target that means: show the message as a toast. */
export const SHOW_TOAST = 'SHOW_TOAST';

export function describeRequest(action: CallApiAction, getState: () => RootState): ApiRequest {
  const state = getState();
  const given = action.payload;
  const options: ApiRequest['options'] = {
    ...given,
    method: given.method ?? 'POST',
    fail: given.fail ?? SHOW_TOAST,
    cache: given.cache ?? cacheType.NO_CACHE,
    timeout: given.timeout ?? buildConfig.HTTP_TIMEOUT,
  };
  const isPost = options.method === 'POST';
  const host = state.props.get('host') || apiHosts.URL_HOST_ZURI_RAVOZERI_ONLINE;
  const address = given.api.includes('http') ? given.api : host + given.api;
  const url = isPost
    ? address
    : address + requireParam((given.body as Record<string, unknown> | undefined) ?? {});
  const bodyText = JSON.stringify(given.body ?? {});
  return {
    action,
    options,
    url,
    headers: given.headers ?? defaultHeaders(state, mayGetToken(url, { bareDomain: true, apiHost: host })),
    body: isPost ? bodyText : undefined,
    // The same text as JSON.stringify({ api: url, body }), without writing the body twice.
    key: `{"api":${JSON.stringify(url)},"body":${bodyText}}`,
    state,
    isInFront: watchScreen(getState),
  };
}

/** Some requests go to addresses that came from outside: only the app's own servers get the token. */
function defaultHeaders(state: RootState, withToken: boolean): Record<string, unknown> {
  const launch = (name: keyof LaunchProps | 'solar_id') => state.props.get(name) || '';
  return {
    'x-access-token': withToken ? state.userInfoReducer.token || '' : '',
    ...deviceHeaders(),
    v: launch('v'),
    sv: launch('sv'),
    did: launch('did'),
    pid: launch('pid'),
    channel: launch('channel'),
    distinctid: launch('distinctid'),
    ssdeviceid: launch('ssdeviceid'),
    dvt: launch('dvt'),
    lag: launch('lag'),
    lng: launch('lng'),
    'temp-sid': launch('solar_id'),
  };
}
