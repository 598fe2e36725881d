import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { scaleSizeW } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { Arrow, Glyph } from '../parts/Glyph';
import { Counts } from '../parts/header/Counts';
import { LocationText } from '../parts/header/LocationText';
import { SignatureBand } from '../parts/header/SignatureBand';
import { UserIdentity } from '../parts/header/UserIdentity';
import type { PropsBadge } from '../parts/header/usePropsBadges';
import { GREY } from '../parts/look';
import { RoleView } from '../shared/titles/RoleView';
import { entriesOf, hasPrivacyBit, isBlockedEitherWay } from '../state/ProfileUser';
import { type MeItemProps, meItemKeys } from './meItemKeys';

const mode = Constant.LIGHT;

interface MeHeaderViewProps extends MeItemProps {
  userInfo: ProfileUser;
  propsBadges: readonly PropsBadge[];
}

export const MeHeaderView = memo(function MeHeaderView({
  userInfo: user,
  propsBadges,
  onPress,
}: MeHeaderViewProps) {
  const guard = useTapGuard();
  const titles = entriesOf(user.role?.titles);
  const place = hasPrivacyBit(user, Constant.DISABLE_GEO_LOCATION)
    ? tranlationText('已隐藏')
    : user.location_v2?.s || tranlationText('未设置');

  const location = (
    <Pressable
      accessibilityRole="button"
      hitSlop={6}
      onPress={() => guard(() => push('SearchLocation', { from: 'profile' }))}
      style={styles.location}
    >
      <LocationText text={place} color={GREY} maxWidth={scaleSizeW(300)} />
      <Glyph name="smallArrow" size={22} color={GREY} />
    </Pressable>
  );

  return (
    <View>
      <Pressable
        accessible={false}
        onPress={() => guard(() => onPress(meItemKeys.profile))}
        style={styles.row}
      >
        <UserIdentity
          {...{ user, mode, location }}
          name={user.name ?? ''}
          nameRoom={450}
          badges={propsBadges}
        />
        <Arrow />
      </Pressable>
      {isBlockedEitherWay(user) ? null : (
        <Counts
          mode={mode}
          counts={[
            { caption: '点赞', value: user.be_liked },
            { caption: '人气', value: user.popular },
            {
              caption: '粉丝',
              value: user.feed_datas?.follower_count,
              onPress: () => guard(() => push('FansList')),
            },
            {
              caption: '关注',
              value: user.feed_datas?.follow_count,
              onPress: () => guard(() => push('ConcernList')),
            },
          ]}
        />
      )}
      <SignatureBand
        mode={mode}
        text={user.signature || tranlationText('写一段个性签名，释放你的个性...')}
        color={user.signature ? GREY : '#666666'}
      />
      {titles.length > 0 ? <RoleView large mode={mode} titles={titles} customStyle={styles.titles} /> : null}
      <View style={styles.strip} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    marginTop: scaleSizeW(10),
    paddingRight: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
  },
  location: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(4) },
  titles: { marginBottom: scaleSizeW(10) },
  strip: { height: scaleSizeW(10) },
});
