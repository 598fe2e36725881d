import { escapeText, gradient, skies, svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

/** A ball in space, some with a ring, without a ground. */
export function planet(seed) {
  const random = randomFrom(`planet${seed}`);
  const [light, dark] = random.pick(skies);
  const bands = Array.from({ length: 4 }, (_, i) => {
    const y = 70 + i * 42 + random.int(-8, 8);
    return `<path d="M20 ${y}q130 ${random.int(12, 40)} 260 0v${random.int(8, 22)}q-130 ${random.int(12, 40)}-260 0z" fill="#fff" opacity="${(0.1 + random.next() * 0.25).toFixed(2)}"/>`;
  }).join('');
  const craters = Array.from(
    { length: 5 },
    () =>
      `<circle cx="${random.int(70, 230)}" cy="${random.int(70, 230)}" r="${random.int(5, 17)}" fill="#2f2a5a" opacity=".14"/>`,
  ).join('');
  const ring = random.chance(0.4)
    ? (half) =>
        `<path d="M8 ${half ? 172 : 168}A146 34 -14 0 ${half ? 0 : 1} 292 128" fill="none" stroke="${light}" stroke-width="12" opacity=".85"/>`
    : () => '';
  return svg(
    300,
    300,
    `<defs><radialGradient id="b" cx=".35" cy=".3" r=".8"><stop offset="0" stop-color="${light}"/><stop offset=".75" stop-color="${dark}"/><stop offset="1" stop-color="#2f2a5a"/></radialGradient><clipPath id="c"><circle cx="150" cy="150" r="104"/></clipPath></defs>
${ring(false)}<circle cx="150" cy="150" r="112" fill="${light}" opacity=".18"/><g clip-path="url(#c)"><circle cx="150" cy="150" r="104" fill="url(#b)"/>${random.chance(0.6) ? bands : craters}</g>${ring(true)}`,
  );
}

/** A card with one of the things on it, 480 by 620. */
export const card = (name, text = '') =>
  svg(
    480,
    620,
    `<defs>${gradient('b', randomFrom(`card${name}`).pick(skies))}</defs><rect width="480" height="620" rx="36" fill="url(#b)"/><rect x="24" y="24" width="432" height="572" rx="24" fill="#fff" opacity=".32"/>
<g transform="translate(100 ${text ? 110 : 170}) scale(2.8)">${things[name.replace(/-.*/, '')] ?? things.giftbox}</g>
<text x="240" y="510" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${Math.min(56, 380 / [...text].length)}" fill="#fff" stroke="#4f4499" stroke-opacity=".45" stroke-width="5" paint-order="stroke">${escapeText(text)}</text>`,
  );
