import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOverride } from './useOverride';
import type { Profile } from './useProfileUser';

/** Whether the viewer follows the user, and the user's fans. */
export function useFollow({ id, user, merged, isMySelf }: Profile) {
  const dispatch = useAppDispatch();
  const counted = isMySelf ? user : merged;
  const [isConcern, setConcern] = useOverride(!!merged?.is_followed);
  const [followerCount, setFollowerCount] = useOverride(counted?.feed_datas?.follower_count ?? 0);

  // The record may have arrived since the tap, and may or may not count this follow.
  const show = useEvent((follows: boolean) => {
    if (follows === isConcern) return;
    setConcern(follows);
    setFollowerCount(Math.max(followerCount + (follows ? 1 : -1), 0));
  });

  const onPressFollow = useEvent(() => {
    const api = isConcern ? apiPaths.API_FOLLOWER_REMOVE_USER : apiPaths.API_FOLLOWER_USER;
    dispatch(callOnce(`follow:${id}`, { api, body: { user_id: id }, success: () => show(!isConcern) }));
  });

  return { isConcern, followerCount, onPressFollow };
}
