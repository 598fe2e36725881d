import { Answer } from './answers.mjs';
import { card, planet } from './cards.mjs';
import { escapeText, gradient, skies, svg } from './drawing.mjs';
import { medal, ribbon, tierBadge } from './medals.mjs';
import { avatar, figure, portrait } from './people.mjs';
import { poster } from './posters.mjs';
import { randomFrom } from './random.mjs';
import { petShapes, thing } from './things.mjs';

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

const duskVeil = '<rect width="100%" height="100%" fill="#24135e" opacity=".55"/>';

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
 * - `/img/photo/12-600x800.svg`: a scene of that size; with `?dusk=1` dark enough for white texts
 * - `/img/cover/12.svg` 480 by 480, `/img/banner/12.svg?text=…` 750 by 300
 * - `/img/poster/cake-720x160.svg?text=title|line`: an advertisement with one of `things`, wide or upright
 * - `/img/title/12.svg?text=…`: a heading, 478 by 46
 * - `/anonymous/…` and names with "cover" or "bg": a scene
 * - `/img/thing/cake.svg`: one of `things`, `cake-2` in other colours, and `/img/card/cake.svg?text=…` a card with it
 * - `/img/medal/moon.svg`: a medal with a thing on it; `/img/ribbon/3-670x100.svg?text=…`: a band of that size
 * - `/img/tier/gold_3.png`: the badge of a tier of the rocket game
 * - `/img/pet/cat-3.svg`: a pet; `/img/planet/7.svg`: a planet
 * - `/img/portrait/anime_f12.svg`: a face as a picture generator paints it; `/img/figure/f12.svg`: the whole person
 * - any other path below `/img/`, and icons below `/game/` and `/games/`: a badge with `text` or the name's letter
 */
export function picture(path, query) {
  const [, family, rest] =
    /^\/(img|default_avatar|anonymous|games?(?=.+\.png$))\/(.+?)(?:\.\w+)?$/.exec(path) ?? [];
  if (!family) return null;
  const drawn = draw(family, rest, query.text);
  return new Answer(query.dusk ? drawn.replace(/<\/svg>\s*$/, `${duskVeil}$&`) : drawn, {
    type: 'image/svg+xml',
    headers: { 'cache-control': 'public, max-age=86400' },
  });
}

function draw(family, rest, text) {
  const kind = family === 'img' ? rest.split('/')[0] : family;
  const name = rest.slice(kind.length + 1);
  if (kind === 'title') return heading(text);
  if (kind === 'poster') return poster(name, text);
  if (kind === 'thing') return thing(name);
  if (kind === 'medal') return medal(name);
  if (kind === 'tier') return tierBadge(name);
  if (kind === 'ribbon') return ribbon(name, text);
  if (kind === 'card') return card(name, text);
  if (kind === 'pet') return svg(200, 200, petShapes(name));
  if (kind === 'planet') return planet(name);
  if (kind === 'figure') return figure(name);
  if (kind === 'portrait') return portrait(name);
  if (kind === 'banner') return scene(rest, 750, 300, text);
  if (kind === 'photo') {
    const [, width = 600, height = 600] = /-(\d{2,4})x(\d{2,4})$/.exec(rest) ?? [];
    return scene(rest, Number(width), Number(height), text);
  }
  if (kind === 'cover' || kind === 'anonymous' || /cover|bg/.test(rest)) return scene(rest, 480, 480, text);
  if (kind === 'avatar' || kind === 'default_avatar') return avatar(rest.replace('avatar/', ''));
  return badge(rest, text);
}
