/** The hub on the real store, opened anew for each test. */

import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { openLocalData } from '@/features/login/state/signInSteps';
import { setMusicPlayer } from '@/features/square/shared/music';
import { openHub } from '@/shell/app/hub';
import { userInfo } from '@/socialData/state/userActions';
import {
  createTestStore,
  type HttpCall,
  installHost,
  installHttp,
  ming,
  type RecordingHost,
  setPlatform,
  type TestStore,
} from '.';
import { removeDatabases } from './sqlite';

export const user = { ...ming, token: { access_token: ming.token } };

export let store: TestStore;
export let host: RecordingHost;
export let requests: HttpCall[];
/** What the service answers, by a part of the address. */
let answers: { [path: string]: unknown };
let closeHub: () => void;

export function signIn(fields: object = {}): void {
  store.dispatch(userInfo({ ...user, ...fields }, true));
  store.dispatch(openLocalData({ ...user, ...fields }));
}

export function answerWith(byPart: typeof answers): void {
  answers = byPart;
}

beforeEach(() => {
  removeDatabases();
  setPlatform('android');
  answers = {};
  requests = installHttp(({ url }) => {
    const path = Object.keys(answers).find((part) => url.includes(part));
    return { json: { code: path ? 1000 : 1001, message: '', data: path && answers[path] } };
  });
  host = installHost();
  store = createTestStore({}, [apiMiddleware]);
  closeHub = openHub(store);
});
afterEach(() => {
  closeHub();
  setMusicPlayer(undefined);
  jest.restoreAllMocks();
});

export const state = () => store.getState();
export const asked = (path: string) => requests.filter(({ url }) => url.includes(path));
export const socketPush = (payload: { type: string; [field: string]: unknown }) =>
  host.push('ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET', { type: 'notify_server', payload });
