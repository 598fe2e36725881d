import {
  blend,
  blur,
  circle,
  clip,
  confetti,
  disc,
  glint,
  icon,
  path,
  pill,
  rect,
  shadow,
  star,
  tile,
} from '../kit.mjs';
import {
  avatarFrame,
  birthdayCard,
  bottomMark,
  friendHeader,
  giftCard,
  giftTitle,
  lamps,
  pageError,
  rays,
  receiveButton,
  rewardPanel,
  sheet,
  vipExpired,
} from '../scenes/dialogs.mjs';

const corner = (mirror) => () =>
  `<g ${mirror ? 'transform="translate(120 0) scale(-1 1)"' : ''}>${path('M0 0H100C70 12 60 30 52 52C30 60 12 70 0 100Z', ['#C9B4FF', '#8F86FF'])}${path('M0 0H64C44 8 38 20 34 34C20 38 8 44 0 64Z', ['#FFC0F0', '#EF58FF'])}${star(20, 20, 9, '#FFE28A')}${glint(92, 40, 9, '#FFE28A')}${glint(38, 94, 7, '#FFE28A')}</g>`;

const card = (w, h, paint, light) => () =>
  shadow(rect(14, 10, w - 28, h - 30, 34, paint), { dy: 7, by: 6, tint: '#2A1768', opacity: 0.35 }) +
  `<rect x="22" y="18" width="${w - 44}" height="${h - 46}" rx="27" fill="none" stroke="#fff" stroke-opacity="0.55" stroke-width="3"/>` +
  clip(
    `<circle cx="${w * light}" cy="${h * 0.2}" r="${h * 0.36}" fill="#fff" opacity="0.1"/>`,
    14,
    10,
    w - 28,
    h - 30,
    34,
  ) +
  confetti(w * 0.1, 20, w * 0.8, h * 0.18, 12, Math.round(light * 100), 0.8) +
  glint(w * 0.93, 40, 13, '#FFE28A');

export const dialogs = [
  ['icon_webview_error', 300, 256, 'A web page that did not load; tap to try again', pageError],
  [
    'ic_check_box',
    40,
    40,
    'Check box, ticked',
    () => disc(20, 20, 18, 'violet') + icon('check', 20, 20, 26, '#FFFFFF', 'bold'),
  ],
  [
    'ic_check_box_outline_blank.png',
    40,
    40,
    'Check box, empty',
    () => `<circle cx="20" cy="20" r="16.500" fill="#fff" stroke="#C3BEDC" stroke-width="3"/>`,
  ],
  [
    'pop_close',
    60,
    60,
    'Close button under a pop-up',
    () =>
      `<circle cx="30" cy="30" r="26" fill="#fff" fill-opacity="0.16" stroke="#fff" stroke-width="3"/>${icon('x', 30, 30, 34, '#FFFFFF', 'bold')}`,
  ],
  ['vip_expired', 600, 634, 'VIP has ended: card; dark text from 290 down, button at 468', vipExpired],
  [
    'birthday_surprise',
    600,
    760,
    'Birthday gifts: card; dark text from 380 down, button at 590',
    birthdayCard,
  ],
  ['lable_left', 120, 120, 'Sign-in prompt: ornament of the upper left corner', corner(false)],
  ['lable_right', 120, 120, 'Sign-in prompt: ornament of the upper right corner', corner(true)],
  ['addFriendBg', 490, 406, 'Friend request: head of the card; white text', friendHeader],
  ['headerBg', 200, 200, 'Friend request: ring around a round avatar of 144', avatarFrame],
  [
    'me_photo_default',
    160,
    160,
    'Placeholder of a photo',
    () => rect(0, 0, 160, 160, 0, 'mist') + icon('image', 80, 80, 76, '#B7ABEA'),
  ],
  [
    'decoration_update_bg',
    739,
    1161,
    'Role reward: panel; title from 160, light field from 366 to 956',
    rewardPanel,
  ],
  [
    'decoration_item_bg',
    178,
    178,
    'Role reward: tile behind an award',
    () =>
      tile(4, 4, 170, 170, 28, ['#DCD2FF', '#B9A6FF']) +
      `<rect x="8" y="8" width="162" height="162" rx="25" fill="none" stroke="#fff" stroke-width="4"/>`,
  ],
  [
    'decoration_item_bt',
    140,
    40,
    'Role reward: ground of the word for a preview; white text',
    () => pill(2, 2, 136, 36, 'party'),
  ],
  [
    'decoration_bt',
    272,
    78,
    'Role reward: button; dark or white text',
    () => pill(2, 2, 268, 74, ['#FFD35E', '#FF9A5A']),
  ],
  ['search_modal_bg', 750, 860, 'Search by number: white sheet with round upper corners', sheet],
  [
    'search_request_item',
    690,
    140,
    'Search by number: ground of a result',
    () =>
      rect(4, 4, 682, 132, 28, ['#F7F4FF', '#EFEAFF']) +
      clip(`<circle cx="640" cy="20" r="60" fill="#B79CFF" opacity="0.14"/>`, 4, 4, 682, 132, 28),
  ],
  [
    'search_request_item_bt',
    160,
    60,
    'Search by number: button of a result; white text',
    () => pill(2, 2, 156, 56, 'violet'),
  ],
  [
    'aperture0',
    750,
    750,
    'Guest gifts: halo behind the card',
    () =>
      rays(375, 375, 375, 22, '#FFE9B0', 0.85) + blur(circle(375, 375, 150, '#FFE9B0', 'opacity="0.5"'), 50),
    { px: 1 },
  ],
  ['gift_background', 620, 770, 'Guest gifts: card; light field from 290 to 590', giftCard],
  ['gift_title_text', 520, 200, 'Guest gifts: ornament over the head of the card', giftTitle],
  ['receive_button0', 380, 116, 'Guest gifts: button to receive them', receiveButton],

  ['launcher_top_icon', 228, 100, 'Launch template: lamps in the upper right corner', () => lamps()],
  [
    'launcher_top_title',
    560,
    180,
    'Launch template: plate for two lines of white text',
    () =>
      shadow(pill(20, 14, 520, 140, ['#8F86FF', '#D25CF5'], 44), { dy: 6, by: 6, opacity: 0.35 }) +
      glint(506, 26, 18, '#FFE28A') +
      glint(48, 132, 13, '#FFE28A') +
      star(62, 30, 12, '#FFE28A'),
  ],
  ['launcher_bottom_icon', 441, 139, 'Launch template: the mark between clouds', () => bottomMark()],
  [
    'content1_bg',
    694,
    856,
    'Launch template 1: frame; its picture of 640 by 840 lies on it',
    () =>
      shadow(rect(12, 4, 670, 838, 44, ['#FFE9B0', '#FFB7E6', '#A794FF']), { dy: 6, by: 5, opacity: 0.35 }),
    { px: 0.8 },
  ],
  [
    'enter_bt',
    374,
    102,
    'Launch template 1: button; white text',
    () => shadow(pill(10, 4, 354, 86, 'party'), { dy: 4, by: 4, opacity: 0.4 }),
  ],
  ['content2_1bg', 708, 300, 'Launch template 2: first card', card(708, 300, blend.violet, 0.8)],
  ['content2_2bg', 700, 266, 'Launch template 2: second card', card(700, 266, ['#FF9BD8', '#D25CF5'], 0.2)],
  ['content2_3bg', 714, 272, 'Launch template 2: third card', card(714, 272, ['#FFC07A', '#FF7FA8'], 0.7)],
];
