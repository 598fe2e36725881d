import { memo, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callOnce } from '@/core/api/callOnce';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { Counts } from '../parts/header/Counts';
import { LocationText } from '../parts/header/LocationText';
import { SignatureBand } from '../parts/header/SignatureBand';
import { UserIdentity } from '../parts/header/UserIdentity';
import type { PropsBadge } from '../parts/header/usePropsBadges';
import { GREY, lookOf } from '../parts/look';
import { RoleView } from '../shared/titles/RoleView';
import { entriesOf, hasPrivacyBit, isBlockedEitherWay } from '../state/ProfileUser';

interface NewUserHeaderViewProps {
  id: string;
  userInfo: ProfileUser | null;
  remark: string;
  followerCount: number;
  propsBadges: readonly PropsBadge[];
  isMySelf: boolean;
  mode: string;
}

export const NewUserHeaderView = memo(function NewUserHeaderView(props: NewUserHeaderViewProps) {
  const { id, userInfo: user, remark, followerCount, propsBadges, isMySelf, mode } = props;
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  /** Once the viewer has liked the user here. */
  const [likeCount, setLikeCount] = useState<number>();
  const mayLike = !isMySelf && !user?.is_liked_today && likeCount === undefined;

  const countLike = useEvent(() => setLikeCount((user?.be_liked ?? 0) + 1));
  const like = () =>
    dispatch(
      callOnce(`likeUser:${id}`, { api: apiPaths.API_USER_LIKE, body: { user_id: id }, success: countLike }),
    );

  const { isDark, text, note } = lookOf(mode);
  const place = user?.privacy && !hasPrivacyBit(user, Constant.DISABLE_GEO_LOCATION) && user.location_v2?.s;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <UserIdentity
          {...{ user, mode }}
          name={remark || user?.name || ''}
          nameRoom={440}
          badges={propsBadges}
          location={place ? <LocationText text={place} color={note} maxWidth={setSpText(350)} /> : null}
        />
      </View>
      {user ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={tranlationText(mayLike ? '点赞' : '已点赞')}
          disabled={!mayLike}
          onPress={() => onPress(() => withAccount(like))}
          style={styles.like}
        >
          <Image
            source={
              mayLike ? require('@assets/img/profile/like.png') : require('@assets/img/profile/liked.png')
            }
            style={styles.likeIcon}
          />
        </Pressable>
      ) : null}
      {user && !isBlockedEitherWay(user) ? (
        <Counts
          mode={mode}
          counts={[
            { caption: '点赞', value: likeCount ?? user.be_liked },
            { caption: '人气', value: user.popular },
            { caption: '粉丝', value: followerCount },
          ]}
        />
      ) : null}
      {user?.signature ? (
        <SignatureBand text={user.signature} color={isDark ? text : GREY} mode={mode} />
      ) : null}
      <RoleView
        large
        mode={mode}
        roleList={entriesOf(user?.role?.customs)}
        titles={entriesOf(user?.role?.titles)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginTop: scaleSizeW(-100) },
  row: { flexDirection: 'row' },
  like: {
    position: 'absolute',
    top: scaleSizeW(-14),
    right: scaleSizeW(30),
    width: scaleSizeW(60),
    height: scaleSizeW(60),
    alignItems: 'center',
    justifyContent: 'center',
  },
  likeIcon: { width: scaleSizeW(50), height: scaleSizeW(50) },
});
