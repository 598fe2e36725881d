import { brand, disc, icon } from '../kit.mjs';

const channel =
  (name, paint, size = 50) =>
  () =>
    disc(45, 45, 45, paint) + brand(name, 45, 45, size, '#FFFFFF');
const operation =
  (sign, weight = 'bold') =>
  () =>
    icon(sign, 20, 20, 40, '#6A50E0', weight);

export const share = [
  ['icon_weixin', 90, 90, 'Share sheet: a WeChat friend', channel('wechat', ['#5BE07E', '#1FBF57'])],
  [
    'icon_weixin_circle',
    90,
    90,
    'Share sheet: WeChat moments',
    () => disc(45, 45, 45, ['#8BE36A', '#3DB552']) + icon('aperture', 45, 45, 58, '#FFFFFF'),
  ],
  ['icon_qq', 90, 90, 'Share sheet: QQ', channel('qq', ['#6CC8FF', '#2E9BF5'])],
  ['icon_facebook', 90, 90, 'Share sheet: Facebook', channel('facebook', ['#5C93F7', '#2F6BE0'], 90 * 0.62)],
  ['icon_line', 90, 90, 'Share sheet: Line', channel('line', ['#4EE07C', '#10B84C'])],
  ['icon_whatsapp', 90, 90, 'Share sheet: WhatsApp', channel('whatsapp', ['#6BE58C', '#25C25C'])],
  ['share_report', 40, 40, 'Share sheet: report a post', operation('warning')],
  ['share_delete', 40, 40, 'Share sheet: delete', operation('trash')],
  ['share_top', 40, 40, 'Share sheet: pin to the top', operation('arrow-line-up')],
  ['share_unpin', 40, 40, 'Share sheet: take the pin away', operation('arrow-line-down')],
  ['share_cancel_push', 40, 40, 'Share sheet: take the post back', operation('arrow-u-up-left')],
  ['share_not_interested', 40, 40, 'Share sheet: not interested', operation('smiley-meh')],
  ['share_collect', 40, 40, 'Share sheet: add to favourites', operation('star')],
  ['share_collected', 40, 40, 'Share sheet: take from favourites', operation('star', 'fill')],
  ['share_edit', 40, 40, 'Share sheet: edit', operation('pencil-simple-line')],
  ['share_apply_jing', 40, 40, 'Share sheet: ask to be made a featured post', operation('medal')],
  ['share_add_jing', 40, 40, 'Share sheet: make it a featured post', operation('seal-check')],
  ['share_cancel_jing', 40, 40, 'Share sheet: no longer a featured post', operation('seal-warning')],
  ['share_copy', 40, 40, 'Share sheet: copy the link', operation('link')],
];
