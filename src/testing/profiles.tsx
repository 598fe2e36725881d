import { act } from '@testing-library/react-native';
import { userInfo } from '@/socialData/state/userActions';
import type { RecordingHost } from './host';
import { type Answers, byPath, type HttpReply, ok } from './http';
import { openScreens } from './screens';
import { ming } from './users';

/** The screens of profiles, with Ming signed in. A path that `replies` lacks gets an answer without data. */
export async function openProfileScreens(replies: Answers = {}, own: object = {}, host?: RecordingHost) {
  const app = await openScreens({
    real: ['PersonalInfo', 'Me', 'EditUserInfo', 'PhotoWall', 'AvatarHistory'],
    stack: ['BottomTabScreen'],
    host,
    reply: byPath(replies, ok(null)),
  });
  act(() => app.store.dispatch(userInfo({ ...ming, token: { access_token: ming.token }, ...own }, true)));
  return app;
}

/** An answer that comes after so many milliseconds. */
export const after = (ms: number, reply: HttpReply) => () =>
  new Promise<HttpReply>((resolve) => setTimeout(() => resolve(reply), ms));
