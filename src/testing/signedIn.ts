import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import type { ScreenLoader } from '@/navigation/screens';
import type { ChatEventRecord } from '@/platform/hostTypes';
import { getChatData, needGetMessageFromServer, updateChatList } from '@/socialdata/conversationStore';
import { getFamilyChat } from '@/socialdata/familyChatStore';
import { insertAllData, type ServerFriend } from '@/socialdata/localDatabase';
import { initFriendRealm } from '@/socialdata/state/friendActions';
import { userInfo } from '@/socialdata/state/userActions';
import { installHost } from './host';
import { type HttpCall, type HttpReply, ok } from './http';
import { openScreens, pass } from './screens';
import { openSocialData } from './socialData';
import type { TestStore } from './store';
import { ming } from './users';

type Answer = HttpReply | ((call: HttpCall) => HttpReply | Promise<HttpReply>);
type Route = Parameters<typeof openScreens>[0]['real'][number];

export interface Scene {
  /** The bottom tab on show. */
  tab?: ScreenLoader;
  /** The page above it. */
  route?: Route;
  /** By path; what they lack is an empty success. They may be changed later. */
  answers?: Record<string, Answer>;
  /** What the device's database holds. With `chats` the conversations count as downloaded. */
  friends?: ServerFriend[];
  chats?: ChatEventRecord[];
  /** Further fields of the signed-in user. */
  user?: object;
  host?: Parameters<typeof installHost>[0];
  prepare?: (store: TestStore) => void;
}

/** Screens for 小明, with the device's database open. Needs fake timers. */
export function openSignedIn({ tab, route, answers = {}, friends, chats, user, host, prepare }: Scene) {
  return openScreens({
    tab,
    real: route ? [route] : [],
    stack: route ? ['BottomTabScreen', route] : ['BottomTabScreen'],
    host: installHost(host),
    reply: (call) => {
      const answer = answers[new URL(call.url).pathname] ?? ok();
      return typeof answer === 'function' ? answer(call) : answer;
    },
    prepare: (store) => {
      const database = openSocialData(ming.id);
      store.dispatch(userInfo({ ...ming, token: { access_token: ming.token }, ...user }, true));
      insertAllData(friends);
      store.dispatch(initFriendRealm(database));
      store.dispatch(getChatData(ming.id, database));
      store.dispatch(getFamilyChat(ming.id, database));
      if (chats) {
        store.dispatch(updateChatList(chats));
        store.dispatch(needGetMessageFromServer(false));
      }
      prepare?.(store);
    },
  });
}

/** Answers that wait until the test gives them; `give` takes the requests in their order. */
export { heldAnswers } from './square';

const listOf = (testID?: string) =>
  testID ? within(screen.getByTestId(testID, { includeHiddenElements: true })) : screen;

export const isPulled = (testID?: string): boolean =>
  listOf(testID).UNSAFE_getByType(PullToRefresh).props.refreshing;

export async function pull(testID?: string): Promise<void> {
  act(() => listOf(testID).UNSAFE_getByType(PullToRefresh).props.onRefresh());
  await pass();
}

export async function reachEnd(testID: string): Promise<void> {
  fireEvent(screen.getByTestId(testID), 'endReached');
  await pass();
}

/** Lays a list out in a window of this height, and scrolls it. */
export async function scrollTo(
  testID: string,
  y: number,
  height = 700,
  contentHeight = 100_000,
): Promise<void> {
  const list = screen.getByTestId(testID);
  const layoutMeasurement = { width: 375, height };
  fireEvent(list, 'layout', { nativeEvent: { layout: layoutMeasurement } });
  fireEvent(list, 'contentSizeChange', 375, contentHeight);
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 0, y },
      layoutMeasurement,
      contentSize: { width: 375, height: contentHeight },
    },
  });
  await pass(200);
}

/** A message of the user with this number; higher numbers are older. */
export const chatWith = (n: number, more: Partial<ChatEventRecord> = {}): ChatEventRecord => ({
  MSG_TYPE: 'SINGLE',
  CONVERSATION_ID: `c${n}`,
  USER_ID: `u${n}`,
  USER_NAME: `玩家${n}`,
  CHAT_MESSAGE: `消息${n}`,
  CHAT_TIME: Date.now() - n * 60_000,
  READ: true,
  ...more,
});

/** An offline friend; higher numbers were seen earlier. */
export const friend = (n: number, more: Partial<ServerFriend> = {}): ServerFriend => ({
  id: `u${n}`,
  uid: 200_000 + n,
  name: `玩家${n}`,
  status: `0:${1_700_000_000_000 - n}`,
  ...more,
});
