import { act, fireEvent, screen } from '@testing-library/react-native';
import { updateTourist, userInfo } from '@/socialdata/state/userActions';
import type { AppThunk } from '@/store/types';
import { installHost } from './host';
import { type HttpCall, type HttpReply, ok } from './http';
import { openScreens, pass } from './screens';
import { ming } from './users';

type Answer = HttpReply | ((call: HttpCall) => HttpReply | Promise<HttpReply>);

interface SquareScene {
  /** The posts of the newest tab, on which the square opens. */
  posts?: object[];
  /** The service's answers by path; what they lack is a success. */
  answers?: Record<string, Answer>;
  /** Dispatched before the square opens. */
  actions?: object[];
  params?: object;
  isTourist?: boolean;
  host?: Parameters<typeof installHost>[0];
}

export const NEWEST = '/feed/list/public';

export const queryOf = ({ url }: HttpCall) => url.slice(url.indexOf('?') + 1);

/** An answer that waits until the test gives it; `give` takes the requests in their order. */
export function heldAnswers() {
  const waiting: ((reply: HttpReply) => void)[] = [];
  return {
    answer: () => new Promise<HttpReply>((resolve) => waiting.push(resolve)),
    async give(request: number, reply: HttpReply = ok()) {
      waiting[request]?.(reply);
      await pass();
    },
  };
}

export const signIn =
  (user: typeof ming, isTourist = false): AppThunk =>
  (dispatch) => {
    dispatch(userInfo({ ...user, token: { access_token: user.token } }, true));
    dispatch(updateTourist(isTourist));
  };

/** The square with 小明 signed in, on the real store and navigator. Needs fake timers. */
export async function openSquare({
  posts = [],
  answers,
  actions = [],
  params,
  isTourist,
  host,
}: SquareScene = {}) {
  const byPath: Record<string, Answer> = { [NEWEST]: ok({ datas: posts, to: 0, now: 50 }), ...answers };
  const app = await openScreens({
    real: ['Square'],
    stack: ['BottomTabScreen'],
    host: installHost(host),
    reply: (call) => {
      const answer = byPath[new URL(call.url).pathname] ?? ok();
      return typeof answer === 'function' ? answer(call) : answer;
    },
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

/** A tap on the first control with this label, after every tap guard has run out. */
export async function tapLabel(label: string): Promise<void> {
  await pass(2001);
  fireEvent.press(screen.getAllByLabelText(label)[0]!);
  await pass();
}
