import { brand, circle, cover, disc, icon, linear, path, shadow } from '../kit.mjs';

const sign =
  (name, paint, size = 48) =>
  () =>
    brand(name, 30, 30, size, paint);

const bubble = () =>
  shadow(
    path(
      'M22 4H368A20 20 0 0 1 386 24V48A20 20 0 0 1 368 68H74L58 82L46 68H22A20 20 0 0 1 4 48V24A20 20 0 0 1 22 4Z',
      ['#8F86FF', '#B56BFF'],
      '',
      { x1: 0, y1: 0, x2: 1, y2: 0 },
    ),
    { dy: 1, by: 1.5, opacity: 0.3 },
  );

const tick = (paint) => () => disc(18, 18, 16, paint) + icon('check', 18, 18, 24, '#FFFFFF', 'bold');
const ring =
  (paint, opacity = 1) =>
  () =>
    `<circle cx="18" cy="18" r="14.500" fill="#fff" fill-opacity="${opacity === 1 ? 0 : 0.12}" stroke="${paint}" stroke-width="3"/>`;

function historyLabel() {
  return path(
    'M18 2H122A16 16 0 0 1 138 18V22A16 16 0 0 1 122 38H10A8 8 0 0 1 2 30V18A16 16 0 0 1 18 2Z',
    ['#FF9A5A', '#FF5F9E'],
    '',
    { x1: 0, y1: 0, x2: 1, y2: 0 },
  );
}

function passwordHeader() {
  const ground = linear(['#8F86FF', '#B06BFF'], { x1: 0, y1: 0, x2: 1, y2: 1 });
  return `${ground.defs}<path d="M0 0H750V480C600 506 150 506 0 480Z" fill="${ground.fill}"/><circle cx="660" cy="80" r="170" fill="#fff" opacity="0.1"/><circle cx="70" cy="360" r="130" fill="#fff" opacity="0.08"/><circle cx="560" cy="400" r="50" fill="#fff" opacity="0.08"/>`;
}

function passwordIcon() {
  return (
    circle(110, 110, 104, '#FFFFFF', 'opacity="0.16"') +
    circle(110, 110, 84, '#FFFFFF', 'opacity="0.2"') +
    shadow(icon('shield', 110, 112, 176, ['#FFFFFF', '#E3DAFF']), {
      dy: 6,
      by: 6,
      tint: '#3F24A0',
      opacity: 0.35,
    }) +
    icon('lock-key', 110, 106, 74, ['#A07BFF', '#6F5BF2'])
  );
}

export const login = [
  ['huawei', 60, 60, 'Sign-in, wide button: Huawei', sign('huawei', '#CE0E2D')],
  ['huawei_v2', 60, 60, 'Sign-in, round button: Huawei, on red', sign('huawei', '#FFFFFF')],
  ['facebook', 60, 60, 'Sign-in: Facebook', sign('facebook', '#2F6BE0')],
  ['apple', 60, 60, 'Sign-in: Apple', sign('apple', '#111111')],
  ['weixin', 60, 60, 'Sign-in: WeChat', sign('wechat', '#2DBE60')],
  ['line', 60, 60, 'Sign-in: Line', sign('line', '#10B84C')],
  ['google', 60, 60, 'Sign-in: Google', sign('google', '#EA4335', 42)],
  ['qq', 60, 60, 'Sign-in: QQ', sign('qq', '#2E9BF5')],
  ['phone', 60, 60, 'Sign-in: phone number', () => icon('device-mobile', 30, 30, 54, 'party')],
  ['id_login', 60, 60, 'Sign-in: account ID', () => icon('identification-card', 30, 30, 56, 'violet')],
  ['guest', 60, 60, 'Sign-in: look around as a guest', () => icon('smiley-wink', 30, 30, 56, 'warm')],
  [
    'login_history_lable',
    140,
    40,
    'Sign-in: ground of the badge for the last way used; white text',
    historyLabel,
  ],
  ['checked', 36, 36, 'Agreement box, ticked', tick('violet')],
  ['uncheck', 36, 36, 'Agreement box, empty', ring('#C3BEDC')],
  ['checked_v2', 36, 36, 'Agreement box on the splash screen, ticked', tick('party')],
  ['uncheck_v2', 36, 36, 'Agreement box on the splash screen, empty', ring('#FFFFFF', 0.9)],
  ['pop', 390, 84, 'Agreement reminder: bubble with its tail at the lower left; white text', bubble],
  [
    'close',
    40,
    40,
    'Clear a sign-in field, remove a remembered number',
    () => icon('x-circle', 20, 20, 40, '#BDB8D2'),
  ],
  ['menu_top', 40, 40, 'History menu is open', () => icon('caret-up', 20, 20, 34, '#8E8AA3', 'bold')],
  ['menu_bottom', 40, 40, 'History menu is closed', () => icon('caret-down', 20, 20, 34, '#8E8AA3', 'bold')],
  [
    'zuvovere_male',
    200,
    200,
    'Avatar before one is chosen: he',
    () => cover(200, 200, 'sky', 'boy', { size: 0.78, bits: false }),
  ],
  [
    'zuvovere_female',
    200,
    200,
    'Avatar before one is chosen: she',
    () => cover(200, 200, 'rose', 'girl', { size: 0.78, bits: false }),
  ],
  [
    'camera_badge',
    56,
    56,
    'Registration: badge on the avatar that can be changed',
    () => circle(28, 28, 27, '#FFFFFF') + disc(28, 28, 23, 'violet') + icon('camera', 28, 28, 28, '#FFFFFF'),
  ],
  ['setPwdHeader', 750, 500, 'Set a password: ground at the top of the dialog', passwordHeader],
  ['setPwdIcon', 220, 220, 'Set a password: shield with a lock', passwordIcon],
];
