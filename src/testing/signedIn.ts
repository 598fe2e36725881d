import type { ChatEventRecord } from '@/core/platform/hostTypes';
import type { ScreenLoader } from '@/shell/navigation/screens';
import { getChatData, needGetMessageFromServer, updateChatList } from '@/socialData/conversationStore';
import { getFamilyChat } from '@/socialData/familyChatStore';
import { insertAllData, type ServerFriend } from '@/socialData/localDatabase';
import { initFriendRealm } from '@/socialData/state/friendActions';
import { userInfo } from '@/socialData/state/userActions';
import { installHost } from './host';
import { type Answers, byPath } from './http';
import { openScreens } from './screens';
import { openSocialData } from './socialData';
import type { TestStore } from './store';
import { ming } from './users';

type Route = Parameters<typeof openScreens>[0]['real'][number];

export interface Scene {
  /** The bottom tab on show. */
  tab?: ScreenLoader;
  /** The page above it. */
  route?: Route;
  /** By path; what they lack is an empty success. They may be changed later. */
  answers?: Answers;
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
    reply: byPath(answers),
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
