import { act } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { byPath, type HttpCall, type HttpReply, ok } from './http';
import { openScreens, pass } from './screens';
import { ming } from './users';

type Surroundings = Parameters<typeof openScreens>[0];
type Reply = (call: HttpCall) => HttpReply | Promise<HttpReply>;

/** Screens of the feed over the tabs, with `ming` signed in. `replies` are by path, and can be changed later. */
export async function openFeedScreens(
  real: Surroundings['real'],
  replies: Record<string, Reply> = {},
  host?: Surroundings['host'],
) {
  const reply = byPath(replies);
  const app = await openScreens({ real, stack: ['BottomTabScreen'], reply, host });
  act(() => void app.store.dispatch({ type: legacyActionTypes.USER_INFO, code: 1000, data: ming }));

  /** Keeps the answers of a path back; the returned function answers its oldest request. */
  const holdBack = (path: string) => {
    const waiting: ((answer: HttpReply) => void)[] = [];
    replies[path] = () => new Promise((resolve) => waiting.push(resolve));
    return async (answer: HttpReply = ok()) => {
      waiting.shift()?.(answer);
      await pass();
    };
  };
  return { ...app, replies, holdBack };
}
