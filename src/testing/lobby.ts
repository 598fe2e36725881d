import { act } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import type { RouteName } from '@/core/routing/routes';
import { type Answers, byPath, type HttpReply, ok } from './http';
import { openScreens } from './screens';
import { ming } from './users';

export interface LobbyStart {
  /** By path; other requests are answered without data. */
  replies?: Answers;
  /** The server's configuration of the app. */
  config?: object;
  game?: object;
  isTourist?: boolean;
}

/** A screen of the game or of the own rooms over the tabs, with 小明 signed in at level 5. */
export async function openAsPlayer(route: Exclude<RouteName, 'BottomTabScreen'>, start: LobbyStart = {}) {
  const { replies = {}, config = {}, game = { level: 5, win: 1 }, isTourist = false } = start;
  const app = await openScreens({
    real: [route, 'ZuvovereGameBoard'],
    stack: ['BottomTabScreen'],
    reply: byPath(replies, ok(null)),
  });
  const signIn = (Tourist: boolean) =>
    act(() => {
      const data = { ...ming, game, token: { access_token: ming.token } };
      app.store.dispatch({ type: legacyActionTypes.USER_INFO, data });
      app.store.dispatch({ type: legacyActionTypes.IS_TOURIST, Tourist });
    });
  signIn(isTourist);
  act(() => void app.store.dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, data: config }));
  await app.open(route);
  return { ...app, signIn, entries: () => app.host.sent('enterRoom') };
}

/** A reply that waits until the test gives it. */
export function heldReply() {
  const waiting: ((reply: HttpReply) => void)[] = [];
  return {
    reply: () => new Promise<HttpReply>((resolve) => waiting.push(resolve)),
    give: (reply: HttpReply) => waiting.shift()?.(reply),
  };
}
