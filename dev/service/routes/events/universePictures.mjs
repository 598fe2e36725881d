/*
 * Draws two SVG pictures in code and serves them under .webp paths. Each builder returns only the
 * inner markup, and drawn wraps it to the size given in the route, so the coordinates inside must
 * fit that size.
 */
import { svgAnswer } from '../../lib/answers.mjs';
import { svg } from '../../lib/drawing.mjs';
import { randomFrom } from '../../lib/random.mjs';

const drawn = (width, height, inside) => svgAnswer(svg(width, height, inside));

/**
 * The id has to match the url(#...) that uses it. Both pictures can use "l" because each is a
 * document of its own.
 */
const light = (id, color, opacity) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

/** Orbits and stars without a ground: the page's own sky shows through. */
function orbits() {
  const random = randomFrom('orbits');
  const stars = Array.from(
    { length: 40 },
    () =>
      `<circle cx="${random.int(0, 750)}" cy="${random.int(0, 1672)}" r="${random.int(1, 3)}" fill="#cfe9ff" opacity=".7"/>`,
  );
  // The rings turn about 375, 812, the centre of the glow, so all three stay concentric.
  const rings = [-24, 18].map(
    (tilt) =>
      `<ellipse cx="375" cy="812" rx="460" ry="170" transform="rotate(${tilt} 375 812)" fill="none" stroke="#a98bff" stroke-opacity=".25" stroke-width="2"/>`,
  );
  return `<defs>${light('l', '#7a5cff', 0.5)}</defs><circle cx="375" cy="812" r="440" fill="url(#l)"/>${rings.join('')}${stars.join('')}`;
}

function burst() {
  // Beams stand about 25.7 degrees apart and are about 12.9 wide, which leaves gaps of equal
  // width.
  const beams = Array.from(
    { length: 14 },
    (_, i) => `<path d="M0 0L372 -42V42Z" transform="rotate(${(i * 360) / 14})"/>`,
  );
  // The beam gradient uses user-space coordinates around 0, 0, so the beams must be drawn inside
  // the translated group.
  return `<defs>${light('l', '#b765ff', 0.95)}<radialGradient id="b" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="372"><stop stop-color="#ffe28a"/><stop offset="1" stop-color="#ffe28a" stop-opacity="0"/></radialGradient></defs>
<g transform="translate(375 400)"><g fill="url(#b)"><animateTransform attributeName="transform" type="rotate" to="360" from="0" dur="18s" repeatCount="indefinite"/>${beams.join('')}</g><circle r="280" fill="url(#l)"/></g>`;
}

export default {
  'GET /webp/universe_bg.webp': () => drawn(750, 1672, orbits()),
  'GET /webp/award_animation.webp': () => drawn(750, 800, burst()),
};
