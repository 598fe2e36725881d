import { act, fireEvent, screen } from '@testing-library/react-native';
import { testIds } from '@/components/testIds';
import { userInfo } from '@/socialdata/state/userActions';
import type { RecordingHost } from './host';
import { type HttpCall, type HttpReply, ok } from './http';
import { openScreens, pass } from './screens';
import { ming } from './users';

export type Replies = Record<string, HttpReply | ((call: HttpCall) => HttpReply | Promise<HttpReply>)>;

/** The screens of profiles, with Ming signed in. A path that `replies` lacks gets an answer without data. */
export async function openProfileScreens(replies: Replies = {}, own: object = {}, host?: RecordingHost) {
  const app = await openScreens({
    real: ['PersonalInfo', 'Me', 'EditUserInfo', 'PhotoWall', 'AvatarHistory'],
    stack: ['BottomTabScreen'],
    host,
    reply(call) {
      const reply = replies[new URL(call.url).pathname] ?? ok(null);
      return typeof reply === 'function' ? reply(call) : reply;
    },
  });
  act(() => app.store.dispatch(userInfo({ ...ming, token: { access_token: ming.token }, ...own }, true)));
  return app;
}

/** The right side of the header of the page on top, after the time in which the app drops a second tap. */
export async function tapHeaderButton(): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_RIGHT));
  await pass();
}

/** An answer that comes after so many milliseconds. */
export const after = (ms: number, reply: HttpReply) => () =>
  new Promise<HttpReply>((resolve) => setTimeout(() => resolve(reply), ms));
