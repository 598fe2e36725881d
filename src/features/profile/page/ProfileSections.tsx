/*
 * Lays out the body of a profile, or a single face in its place while there is no user or a block
 * stands between the two people. Data come from two sides: the user record itself and the side
 * lists that are passed in along with it. The viewer's role, the privacy bits and the app's
 * switches decide which sections appear, and the taps from useSectionTaps are handed to the
 * sections that need them.
 */
import { type Ref, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { Sections } from '@/ui/page/SectionGuard';
import { FamilyDetailView } from '../parts/FamilyDetailView';
import { lookOf } from '../parts/look';
import { ZuvovereRecordView } from '../parts/record/ZuvovereRecordView';
import { hasPrivacyBit, isBlockedEitherWay } from '../state/ProfileUser';
import { hasGuards } from '../state/selectors';
import { useSectionTaps } from './actions/useSectionTaps';
import { GiftDetailView, type GiftDetailViewHandle } from './gifts/GiftDetailView';
import { AlbumView } from './sections/AlbumView';
import { Honours } from './sections/Honours';
import { MyCpView } from './sections/MyCpView';
import { PhotoWallView } from './sections/PhotoWallView';
import { RankGuardListView } from './sections/RankGuardListView';
import { RelationshipListView } from './sections/RelationshipListView';
import { RoomDetailView } from './sections/RoomDetailView';
import { SquareView } from './sections/SquareView';
import type { Profile } from './useProfileUser';
import type { SideLists } from './useSideLists';

interface ProfileSectionsProps {
  profile: Profile;
  lists: SideLists;
  mode: string;
  /**
   * Governs the Honours section alone.
   */
  needShowRank: boolean;
  /**
   * Attached only while the gift section is drawn, so whoever holds it must allow for null.
   */
  giftsRef: Ref<GiftDetailViewHandle>;
}

/** Everything under the header. Each section draws again only when its own data change. */
export function ProfileSections({ profile, lists, mode, needShowRank, giftsRef }: ProfileSectionsProps) {
  const { user, merged, id, isMySelf, isCompleteInfo } = profile;
  const hasNexus = useAppSelector((state) => isSwitchedOn(state, 'open_nexus'));
  const offersGuards = useAppSelector((state) => hasGuards(state, id));
  const taps = useSectionTaps(profile, lists);
  // The initialiser runs once per mount, so later draws pass on the same loadId. A bare Date.now()
  // here would give a new one at each draw.
  const [loadId] = useState(() => String(Date.now()));

  // The early returns start here, below the last hook, so that the number of hooks stays the same
  // between draws. Without a user, a load under way shows the loading face; otherwise the failed
  // face offers initUserData as its retry.
  if (!user) return profile.isLoading ? <LoadingFace /> : <FailedFace onRetry={profile.initUserData} />;
  // If each has blocked the other, byViewer is still true, so the viewer reads the text about
  // their own block.
  if (isBlockedEitherWay(user)) return <BlockNotice byViewer={!!user.isBlock} mode={mode} />;

  // The owner sees the guards whenever they are offered, whatever the privacy bit says. A visitor
  // also needs merged and a clear bit: offered, merged and bit set gives false for a visitor but
  // true for the owner.
  const showsGuards =
    offersGuards && (isMySelf || (merged && !hasPrivacyBit(user, Constant.DISABLE_RANK_GUARD_GIFT)));
  const useNewGift = !!user.use_new_gift;
  // Both sources carry gift and gift_cat_meta, so the gift section can read either. The level and
  // the count come from receivedGift in both cases, and the count is 0 until that list is there.
  const gifts = useNewGift ? lists.receivedGift : user;
  const common = { isMySelf, mode };
  // The gift section has two conditions: with use_new_gift it waits for gifts.gift, otherwise for
  // isCompleteInfo. So use_new_gift with no receivedGift yet draws no gift section, even if the
  // user's info is complete. For a visitor, the DISABLE_GIFT_HISTORY bit leaves the section
  // visible but passes no onGiftPress.
  return (
    <Sections>
      {isCompleteInfo && user.is_friend ? <RoomDetailView roomData={user.room_status} mode={mode} /> : null}
      <MyCpView {...common} id={id} userInfo={user} coupleInfoConfig={lists.coupleInfoConfig} />
      <FamilyDetailView
        groupInfo={user.group}
        canOpenGrouopList={false}
        mode={mode}
        onPress={taps.openFamilyDetail}
      />
      {hasNexus ? (
        <RelationshipListView
          userId={id}
          nexusData={lists.nexusData}
          mode={mode}
          onPress={taps.openNexusList}
        />
      ) : null}
      {showsGuards ? (
        <RankGuardListView {...common} rankList={lists.rankGuardList} onPress={taps.onPressRankGuardList} />
      ) : null}
      <SquareView {...common} feedNewest={user.feed_newest} onPress={taps.onPressSquare} />
      <AlbumView {...common} albumData={user.last_audio_feeds} onPress={taps.onPressMomentAudio} />
      <ZuvovereRecordView
        {...common}
        userInfo={user}
        achievementData={lists.achievementData}
        loadId={loadId}
      />
      {needShowRank ? <Honours games={user.mini_game_datas} mode={mode} /> : null}
      <PhotoWallView photos={user.photos} mode={mode} />
      {(useNewGift ? gifts?.gift : isCompleteInfo) ? (
        <GiftDetailView
          {...common}
          ref={giftsRef}
          userId={id}
          useNewGift={useNewGift}
          gifts={gifts?.gift}
          giftCatMta={gifts?.gift_cat_meta}
          curLevel={lists.receivedGift?.cur_level}
          receivedCount={lists.receivedGift?.received_count ?? 0}
          onGiftCollection={taps.openGiftCollection}
          onGiftPress={
            isMySelf || !hasPrivacyBit(user, Constant.DISABLE_GIFT_HISTORY)
              ? taps.onShowDetailGift
              : undefined
          }
        />
      ) : null}
    </Sections>
  );
}

/**
 * The text for the viewer's own block also tells how to lift it, which the blocked side could not
 * do.
 */
function BlockNotice({ byViewer, mode }: { byViewer: boolean; mode: string }) {
  const { isDark, text } = lookOf(mode);
  return (
    <View style={styles.notice}>
      <Image source={require('@assets/img/profile/blocked.png')} style={styles.picture} />
      <Text style={[styles.text, { color: isDark ? 'rgba(255, 255, 255, 0.45)' : text }]}>
        {tranlationText(
          byViewer ? '此人已被你拉黑,\n如需解除拉黑，请前往“设置-黑名单”左滑移除' : '你已被此人拉黑',
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingTop: scaleSizeW(100) },
  picture: { width: scaleSizeW(260), height: scaleSizeW(220) },
  text: {
    marginTop: scaleSizeW(30),
    fontSize: setSpText(26),
    lineHeight: setSpText(44),
    textAlign: 'center',
  },
});
