import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { BOTTOM_PADDING, NAV_PADDING } from '@/core/utils/sizes';
import { AnnouncementDialog } from '@/features/home/shared/AnnouncementDialog';
import { useAnnouncements } from '@/features/home/shared/useAnnouncements';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import type { SignedInUser } from '@/socialData/serverUser';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { PageHeader } from '@/ui/page/PageHeader';
import { Sections } from '@/ui/page/SectionGuard';
import { colors } from '@/ui/theme/theme';
import { FamilyDetailView } from '../parts/FamilyDetailView';
import { ZuvovereRecordView } from '../parts/record/ZuvovereRecordView';
import { SharePrompt, type SharePromptHandle } from '../shared/SharePrompt';
import { BindEmailPrompt } from './BindEmailPrompt';
import { Band, GiftMap, MySquareCell, MyVipCell, NewGiftMap } from './cells';
import { EntryRows } from './EntryRows';
import { MeHeaderView } from './MeHeaderView';
import { meActions } from './meActions';
import { type MeItemKey, meItemKeys } from './meItemKeys';
import { useMeData } from './useMeData';

declare global {
  interface RouteParams {
    /** The tab always shows the signed-in user: its parameters are not read. */
    Me: { userId?: string; userInfo?: object | null; isCompleteInfo?: boolean } | undefined;
  }
}

export default function Me({ navigation }: ScreenProps<'Me'>) {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  return user ? <MeTab key={user.id} user={user} isPage={navigation.getState().type === 'stack'} /> : null;
}

/** `isPage`: over the tabs, where the tabbed home and links open it, and not one of them. */
function MeTab({ user, isPage }: { user: SignedInUser; isPage: boolean }) {
  const store = useAppStore();
  const homeStyle = useAppSelector(({ app }) => app.appHomeStyle);
  const hasGiftMap = useAppSelector((state) => isSwitchedOn(state, 'gift_map'));
  const hasVip = useAppSelector(({ checkRegisterReducer }) => !!checkRegisterReducer.data?.support_vip);
  const data = useMeData(user);
  const announcements = useAnnouncements();
  const sharePrompt = useRef<SharePromptHandle>(null);
  const guard = useTapGuard();

  const onPress = useEvent((key: MeItemKey) =>
    guard(() =>
      meActions[key]({
        state: store.getState(),
        user,
        relationships: data.relationships,
        share: () => sharePrompt.current?.share(),
        toggleAnnouncements: announcements.toggle,
        markGiftMapSeen: data.markGiftMapSeen,
      }),
    ),
  );
  const onPressFamily = useCallback(() => onPress(meItemKeys.family), [onPress]);

  return (
    <View style={[styles.screen, isPage ? { paddingBottom: BOTTOM_PADDING } : { paddingTop: NAV_PADDING }]}>
      {isPage ? (
        <PageHeader title={tranlationText('我的')} />
      ) : (
        <ThemeBackground name="me_bg" ground={colors.card} />
      )}
      <ScrollView showsVerticalScrollIndicator={false}>
        <Sections>
          <MeHeaderView userInfo={user} propsBadges={data.propsBadges} onPress={onPress} />
          <Band />
          <FamilyDetailView groupInfo={user.group} mode={Constant.LIGHT} onMeTab onPress={onPressFamily} />
          <Band />
          <MySquareCell onPress={onPress} />
          <Band />
          {user.use_new_gift ? (
            <NewGiftMap
              hasNew={data.hasNewGiftMap}
              curLevel={data.receivedGift?.cur_level}
              onPress={onPress}
            />
          ) : null}
          {hasGiftMap ? <GiftMap onPress={onPress} /> : null}
          <ZuvovereRecordView
            userInfo={user}
            isMySelf
            achievementData={data.achievementData}
            loadId={data.loadId}
            mode={Constant.LIGHT}
            onMeTab
          />
          <Band height={1} />
          {hasVip ? <MyVipCell vipInfo={user.vipInfo} onPress={onPress} /> : null}
          <EntryRows nexusTotal={data.relationships?.base_relation_count ?? 0} onPress={onPress} />
        </Sections>
        {isPage ? null : <PaddingBottomTab />}
      </ScrollView>
      <SharePrompt ref={sharePrompt} type="share_app" />
      <BindEmailPrompt />
      {homeStyle === analyticsEvents.APP_TAB_STYLE_V3 ? (
        <AnnouncementDialog {...announcements.dialog} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.card } });
