import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import type { AppDispatch } from '@/core/store/types';
import { getOffLineUserIds, type LastOnline, updateOffLineTime } from './database/friendPresence';
import { replaceFriends, type ServerFriend } from './database/friendRecords';
import { friendChanges } from './database/localChanges';
import { openHandle } from './database/manager';

declare global {
  interface Endpoints {
    [apiPaths.API_FRIEND_PAGE_LIST]: {
      body: { page: number; limit: number };
      data: { list?: ServerFriend[]; total_page?: number } | null;
    };
    [apiPaths.API_UPDATE_USER_LAST_TIME]: {
      body: { user_ids: string };
      data: { datas?: LastOnline[] } | null;
    };
  }
}

const PAGE = 50;
const IDS_AT_ONCE = 30;

type FriendsDone = (ok: boolean, list: ServerFriend[] | null) => void;

/**
 * Downloads all friends, page after page, and puts them in place of those on the device. When a page fails,
 * or the user has signed out meanwhile, the device keeps what it has.
 */
export function getFriendsFromServer(dispatch: AppDispatch, done: FriendsDone): void {
  const database = openHandle();
  const changes = friendChanges.gatherChanges();
  const friends: ServerFriend[] = [];
  let isAnswered = false;

  const end = (ok: boolean) => {
    changes.stop();
    done(ok, ok ? friends : null);
  };
  const finish = () => {
    try {
      if (database) replaceFriends(database, friends, changes.gathered);
    } catch {
      end(false);
      return;
    }
    end(true);
  };

  const ask = (page: number) => {
    let pages: number | undefined;
    dispatch(
      callApi({
        api: apiPaths.API_FRIEND_PAGE_LIST,
        method: 'GET',
        body: { page, limit: PAGE },
        success: ({ data }) => {
          pages = data?.total_page || 1;
          if (!data?.list) return;
          isAnswered = true;
          for (const friend of data.list) friends.push(friend);
        },
        done: () => {
          if (pages === undefined || openHandle() !== database) end(false);
          else if (page + 1 < pages) ask(page + 1);
          else if (isAnswered) finish();
          else end(false);
        },
      }),
    );
  };
  ask(0);
}

/** Refreshes when the offline friends seen last were online; a batch that fails is left out. */
export async function getOffLineFriends(
  dispatch: AppDispatch,
  done: (ok: boolean, entries: LastOnline[]) => void,
): Promise<void> {
  const database = openHandle();
  const entries: LastOnline[] = [];
  const ids = await getOffLineUserIds().catch(() => []);
  if (ids.length === 0) {
    done(false, entries);
    return;
  }
  const ask = (from: number) => {
    dispatch(
      callApi({
        api: apiPaths.API_UPDATE_USER_LAST_TIME,
        method: 'GET',
        body: { user_ids: ids.slice(from, from + IDS_AT_ONCE).join(',') },
        success: ({ data }) => {
          entries.push(...(data?.datas ?? []));
        },
        done: () => {
          if (openHandle() !== database) done(false, []);
          else if (from + IDS_AT_ONCE < ids.length) ask(from + IDS_AT_ONCE);
          else updateOffLineTime(entries, () => done(true, entries));
        },
      }),
    );
  };
  ask(0);
}
