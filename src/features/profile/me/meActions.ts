import { Constant } from '@/constants/constant';
import { openServicePage } from '@/core/host/openServicePage';
import { onFeedback, sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';
import { openDiscovery } from '@/features/activity/shared/openDiscovery';
import type { Relationships, SignedInUser } from '@/socialData/serverUser';
import { openFamily, openGiftCollection, openGuardRanking, openNexusList } from '../parts/hostPages';
import { openProfile } from '../shared/openProfile';
import { openVipPage } from '../shared/openVipPage';
import type { MeItemKey } from './meItemKeys';

/** What the tab knows, and can do by itself, at the moment of a tap. */
interface Tab {
  state: RootState;
  user: SignedInUser;
  relationships: Relationships | null;
  share(): void;
  toggleAnnouncements(): void;
  markGiftMapSeen(): void;
}

export const meActions: Record<MeItemKey, (tab: Tab) => void> = {
  profile: ({ user }) => openProfile(user.id, { isCompleteInfo: true, userInfo: user }),
  family: ({ user }) => openFamily(user.group),
  square: () => push('Moment', { identity: Constant.IDENTITY_IS_MYSELF }),
  squareAudio: () => push('Moment', { identity: Constant.IDENTITY_IS_MYSELF, isAudio: true }),
  squareCollection: () =>
    push('MomentCommonList', { title: tranlationText('我的收藏'), momentType: 'favorite' }),
  newGiftMap({ user, markGiftMapSeen }) {
    openGiftCollection(user);
    markGiftMapSeen();
  },
  giftMap: () => openServicePage('/hl/activity/gift_map'),
  vip: () => openVipPage(),
  buyVip: () => openVipPage(),
  decoration: () =>
    openServicePage('/hl/app/dress?hideBack=true&show_close=1&push=1&switch_controller=true', {
      hideBack: true,
    }),
  constellation: () =>
    openServicePage('/constellation/list?hideBack=true&show_close=1&push=1', { hideBack: true }),
  house: () => push('HousingEstates'),
  applyBirdthRoom: () => push('BirthdayRoomApply'),
  myPet: () => push('PetList'),
  petHome: ({ user }) => sendMessage({ action: 'ACTION_OPEN_PET_HOME', params: { userInfo: user } }),
  cp: ({ user: { id, couple } }) =>
    sendMessage({
      action: 'ACTION_LAUNCH_COUPLE',
      params: {
        user_id: id,
        couple_user_id: couple?.couple_user_id ?? '',
        couple_info_id: couple?.couple_info_id ?? '',
      },
    }),
  nexus: ({ user, relationships }) => openNexusList(user.id, relationships),
  guard: ({ user }) => openGuardRanking(user),
  noruAvatar: ({ state }) => push('Avatar3D', { version: state.appTheme.noruLocalVersion }),
  judgeSound: () => sendMessage({ action: 'LAUNCH_ZUVOVERE_BACKGROUND_MUSIC', params: {} }),
  recommendUser: ({ state }) => openDiscovery(state),
  share: ({ share }) => share(),
  announcement: ({ toggleAnnouncements }) => toggleAnnouncements(),
  setPrivacy: () => push('SettingPrivacy'),
  feedback: () => onFeedback(),
  setting: () => push('Setting'),
};
