import { Answer } from './answers.mjs';
import { badge } from './badges.mjs';
import { card, planet } from './cards.mjs';
import { escapeText, gradient, svg } from './drawing.mjs';
import { medal, ribbon, tierBadge } from './medals.mjs';
import { avatar, figure } from './people.mjs';
import { portrait } from './portraits.mjs';
import { poster } from './posters.mjs';
import { qrPattern } from './qrPattern.mjs';
import { scene } from './scenes.mjs';
import { themeScene } from './themeScenes.mjs';
import { petShapes, thing } from './things.mjs';

/** What a picture's query can lay over it, so that texts can be read on it. */
const veils = {
  dusk: '<rect width="100%" height="100%" fill="#24135e" opacity=".55"/>',
  mist: '<rect width="100%" height="100%" fill="#f8f6ff" opacity=".86"/>',
  dawn: `<linearGradient id="dawn" x2="0" y2="1"><stop offset=".08" stop-color="#5a46c8" stop-opacity=".7"/><stop offset=".26" stop-color="#f8f6ff" stop-opacity=".86"/></linearGradient><rect width="100%" height="100%" fill="url(#dawn)"/>`,
};
const footVeil = `<linearGradient id="foot" x2="0" y2="1"><stop offset=".46" stop-color="#1b1150" stop-opacity="0"/><stop offset=".7" stop-color="#1b1150" stop-opacity=".6"/></linearGradient><rect width="100%" height="100%" fill="url(#foot)"/>`;
const veiled = (drawn, veil) => drawn.replace(/<\/svg>\s*$/, `${veil}$&`);

/** Covers whose addresses the app has built in. */
const builtIn = new Map([
  ['wolf_default_cover_v2', () => scene('village-0', 480, 480)],
  ['ludo_default_cover_v2', () => scene('boardGame-0', 480, 480)],
  ['cover/song', () => scene('record-0', 480, 480)],
  ['cover/monkey_rob', () => poster('MONKEY_ROB-220x220')],
]);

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
 * - `/img/photo/12-600x800.svg`: a scene of that size; with `?dusk=1` dark enough for white texts, with
 *   `?mist=1` pale enough for dark ones, with `?dawn=1` dark at its top and pale below
 * - `/img/photo/beach-12-600x800.svg`: one of `motifs` in place of a landscape; so with covers and banners
 * - `/img/cover/12.svg` 480 by 480, `/img/banner/12.svg?text=…` 750 by 300
 * - `/img/room/stage-12.svg`: a cover whose lower third is dark enough for a room's figures
 * - `/img/poster/cake-720x160.svg?text=title|line`: an advertisement with one of `things`, wide or upright
 * - `/img/title/12.svg?text=…`: a heading, 478 by 46
 * - `/anonymous/…` and names with "cover" or "bg": a scene
 * - `/img/thing/cake.svg`: one of `things`, `bow-2` dyed, and `/img/card/cake.svg?text=…` a card with it
 * - `/img/medal/moon.svg`: a medal with a thing on it; `/img/ribbon/3-670x100.svg?text=…`: a band of that size
 * - `/img/tier/gold_3.png`: the badge of a tier of the rocket game
 * - `/img/theme/spring.svg`: the ground of a theme of the app; `/img/qr/12.svg`: the look of a QR code
 * - `/img/pet/cat-3.svg`: a pet; `/img/planet/7.svg`: a planet
 * - `/img/portrait/single3_f12.svg`: a face as a picture generator paints it; `/img/figure/f12.svg`: the whole person
 * - any other path below `/img/`, icons below `/game/` and `/games/`, `/default/male_wolf.png`: a badge
 */
export function picture(path, query) {
  const [, family, rest] =
    /^\/(img|default(?=.+wolf)|default_avatar|anonymous|games?(?=.+\.png$))\/(.+?)(?:\.\w+)?$/.exec(path) ??
    [];
  if (!family) return null;
  const drawn = draw(family, rest, query.text);
  const veil = Object.keys(veils).find((name) => query[name]);
  return new Answer(veil ? veiled(drawn, veils[veil]) : drawn, {
    type: 'image/svg+xml',
    headers: { 'cache-control': 'public, max-age=86400' },
  });
}

function draw(family, rest, text) {
  const kind = family === 'img' ? rest.split('/')[0] : family;
  const name = rest.slice(kind.length + 1);
  if (kind === 'title') return heading(text);
  if (kind === 'poster') return poster(name, text);
  if (kind === 'theme') return themeScene(name);
  if (kind === 'qr') return qrPattern(name);
  if (kind === 'thing') return thing(name);
  if (kind === 'medal') return medal(name);
  if (kind === 'tier') return tierBadge(name);
  if (kind === 'ribbon') return ribbon(name, text);
  if (kind === 'card') return card(name, text);
  if (kind === 'pet') return svg(200, 200, petShapes(name));
  if (kind === 'planet') return planet(name);
  if (kind === 'figure') return figure(name);
  if (kind === 'portrait') return portrait(name);
  if (kind === 'room') return veiled(scene(rest, 480, 480), footVeil);
  if (kind === 'banner') return scene(rest, 750, 300, text);
  if (kind === 'photo') {
    const [, width = 600, height = 600] = /-(\d{2,4})x(\d{2,4})$/.exec(rest) ?? [];
    return scene(rest, Number(width), Number(height), text);
  }
  if (builtIn.has(rest)) return builtIn.get(rest)();
  if (kind === 'cover' || kind === 'anonymous' || /cover|bg/.test(rest)) return scene(rest, 480, 480, text);
  if (kind === 'avatar' || kind === 'default_avatar') return avatar(rest.replace('avatar/', ''));
  return badge(rest);
}
