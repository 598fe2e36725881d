/*
 * Draws faces and a standing person as SVG from a text seed. `person` and `animal` return
 * fragments for a 200 by 200 square, without a root or a ground; `avatar` puts one of them on a
 * coloured ground, and `figure` enlarges a person and adds a body. Choices are made one after
 * another from a single generator, so a new random call changes the results of those after it.
 */
import { gradient, skies, svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';

/**
 * Length and order of these lists are part of the result: adding or moving a colour can change the
 * faces of existing seeds.
 */
const hairs = ['#3b2f3f', '#5a3b2e', '#7b4b94', '#2f3a56', '#a8663a', '#e0a458', '#d46a8c', '#4b4453'];
const skins = ['#ffe0cc', '#ffd7ba', '#f8cfae', '#f1c09c'];
const shirts = ['#8f86ff', '#ff8fab', '#5bc0be', '#ffb454', '#6aa9ff', '#f67280', '#7bd389', '#ffffff'];

/** Seeds that begin with "f" or "m" give a woman or a man. */
export function person(random, seed) {
  const man = seed.startsWith('m');
  const hair = random.pick(hairs);
  const skin = random.pick(skins);
  // The chance is drawn before `man` is tested, so a man uses up as many random values as anyone
  // else and the later choices stay in step. The same holds for the bow.
  const long = random.chance(seed.startsWith('f') ? 0.8 : 0.5) && !man;
  const fringe = random.pick([
    'M58 92q2-40 42-40t42 40q-14-4-22-18q-22 16-62 18z',
    'M58 94q-2-44 42-44t42 44q-10-22-42-24t-42 24z',
    'M57 96q0-46 43-46t43 46q-6-8-10-20q-14 10-26 0q-12 10-24 2q-14 2-26 18z',
  ]);
  // The group around the eyes fills them dark, so the closed, curved pair needs its own
  // `fill="none"`.
  const eyes = random.pick([
    '<circle cx="84" cy="104" r="4.5"/><circle cx="116" cy="104" r="4.5"/>',
    '<path d="M78 105q6-8 12 0M110 105q6-8 12 0" fill="none" stroke="#43364c" stroke-width="3.6" stroke-linecap="round"/>',
    '<ellipse cx="84" cy="104" rx="4" ry="6"/><ellipse cx="116" cy="104" rx="4" ry="6"/>',
  ]);
  // A path that ends in `z` is an open mouth and gets a red fill below; the other two are only
  // stroked.
  const mouth = random.pick(['M92 122q8 8 16 0', 'M94 122q6 5 12 0', 'M91 120q9 14 18 0z']);
  const glasses = random.chance(0.18)
    ? '<g fill="none" stroke="#43364c" stroke-width="2.6"><circle cx="84" cy="104" r="11"/><circle cx="116" cy="104" r="11"/><path d="M95 103q5-3 10 0"/></g>'
    : '';
  const bow =
    random.chance(0.25) && !man ? '<path d="M124 58l18-10v22zM124 58l-14-12v20z" fill="#ff7b9c"/>' : '';
  return `${long ? `<path d="M52 100q-4-56 48-56t48 56q2 44 10 66h-116q8-22 10-66z" fill="${hair}"/>` : `<circle cx="100" cy="92" r="47" fill="${hair}"/>`}
<path d="M48 200q2-48 52-48t52 48z" fill="${random.pick(shirts)}"/><rect x="90" y="130" width="20" height="28" rx="10" fill="${skin}"/>
<circle cx="100" cy="102" r="39" fill="${skin}"/><path d="${fringe}" fill="${hair}"/>${bow}
<g fill="#43364c">${eyes}</g>${glasses}<path d="${mouth}" fill="${mouth.endsWith('z') ? '#e2596f' : 'none'}" stroke="#c9556b" stroke-width="3" stroke-linecap="round"/>
<g fill="#ff9fae" opacity=".55"><ellipse cx="74" cy="116" rx="7" ry="4.5"/><ellipse cx="126" cy="116" rx="7" ry="4.5"/></g>`;
}

function animal(random) {
  const fur = random.pick(['#fff6ea', '#f6d7b0', '#d9c7f7', '#c9d6ea', '#f3c6a5', '#ffffff', '#b9a18e']);
  const inner = '#ffb3c1';
  // Pointed, long or round ears. They are painted before the head, which hides where they join it.
  const ears = random.pick([
    `<path d="M60 84l-6-46 42 22zM140 84l6-46-42 22z" fill="${fur}"/><path d="M64 70l-3-20 18 10zM136 70l3-20-18 10z" fill="${inner}"/>`,
    `<ellipse cx="78" cy="44" rx="13" ry="36" fill="${fur}"/><ellipse cx="122" cy="44" rx="13" ry="36" fill="${fur}"/><ellipse cx="78" cy="46" rx="6" ry="24" fill="${inner}"/><ellipse cx="122" cy="46" rx="6" ry="24" fill="${inner}"/>`,
    `<circle cx="62" cy="66" r="19" fill="${fur}"/><circle cx="138" cy="66" r="19" fill="${fur}"/><circle cx="62" cy="66" r="10" fill="${inner}"/><circle cx="138" cy="66" r="10" fill="${inner}"/>`,
  ]);
  return `${ears}<ellipse cx="100" cy="112" rx="57" ry="50" fill="${fur}"/>
<g fill="#43364c"><circle cx="80" cy="106" r="5.5"/><circle cx="120" cy="106" r="5.5"/><ellipse cx="100" cy="119" rx="5" ry="3.6"/></g>
<path d="M100 122q-7 10-14 3M100 122q7 10 14 3" fill="none" stroke="#43364c" stroke-width="3" stroke-linecap="round"/>
<g fill="${inner}" opacity=".7"><ellipse cx="66" cy="121" rx="8" ry="5"/><ellipse cx="134" cy="121" rx="8" ry="5"/></g>`;
}

export function avatar(seed) {
  const random = randomFrom(`avatar${seed}`);
  // Picked first, then the pale circle's three numbers, then the chance of 0.72 for a person. The
  // seed's first letter only counts once that chance has chosen a person.
  const sky = random.pick(skies);
  return svg(
    200,
    200,
    `<defs>${gradient('b', sky)}</defs><rect width="200" height="200" fill="url(#b)"/>
<circle cx="${random.int(10, 60)}" cy="${random.int(10, 60)}" r="${random.int(16, 44)}" fill="#fff" opacity=".18"/>
${random.chance(0.72) ? person(random, seed) : animal(random)}`,
  );
}

/** The same person from head to foot, without a ground; 400 by 400. */
export function figure(seed) {
  // Turns about the middle of its upper end, so a shoulder stays in place while the hand swings.
  // At `x` 144 a turn of 28 moves the lower end of an arm of 84 about 39 to the left.
  const limb = (x, y, height, fill, turn = 0) =>
    `<rect x="${x}" y="${y}" width="26" height="${height}" rx="13" fill="${fill}" transform="rotate(${turn} ${x + 13} ${y})"/>`;
  // 386 is where the legs end, 290 + 96.
  const shoe = (x) => `<ellipse cx="${x}" cy="386" rx="21" ry="11" fill="#6f5bf2"/>`;
  // Legs and arms come first, then the bust, then the skirt and belt over them. The bust's lower
  // edge lands at 200 * 1.35 - 34 = 236, and the belt from 228 to 242 covers that seam.
  return svg(
    400,
    400,
    `<defs>${gradient('b', ['#b9adff', '#ff9fcf'])}</defs>
${limb(169, 290, 96, '#fff')}${limb(205, 290, 96, '#fff')}${shoe(179)}${shoe(221)}${limb(144, 196, 84, '#b9adff', 28)}${limb(230, 196, 84, '#b9adff', -28)}
<g transform="translate(65 -34) scale(1.35)">${person(randomFrom(`avatar${seed}`), seed)}</g>
<path d="M132 234h136l22 82q-90 26-180 0z" fill="url(#b)"/><rect x="128" y="228" width="144" height="14" rx="7" fill="#ffe28a"/>`,
  );
}
