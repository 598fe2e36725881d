import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { FLOAT_PET_REACH } from '@/features/pet/shared/FloatPet';
import { newPetContainerId } from '@/features/pet/shared/petContainer';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useRemark } from '@/ui/hooks/useShownName';
import { EmptyFace } from '@/ui/list/faces';
import { PageHeader } from '@/ui/page/PageHeader';
import { Sections } from '@/ui/page/SectionGuard';
import { lookOf } from '../parts/look';
import type { ProfileParams } from '../shared/openProfile';
import { isBlockedEitherWay } from '../state/ProfileUser';
import { isSystemRole } from '../state/selectors';
import { MoreActions, type MoreActionsHandle } from './actions/MoreActions';
import { PersonBottom } from './actions/PersonBottom';
import { BlockInfolScreenView } from './BlockInfolScreenView';
import { CoverSheet, type CoverSheetHandle, coverOf } from './CoverSheet';
import type { GiftDetailViewHandle } from './gifts/GiftDetailView';
import { NewUserHeaderView } from './NewUserHeaderView';
import { ParallaxView } from './ParallaxView';
import { ProfileLayers } from './ProfileLayers';
import { ProfileSections } from './ProfileSections';
import { TitleBars } from './TitleBars';
import { useFollow } from './useFollow';
import { useOverride } from './useOverride';
import { useProfileUser } from './useProfileUser';
import { useSideLists } from './useSideLists';

export default function PersonalInfo({ route: { params = {} } }: ScreenProps<'PersonalInfo'>) {
  const userId = String(params.userId ?? '');
  const hasNoProfile = useAppSelector((state) => isSystemRole(state, userId));
  const close = useCloseSelf();
  useEffect(() => {
    if (hasNoProfile) close();
  }, [hasNoProfile, close]);

  if (hasNoProfile) return null;
  if (userId) return <ProfilePage userId={userId} params={params} />;
  return (
    <View style={styles.page}>
      <PageHeader />
      <EmptyFace text="用户不存在" />
    </View>
  );
}

function ProfilePage({ userId, params }: { userId: string; params: ProfileParams }) {
  const mode = useAppSelector(({ appTheme }) => appTheme.profileMode);
  const profile = useProfileUser(userId, params);
  const { user, id, isMySelf } = profile;
  const lists = useSideLists(profile);
  const { isConcern, followerCount, onPressFollow } = useFollow(profile);
  const [remark, setRemark] = useOverride(useRemark(id));
  const [pickPath, setPickPath] = useState('');
  const [coverView, setCoverView] = useState<View | null>(null);
  const [petContainerId] = useState(newPetContainerId);
  const [scrollY] = useState(() => new Animated.Value(0));
  const content = useRef<View>(null);
  const gifts = useRef<GiftDetailViewHandle>(null);
  const coverSheet = useRef<CoverSheetHandle>(null);
  const moreActions = useRef<MoreActionsHandle>(null);

  const isBlocked = isBlockedEitherWay(user);
  // The last row can be scrolled clear of the pet.
  const petRoom = profile.merged?.pet?.id ? FLOAT_PET_REACH : 0;
  const cover = coverOf(profile.isCompleteInfo ? user : null, pickPath);
  const { page, isDark } = lookOf(mode);
  const ground = { backgroundColor: page };
  return (
    <View style={[styles.page, ground]}>
      <ParallaxView
        {...{ mode, scrollY }}
        windowHeight={scaleSizeW(470)}
        backgroundSource={cover}
        scrollableViewStyle={ground}
        onLoadEndHeader={setCoverView}
        onEndReached={() => gifts.current?.onEndReachedClassicGift()}
        header={
          isMySelf ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={tranlationText('更换封面')}
              onPress={() => coverSheet.current?.setPhotoModalVisible(true)}
              style={styles.page}
            />
          ) : null
        }
      >
        <View pointerEvents="none" style={styles.backdropPlace}>
          <Image source={isDark ? backdrops.dark : backdrops.light} style={styles.backdrop} />
        </View>
        <View
          ref={content}
          collapsable={false}
          style={{ paddingBottom: scaleSizeW(100) + BOTTOM_PADDING + petRoom }}
        >
          <Sections>
            <NewUserHeaderView
              {...{ id, isMySelf, followerCount, remark, mode }}
              userInfo={user}
              propsBadges={lists.propsBadges}
            />
            <ProfileSections
              {...{ profile, lists, mode }}
              giftsRef={gifts}
              needShowRank={!!params.with_mg_ranks}
            />
          </Sections>
        </View>
      </ParallaxView>
      {user && !isMySelf && !isBlocked ? (
        <PersonBottom
          {...{ id, isConcern, remark, mode, onPressFollow }}
          userInfo={user}
          from={params.from}
          pageKey={petContainerId}
          updateUserInfo={profile.onGetUserSuccess}
        />
      ) : null}
      <BlockInfolScreenView blockInfo={user?.block_info} viewRef={profile.merged && content} />
      {isMySelf ? (
        <CoverSheet ref={coverSheet} userId={id} onPickCall={setPickPath} />
      ) : (
        <MoreActions ref={moreActions} {...{ profile, remark }} showRemark={setRemark} />
      )}
      <ProfileLayers {...{ profile, petContainerId }} />
      <TitleBars
        {...{ isMySelf, scrollY, cover }}
        title={remark || user?.name || ''}
        titleBarRef={isBlocked ? null : coverView}
        onPressRight={() => (isMySelf ? push('EditUserInfo') : moreActions.current?.showActionMoreView())}
      />
    </View>
  );
}

const backdrops = {
  dark: require('@assets/img/profile/backdrop_dark.png'),
  light: require('@assets/img/profile/backdrop_light.png'),
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdropPlace: { ...StyleSheet.absoluteFill, top: scaleSizeW(-170), overflow: 'hidden' },
  backdrop: { width: scaleSizeW(750), height: scaleSizeW(1364) },
});
