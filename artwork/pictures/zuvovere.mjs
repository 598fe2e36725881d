/*
 * Builds the lobby and help pictures of a role game from tables of emoji names and paints. The
 * export turns each table row into one or more picture entries, whose last element is a function
 * that returns the SVG text when called. An empty string in a table means that something is left
 * out: a second sign, or for a role its portrait. Roles feed two drawings, the portrait and the
 * thumbnail, so one row controls both looks.
 */
import { down, emoji, glint, linear, pill, radial, rect, shadow, star, tile } from '../kit.mjs';

const lobby = 'zuvovere/2.0';
const help = 'zuvovere/zuvovereHelp';

/** A button of the lobby: a sign on a tile; the lowest 27 are free for the label that the screen writes. */
const lobbyButton = (paint, sign) => () =>
  tile(3, 3, 70, 70, 24, paint) + shadow(emoji(sign, 38, 38, 50), { dy: 2, by: 2, opacity: 0.35 });

/**
 * The first column is a list of file names that share one drawing: the export makes an entry for
 * each name, so these five rows give nine pictures. A single name must still stand in a list.
 */
const lobbyButtons = [
  [['zhuye_an_sousuo'], 'sky', 'magnifying-glass-tilted-left', 'find a room'],
  [['zhuye_an_chuangjian', 'zhuye_an_chuangjian_f'], 'party', 'magic-wand', 'create a room'],
  [['zhuye_an_zhanji', 'zhuye_an_zhanji_f'], 'mint', 'crossed-swords', 'own record'],
  [['zhuye_an_bangdan', 'zhuye_an_bangdan_f'], 'gold', 'trophy', 'ranking'],
  [['zhuye_an_bangzhu_j_1', 'zhuye_an_bangzhu_f_1'], 'rose', 'open-book', 'help'],
];

/** A small second sign at the lower right tells pictures with the same main sign apart. */
const pair = (size, main, second) =>
  shadow(emoji(main, size / 2, size / 2, size * 0.94), { dy: size * 0.02, by: size * 0.02, opacity: 0.3 }) +
  (second ? emoji(second, size * 0.8, size * 0.8, size * 0.42) : '');

/**
 * The second sign is what separates rows with the same main one: both guard rooms show a shield,
 * and the star marks the one for 12 players. An empty string draws the main sign alone.
 */
const roomIcons = [
  ['icon_hunter6', 'bow-and-arrow', '', '6 players with a hunter'],
  ['icon_people6_10', 'farmer', 'seedling', '6 to 10 players'],
  ['icon_guard6', 'shield', '', '6 players with a guard'],
  ['icon_people9', 'farmer', 'star', '9 players'],
  ['icon_massacre10', 'crossed-swords', '', '10 players'],
  ['icon_cupid12', 'heart-with-arrow', '', '12 players with a cupid'],
  ['icon_guard12', 'shield', 'star', '12 players with a guard'],
  ['icon_wolf_king12', 'wolf', 'crown', '12 players with a king'],
  ['icon_undercover', 'detective', '', 'undercover'],
  ['icon_new_common', 'performing-arts', '', 'any other room type'],
];

/**
 * The three grounds from here on are shared by several roles, and their first colour is the upper
 * one. Changing one alters the portraits and thumbnails of all roles that name it.
 */
const night = ['#6A4FD8', '#2A1768'];
const blood = ['#B0467E', '#3A1450'];
const day = ['#8FB8FF', '#5B58D8'];

/** id, portrait, thumbnail, main sign, second sign, ground */
const roles = [
  ['moon_wolf', 'xueyue', 'wolf', 'new-moon-face', blood],
  ['snow_wolf', 'xuelang', 'wolf', 'snowflake', ['#A9DBFF', '#4A6BD0']],
  ['zuvovere_beauty', 'langmei', 'wolf', 'rose', ['#FF9BC8', '#A03AA8']],
  ['zuvovere', 'langren', 'wolf', 'crescent-moon', night],
  ['zuvovere_king', 'bailang', 'wolf', 'crown', ['#E6E3F7', '#8E88C4']],
  ['black_zuvovere_king', 'heilang', 'wolf', 'crown', ['#4A4560', '#15101F']],
  ['demon', 'emo', 'smiling-face-with-horns', 'fire', blood],
  ['idiot', 'baichi', 'zany-face', 'balloon', day],
  ['hybrid', 'hunxue', 'performing-arts', '', night],
  ['devil_hunter', 'liemo', 'ninja', 'dagger', ['#7FC4A8', '#2C5C6E']],
  ['dreamer', 'shemeng', 'sleeping-face', 'crescent-moon', night],
  ['seer', 'yuyan', 'crystal-ball', 'sparkles', ['#B79CFF', '#5B3FC8']],
  ['witch', 'nvwu', 'woman-mage', 'alembic', ['#8FD8B0', '#3F6FA8']],
  ['hunter', 'lieren', 'cowboy-hat-face', 'bow-and-arrow', ['#FFC88A', '#B0683A']],
  ['people', 'min', 'farmer', 'sheaf-of-rice', ['#BFE88A', '#5FA84F']],
  ['guard', 'shouwei', 'guard', 'shield', day],
  ['cupid', 'aishen', 'baby-angel', 'heart-with-arrow', ['#FFC0D8', '#FF7FA8']],
  ['magician', 'moshu', 'top-hat', 'magic-wand', ['#C08FFF', '#6A35C8']],
  ['knight', 'qishi', 'horse-face', 'crossed-swords', ['#FFE0A0', '#C88A3A']],
  ['couples', '', 'two-hearts', '', ['#FFC0D8', '#FF7FA8']],
  ['psychics', 'psychics', 'ghost', 'crystal-ball', night],
  ['robot_wolf', 'robot_wolf', 'robot', 'wolf', ['#9FC4E8', '#4A5F90']],
];

/**
 * The parts are stacked for a picture of 310 by 342: ground, glow, a flat shadow, the signs, and
 * the frame last so that nothing covers it. The main sign is 216 high around 176, so its foot
 * meets the shadow's centre at 284. Moving or resizing the sign means moving the ellipse too.
 */
function portrait(main, second, ground) {
  const glow = radial(
    [
      [0, '#fff', 0.55],
      [1, '#fff', 0],
    ],
    { cx: 0.5, cy: 0.46, r: 0.5 },
  );
  // The frame's stroke of 6 is centred on a rectangle at 8, so it spans 5 to 11 and hides the
  // ground's edge at 6.
  const gold = linear(['#FFE9B0', '#E5A23C', '#FFE9B0']);
  return (
    rect(6, 6, 298, 330, 26, ground, '', down) +
    `${glow.defs}<rect x="6" y="6" width="298" height="330" rx="26" fill="${glow.fill}"/>` +
    `<ellipse cx="155" cy="284" rx="86" ry="14" fill="#1B0F45" opacity="0.3"/>` +
    emoji(main, 155, 176, 216) +
    (second ? shadow(emoji(second, 236, 262, 84, 8), { dy: 2, by: 3, opacity: 0.4 }) : '') +
    glint(56, 64, 13, '#FFF3D6') +
    glint(258, 84, 9, '#FFF3D6') +
    `${gold.defs}<rect x="8" y="8" width="294" height="326" rx="24" fill="none" stroke="${gold.fill}" stroke-width="6"/>`
  );
}

/**
 * Fills the whole square with no margin, round corner or frame, unlike the portrait. The second
 * sign covers about 69 to 107 and so stays inside the 110.
 */
const thumbnail = (main, second, ground) =>
  rect(0, 0, 110, 110, 0, ground, '', down) +
  emoji(main, 55, 55, 84) +
  (second ? emoji(second, 88, 88, 38) : '');

const tiles = [
  ['video', 'clapper-board', 'sky', 'video guide'],
  ['rule', 'scroll', 'gold', 'rules'],
  ['roles', 'performing-arts', 'violet', 'roles'],
  ['newbie', 'hatching-chick', 'mint', 'rooms for beginners'],
  ['recreation', 'party-popper', 'pink', 'rooms for fun'],
  ['vocabulary', 'open-book', 'rose', 'jargon'],
  ['achievement', 'trophy', 'warm', 'achievements'],
];

function helpTile(sign, paint) {
  // The coloured tile ends at 192, just above the label's space from 195 on. The sign's centre,
  // 140 and 106, is the middle of that tile and not of the white card. The card ends at 264 in a
  // picture 275 high, which leaves room for its shadow.
  return (
    shadow(rect(8, 6, 264, 258, 34, ['#FFFFFF', '#F2ECFF'], '', down), { dy: 4, by: 4, opacity: 0.25 }) +
    tile(22, 20, 236, 172, 26, paint) +
    `<circle cx="226" cy="52" r="22" fill="#fff" opacity="0.18"/><circle cx="52" cy="166" r="16" fill="#fff" opacity="0.16"/>` +
    shadow(emoji(sign, 140, 106, 134), { dy: 4, by: 4, opacity: 0.35 })
  );
}

function titleLabel() {
  const line = linear(
    [
      [0, '#FFD98A', 0],
      [0.5, '#FFD98A', 1],
      [1, '#FFD98A', 0],
    ],
    { x1: 0, y1: 0, x2: 1, y2: 0 },
  );
  // The gold line starts at 47, one above the pill's lower edge at 48, so no gap shows between
  // them. The stars at 24 and 336 mirror each other around the middle at 180. The gradient's
  // definition has to be part of the text, because the line's fill refers to it.
  return `${pill(40, 4, 280, 44, ['#7B5CE8', '#B05CE8'], 22)}${line.defs}<rect x="40" y="47" width="280" height="3" fill="${line.fill}"/>${star(24, 26, 8, '#FFD98A')}${star(336, 26, 8, '#FFD98A')}`;
}

/**
 * Portraits are filed under the role's second column and thumbnails under its id, so "seer" gives
 * roles/yuyan and roles/thumbnail/seer. The 22 roles yield 21 portraits and 20 thumbnails:
 * "couples" has no portrait name, and "psychics" and "robot_wolf" are excluded from the thumbnails
 * by id. A new role gets a thumbnail unless its id is added to that test.
 */
export const zuvovere = [
  ...lobbyButtons.flatMap(([names, paint, sign, what]) =>
    names.map((name) => [
      `${lobby}/${name}`,
      76,
      103,
      `Lobby button: ${what}; the lowest 27 are free for its label`,
      lobbyButton(paint, sign),
    ]),
  ),
  ...roomIcons.map(([name, main, second, what]) => [
    `${lobby}/${name}`,
    64,
    64,
    `Lobby, sign of a room type: ${what}`,
    () => pair(64, main, second),
  ]),
  ...tiles.map(([name, sign, paint, what]) => [
    `${help}/${name}`,
    280,
    275,
    `Game help, tile: ${what}; the label stands below 195`,
    () => helpTile(sign, paint),
  ]),
  [`${help}/title_lable`, 360, 52, 'Game help: banner of a section title; white text', titleLabel],
  ...roles.flatMap(([id, name, main, second, ground]) => [
    ...(name
      ? [
          [
            `${help}/roles/${name}`,
            310,
            342,
            `Game help, portrait of the role "${id}"`,
            () => portrait(main, second, ground),
          ],
        ]
      : []),
    ...(id === 'psychics' || id === 'robot_wolf'
      ? []
      : [
          [
            `${help}/roles/thumbnail/${id}`,
            110,
            110,
            `Game help, small picture of the role "${id}"`,
            () => thumbnail(main, second, ground),
          ],
        ]),
  ]),
];
