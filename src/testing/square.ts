import { act } from '@testing-library/react-native';
import { installHost } from './host';
import { type Answers, byPath, type HttpCall, ok } from './http';
import { openScreens, pass, signIn } from './screens';
import { ming } from './users';

interface SquareScene {
  /** The posts of the newest tab, on which the square opens. */
  posts?: object[];
  /** The service's answers by path; what they lack is a success. */
  answers?: Answers;
  /** Dispatched before the square opens. */
  actions?: object[];
  params?: object;
  isTourist?: boolean;
  host?: Parameters<typeof installHost>[0];
}

export const NEWEST = '/feed/list/public';

export const queryOf = ({ url }: HttpCall) => url.slice(url.indexOf('?') + 1);

/** The square with 小明 signed in, on the real store and navigator. Needs fake timers. */
export async function openSquare({
  posts = [],
  answers,
  actions = [],
  params,
  isTourist,
  host,
}: SquareScene = {}) {
  const app = await openScreens({
    real: ['Square'],
    stack: ['BottomTabScreen'],
    host: installHost(host),
    reply: byPath({ [NEWEST]: ok({ datas: posts, to: 0, now: 50 }), ...answers }),
  });
  const dispatch = async (action: object) => {
    act(() => void app.store.dispatch(action as never));
    await pass();
  };
  await dispatch(signIn(ming, isTourist));
  for (const action of actions) await dispatch(action);
  await app.open('Square', params);
  return { ...app, dispatch };
}
