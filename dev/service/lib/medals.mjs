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
