import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import type { AppDispatch } from '@/core/store/types';
import { getOffLineUserIds, type LastOnline, updateOffLineTime } from './database/friendPresence';
import { replaceFriends, type ServerFriend } from './database/friendRecords';
import { friendChanges } from './database/localChanges';
import { openHandle } from './database/manager';
import { downloadList, type ListedPage } from './downloadList';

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

/** Downloads all friends and puts them in place of those on the device. */
export async function getFriendsFromServer(dispatch: AppDispatch, done: FriendsDone): Promise<void> {
  const ask = (page: number) =>
    new Promise<ListedPage<ServerFriend, number> | null>((resolve) =>
      dispatch(
        callApi({
          api: apiPaths.API_FRIEND_PAGE_LIST,
          method: 'GET',
          body: { page, limit: PAGE },
          success: ({ data }) =>
            resolve({ rows: data?.list, next: page + 1 < (data?.total_page || 1) ? page + 1 : undefined }),
          done: () => resolve(null),
        }),
      ),
    );
  const { gatherChanges } = friendChanges;
  const friends = await downloadList({ first: 0, ask, gatherChanges, replace: replaceFriends });
  done(friends !== null, friends);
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
