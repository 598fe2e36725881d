import { useState } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { entriesOf } from '../../state/ProfileUser';
import { requestData } from '../../state/profileRequests';

declare global {
  interface Endpoints {
    '/honor/info': { body: { user_id: string }; data: Honors | null };
  }
}

/** Only the host reads a medal. */
type Honors = { honors?: object[] };

/** A user's medals, as the JSON text that the host's view takes; none until an answer has held some. */
export function useAchievements(user_id: string) {
  const dispatch = useAppDispatch();
  const [achievementData, setData] = useState<string>();
  const updateAchievementView = useEvent(() => {
    if (!user_id) return;
    const take = (data: Honors | null) => {
      if (entriesOf(data?.honors).length > 0) setData(JSON.stringify({ ...data, user_id }));
    };
    dispatch(requestData('/honor/info', { user_id }, take, { fail: () => {} }));
  });
  return { achievementData, updateAchievementView };
}
