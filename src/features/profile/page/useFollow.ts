import { useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateMomentConcernOneStatus } from '@/features/square/state/momentActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOverride } from './useOverride';
import type { Profile } from './useProfileUser';

/** Whether the viewer follows the user, and the user's fans. */
export function useFollow({ id, user, merged, isMySelf }: Profile) {
  const dispatch = useAppDispatch();
  const counted = isMySelf ? user : merged;
  const [isConcern, setConcern] = useOverride(!!merged?.is_followed);
  const [followerCount, setFollowerCount] = useOverride(counted?.feed_datas?.follower_count ?? 0);

  // A follow may come from a screen above. The record may have arrived since the tap, and may or may not count it.
  const change = useAppSelector(({ followChanges }) => followChanges.get(id));
  const [seen, setSeen] = useState(change);
  if (change && change !== seen) {
    const { follows } = change;
    setSeen(change);
    setConcern(follows);
    if (follows !== isConcern) setFollowerCount(Math.max(followerCount + (follows ? 1 : -1), 0));
  }

  const onPressFollow = useEvent(() => {
    const api = isConcern ? apiPaths.API_FOLLOWER_REMOVE_USER : apiPaths.API_FOLLOWER_USER;
    const success = () => dispatch(updateMomentConcernOneStatus({ followId: id, follows: !isConcern }));
    dispatch(callOnce(`follow:${id}`, { api, body: { user_id: id }, success }));
  });

  return { isConcern, followerCount, onPressFollow };
}
