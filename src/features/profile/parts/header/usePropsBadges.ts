import { useState } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { keepSame } from '@/core/utils/isSameValue';
import { useEvent } from '@/ui/hooks/useEvent';
import { entriesOf } from '../../state/ProfileUser';
import { requestData } from '../../state/profileRequests';

declare global {
  interface Endpoints {
    '/props/badge/get_show_data': { body: { user_id: string }; data: PropsBadge[] | null };
  }
}

/** The host explains a badge from its other fields. */
export interface PropsBadge {
  img?: string;
  name?: string;
}

/** The badges that a user shows beside the level; none until the screen first asks. */
export function usePropsBadges(user_id: string) {
  const dispatch = useAppDispatch();
  const [propsBadges, setBadges] = useState<readonly PropsBadge[]>([]);
  const updatePropsBadgeData = useEvent(() => {
    if (!user_id) return;
    dispatch(
      requestData('/props/badge/get_show_data', { user_id }, (data) =>
        setBadges((held) => keepSame(held, entriesOf(data))),
      ),
    );
  });
  return { propsBadges, updatePropsBadgeData };
}
