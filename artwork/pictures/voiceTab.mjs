/*
 * Builds the list of pictures for the voice-room tab: card grounds, buttons, title signs and a few
 * single drawings. Small tables hold what differs between pictures of a kind, and the export turns
 * their rows into path, size, meaning and drawing function. The card grounds are drawn in units of
 * 670 by 380 and scaled by two, so their coordinates are half of the final pixels.
 */
import {
  blur,
  circle,
  clip,
  dice,
  down,
  emoji,
  glint,
  icon,
  path,
  rect,
  shadow,
  tile,
  white,
} from '../kit.mjs';

/** A small stage: beams of light from above, and the bars of a sound at its foot. */
const stage = (ground, glow, sign, seed) => {
  // Bars and lights take their numbers from this one source, one after the other. Another count of
  // bars, or another order of the calls, therefore also moves the lights.
  const roll = dice(seed);
  // A beam widens from 20 at the top to 180 at the foot, and x and `to` set its two centres, so
  // 130 to 90 leans left. It starts at -10 to hide its upper edge.
  const beam = (x, to) =>
    path(
      `M${x - 10} -10H${x + 10}L${to + 90} 380H${to - 90}Z`,
      [
        [0, white, 0.26],
        [1, white, 0],
      ],
      '',
      down,
    );
  // Bars stand 20 apart and are 11 wide. Each reaches 10 below the ground's edge at 380, which
  // cuts off the rounded lower corners and leaves only the top round.
  const bars = Array.from({ length: 34 }, (_, i) => {
    const height = 24 + roll() * 70;
    return rect(i * 20 + 2, 380 - height, 11, height + 10, 5.5, white, 'opacity="0.11"');
  });
  const lights = Array.from({ length: 14 }, () =>
    circle(
      roll() * 670,
      roll() * 280,
      3 + roll() * 13,
      white,
      `opacity="${(0.05 + roll() * 0.1).toFixed(2)}"`,
    ),
  );
  return (
    rect(0, 0, 670, 380, 0, ground) +
    blur(circle(560, 250, 130, glow, 'opacity="0.6"') + circle(70, 30, 90, glow, 'opacity="0.35"'), 40) +
    beam(130, 90) +
    beam(500, 540) +
    lights.join('') +
    bars.join('') +
    shadow(emoji(sign, 536, 200, 104, 12), { dy: 5, by: 6, tint: '#1B1240', opacity: 0.35 }) +
    glint(478, 132, 9) +
    glint(592, 262, 6, white, 'opacity="0.8"')
  );
};

/**
 * A row's position also feeds the seed, i + 3: "one" gets 3, "two" 4 and "three" 5. Inserting a
 * row in front changes the bars and lights of those behind it.
 */
const stages = [
  ['one', ['#F0689F', '#B445D8'], '#FFB36B', 'guitar'],
  ['two', ['#7A66F5', '#4630B4'], '#EF58FF', 'microphone'],
  ['three', ['#3F9DF0', '#5450DC'], '#4FD8C0', 'headphone'],
];

const button = (paint, sign) => () =>
  tile(0, 0, 90, 90, 30, paint) + shadow(emoji(sign, 45, 45, 60), { dy: 2, by: 2 }) + glint(74, 17, 5);

const buttons = [
  ['create', 'violet', 'microphone', 'create a room'],
  ['search', 'sky', 'magnifying-glass-tilted-left', 'find a room'],
  ['rank', 'warm', 'trophy', 'the ranking'],
  ['pair', 'rose', 'video-game', 'the pair hall'],
];

/**
 * The pale circle reaches to 248 and 146, beyond the 230 by 130 tile, so the clip with the tile's
 * own radius of 24 is needed to cut it at the rounded corner. The sign stays right of about 130,
 * which leaves the left for the text.
 */
const kind = (paint, sign) => () =>
  clip(
    tile(0, 0, 230, 130, 24, paint) +
      circle(186, 84, 62, white, 'opacity="0.2"') +
      shadow(emoji(sign, 174, 70, 86, 8)) +
      glint(122, 104, 7),
    0,
    0,
    230,
    130,
    24,
  );

export const voiceTab = [
  ...stages.map(([name, ground, glow, sign], i) => [
    `voiceTab/ktv_bg_${name}`,
    1340,
    760,
    'Ground of a KTV card, at twice its size; white text',
    () => `<g transform="scale(2)">${stage(ground, glow, sign, i + 3)}</g>`,
    { jpeg: 80 },
  ]),
  ...buttons.map(([name, paint, sign, what]) => [
    `voiceTab/entry_${name}`,
    90,
    90,
    `Recommended rooms, button: ${what}`,
    button(paint, sign),
  ]),
  ...[
    ['fm', 'radio', 'FM rooms'],
    ['collect', 'glowing-star', 'collected rooms'],
    ['history', 'paw-prints', 'visited rooms'],
  ].map(([name, sign, what]) => [
    `voiceTab/title_${name}`,
    40,
    40,
    `Before the title of the ${what}`,
    () => emoji(sign, 20, 20, 40),
  ]),
  [
    'voiceTab/create_audio',
    230,
    130,
    'New room: a voice room; white text at the left',
    kind('violet', 'microphone'),
  ],
  ['voiceTab/create_fm', 230, 130, 'New room: an FM room; white text at the left', kind('rose', 'radio')],
  [
    'voiceTab/all_types',
    40,
    40,
    'Opens the grid of all kinds of voice room',
    () => icon('squares-four', 20, 20, 44, 'violet'),
  ],
  [
    'voiceTab/no_collected',
    400,
    300,
    'No collected rooms',
    () =>
      circle(200, 150, 122, ['#F6F2FF', '#E4DDFF']) +
      shadow(emoji('studio-microphone', 180, 160, 160, -8) + emoji('glowing-star', 280, 90, 88, 12), {
        dy: 6,
        by: 6,
        opacity: 0.22,
      }) +
      glint(84, 96, 10, '#B79CFF') +
      glint(316, 214, 8, '#FFC94D'),
  ],
  [
    'voiceTab/how_to_collect',
    480,
    120,
    'Where a room is collected: the star in its top bar',
    () =>
      rect(0, 10, 480, 100, 28, 'night') +
      circle(58, 60, 32, 'party') +
      emoji('fox', 58, 60, 46) +
      rect(106, 38, 150, 16, 8, white, 'opacity="0.85"') +
      rect(106, 68, 96, 12, 6, white, 'opacity="0.4"') +
      circle(340, 60, 40, '#FFC94D', 'opacity="0.2"') +
      circle(340, 60, 28, white, 'opacity="0.2"') +
      icon('star', 340, 59, 38, 'gold') +
      icon('dots-three', 426, 60, 40, white, 'bold') +
      emoji('backhand-index-pointing-up', 372, 94, 50, -28),
  ],
];
