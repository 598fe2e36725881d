import { useEffect, useState } from 'react';
import { legacyActionTypes } from '@/constants/actionTypes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { updateCurrentBlurStatus } from '@/core/store/state/appActions';
import * as localDatabase from '@/socialData/localDatabase';
import type { ProfileUser, SignedInUser } from '@/socialData/serverUser';
import { getFriendList } from '@/socialData/state/friendActions';
import { userIdOf } from '@/socialData/state/selectors';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import type { ProfileParams } from '../shared/openProfile';
import { isBlockedEitherWay, readProfileUser } from '../state/ProfileUser';
import { requestProfileUser } from '../state/profileRequests';

/** The user whom a profile page shows: first as the opener knew them, then as the service does. */
export function useProfileUser(userId: string, params: ProfileParams) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const isMySelf = useAppSelector((state) => userIdOf(state) === userId);
  const [user, setUser] = useState(() =>
    readProfileUser(isMySelf ? getState().userInfoReducer.data : params.userInfo),
  );
  /** The last answer that the whole page has taken; what is loaded for a user follows this one. */
  const [merged, setMerged] = useState<ProfileUser | null>(null);
  const [isLoading, setLoading] = useState(true);

  const onGetUserSuccess = useEvent((record: ProfileUser) => {
    setUser(record);
    setMerged(record);
  });

  const getUserInfo = (show: (record: ProfileUser) => void) => {
    const isSameSignIn = watchSignIn(getState);
    const isRemoved = localDatabase.watchFriendRemoval(userId);
    const take = (record: SignedInUser) => {
      if (!isSameSignIn()) return;
      show(record);
      if (isMySelf) dispatch({ type: legacyActionTypes.UPDATE_USER_INFO, data: record });
      else if (record.is_friend && !isBlockedEitherWay(record)) {
        if (localDatabase.isFriend(userId) || isRemoved()) return;
        localDatabase.insertFriend({ ...record, id: userId }, () => dispatch(getFriendList(1)));
      }
    };
    const ranks = params.with_mg_ranks ? { with_mg_ranks: params.with_mg_ranks } : null;
    dispatch(requestProfileUser({ user_id: userId, ...ranks }, take, { done: () => setLoading(false) }));
  };

  const initUserData = useEvent(() => {
    setLoading(true);
    getUserInfo(onGetUserSuccess);
  });
  useMount(initUserData);
  useOnRefocus(() => isMySelf && getUserInfo(setUser));
  useOnSignIn(() => getUserInfo(onGetUserSuccess));

  const isLoaded = merged !== null;
  useEffect(() => {
    if (!isLoaded) return;
    dispatch(updateCurrentBlurStatus({ visible: true }));
    return () => void dispatch(updateCurrentBlurStatus({ visible: false }));
  }, [isLoaded, dispatch]);

  return {
    user,
    merged,
    /** What the actions name the user by: a record of the opener's may lack the id, or have one of its own. */
    id: merged?.id || userId,
    isMySelf,
    isLoading,
    isCompleteInfo: isLoaded || params.isCompleteInfo === true,
    initUserData,
    onGetUserSuccess,
  };
}

export type Profile = ReturnType<typeof useProfileUser>;
