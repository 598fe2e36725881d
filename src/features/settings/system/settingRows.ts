import { Platform } from 'react-native';
import { buildConfig } from '@/constants/buildConfig';
import { Constant } from '@/constants/constant';
import { settings } from '@/constants/settings';
import { storageKeys } from '@/constants/storageKeys';
import {
  onApplicationMarket,
  onCheckUpgrade,
  onFeedback,
  onShareMessage,
  openPayFAQ,
  sendMessage,
} from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { isIOS } from '@/core/platform/system';
import { push } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import type { AppConfig } from '@/core/store/state/appConfig';
import type { AppThunk } from '@/core/store/types';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { sendCommand } from '../parts/sendCommand';
import { updateAppThemeVersion, updateProfileMode, updateProfileModeStatus } from '../state/themeActions';

/** What decides which rows there are. */
export interface RowFacts {
  uid?: number | string;
  config: AppConfig | null;
}

export interface SettingRow {
  key: string;
  title: string;
  image?: number;
  glyph?: string;
  isShown?: (facts: RowFacts) => boolean;
  /** None where the screen itself acts. */
  run?: AppThunk;
}

export const modeName = (mode: string) => (mode === Constant.DARK ? '深色' : '浅色');
export const showsCacheRow = ({ config }: RowFacts) => Boolean(config?.debug?.img_count);

const mayUpgrade = ({ config }: RowFacts) => !isIOS() || Boolean(config?.ios_upgrade);
const isDeveloperUser = ({ uid }: RowFacts) =>
  Boolean(settings.developerUserId) && String(uid) === String(settings.developerUserId);

const openStyles: AppThunk = (dispatch, getState) => {
  dispatch(updateAppThemeVersion({ version: getState().appTheme.serverVersion }));
  push('AppStyleAndTheme');
};

const switchMode: AppThunk = (dispatch, getState) => {
  const mode = getState().appTheme.profileMode === Constant.DARK ? Constant.LIGHT : Constant.DARK;
  dispatch(updateProfileMode({ mode }));
  DB.put(storageKeys.PROFILE_MODE, { mode }).catch(() => {});
  toast(`已切换为${modeName(mode)}模式`);
  dispatch(updateProfileModeStatus({ status: 1 }));
};

const looks: SettingRow[] = [
  {
    key: 'homeStyleAndTheme',
    title: '首页版本与主题设置',
    image: require('@assets/img/setting/theme.png'),
    run: openStyles,
  },
  {
    key: 'profile_mode',
    title: 'APP主题颜色',
    image: require('@assets/img/setting/profile_mode.png'),
    run: switchMode,
  },
  {
    key: 'switch_app_icon',
    title: '切换APP Icon',
    image: require('@assets/img/setting/native_settings.png'),
    isShown: (facts) => isIOS() && isDeveloperUser(facts),
    run: () => sendCommand('ACTION_SWITCH_APP_ICON'),
  },
];

const app: SettingRow[] = [
  {
    key: 'shareFriend',
    title: '分享给好友',
    image: require('@assets/img/setting/share.png'),
    run: (_dispatch, getState) => onShareMessage(getState().userInfoReducer.data?.name ?? ''),
  },
  {
    key: 'upgrade',
    title: '版本更新',
    image: require('@assets/img/setting/upgrade.png'),
    isShown: mayUpgrade,
    run: () => onCheckUpgrade(true),
  },
  {
    key: 'about',
    title: '关于我们',
    image: require('@assets/img/setting/about.png'),
    run: () => push('About'),
  },
  {
    key: 'feedback',
    title: '用户反馈',
    image: require('@assets/img/setting/feedback.png'),
    run: () => onFeedback(),
  },
  {
    key: 'bugLog',
    title: '日志上报',
    image: require('@assets/img/setting/log.png'),
    isShown: () => isIOS() && buildConfig.DEBUG,
    run: () => sendCommand('UPLOAD_USER_LOGS'),
  },
  {
    key: 'review',
    title: '五星好评',
    image: require('@assets/img/setting/review.png'),
    isShown: mayUpgrade,
    run: () => onApplicationMarket(),
  },
];

const account: SettingRow[] = [
  {
    key: 'security_center',
    title: '安全中心',
    image: require('@assets/img/setting/cecurity.png'),
    run: () => push('SecurityCenter'),
  },
  {
    key: 'payFaq',
    title: '支付常见问题',
    image: require('@assets/img/setting/pay.png'),
    run: () => openPayFAQ(),
  },
  {
    key: 'black',
    title: '黑名单',
    image: require('@assets/img/setting/block.png'),
    run: () => sendMessage({ action: 'black_list', type: 'RN_Native' }),
  },
  {
    key: 'clearImageCache',
    title: '清理缓存',
    image: require('@assets/img/setting/clear.png'),
    isShown: showsCacheRow,
  },
  {
    key: 'permission',
    title: '权限设置',
    glyph: iconGlyphs.permission,
    isShown: () => isIOS() && Number.parseInt(String(Platform.Version), 10) > 13,
    run: () => sendMessage({ action: 'ACTION_APP_PERMISSION', type: 'RN_Native' }),
  },
  {
    key: 'settings',
    title: '功能设置',
    image: require('@assets/img/setting/native_settings.png'),
    isShown: ({ config }) => !isIOS() || Boolean(config?.native_settings),
    run: () => sendMessage({ action: 'ACTION_NATIVE_SETTINGS', params: {}, type: 'RN_Native' }),
  },
];

/** The rows, card by card. */
export const shownRows = (facts: RowFacts): SettingRow[][] =>
  [looks, app, account].map((rows) => rows.filter(({ isShown }) => isShown?.(facts) ?? true));
