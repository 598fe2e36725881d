/*
 * Describes the setting rows as data and translates between the user's privacy mask and the page's
 * choices. `startChoices` reads the mask into one boolean per row, and `bitsOf` turns the booleans
 * back into bits to set and to clear. Both go through `bitRows` and the same `setByFirst` flag,
 * which keeps the two directions in step. A new row with a bit needs just an entry in the lists.
 */
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import type { RootState } from '@/core/store/types';
import type { RoomSwitch } from '../state/roomPreferences';

export interface PrivacyRow {
  /**
   * Names the row in `Choices` and in the test id, so it must be unique across the three lists.
   */
  key: string;
  label: string;
  /** The texts of the first and of the second option. */
  options: readonly [string, string];
  /** The row's bit of the privacy mask, and which of the options sets it. */
  bit?: number;
  /**
   * Left out, it counts as false: the second option sets the bit.
   */
  setByFirst?: boolean;
  /** Of a row that lives on the device. */
  roomSwitch?: RoomSwitch;
  /** What "说明" shows. */
  example?: { caption: string; line: string };
}

/** By row: whether its first option is chosen. */
export type Choices = Readonly<Record<string, boolean>>;

/**
 * Here the first option sets the bit, because hiding is what the DISABLE bits stand for.
 */
const hide = { options: ['隐藏', '不隐藏'], setByFirst: true } as const;
/**
 * In this and the next presets the first option is the permissive one, so a DISABLE bit belongs to
 * the second and `setByFirst` stays out.
 */
const show = { options: ['显示', '不显示'] } as const;
const accept = { options: ['接收', '不接收'] } as const;
const allow = { options: ['允许', '拒绝'] } as const;
const turnOn = { options: ['开启', '关闭'] } as const;

/**
 * The order here is the order on the page. `openRecommendSelf` has no bit: its value comes from
 * the recommendation config and is saved by a request of its own.
 */
export const privacyRows: readonly PrivacyRow[] = [
  {
    key: 'roomLocation',
    label: '隐藏所在房间信息（仅显示为“在线”）',
    ...hide,
    bit: Constant.DISABLE_ROOM_LOCATION,
  },
  {
    key: 'sendGiftToast',
    label: '隐藏姓名、赠送“飘屏”礼物',
    ...hide,
    bit: Constant.DISABLE_SEND_GIFT_TOAST,
    example: { caption: '隐藏后，当送给“小狼人”的幸福火箭时', line: '***房间：小狼人收到了' },
  },
  {
    key: 'receiveGiftToast',
    label: '收到“飘屏”礼物，隐藏姓名',
    ...hide,
    bit: Constant.DISABLE_RECEIVE_GIFT_TOAST,
    example: { caption: '隐藏后，当收到“小狼人”的幸福火箭时', line: '***房间：小狼赠送了' },
  },
  {
    key: 'giftHistory',
    label: '不显示“收到的礼物”中的赠送者名单',
    ...show,
    bit: Constant.DISABLE_GIFT_HISTORY,
  },
  {
    key: 'privateMessage',
    label: '拒绝接收房间内的私密消息',
    ...accept,
    bit: Constant.DISABLE_PRIVATE_MESSAGE,
  },
  { key: 'geoLocation', label: '是否显示位置信息', ...show, bit: Constant.DISABLE_GEO_LOCATION },
  {
    key: 'strangerChat',
    label: '可接收陌生人消息（请注意！关闭陌生人消息将影响广场活动招募/didi的部分功能）',
    ...accept,
    bit: Constant.ENABLE_STRANGER_CHAT,
    setByFirst: true,
  },
  { key: 'friendRequests', label: '接收好友请求', ...accept, bit: Constant.DISABLE_FRIEND_REQUESTS },
  { key: 'homeUnshowPet', label: '首页是否显示宠物', ...show, bit: Constant.HOME_UNSHOW_PET },
  { key: 'openRecommendSelf', label: '是否在好友推荐展示', options: ['展示', '不展示'] },
  {
    key: 'birthdayPrivacy',
    label: '是否允许您的好友在您即将生日前知晓您的生日',
    ...allow,
    bit: Constant.DISABLE_BIRTHDAY_PRIVACY,
  },
  {
    key: 'birthday_event_count',
    label: '是否提示新的生日提醒消息',
    options: ['提示', '不提示'],
    bit: Constant.DISABLE_BIRTHDAY_EVENT_COUNT,
  },
  {
    key: 'rank_guard_gift',
    label: '守护榜是否允许他人查看',
    ...allow,
    bit: Constant.DISABLE_RANK_GUARD_GIFT,
  },
];

/**
 * Kept apart so the page can disable them as a group. Their bits are still part of `bitRows`, so a
 * user without VIP sends the bit back as it was read.
 */
export const vipRows: readonly PrivacyRow[] = [
  {
    key: 'vipSyncMessage',
    label: '语音房私信同步到聊天',
    options: ['同步', '不同步'],
    bit: Constant.VIP_SYNC_MESSAGE,
    setByFirst: true,
  },
];

/**
 * `satisfies` checks the rows yet keeps `roomSwitch` as a required field; annotated as
 * PrivacyRow[], it would be optional, and the loops that use it as a storage key would need a
 * check.
 */
export const roomRows = [
  { key: 'switch_room', label: '是否开启串房开关', ...turnOn, roomSwitch: storageKeys.SWITCH_ROOM_STATUS },
  {
    key: 'welcome_effect',
    label: '是否开启房间欢迎特效',
    ...turnOn,
    roomSwitch: storageKeys.WELCOME_EFFECT_STATUS,
  },
] satisfies PrivacyRow[];

/**
 * Drops rows without a bit and fills in the default for `setByFirst`, so that the comparisons
 * below never meet undefined there.
 */
const bitRows = [...privacyRows, ...vipRows].flatMap(({ key, bit, setByFirst = false }) =>
  bit ? [{ key, bit, setByFirst }] : [],
);

/** The room rows are on until the device has told otherwise. */
export function startChoices({ userInfoReducer, recommendUser }: RootState): Choices {
  const privacy = userInfoReducer.data?.privacy;
  // Without a privacy record, friend requests start as refused and the other bits as clear; a
  // record that lacks `state` counts as 0.
  const mask = privacy ? (privacy.state ?? 0) : Constant.DISABLE_FRIEND_REQUESTS;
  // A bit that is set gives true for `strangerChat` (true === true), its first option, but false
  // for `geoLocation` (true === false), its second. With the bit clear, both turn round.
  return Object.fromEntries([
    ...bitRows.map(({ key, bit, setByFirst }) => [key, Boolean(mask & bit) === setByFirst]),
    ...roomRows.map(({ key }) => [key, true]),
    ['openRecommendSelf', Boolean(recommendUser.recommendUserConfig.public)],
  ]);
}

/** The bits that the choices set, and those that they clear. */
export function bitsOf(choices: Choices) {
  const bits = { set: 0, clear: 0 };
  // The reverse of `startChoices`: `geoLocation` on its first option gives true === false, so its
  // bit goes to `clear`. Each row's bit lands in one of the two numbers, and bits without a row in
  // neither.
  for (const { key, bit, setByFirst } of bitRows) bits[choices[key] === setByFirst ? 'set' : 'clear'] |= bit;
  return bits;
}
