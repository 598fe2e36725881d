import { gradient, skies, svg } from './drawing.mjs';
import { gameThings } from './gameThings.mjs';
import { animals, pet } from './motifs/animals.mjs';
import { props } from './motifs/props.mjs';
import { put } from './motifs/shapes.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

/** Rows of letters as a board: each letter of `colours` is a piece, anything else a gap. */
function board(rows, colours, radius) {
  const side = 84 / rows.length;
  const pieces = rows.flatMap((row, y) =>
    [...row].map((letter, x) =>
      colours[letter]
        ? `<rect x="${9 + x * side}" y="${9 + y * side}" width="${side - 2}" height="${side - 2}" rx="${radius}" fill="${colours[letter]}"/>`
        : '',
    ),
  );
  return pieces.join('');
}

const table = '<rect x="4" y="4" width="92" height="92" rx="14" fill="#f6d488"/>';
const stones = (rows) => table + board(rows, { x: '#43364c', o: '#fff' }, 20);
const blocks = (rows) => board(rows, { r: '#ff6f91', y: '#ffc648', b: '#6a5af9', w: '#fff' }, 4);

const basketball =
  '<circle cx="50" cy="50" r="40" fill="#ff9a3c"/><path d="M10 50h80M50 10v80M22 22q24 28 0 56M78 22q-24 28 0 56" fill="none" stroke="#8a4a1c" stroke-width="3"/>';

/** What a badge shows, 100 by 100: the first whose words its name has. The app has some names built in. */
const signs = [
  [/pagoda/, put(animals.bear, 50, 98, 62) + put(animals.rabbit, 50, 50, 52)],
  [/animal/, animals.tiger],
  [/cat_dog/, put(pet('cat-2'), 26, 84, 68) + put(pet('dog-2'), 74, 84, 68)],
  [/rabbit/, animals.rabbit],
  [/golden_miner/, things.coins],
  [/octopus/, animals.octopus],
  [/fire_open|rocket/, things.rocket],
  [/jumps/, animals.frog],
  [/five/, stones(['x.o.', '.xo.', 'oox.', '...x'])],
  [/flip_chess/, stones(['....', '.xo.', '.ox.', '....'])],
  [/link_double/, blocks(['ryb', 'bwr', 'yrw'])],
  [/tetris/, blocks(['.rr.', '..rr', 'b...', 'bbyy'])],
  [/hit_bricks/, blocks(['ryry', 'bb.b', '....', '.ww.'])],
  [/basketball/, basketball],
  [/double_beat/, props.books],
  [/chat/, props.bubbles],
  [/ktv/, props.microphone],
  [/sweety|fate/, `<g stroke="#fff" stroke-width="5">${props.heart}</g>`],
  [/merry/, props.ring],
  [/love/, things.rose],
  [/seek/, props.letter],
  [/scene|undercover/, props.mask],
  [/disco/, props.mirrorBall],
  [/video/, props.popcorn],
  [/witch/, animals.witch],
  [/bear/, animals.bear],
  [/wolf|police/, animals.wolf],
  [/swordman|hunter/, things.sword],
  [/graveyard/, props.lantern],
  [/gargoyle/, gameThings.VEXOR],
  [/holygirl/, things.wings],
  [/helper/, pet('cat-0')],
  [/herald/, things.scroll],
  [/^gift/, things.giftbox],
];

/** A rounded square with the sign of its name; a disc where the app shows one. */
export function badge(name) {
  const sign =
    gameThings[name.split('/').at(-1)] ?? signs.find(([words]) => words.test(name))?.[1] ?? props.gamepad;
  const ground = /^(service|type)\//.test(name)
    ? '<circle cx="60" cy="60" r="60" fill="url(#b)"/>'
    : '<rect x="4" y="4" width="112" height="112" rx="34" fill="url(#b)"/>';
  return svg(
    120,
    120,
    `<defs>${gradient('b', randomFrom(`badge${name}`).pick(skies))}</defs>${ground}
<g transform="translate(16 16) scale(.88)">${sign}</g>`,
  );
}
