import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider } from '@/core/store/connect';
import { openHub } from '@/shell/app/hub';
import { Overlays } from '@/shell/app/overlays';
import { userInfo } from '@/socialData/state/userActions';
import { installHost } from './host';
import { type HttpCall, type HttpReply, installHttp, ok } from './http';
import { createTestStore } from './store';
import { ming } from './users';

/**
 * The overlays over an app in which 小明 is signed in, on the real store, with a recording host. `answers`
 * are the service's, by path; what they lack is answered with success. `below` stands for the screens.
 */
export async function openOverlays(
  answers: { [path: string]: (call: HttpCall) => HttpReply | Promise<HttpReply> } = {},
  below?: ReactNode,
) {
  const host = installHost();
  const requests = installHttp((call) => {
    const path = Object.keys(answers).find((part) => call.url.includes(part));
    return path ? answers[path]!(call) : ok();
  });
  const store = createTestStore({}, [apiMiddleware]);
  const closeHub = openHub(store);
  const drawn = render(
    <Provider store={store}>
      {below}
      <Overlays />
    </Provider>,
  );
  const wait = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));
  const signIn = async (user = ming) => {
    act(() => store.dispatch(userInfo({ ...user, token: { access_token: user.token } }, true)));
    await wait(0);
  };
  await signIn();
  return {
    host,
    store,
    wait,
    signIn,
    /** An action, and the time for what it shows to arrive. */
    dispatch: async (action: any) => {
      act(() => void store.dispatch(action));
      await wait();
    },
    /** A push of the service over the host's global socket. */
    push: async (type: string, fields: object) => {
      act(() =>
        host.push('ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET', {
          type: 'notify_server',
          payload: { type, ...fields },
        }),
      );
      await wait();
    },
    asked: (path: string) => requests.filter(({ url }) => url.includes(path)),
    toasts: host.toasts,
    current: () => store.getState().app.currentModal,
    close: () => {
      drawn.unmount();
      closeHub();
    },
  };
}

export type OpenOverlays = Awaited<ReturnType<typeof openOverlays>>;
