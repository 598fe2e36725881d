import {
  blur,
  circle,
  clip,
  confetti,
  disc,
  down,
  emoji,
  glint,
  icon,
  linear,
  rect,
  shadow,
  tile,
  white,
} from '../kit.mjs';

/** A white sign on a coloured disc, where other rows have a face. */
const rowSign = (paint, sign, weight) => () =>
  disc(50, 50, 50, paint) +
  shadow(icon(sign, 50, 51, 54, white, weight), { dy: 2, by: 2, opacity: 0.22 }) +
  glint(76, 24, 6, white, 'opacity="0.9"');

const rowSigns = [
  ['notice_like', 'rose', 'heart', 'likes'],
  ['notice_comment', 'sky', 'chat-circle-dots', 'comments'],
  ['notice_fans', 'warm', 'star', 'new fans'],
  ['notice_at', 'violet', 'at', 'mentions', 'bold'],
  ['notice_follow', 'pink', 'broadcast', 'followed hosts'],
  ['notice_feedback', 'mint', 'headset', 'feedback'],
  ['family_apply', 'gold', 'user-circle-plus', 'requests to join the family'],
  ['no_family', 'grey', 'house-line', 'the user has no family'],
  ['new_friends', 'party', 'user-plus', 'friend requests'],
];

/** An entry with white text at the left and its sign at the lower right. */
const entry = (w, h, paint, sign, size, turn) => () =>
  clip(
    tile(0, 0, w, h, 20, paint) +
      circle(w - size * 0.4, h - size * 0.3, size * 0.78, white, 'opacity="0.2"') +
      circle(8, h + 6, 34, white, 'opacity="0.1"') +
      shadow(emoji(sign, w - size * 0.56, h - size * 0.54, size, turn), { dy: 2, by: 2 }) +
      glint(w - size * 1.16, h - size * 0.3, 5, white, 'opacity="0.85"'),
    0,
    0,
    w,
    h,
    20,
  );

const entries = [
  ['entry_feedback', 220, 100, ['#6FDCC4', '#2DB7B0'], 'headphone', 66, -10, 'feedback'],
  ['entry_follow', 220, 100, 'violet', 'studio-microphone', 66, 10, 'followed hosts'],
  ['entry_birthday', 220, 100, 'rose', 'birthday-cake', 66, 0, 'birthdays'],
  ['tile_group_chat', 155, 106, 'sky', 'speech-balloon', 54, -8, 'group chats'],
  ['tile_add_friend', 155, 106, 'violet', 'magnifying-glass-tilted-left', 52, 0, 'add a friend'],
  ['tile_new_friend', 155, 106, 'rose', 'waving-hand', 52, 0, 'friend requests'],
  ['tile_share_friend', 155, 106, ['#FFBE6E', '#FF8F52'], 'love-letter', 52, -10, 'invite'],
];

/** Signs on a pale cloud, for a list without rows. */
const scene = (body) => () =>
  blur(`<ellipse cx="200" cy="268" rx="130" ry="14" fill="#B9AEF5" opacity="0.5"/>`, 6) +
  circle(200, 150, 122, ['#F6F2FF', '#E4DDFF']) +
  circle(74, 196, 42, '#F1EDFF') +
  circle(330, 110, 30, '#F1EDFF') +
  confetti(50, 30, 300, 130, 12, 5, 0.8) +
  shadow(body(), { dy: 6, by: 6, opacity: 0.22 }) +
  glint(322, 196, 12, '#FFC94D') +
  glint(78, 84, 9, '#B79CFF');

function notifyCard() {
  const sky = linear(['#8F86FF', '#D77BF7']);
  return clip(
    rect(0, 0, 507, 563, 0, ['#F3EFFF', white, white], '', down) +
      `${sky.defs}<path d="M0 0H507V214C400 276 107 276 0 214Z" fill="${sky.fill}"/>` +
      circle(253, 140, 112, white, 'opacity="0.14"') +
      circle(253, 140, 84, white, 'opacity="0.16"') +
      confetti(20, 16, 467, 180, 18, 11, 0.9) +
      shadow(emoji('bell', 253, 142, 164, 14), { dy: 8, by: 8, opacity: 0.4 }) +
      shadow(emoji('speech-balloon', 106, 132, 76, -12) + emoji('love-letter', 402, 156, 72, 14)) +
      circle(312, 82, 19, 'red', 'stroke="#fff" stroke-width="5"') +
      glint(420, 60, 14),
    0,
    0,
    507,
    563,
    36,
  );
}

export const messages = [
  ...rowSigns.map(([name, paint, sign, what, weight]) => [
    `message/${name}`,
    100,
    100,
    `Message row: ${what}`,
    rowSign(paint, sign, weight),
  ]),
  ...entries.map(([name, w, h, paint, sign, size, turn, what]) => [
    `message/${name}`,
    w,
    h,
    `Entry above the messages or friends: ${what}; white text at the upper left`,
    entry(w, h, paint, sign, size, turn),
  ]),
  [
    'message/label_group',
    40,
    40,
    'Corner of an avatar: a group chat',
    () => circle(20, 20, 20, white) + disc(20, 20, 17, 'violet') + icon('users', 20, 20, 22),
  ],
  ['message/mark_gift', 40, 40, 'Message row: an unread gift', () => emoji('wrapped-gift', 20, 20, 40)],
  ['message/mark_muted', 40, 40, 'Message row: muted', () => icon('bell-slash', 20, 20, 36, '#BDBBD0')],
  ['message/notify_bell', 60, 60, 'Banner: notifications are off', () => emoji('bell', 30, 30, 54, 12)],
  [
    'message/join_family',
    90,
    90,
    'Prompt to join a family',
    () => shadow(emoji('house-with-garden', 45, 43, 76)),
  ],
  ['message/notify_card', 507, 563, 'Asks to allow notifications; dark text from 290 down', notifyCard],
  [
    'message/mini_game',
    40,
    40,
    'Sign of a room type: a mini-game',
    () => icon('puzzle-piece', 20, 20, 40, white),
  ],
  [
    'message/no_friends',
    400,
    300,
    'No friends yet',
    scene(
      () =>
        emoji('cat-face', 146, 176, 124, -10) +
        emoji('fox', 258, 170, 128, 10) +
        emoji('sparkling-heart', 202, 78, 64),
    ),
  ],
  [
    'message/no_requests',
    400,
    300,
    'No friend requests',
    scene(() => emoji('rabbit-face', 176, 166, 160, -6) + emoji('love-letter', 282, 200, 84, 14)),
  ],
];
