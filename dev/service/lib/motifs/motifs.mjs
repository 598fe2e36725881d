import { gradient } from '../drawing.mjs';
import { randomFrom } from '../random.mjs';
import { home } from './home.mjs';
import { nature } from './nature.mjs';
import { pastimes } from './pastimes.mjs';
import { box } from './shapes.mjs';
import { town } from './town.mjs';

/** Each has the colours that its wall or sky may have, that of its floor, and its layers from back to front. */
export const motifs = { ...pastimes, ...home, ...nature, ...town };

/**
 * A motif that fills any size: wall or sky and floor run on around its square, whose middle lies at the share
 * `centre` of the width.
 */
export function motifShapes(name, seed, width, height, centre = 0.5) {
  const { skies, floor, draw } = motifs[name];
  const random = randomFrom(`motif${seed}`);
  const scale = Math.min(width, height) / 100;
  const [wide, high] = [Math.ceil(width / scale), Math.ceil(height / scale)];
  const [left, top] = [Math.round(50 - wide * centre), Math.round((100 - high) * 0.7)];
  const view = { left, top, right: left + wide, random };
  return `<defs>${gradient('sky', random.pick(skies), 0)}${gradient('shade', ['#1b115000', '#1b1150aa'], 0)}</defs>
<g transform="scale(${scale}) translate(${-left} ${-top})">${box(left, top, wide, 71 - top, 'url(#sky)')}${box(left, 70, wide, high, floor)}${draw(view).join('')}${box(left, 76, wide, top + high - 76, 'url(#shade)')}</g>`;
}
