import { escapeText, gradient, skies, svg } from './drawing.mjs';
import { gameThings } from './gameThings.mjs';
import { randomFrom } from './random.mjs';
import { petShapes, things } from './things.mjs';

const pet = (name) => `<g transform="scale(.5)">${petShapes(name)}</g>`;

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

/** What the badge of that name shows, 100 by 100. */
const signs = {
  ...gameThings,
  game_animal_pagoda: pet('cat-1'),
  game_animal_fight: pet('dog-2'),
  game_cat_dog_fight: pet('cat-2'),
  game_rabbit: pet('cat-4'),
  game_golden_miner: things.coins,
  game_octopus_fly: things.whale,
  game_fire_open: things.rocket,
  game_jumps: things.balloons,
  game_link_five: stones(['x.o.', '.xo.', 'oox.', '...x']),
  game_flip_chess: stones(['....', '.xo.', '.ox.', '....']),
  game_link_double: blocks(['ryb', 'bwr', 'yrw']),
  game_tetris: blocks(['.rr.', '..rr', 'b...', 'bbyy']),
  game_hit_bricks: blocks(['ryry', 'bb.b', '....', '.ww.']),
  game_basketball:
    '<circle cx="50" cy="50" r="40" fill="#ff9a3c"/><path d="M10 50h80M50 10v80M22 22q24 28 0 56M78 22q-24 28 0 56" fill="none" stroke="#8a4a1c" stroke-width="3"/>',
  disco_dancing: things.firework,
  video:
    '<rect x="10" y="22" width="80" height="58" rx="12" fill="#4f4499"/><path d="M41 36l24 15-24 15z" fill="#ffd76a"/>',
  helper: pet('cat-0'),
  herald: things.scroll,
  luckybag: things.giftbox,
};

function lettering(name, text) {
  const letters = [
    ...(text ||
      name
        .replace(/^.*[_-]/, '')
        .slice(0, 1)
        .toUpperCase()),
  ];
  return `<text x="60" y="60" dy=".36em" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${letters.length > 1 ? 70 / letters.length + 8 : 58}" fill="#fff">${escapeText(letters.join(''))}</text>`;
}

/** A rounded square with the sign of its name, or else with `text` or the name's letter. */
export function badge(name, text) {
  const sign = signs[name.split('/').at(-1)];
  return svg(
    120,
    120,
    `<defs>${gradient('b', randomFrom(`badge${name}`).pick(skies))}</defs><rect x="4" y="4" width="112" height="112" rx="34" fill="url(#b)"/>
${sign ? `<g transform="translate(20 20) scale(.8)">${sign}</g>` : lettering(name, text)}`,
  );
}
