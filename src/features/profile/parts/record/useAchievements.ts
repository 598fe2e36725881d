import { useState } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { entriesOf } from '../../state/ProfileUser';
import { requestData } from '../../state/profileRequests';

/** A user's medals, as the JSON text that the host's view takes; none until an answer has held some. */
export function useAchievements(user_id: string) {
  const dispatch = useAppDispatch();
  const [achievementData, setData] = useState<string>();
  const updateAchievementView = useEvent(() => {
    if (!user_id) return;
    const take = (data: { honors?: unknown[] } | null) => {
      if (entriesOf(data?.honors).length > 0) setData(JSON.stringify({ ...data, user_id }));
    };
    dispatch(requestData('/honor/info', { user_id }, take, { fail: () => {} }));
  });
  return { achievementData, updateAchievementView };
}
