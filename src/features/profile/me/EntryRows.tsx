import { memo } from 'react';
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { type ConfigFlag, isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { hasNewAnnouncements } from '@/features/home/state/announcementActions';
import { userIdOf } from '@/socialData/state/selectors';
import { hasGuards } from '../state/selectors';
import { MyButtonCell } from './cells';
import { type MeItemKey, type MeItemProps, meItemKeys } from './meItemKeys';

interface Entry {
  text: string;
  icon: number;
  /** Always, when left out. */
  isShown?: (state: RootState) => boolean;
  hasNew?: (state: RootState) => boolean;
  endsGroup?: boolean;
}

const switched = (flag: ConfigFlag) => (state: RootState) => isSwitchedOn(state, flag);

const entries: [MeItemKey, Entry][] = [
  [meItemKeys.decoration, { text: '我的装扮', icon: require('@assets/img/profile/me/decoration.png') }],
  [meItemKeys.house, { text: '我的房间', icon: require('@assets/img/profile/me/house.png') }],
  [
    meItemKeys.myPet,
    { text: '我的宠物', icon: require('@assets/img/profile/me/pet.png'), isShown: switched('pet') },
  ],
  [
    meItemKeys.petHome,
    {
      text: '我的家园',
      icon: require('@assets/img/profile/me/pet_home.png'),
      isShown: switched('pet_home'),
      endsGroup: true,
    },
  ],
  [
    meItemKeys.cp,
    {
      text: 'CP伴侣',
      icon: require('@assets/img/profile/me/cp.png'),
      isShown: ({ userInfoReducer }) => userInfoReducer.data?.couple?.display === true,
    },
  ],
  [
    meItemKeys.myNexus,
    { text: '亲密关系', icon: require('@assets/img/profile/me/nexus.png'), isShown: switched('open_nexus') },
  ],
  [
    meItemKeys.myGuard,
    {
      text: '我的守护',
      icon: require('@assets/img/profile/me/guard.png'),
      isShown: (state) => hasGuards(state, userIdOf(state)),
    },
  ],
  [
    meItemKeys.noruAvatar,
    {
      text: '虚拟形象',
      icon: require('@assets/img/profile/me/avatar.png'),
      isShown: switched('noru_display'),
      hasNew: ({ appTheme }) => appTheme.noruLocalVersion < appTheme.noruVersion,
    },
  ],
  [
    meItemKeys.constellation,
    {
      text: '星座守护',
      icon: require('@assets/img/profile/me/constellation.png'),
      isShown: switched('open_constellation'),
    },
  ],
  [meItemKeys.judgeSound, { text: '法官音效', icon: require('@assets/img/profile/me/judge.png') }],
  [
    meItemKeys.recommendUser,
    { text: 'didi', icon: require('@assets/img/profile/me/discover.png'), endsGroup: true },
  ],
  [meItemKeys.share, { text: '分享给好友', icon: require('@assets/img/profile/me/share.png') }],
  [
    meItemKeys.announcement,
    {
      text: '公告',
      icon: require('@assets/img/profile/me/announcement.png'),
      isShown: ({ app }) => app.appHomeStyle === analyticsEvents.APP_TAB_STYLE_V3,
      hasNew: hasNewAnnouncements,
    },
  ],
  [
    meItemKeys.setPrivacy,
    { text: '隐私设置与房间设置', icon: require('@assets/img/profile/me/privacy.png') },
  ],
  [meItemKeys.feedback, { text: '用户反馈', icon: require('@assets/img/profile/me/feedback.png') }],
  [
    meItemKeys.setting,
    {
      text: '系统设置',
      icon: require('@assets/img/profile/me/setting.png'),
      hasNew: ({ appTheme }) =>
        appTheme.serverVersion !== appTheme.version || appTheme.profileModeStatus === 0,
    },
  ],
];

export function EntryRows({ nexusTotal, onPress }: MeItemProps & { nexusTotal: number }) {
  return entries.map(([type, entry]) => (
    <EntryRow key={type} {...{ type, entry, onPress }} count={type === meItemKeys.myNexus ? nexusTotal : 0} />
  ));
}

interface EntryRowProps extends MeItemProps {
  type: MeItemKey;
  entry: Entry;
  count: number;
}

const EntryRow = memo(function EntryRow({ type, entry, count, onPress }: EntryRowProps) {
  const isShown = useAppSelector((state) => entry.isShown?.(state) ?? true);
  const hasNew = useAppSelector((state) => entry.hasNew?.(state) ?? false);
  if (!isShown) return null;
  return (
    <View>
      <MyButtonCell
        {...{ type, hasNew, onPress }}
        icon={entry.icon}
        message={count ? `${entry.text}(${count})` : entry.text}
        lineHeight={entry.endsGroup ? scaleSizeW(8) : undefined}
      />
      {type === meItemKeys.house ? (
        <Pressable
          accessibilityRole="button"
          onPress={() => onPress('applyBirdthRoom')}
          style={styles.labelPlace}
        >
          <ImageBackground source={require('@assets/img/profile/me/label.png')} style={styles.label}>
            <Text style={styles.labelText}>{tranlationText('生日房申请')}</Text>
          </ImageBackground>
        </Pressable>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  labelPlace: { position: 'absolute', top: 0, bottom: 0, right: scaleSizeW(72), justifyContent: 'center' },
  label: { width: scaleSizeW(170), height: scaleSizeW(46), alignItems: 'center', justifyContent: 'center' },
  labelText: { fontSize: setSpText(22), fontWeight: '500', color: '#FFFFFF' },
});
