import { type Ref, useImperativeHandle, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { Counts } from '../parts/header/Counts';
import { Band } from './cells';

declare global {
  interface Endpoints {
    [apiPaths.API_USER_LIKE]: { body: { user_id: string } };
  }
}

interface FeedCounts {
  follower_count?: number;
  follow_count?: number;
  be_like_post_count?: number;
}

type Kind = 'fans' | 'follow' | 'likeUser';

interface FollowerViewHandle {
  initFollowData(feedDatas?: FeedCounts): void;
  setFollowerCount(count: number): void;
  onClick(kind: Kind): void;
}

interface FollowerViewProps {
  ref?: Ref<FollowerViewHandle>;
  Feeddatas?: FeedCounts;
  userInfo?: { id?: string } | null;
  isMySelf?: boolean;
  /** Follow `Feeddatas` also after the user has arrived. */
  realTimeUpdate?: boolean;
}

/** A user's counts of the feed in one row. */
export function FollowerView({ ref, Feeddatas, userInfo, isMySelf, realTimeUpdate }: FollowerViewProps) {
  const dispatch = useAppDispatch();
  const [counts, setCounts] = useState(Feeddatas ?? {});
  const [last, setLast] = useState({ Feeddatas, userInfo, realTimeUpdate, isInitialised: false });

  if (Feeddatas !== last.Feeddatas || userInfo !== last.userInfo || realTimeUpdate !== last.realTimeUpdate) {
    if (Feeddatas && (!last.isInitialised || last.realTimeUpdate)) setCounts(Feeddatas);
    setLast({ Feeddatas, userInfo, realTimeUpdate, isInitialised: last.isInitialised || !!userInfo });
  }

  const onClick = (kind: Kind) => {
    if (kind !== 'likeUser') {
      push(kind === 'fans' ? 'FansList' : 'ConcernList');
      return;
    }
    const body = { user_id: userInfo?.id ?? '' };
    dispatch(callApi({ api: apiPaths.API_USER_LIKE, body, success: () => toast('点赞成功') }));
  };

  useImperativeHandle(ref, () => ({
    initFollowData: (feedDatas) => feedDatas && setCounts(feedDatas),
    setFollowerCount: (follower_count) => setCounts((shown) => ({ ...shown, follower_count })),
    onClick,
  }));

  const fans = { caption: '粉丝', value: counts.follower_count };
  const following = { caption: '关注', value: counts.follow_count, onPress: () => onClick('follow') };
  const likes = { caption: '点赞', value: counts.be_like_post_count };
  return (
    <>
      <Counts
        inline
        mode={Constant.LIGHT}
        counts={isMySelf ? [{ ...fans, onPress: () => onClick('fans') }, following, likes] : [fans, likes]}
      />
      <Band />
    </>
  );
}
