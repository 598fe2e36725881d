import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { toast } from '@/core/host/toast';
import type { AppThunk, RootState } from '@/core/store/types';
import { textOf } from '@/core/utils/values';
import { updateMomentDetails } from '@/features/square/state/momentActions';
import { feedTypes } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { mentionedIds } from '../writing/mentions';
import { type Place, placeFields } from '../writing/place';

const SHORTEST_DESCRIPTION = 5;

/** Such a song has no name of its own: its singer gives it one. */
export function checkIsFiveMinutesSingMusic(
  { checkRegisterReducer }: RootState,
  { feed_type, audios }: Moment,
): boolean {
  const ids = checkRegisterReducer.data?.five_minutes_sing_music_ids;
  return (
    feed_type === feedTypes.song &&
    Boolean(ids) &&
    String(ids).split(',').includes(String(audios?.[0]?.song_id))
  );
}

interface SongEdit {
  /** With the topics as they are now. */
  post: Moment;
  hadTopics: boolean;
  text: string;
  songName: string;
  place: Place | null;
}

/** Dispatching answers whether the changes went out; if not, the user has read why. */
export const saveSong =
  ({ post, hadTopics, text, songName, place }: SongEdit): AppThunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const isNamed = checkIsFiveMinutesSingMusic(state, post);
    const refusal =
      (text.length < SHORTEST_DESCRIPTION && '编辑歌曲说明至少5个字') ||
      (isNamed && !songName.trim() && '请编辑歌曲名称');
    if (refusal) {
      toast(refusal);
      return false;
    }
    const audio = post.audios?.[0];
    const isRenamed = isNamed && songName !== textOf(audio?.song_name);
    const at_user_ids = mentionedIds(state);
    const subjects = post.subjects ?? [];
    dispatch(
      callApi({
        api: apiPaths.API_FEED_POST_UPDATE,
        body: {
          post_id: post._id,
          apiver: state.app.rnsv,
          text,
          ...(isRenamed && { newSongName: songName, hash: audio?.hash }),
          ...(Boolean(at_user_ids || post.at_users?.length) && { at_user_ids }),
          ...((subjects.length > 0 || hadTopics) && { subjects }),
          ...placeFields(place),
        },
        loading: true,
        success: ({ data }) =>
          data && dispatch(updateMomentDetails({ item: post, newPost: data.new_post, now: data.now })),
        fail: (failure) => toast(failureText(failure, '更新失败')),
      }),
    );
    return true;
  };
