import { Answer } from './answers.mjs';
import { randomFrom } from './random.mjs';

const skies = [
  ['#a18cd1', '#fbc2eb'],
  ['#8f86ff', '#c9c4ff'],
  ['#ff9a9e', '#fecfef'],
  ['#84fab0', '#8fd3f4'],
  ['#a6c0fe', '#f68084'],
  ['#fccb90', '#d57eeb'],
  ['#96fbc4', '#f9f586'],
  ['#89f7fe', '#66a6ff'],
  ['#fddb92', '#d1fdff'],
  ['#b8a9ff', '#ffd3e8'],
  ['#6a5af9', '#d66efd'],
  ['#30cfd0', '#5b3fa0'],
  ['#ffb199', '#ff5f8f'],
  ['#5ee7df', '#b490ca'],
];
const hairs = ['#3b2f3f', '#5a3b2e', '#7b4b94', '#2f3a56', '#a8663a', '#e0a458', '#d46a8c', '#4b4453'];
const skins = ['#ffe0cc', '#ffd7ba', '#f8cfae', '#f1c09c'];
const shirts = ['#8f86ff', '#ff8fab', '#5bc0be', '#ffb454', '#6aa9ff', '#f67280', '#7bd389', '#ffffff'];

const svg = (width, height, inside) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inside}</svg>`;

const gradient = (id, [from, to], tilt = 1) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${tilt}" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const escapeText = (text) => String(text).replace(/[&<>"]/g, (c) => `&#${c.charCodeAt(0)};`);

/** Seeds that begin with "f" or "m" give a woman or a man. */
function person(random, seed) {
  const man = seed.startsWith('m');
  const hair = random.pick(hairs);
  const skin = random.pick(skins);
  const long = random.chance(seed.startsWith('f') ? 0.8 : 0.5) && !man;
  const fringe = random.pick([
    'M58 92q2-40 42-40t42 40q-14-4-22-18q-22 16-62 18z',
    'M58 94q-2-44 42-44t42 44q-10-22-42-24t-42 24z',
    'M57 96q0-46 43-46t43 46q-6-8-10-20q-14 10-26 0q-12 10-24 2q-14 2-26 18z',
  ]);
  const eyes = random.pick([
    '<circle cx="84" cy="104" r="4.5"/><circle cx="116" cy="104" r="4.5"/>',
    '<path d="M78 105q6-8 12 0M110 105q6-8 12 0" fill="none" stroke="#43364c" stroke-width="3.6" stroke-linecap="round"/>',
    '<ellipse cx="84" cy="104" rx="4" ry="6"/><ellipse cx="116" cy="104" rx="4" ry="6"/>',
  ]);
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

function avatar(seed) {
  const random = randomFrom(`avatar${seed}`);
  const sky = random.pick(skies);
  return svg(
    200,
    200,
    `<defs>${gradient('b', sky)}</defs><rect width="200" height="200" fill="url(#b)"/>
<circle cx="${random.int(10, 60)}" cy="${random.int(10, 60)}" r="${random.int(16, 44)}" fill="#fff" opacity=".18"/>
${random.chance(0.72) ? person(random, seed) : animal(random)}`,
  );
}

function hills(random, width, height) {
  const layers = [];
  for (let layer = 0; layer < 3; layer++) {
    const base = height * (0.58 + layer * 0.14);
    const rise = height * (0.2 - layer * 0.04);
    const [a, b, c] = [random.next(), random.next(), random.next()].map((n) => base - rise * n);
    layers.push(
      `<path d="M0 ${a.toFixed()}Q${width * 0.2} ${(b - rise).toFixed()} ${width * 0.45} ${b.toFixed()}T${width} ${c.toFixed()}V${height}H0z" fill="#${['6a5acd', '4f4499', '382f6e'][layer]}" opacity="${0.34 + layer * 0.16}"/>`,
    );
  }
  return layers.join('');
}

function city(random, width, height) {
  let x = -8;
  let houses = '';
  while (x < width) {
    const w = random.int(Math.ceil(width * 0.05), Math.ceil(width * 0.11));
    const h = height * (0.2 + random.next() * 0.34);
    houses += `<rect x="${x}" y="${(height - h).toFixed()}" width="${w}" height="${h.toFixed()}" rx="4" fill="#3c3372" opacity="${(0.4 + random.next() * 0.3).toFixed(2)}"/>`;
    for (let i = 0; i < 3; i++) {
      houses += `<rect x="${x + w * 0.2 + (i % 2) * w * 0.35}" y="${(height - h * (0.85 - i * 0.2)).toFixed()}" width="${(w * 0.16).toFixed(1)}" height="${(w * 0.2).toFixed(1)}" rx="1" fill="#ffe9a8" opacity=".85"/>`;
    }
    x += w + random.int(0, 6);
  }
  return houses;
}

function sea(random, width, height) {
  const line = height * 0.62;
  let waves = `<rect y="${line}" width="${width}" height="${height - line}" fill="#4d6fd6" opacity=".42"/>`;
  for (let i = 0; i < 9; i++) {
    const w = width * (0.08 + random.next() * 0.2);
    waves += `<rect x="${(random.next() * width).toFixed()}" y="${(line + (i + 0.6) * ((height - line) / 9)).toFixed()}" width="${w.toFixed()}" height="3" rx="1.5" fill="#fff" opacity=".45"/>`;
  }
  return waves;
}

function scene(seed, width, height, title = '') {
  const random = randomFrom(`scene${seed}`);
  const size = Math.min(width, height);
  const ground = random.pick([hills, hills, city, sea]);
  let sky = `<circle cx="${(width * (title ? 0.84 : 0.2 + random.next() * 0.6)).toFixed()}" cy="${(height * (0.2 + random.next() * 0.2)).toFixed()}" r="${(size * 0.12).toFixed()}" fill="#fff" opacity=".75"/>`;
  for (let i = 0; i < 14; i++) {
    sky += `<circle cx="${(random.next() * width).toFixed()}" cy="${(random.next() * height * 0.55).toFixed()}" r="${(1 + random.next() * size * 0.008).toFixed(1)}" fill="#fff" opacity="${(0.35 + random.next() * 0.5).toFixed(2)}"/>`;
  }
  const words = title
    ? `<text x="${width * 0.06}" y="${height * 0.54}" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${Math.min(height * 0.24, (width * 0.84) / [...title].length)}" fill="#fff" stroke="#4f4499" stroke-opacity=".35" stroke-width="${height * 0.012}" paint-order="stroke">${escapeText(title)}</text>`
    : '';
  return svg(
    width,
    height,
    `<defs>${gradient('b', random.pick(skies), 0.3)}</defs><rect width="${width}" height="${height}" fill="url(#b)"/>${sky}${ground(random, width, height)}${words}`,
  );
}

function badge(name, text) {
  const random = randomFrom(`badge${name}`);
  const letters = [
    ...(text ||
      name
        .replace(/\.\w+$/, '')
        .replace(/^.*[_-]/, '')
        .slice(0, 1)
        .toUpperCase()),
  ];
  return svg(
    120,
    120,
    `<defs>${gradient('b', random.pick(skies))}</defs><rect x="4" y="4" width="112" height="112" rx="34" fill="url(#b)"/>
<path d="M12 40q6-28 34-30h34q22 4 28 26q-48-14-96 4z" fill="#fff" opacity=".25"/>
<text x="60" y="60" dy=".36em" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${letters.length > 1 ? 70 / letters.length + 8 : 58}" fill="#fff">${escapeText(letters.join(''))}</text>`,
  );
}

/** A heading between two ornaments, without a ground. */
const heading = (text) =>
  svg(
    478,
    46,
    `<defs>${gradient('b', ['#8f86ff', '#ff9fcf'])}</defs>
<g fill="none" stroke="url(#b)" stroke-width="3" stroke-linecap="round"><path d="M30 23.1H130M448 23H348"/></g>
<g fill="#ffb3d5"><path d="M148 13l6 10-6 10-6-10zM330 13l6 10-6 10-6-10z"/></g>
<text x="239" y="23" dy=".36em" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="34" fill="#fff" stroke="#4f4499" stroke-width="5" stroke-linejoin="round" paint-order="stroke">${escapeText(text)}</text>`,
  );

/**
 * Draws whatever picture the data name. The last part of the path is the seed.
 * - `/img/avatar/f12.svg`, `/default_avatar/3.png`: a face, 200 by 200
 * - `/img/photo/12-600x800.svg`: a scene of that size
 * - `/img/cover/12.svg` 480 by 480, `/img/banner/12.svg?text=…` 750 by 300
 * - `/img/title/12.svg?text=…`: a heading, 478 by 46
 * - `/anonymous/…` and names with "cover" or "bg": a scene
 * - any other path below `/img/`: a badge with `text` or the name's letter
 */
export function picture(path, query) {
  const [, family, rest] = /^\/(img|default_avatar|anonymous)\/(.+?)(?:\.\w+)?$/.exec(path) ?? [];
  if (!family) return null;
  return new Answer(draw(family, rest, query.text), {
    type: 'image/svg+xml',
    headers: { 'cache-control': 'public, max-age=86400' },
  });
}

function draw(family, rest, text) {
  const kind = family === 'img' ? rest.split('/')[0] : family;
  if (kind === 'title') return heading(text);
  if (kind === 'banner') return scene(rest, 750, 300, text);
  if (kind === 'photo') {
    const [, width = 600, height = 600] = /-(\d{2,4})x(\d{2,4})$/.exec(rest) ?? [];
    return scene(rest, Number(width), Number(height), text);
  }
  if (kind === 'cover' || kind === 'anonymous' || /cover|bg/.test(rest)) return scene(rest, 480, 480, text);
  if (kind === 'avatar' || kind === 'default_avatar') return avatar(rest.replace('avatar/', ''));
  return badge(rest, text);
}
