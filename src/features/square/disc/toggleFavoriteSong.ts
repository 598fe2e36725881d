/*
 * Adds a post to the favourites or takes it off, depending on the flag the post carries when the
 * thunk runs. Both requests use the same callOnce key, made from the post's id, and the store's
 * favourite status is updated only in the success callback.
 */
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import type { AppThunk } from '@/core/store/types';
import { updateFavoriteSongStatus } from '@/features/square/state/momentActions';
import type { Moment } from '@/features/square/state/records';

declare global {
  interface Endpoints {
    [apiPaths.API_REMOVE_FAVORITES_SONG]: {
      body: { plist_id: number; music_ids: (string | null)[]; song_ids: SongId[] };
    };
    [apiPaths.API_SAVE_FAVORITES_SONG]: {
      body: { plist_id: number; music_id: string | null; song_id: SongId; song_type: number };
    };
  }
}

type SongId = string | null | undefined;

/** The user's favourite background music for rooms. */
const plist_id = 1000;
const SONG_OF_A_POST = 4;

export const toggleFavoriteSong =
  (post: Moment): AppThunk =>
  (dispatch, getState) => {
    // The song id comes from the audio in the store, not from the post, so the post passed in must
    // be the one that audio belongs to. It is undefined while there is no audio info.
    const songId = getState().squareMedia.audioInfo?.songId;
    const request = post.is_favorite_song
      ? {
          api: apiPaths.API_REMOVE_FAVORITES_SONG,
          body: { music_ids: [post._id], plist_id, song_ids: [songId] },
        }
      : {
          api: apiPaths.API_SAVE_FAVORITES_SONG,
          body: { music_id: post._id, plist_id, song_id: songId, song_type: SONG_OF_A_POST },
        };
    dispatch(
      callOnce(`favoriteSong:${post._id}`, {
        ...request,
        noRepeat: true,
        success: () => dispatch(updateFavoriteSongStatus({ data: { item: post } })),
      }),
    );
  };
