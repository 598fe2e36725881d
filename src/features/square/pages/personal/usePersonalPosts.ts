/*
 * Turns a page's owner into list requests, either for the own list or for another user's, and
 * files the answers in the store under pageKey. Paging starts from a null cursor and goes on from
 * the one the store kept. The stored refresh flag and the host's upload message both end in the
 * same reload.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import type { CallApiOptions } from '@/core/api/callApi';
import { freeText } from '@/core/api/queryText';
import { useAppStore } from '@/core/store/connect';
import { clearMomentData } from '@/features/square/state/momentActions';
import { feedTypes } from '@/features/square/state/postKinds';
import { loadRecordedSongs } from '@/features/square/state/recordedSongRequests';
import type { ListCursor } from '@/features/square/state/records';
import { userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { useHostMessage } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { POST_PAGE } from '@/ui/list/skipPages';
import { type Paging, usePaging } from '@/ui/list/usePaging';
import { useStoredFlag } from '../useStoredFlag';
import type { PageOwner } from './pageOwner';

/** The host's word for a song that is uploaded, and has thereby become a post. */
const SONG_UPLOADED = 1;

/** Loads a page's posts, again after each new one, and drops them when the page closes. */
export function usePersonalPosts(pageKey: string, { userId, isOwn, isAudio }: PageOwner): Paging {
  const { dispatch, getState } = useAppStore();
  const pageFrom = (from: ListCursor): CallApiOptions => {
    const common = { method: 'GET', others: { pageKey } } as const;
    const body = { from, ...POST_PAGE, feed_type: isAudio ? feedTypes.song : null };
    return isOwn
      ? {
          ...common,
          api: apiPaths.API_MOMENT_LIST_SELF,
          body,
          success: actionType.UPDATE_SQUARE_PERSONAL_LIST,
        }
      : {
          ...common,
          api: apiPaths.API_MOMENT_LIST_USER,
          body: { user_id: freeText(String(userId)), ...body },
          success: actionType.UPDATE_SQUARE_OTHER_USER_LIST,
        };
  };
  const paging = usePaging({
    hold: 1000,
    // Another user's page that lacks a user id has nothing to ask for, so null keeps the request
    // from being made.
    first: () => (isOwn || userId ? pageFrom(null) : null),
    next: ({ moment }) => {
      const page = moment.get(pageKey);
      // The cursor is compared with null because 0 is a valid one: a reply with to 0 leads to a
      // next request from 0, which a plain truth test would drop.
      return page && !page.noMoreData && page.personalMomentListTo != null
        ? pageFrom(page.personalMomentListTo)
        : null;
    },
  });

  useStoredFlag(storageKeys.REFRESH_MOMENT, paging.reload);
  useHostMessage('ACTION_LOCAL_MUSIC_UPLOAD_STATUS', ({ status }) => {
    if (status === SONG_UPLOADED) paging.reload();
  });
  useMount(() => {
    dispatch(loadRecordedSongs());
    return () => {
      dispatch(clearMomentData({ pageKey }));
      // The id is read at closing, not at mounting, so it belongs to whoever is signed in then.
      // Only a page opened without a user id refreshes that user's info.
      const ownId = userIdOf(getState());
      if (!userId && ownId) dispatch(getUserInfo(ownId));
    };
  });
  return paging;
}
