/** What the pictures of the fun games have in common. */
import { blur, circle, clip, dice, glint, rect, shadow, tile } from '../kit.mjs';

export const jpeg = { jpeg: 80 };
export const within = (folder, rows) =>
  rows.map(([name, ...rest]) => [`fun_games/${folder}${name}`, ...rest]);
export const lifted = (body) => shadow(body, { dy: 5, by: 5, tint: '#140A46', opacity: 0.35 });
export const glow = (x, y, r, paint, opacity) => blur(circle(x, y, r, paint, `opacity="${opacity}"`), r / 3);
export const outline = (x, y, w, h, r, stroke, more = '') =>
  rect(x, y, w, h, r, 'none', `stroke="${stroke}" stroke-width="2.5" ${more}`);

export function stars(w, h, n, seed) {
  const roll = dice(seed);
  return Array.from({ length: n }, (_, i) => {
    const [x, y, opacity] = [roll() * w, roll() * h, `opacity="${(0.25 + roll() * 0.6).toFixed(2)}"`];
    return i % 6
      ? circle(x, y, 1 + roll() * 1.8, '#fff', opacity)
      : glint(x, y, 5 + roll() * 6, '#fff', opacity);
  }).join('');
}

/** A glossy card with its signs at the right; the screen writes at the left. */
export const card = (w, h, paint, signs) => () =>
  clip(
    tile(0, 0, w, h, 32, paint) +
      circle(w - h * 0.55, h * 0.55, h * 0.75, '#fff', 'opacity="0.12"') +
      circle(w - h * 0.55, h * 0.55, h * 0.48, '#fff', 'opacity="0.14"') +
      circle(10, h + 10, h * 0.4, '#fff', 'opacity="0.1"') +
      lifted(signs()) +
      glint(w - 26, 30, 11) +
      glint(w - h * 1.05, h * 0.18, 8, '#fff', 'opacity="0.8"'),
    0,
    0,
    w,
    h,
    32,
  ) + outline(1.5, 1.5, w - 3, h - 3, 31, '#fff', 'opacity="0.45"');
