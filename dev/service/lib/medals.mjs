import { escapeText, gradient, skies, svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

/** A six-sided medal with a golden rim around one of `things`. */
export function medal(name) {
  const shapes = things[name.split('-')[0]] ?? things.diamond;
  return svg(
    120,
    120,
    `<defs>${gradient('b', randomFrom(`medal${name}`).pick(skies))}${gradient('r', ['#ffeaa0', '#f5a93c'])}</defs>
<path d="M60 8l45 26v52l-45 26-45-26V34z" fill="url(#b)" stroke="url(#r)" stroke-width="10" stroke-linejoin="round"/>
<circle cx="60" cy="60" r="35" fill="#fff" opacity=".55"/><g transform="translate(29 29) scale(.62)">${shapes}</g>`,
  );
}

const metals = {
  iron: ['#b5b9c9', '#5f6478'],
  copper: ['#ffc59a', '#b8642f'],
  silver: ['#ffffff', '#9fb0cf'],
  gold: ['#fff0a8', '#f2a01f'],
  platinum: ['#d6fbff', '#4fb8d6'],
  jade: ['#b8ffd6', '#1fae78'],
  dim: ['#d6e4ff', '#6f7bff'],
};

/** A winged shield in the metal of the tier that the name begins with. */
export const tierBadge = (name) =>
  svg(
    240,
    165,
    `<defs>${gradient('m', metals[name.split('_')[0]] ?? ['#ffc2f0', '#b44df0'])}</defs>
<g fill="url(#m)"><path d="M76 48L6 26q4 30 30 40l-14 4q12 22 36 22l-8 8q16 14 34 8zM164 48l70-22q-4 30-30 40l14 4q-12 22-36 22l8 8q-16 14-34 8z" opacity=".85"/>
<path d="M120 8l54 22v54q0 46-54 72-54-26-54-72V30z" stroke="#fff" stroke-width="4" stroke-linejoin="round"/></g>
<circle cx="120" cy="74" r="38" fill="#1d1870" opacity=".6"/><g transform="translate(90 44) scale(.6)">${things.rocket}</g>`,
  );

const bands = [
  ['#5bc0be', '#6aa9ff'],
  ['#6a5af9', '#c48bff'],
  ['#b06af9', '#ff7fb5'],
  ['#ff7b9c', '#ffb454'],
];

/** A band with pointed ends and a text; the name gives its colours and size, such as "2-670x100". */
export function ribbon(name, text = '') {
  const [shade = 0, w = 670, h = 100] = name.split(/[-x]/).map(Number);
  const edge = h * 0.08;
  return svg(
    w,
    h,
    `<defs>${gradient('b', bands[shade % bands.length])}</defs>
<path d="M${edge} ${h / 2}L${h * 0.4} ${edge}H${w - h * 0.4}L${w - edge} ${h / 2}L${w - h * 0.4} ${h - edge}H${h * 0.4}z" fill="url(#b)" stroke="#ffe28a" stroke-width="${h * 0.05}" stroke-linejoin="round"/>
<text x="${w / 2}" y="${h * 0.44}" dy=".36em" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${h * 0.4}" fill="#fff">${escapeText(text)}</text>`,
  );
}
