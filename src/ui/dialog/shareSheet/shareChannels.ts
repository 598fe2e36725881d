import { List } from 'immutable';
import type { ImageSourcePropType } from 'react-native';

/** What a row of the share sheet stands for: a way to share, or something to do with the post. */
export const shareChannelKeys = {
  delete: 'delete',
  masterDelete: 'masterDelete',
  masterPostTop: 'masterPostTop',
  masterPostCancelTop: 'masterPostCancelTop',
  cancelPublish: 'cancelPublish',
  report: 'report',
  weixin: 'weixin',
  weixin_circle: 'weixin_circle',
  qq: 'qq',
  facebook: 'facebook',
  line: 'line',
  family: 'family',
  game_friend: 'game_friend',
  copy_link: 'copy_link',
  not_interested: 'not_interested',
  collection: 'collection',
  whatsapp: 'whatsapp',
  setUpSelf: 'setUpSelf',
  cancelSetUpSelf: 'cancelSetUpSelf',
  edit: 'edit',
  post_set_qc: 'post_set_qc',
  requite_delete_post: 'delete_post',
  adminiPostSetQc: 'adminiPostSetQc',
  adminiPostCancelQc: 'adminiPostCancelQc',
} as const;

export interface ShareChannel {
  image: ImageSourcePropType;
  /** Translated when it is shown. */
  message: string;
  share_channel: string;
}

/** The apps that a post can be shared to, in the sheet's order. */
export const squareShareList: List<ShareChannel> = List([
  {
    image: require('@assets/img/icon_weixin.png'),
    message: '微信',
    share_channel: shareChannelKeys.weixin,
  },
  {
    image: require('@assets/img/icon_weixin_circle.png'),
    message: '朋友圈',
    share_channel: shareChannelKeys.weixin_circle,
  },
  { image: require('@assets/img/icon_qq.png'), message: 'QQ', share_channel: shareChannelKeys.qq },
  {
    image: require('@assets/img/icon_facebook.png'),
    message: 'Facebook',
    share_channel: shareChannelKeys.facebook,
  },
  { image: require('@assets/img/icon_line.png'), message: 'Line', share_channel: shareChannelKeys.line },
  {
    image: require('@assets/img/icon_whatsapp.png'),
    message: 'WhatsApp',
    share_channel: shareChannelKeys.whatsapp,
  },
]);

export interface ActionSource {
  name: string;
  icon: ImageSourcePropType;
}

const deletion = require('@assets/img/share_delete.png');
const pin = require('@assets/img/share_top.png');
const unpin = require('@assets/img/share_unpin.png');

const actionSources: { readonly [key: string]: ActionSource } = {
  [shareChannelKeys.report]: { name: '举报', icon: require('@assets/img/share_report.png') },
  [shareChannelKeys.delete]: { name: '删除', icon: deletion },
  [shareChannelKeys.masterDelete]: { name: '(管)删除', icon: deletion },
  [shareChannelKeys.masterPostTop]: { name: '(管)置顶', icon: pin },
  [shareChannelKeys.masterPostCancelTop]: { name: '(管)取消置顶', icon: unpin },
  [shareChannelKeys.cancelPublish]: {
    name: '取消发布',
    icon: require('@assets/img/share_cancel_push.png'),
  },
  [shareChannelKeys.not_interested]: {
    name: '不感兴趣',
    icon: require('@assets/img/share_not_interested.png'),
  },
  [shareChannelKeys.collection]: { name: '收藏', icon: require('@assets/img/share_collect.png') },
  [shareChannelKeys.edit]: { name: '编辑', icon: require('@assets/img/share_edit.png') },
  [shareChannelKeys.post_set_qc]: { name: '申请加精', icon: require('@assets/img/share_apply_jing.png') },
  [shareChannelKeys.requite_delete_post]: { name: '申请删除', icon: deletion },
  [shareChannelKeys.adminiPostSetQc]: { name: '(管)加精', icon: require('@assets/img/share_add_jing.png') },
  [shareChannelKeys.adminiPostCancelQc]: {
    name: '(管)取消加精',
    icon: require('@assets/img/share_cancel_jing.png'),
  },
  [shareChannelKeys.copy_link]: { name: '复制链接', icon: require('@assets/img/share_copy.png') },
  [shareChannelKeys.setUpSelf]: { name: '置顶', icon: pin },
  [shareChannelKeys.cancelSetUpSelf]: { name: '取消置顶', icon: unpin },
};

const collected: ActionSource = { name: '取消收藏', icon: require('@assets/img/share_collected.png') };

/** A post, as far as the sheet looks at it. */
export type SharedPost = { feed_type?: number | null; is_favorite?: boolean | null } | null;

/** Label and icon of an operation on this post. */
export function getActionSource(key: string, post?: SharedPost): ActionSource | undefined {
  if (key === shareChannelKeys.collection && post?.is_favorite) return collected;
  return Object.hasOwn(actionSources, key) ? actionSources[key] : undefined;
}

const VIDEO_POST = 3;

/** Videos are published and edited elsewhere. */
const notForVideos = new Set<string>([
  shareChannelKeys.cancelPublish,
  shareChannelKeys.edit,
  shareChannelKeys.copy_link,
  shareChannelKeys.post_set_qc,
  shareChannelKeys.requite_delete_post,
]);

export const isOfferedFor = (key: string, post?: SharedPost): boolean =>
  post?.feed_type !== VIDEO_POST || !notForVideos.has(key);
