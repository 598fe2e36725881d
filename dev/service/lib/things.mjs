/*
 * Builds small pictures as SVG text from names that may carry a variant after a hyphen. thing
 * looks up a ready drawing, lets dyed recolour it when the second part picks a dye, and wraps it
 * as a whole image. petShapes picks a body and a pair of furs and puts the shared face on top, or
 * draws an egg with a small body on its shell; it returns bare shapes, so its caller has to supply
 * the svg element. Unknown kinds fall back to the giftbox or the cat instead of failing.
 */
import { svg } from './drawing.mjs';

/** Small drawings without a ground, 100 by 100, by name. */
export const things = {
  // food and cards of pets
  meat: '<path d="M22 78l-8 2 4 6 4 8 8-8-2-6z" fill="#fff6ea"/><path d="M28 74Q12 52 34 30T80 20q14 18-6 38T28 74z" fill="#d9674f"/><path d="M36 64Q28 50 42 38t30-9" fill="none" stroke="#f6a08a" stroke-width="7" stroke-linecap="round"/>',
  petfood:
    '<path d="M14 52h72l-8 30q-2 6-8 6H30q-6 0-8-6z" fill="#8f86ff"/><ellipse cx="50" cy="52" rx="36" ry="11" fill="#6a5af9"/><g fill="#e0a458"><circle cx="34" cy="46" r="8"/><circle cx="50" cy="42" r="9"/><circle cx="66" cy="46" r="8"/><circle cx="43" cy="51" r="7"/><circle cx="58" cy="51" r="7"/></g><path d="M50 66c-9-6-7-13-1-12q1 0 1 2q0-2 1-2c6-1 8 6-1 12z" fill="#fff"/>',
  speedcard:
    '<rect x="18" y="8" width="64" height="84" rx="12" fill="#6aa9ff"/><rect x="24" y="14" width="52" height="72" rx="8" fill="#d9ecff"/><path d="M54 22L32 54h16l-4 26 24-34H52z" fill="#ffb454"/>',
  expcard:
    '<rect x="18" y="8" width="64" height="84" rx="12" fill="#b06af9"/><rect x="24" y="14" width="52" height="72" rx="8" fill="#f1e4ff"/><path d="M50 24l7 14 15 2-11 11 3 15-14-7-14 7 3-15-11-11 15-2z" fill="#ffc648"/><path d="M36 76h28" stroke="#b06af9" stroke-width="5" stroke-linecap="round"/>',
  // what pets wear
  strawhat:
    '<ellipse cx="50" cy="66" rx="44" ry="13" fill="#e8bd62"/><path d="M26 64Q26 26 50 26t24 38q-24 10-48 0z" fill="#f6d488"/><path d="M26 58q24 10 48 0v7q-24 10-48 0z" fill="#ff7b9c"/>',
  crownhat:
    '<path d="M16 74l-4-40 20 15 18-29 18 29 20-15-4 40z" fill="#ffc648"/><path d="M16 76h68v9H16z" fill="#ff9a3c"/><circle cx="50" cy="60" r="7" fill="#ff5f8f"/><circle cx="30" cy="64" r="4" fill="#7fd4ff"/><circle cx="70" cy="64" r="4" fill="#7fd4ff"/>',
  scarf:
    '<path d="M16 34q34 22 68 0l4 16q-38 24-76 0z" fill="#ff7b7b"/><path d="M58 52l18-6 6 42-20 4z" fill="#e85d6c"/><path d="M24 42l4 14M42 48l2 14M60 48l-2 12" stroke="#fff" stroke-width="4" opacity=".7"/>',
  glasses:
    '<g fill="#7fd4ff" fill-opacity=".45" stroke="#4f4499" stroke-width="6"><circle cx="28" cy="52" r="18"/><circle cx="72" cy="52" r="18"/><path d="M46 50q4-4 8 0" fill="none"/></g><path d="M18 46l8-8M62 46l8-8" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  bow: '<path d="M50 50L14 26v48zM50 50l36-24v48z" fill="#ff8fab"/><path d="M50 50L22 38v24zM50 50l28-12v24z" fill="#ff6f91"/><rect x="40" y="39" width="20" height="22" rx="8" fill="#e2496f"/>',
  wings:
    '<path d="M48 70Q10 74 6 24q12 14 20 12q-4-8 0-16q6 18 22 26zM52 70q38 4 42-46q-12 14-20 12q4-8 0-16q-6 18-22 26z" fill="#f3efff" stroke="#c9c4ff" stroke-width="3"/>',
  bell: '<path d="M14 30q36 22 72 0v10q-36 22-72 0z" fill="#ff6f91"/><circle cx="50" cy="62" r="20" fill="#ffc648"/><path d="M31 60h38" stroke="#d98f1f" stroke-width="4"/><circle cx="50" cy="70" r="5" fill="#8a5a1a"/>',
  skirt:
    '<path d="M34 24h32l22 50q-12 12-20 0q-9 12-18 0q-9 12-18 0q-8 12-20 0z" fill="#c48bff"/><rect x="32" y="18" width="36" height="12" rx="6" fill="#8f5fe8"/><g fill="#fff"><circle cx="40" cy="48" r="3"/><circle cx="58" cy="44" r="3"/><circle cx="50" cy="62" r="3"/></g>',
  dresssuit:
    '<path d="M30 30l14-8h12l14 8 16 22-14 8-4-8v36H32V52l-4 8-14-8z" fill="#6a5af9"/><path d="M44 22l6 12 6-12z" fill="#fff"/><path d="M42 38l8 5 8-5v10l-8-5-8 5z" fill="#ff7b9c"/><circle cx="50" cy="62" r="3" fill="#ffd76a"/><circle cx="50" cy="74" r="3" fill="#ffd76a"/>',
  sailorsuit:
    '<path d="M30 30l14-8h12l14 8 16 22-14 8-4-8v36H32V52l-4 8-14-8z" fill="#eaf3ff"/><path d="M32 28l18 26 18-26 6 6-24 30-24-30z" fill="#3f7be0"/><path d="M50 52l-10 14h20z" fill="#ff6f6f"/><path d="M32 78h36v5H32z" fill="#3f7be0"/>',
  dragonsuit:
    '<path d="M30 34l14-8h12l14 8 14 20-12 8-4-8v34H32V54l-4 8-12-8z" fill="#67c98b"/><path d="M40 44h20v38H40z" fill="#d8f5d0"/><path d="M28 20l10 10M50 8v12M72 20L62 30" stroke="#ffb454" stroke-width="8" stroke-linecap="round"/><path d="M42 54h16M42 64h16M42 74h16" stroke="#67c98b" stroke-width="3"/>',
  // gifts
  rocket:
    '<path d="M30 52L12 74l20-3zM70 52l18 22-20-3z" fill="#ff7b9c"/><path d="M50 4q24 22 20 66H30Q26 26 50 4z" fill="#8f86ff"/><path d="M50 4q10 9 15 24H35Q40 13 50 4z" fill="#ff8fab"/><circle cx="50" cy="44" r="10" fill="#e6f3ff" stroke="#6a5af9" stroke-width="3"/><path d="M38 74h24L50 98z" fill="#ffb454"/>',
  helicopter:
    '<path d="M8 46l26 2v14L8 54z" fill="#5bc0be"/><path d="M6 36h8v24H6z" fill="#3d9a98"/><ellipse cx="58" cy="54" rx="32" ry="21" fill="#6fd6d2"/><path d="M58 38q24 0 29 18H58z" fill="#e3f8ff"/><path d="M54 34v-12M18 20h72" stroke="#4f4499" stroke-width="5" stroke-linecap="round"/><path d="M42 74v10M72 74v10M32 86h52" stroke="#4f4499" stroke-width="5" stroke-linecap="round"/>',
  whale:
    '<path d="M8 56q4-30 40-30t38 30q6-4 6-20 8 4 6 16t-12 18q-10 18-38 18T8 56z" fill="#6a8cf9"/><path d="M10 64q16 8 36 6t34-2q-10 20-34 20T10 64z" fill="#e6eeff"/><circle cx="30" cy="52" r="4" fill="#2f2a5a"/><path d="M48 26V12M48 12q-10-8-14 2M48 12q10-8 14 2" fill="none" stroke="#7fd4ff" stroke-width="5" stroke-linecap="round"/><g fill="#ffe9a8"><circle cx="56" cy="44" r="3"/><circle cx="68" cy="50" r="2.5"/><circle cx="46" cy="38" r="2"/></g>',
  shell:
    '<path d="M50 88Q6 66 14 34Q50-4 86 34Q94 66 50 88z" fill="#ffb3c9"/><path d="M50 86L26 26M50 86L40 16M50 86l10-70M50 86l24-60" stroke="#ff8fab" stroke-width="4"/><circle cx="50" cy="70" r="10" fill="#fff"/><path d="M38 84h24v8H38z" fill="#ff8fab"/>',
  castle:
    '<path d="M10 42h20v50H10zM70 42h20v50H70z" fill="#b8a9ff"/><path d="M28 56h44v36H28z" fill="#d9d0ff"/><path d="M6 44l14-30 14 30zM66 44l14-30 14 30z" fill="#ff7b9c"/><path d="M36 58l14-34 14 34z" fill="#ffb454"/><path d="M42 92V76q8-14 16 0v16z" fill="#6a5af9"/><path d="M20 14V4l10 4-10 4M80 14V4l10 4-10 4" fill="#7bd389"/>',
  rose: '<path d="M50 50v44" stroke="#4ea66a" stroke-width="5"/><path d="M50 76q20-14 26 0q-12 12-26 4z" fill="#7bd389"/><path d="M24 26q26-24 52 0q4 34-26 38Q20 60 24 26z" fill="#ff5f7f"/><path d="M36 32q14-12 28 0q2 16-14 20q-16-4-14-20z" fill="#ff8fa6"/><path d="M44 34q8-6 14 2t-8 10" fill="none" stroke="#d93a5e" stroke-width="4"/>',
  diamond:
    '<path d="M26 20h48l20 24-44 44L6 44z" fill="#7fd4ff"/><path d="M26 20l10 24H6zM74 20L64 44h30z" fill="#b5e8ff"/><path d="M36 44h28L50 88z" fill="#4fb6f2"/><path d="M26 20h48L64 44H36z" fill="#d9f4ff"/>',
  coins:
    '<g stroke="#d98f1f" stroke-width="3"><ellipse cx="44" cy="76" rx="32" ry="12" fill="#f5b544"/><ellipse cx="44" cy="64" rx="32" ry="12" fill="#ffc648"/><ellipse cx="52" cy="52" rx="32" ry="12" fill="#f5b544"/><ellipse cx="52" cy="40" rx="32" ry="12" fill="#ffd76a"/></g><path d="M44 40h16" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  // birthdays
  cake: '<path d="M14 56h72v28q0 8-8 8H22q-8 0-8-8z" fill="#ffe0cc"/><path d="M14 52q0-14 14-14h44q14 0 14 14v10q-9 12-18 0q-9 12-18 0q-9 12-18 0q-9 12-18 0z" fill="#ff9fc0"/><path d="M32 20h5v18h-5zM48 16h5v22h-5zM64 20h5v18h-5z" fill="#897fff"/><g fill="#ffb454"><circle cx="34" cy="14" r="5"/><circle cx="50" cy="10" r="5"/><circle cx="66" cy="14" r="5"/></g>',
  balloons:
    '<path d="M32 50l16 44M52 56l-4 38M72 46L48 94" stroke="#a6a7b3" stroke-width="2.5" fill="none"/><ellipse cx="30" cy="32" rx="17" ry="21" fill="#ff8fab"/><ellipse cx="52" cy="36" rx="17" ry="21" fill="#ffc648"/><ellipse cx="74" cy="28" rx="17" ry="21" fill="#8f86ff"/><g fill="#fff" opacity=".6"><ellipse cx="24" cy="24" rx="4" ry="7"/><ellipse cx="46" cy="28" rx="4" ry="7"/><ellipse cx="68" cy="20" rx="4" ry="7"/></g>',
  giftbox:
    '<rect x="14" y="42" width="72" height="48" rx="6" fill="#8f86ff"/><rect x="8" y="28" width="84" height="20" rx="6" fill="#a99fff"/><path d="M43 28h14v62H43z" fill="#ffd76a"/><path d="M50 28Q22 26 28 10q12-8 22 18Q60 2 72 10q6 16-22 18z" fill="none" stroke="#ffc648" stroke-width="7"/>',
  firework:
    '<g stroke-width="5" stroke-linecap="round"><path d="M50 36V12M50 60v24M38 48H14M62 48h24" stroke="#ff6f91"/><path d="M41 39L25 23M59 39l16-16M41 57L25 73M59 57l16 16" stroke="#ffc648"/></g><circle cx="50" cy="48" r="6" fill="#8f86ff"/><g fill="#7fd4ff"><circle cx="36" cy="12" r="3"/><circle cx="82" cy="32" r="3"/><circle cx="14" cy="64" r="3"/><circle cx="66" cy="90" r="3"/></g>',
  moon: '<path d="M66 12a42 42 0 1 0 22 56A36 36 0 0 1 66 12z" fill="#ffd76a"/><path d="M78 24l3 7 7 1-5 5 1 7-6-4-6 4 1-7-5-5 7-1z" fill="#fff3c9"/>',
  frame:
    '<circle cx="50" cy="52" r="34" fill="#f1eeff" stroke="#b8a9ff" stroke-width="9"/><path d="M34 20q-14-16-20 2q6 12 20 4zM66 20q14-16 20 2q-6 12-20 4z" fill="#ff8fab"/><path d="M50 8l5 9 10 2-7 7 1 10-9-4-9 4 1-10-7-7 10-2z" fill="#ffc648"/><path d="M22 78q28 22 56 0" fill="none" stroke="#ffc648" stroke-width="6" stroke-linecap="round"/>',
  car: '<path d="M8 62q2-16 18-18l10-16q4-6 12-6h18q8 0 12 8l8 16q8 2 8 14v8H8z" fill="#ff7b9c"/><path d="M34 44l8-12h10v12zM58 44V32h10l8 12z" fill="#e3f8ff"/><g fill="#4b4453"><circle cx="28" cy="70" r="11"/><circle cx="74" cy="70" r="11"/></g><g fill="#fff"><circle cx="28" cy="70" r="4"/><circle cx="74" cy="70" r="4"/></g>',
  // the cultivation game
  sword:
    '<path d="M82 6L40 56l6 6L94 18z" fill="#d9ecff"/><path d="M82 6L40 56l3 3L88 12z" fill="#8fc8ff"/><path d="M28 52l22 22-6 6-22-22z" fill="#ffc648"/><path d="M30 66l6 6-18 20-8-8z" fill="#b0603a"/><circle cx="11" cy="89" r="6" fill="#ff6f6f"/>',
  gourd:
    '<path d="M50 20v-8q8-6 12-2" fill="none" stroke="#7a5a2a" stroke-width="5"/><circle cx="50" cy="34" r="16" fill="#f0a24a"/><circle cx="50" cy="68" r="25" fill="#e8893a"/><path d="M35 46q15 8 30 0v6q-15 8-30 0z" fill="#d9443f"/><path d="M36 62q2-10 10-14" stroke="#ffd9a8" stroke-width="5" fill="none" stroke-linecap="round"/>',
  scroll:
    '<path d="M22 20h56v60H22z" fill="#fff3d9"/><rect x="12" y="12" width="76" height="14" rx="7" fill="#c98b4a"/><rect x="12" y="74" width="76" height="14" rx="7" fill="#c98b4a"/><path d="M34 38h32M34 50h32M34 62h20" stroke="#a0623a" stroke-width="4" stroke-linecap="round"/>',
};

/** The colours that dresses come in besides their own: mint, sea salt, starry night, grape, cherry blossom, peach. */
const dyes = ['#5fd9b0', '#7fc4f5', '#3f45a8', '#a45fe0', '#ffa3c7', '#ffab85'];

/** The drawing's first two colours become shades of the dye; its trimmings keep theirs. */
function dyed(shapes, dye) {
  // A Set keeps the order of first appearance, so these are the first two different colours with
  // six digits, and what a drawing paints first decides what gets dyed. Short colours such as #fff
  // are passed over: in dresssuit the white triangle is skipped and the lining is #ff7b9c. A
  // drawing meant for dyeing needs two such colours.
  const [cloth, lining] = new Set(shapes.match(/#\w{6}/g));
  // Each pair of hex digits is taken to 80 percent: #5fd9b0 holds 95, 217 and 176, which become
  // 76, 174 and 141, so #4cae8d. Nothing pads the result, so each part of a dye has to be at least
  // 14 in hex (20, which gives 16) to stay two digits long; the lowest part in dyes is 3f.
  const darker = dye.replace(/\w\w/g, (part) => Math.round(Number.parseInt(part, 16) * 0.8).toString(16));
  // Each place that uses either colour changes, outlines included. The cloth goes first, so a dye
  // equal to the drawing's lining would be darkened by the second replacement; no dye in the list
  // equals one.
  return shapes.replaceAll(cloth, dye).replaceAll(lining, darker);
}

/**
 * bow-2 is the bow in the second dye: its cloth #ff8fab turns #7fc4f5 and its lining #ff6f91 turns
 * #669dc4. Plain bow keeps its own colours.
 */
export function thing(name) {
  const [kind, shade] = name.split('-');
  const shapes = things[kind] ?? things.giftbox;
  // Shades count from 1. The subtraction turns the text into a number; without a shade it gives
  // NaN, and that, 0 or a number past the last dye finds no entry, so dye stays undefined and the
  // drawing is left as it is.
  const dye = dyes[shade - 1];
  return svg(100, 100, dye ? dyed(shapes, dye) : shapes);
}

/**
 * Each pair is a light fur and a deeper colour for ears, paws and other marks. A pet's pair is its
 * hash modulo the length, so adding or removing a pair recolours pets: seed 3 has the hash 51 and
 * takes index 1 of five, but would take index 3 of six.
 */
const furs = [
  ['#fff1dc', '#f0b878'],
  ['#d9d3ff', '#8f86ff'],
  ['#f7d2dc', '#ff9fb5'],
  ['#d5e8f7', '#7fb2e8'],
  ['#fff9f2', '#c9b8a4'],
];

/**
 * The four bodies share this face, which has fixed coordinates in the 200 by 200 square: the eyes
 * at 80 and 120, mirrored about x 100. A new body therefore needs its head or front around the
 * point 100, 95.
 */
const face = `<g fill="#43364c"><circle cx="80" cy="92" r="7"/><circle cx="120" cy="92" r="7"/></g><g fill="#fff"><circle cx="82.5" cy="89.500" r="2.500"/><circle cx="122.500" cy="89.500" r="2.500"/></g>
<path d="M100 102q-7 9-14 2M100 102q7 9 14 2" fill="none" stroke="#43364c" stroke-width="3.500" stroke-linecap="round"/><g fill="#ff9fae" opacity=".65"><ellipse cx="66" cy="105" rx="9" ry="6"/><ellipse cx="134" cy="105" rx="9" ry="6"/></g>`;

/**
 * Each body turns a pair of furs into shapes without a face, so that petShapes can put one on top
 * or leave it out on an egg.
 */
const bodies = {
  // Tail and ears are painted before the trunk and head that cover their roots; stripes and paws
  // follow so that they stay visible.
  cat: ([fur, deep]) =>
    `<path d="M146 170q44-6 34-54" fill="none" stroke="${deep}" stroke-width="15" stroke-linecap="round"/><ellipse cx="100" cy="154" rx="46" ry="38" fill="${fur}"/>
<path d="M54 74L48 22l40 26zM146 74l6-52-40 26z" fill="${deep}"/><ellipse cx="100" cy="90" rx="58" ry="50" fill="${fur}"/><path d="M90 42l4 18M100 40v20M110 42l-4 18" stroke="${deep}" stroke-width="6" stroke-linecap="round"/>
<ellipse cx="100" cy="160" rx="24" ry="24" fill="#fff" opacity=".7"/><g fill="${deep}"><ellipse cx="78" cy="188" rx="15" ry="9"/><ellipse cx="122" cy="188" rx="15" ry="9"/></g>`,
  // Unlike the cat's, the ears are painted after the head and hang over it. The translucent patch
  // reaches under the right eye, which stays dark because the face is added later.
  dog: ([fur, deep]) =>
    `<path d="M146 160q26-8 24-34" fill="none" stroke="${deep}" stroke-width="17" stroke-linecap="round"/><ellipse cx="100" cy="154" rx="46" ry="38" fill="${fur}"/><ellipse cx="100" cy="88" rx="55" ry="50" fill="${fur}"/>
<path d="M54 50q-30 4-26 56q20 12 30-18zM146 50q30 4 26 56q-20 12-30-18z" fill="${deep}"/><path d="M126 46q24 14 12 54q-26-4-28-26q2-22 16-28z" fill="${deep}" opacity=".55"/>
<path d="M62 128q38 18 76 0v10q-38 18-76 0z" fill="#ff7b7b"/><circle cx="100" cy="146" r="8" fill="#ffc648"/><g fill="${deep}"><ellipse cx="78" cy="188" rx="15" ry="9"/><ellipse cx="122" cy="188" rx="15" ry="9"/></g>`,
  // The first colour of the pair is skipped: crown and pot keep their own colours, and the seed
  // shows only in the three small dots.
  tree: ([, deep]) =>
    `<path d="M58 138h84l-10 48q-2 8-10 8H78q-8 0-10-8z" fill="#e0946a"/><rect x="52" y="128" width="96" height="18" rx="8" fill="#c9784f"/><g fill="#7bd389"><circle cx="62" cy="84" r="32"/><circle cx="138" cy="84" r="32"/><circle cx="100" cy="62" r="40"/><circle cx="100" cy="98" r="40"/></g>
<g fill="${deep}"><circle cx="58" cy="64" r="9"/><circle cx="144" cy="66" r="9"/><circle cx="108" cy="36" r="9"/></g>`,
  // The steam and the filling come first; the bowl's front then covers the filling's lower edge,
  // and its sagging rim leaves the upper part in sight.
  bowl: ([fur, deep]) =>
    `<path d="M78 36q-10-12 0-22M104 32q-10-12 0-22M128 38q-10-12 0-22" fill="none" stroke="#c9c4ff" stroke-width="6" stroke-linecap="round"/><ellipse cx="100" cy="62" rx="66" ry="22" fill="#ffe9a8"/><g fill="#ffb454"><circle cx="76" cy="54" r="11"/><circle cx="124" cy="56" r="12"/></g><circle cx="102" cy="50" r="13" fill="#7bd389"/>
<path d="M30 62q4 98 70 100t70-100q-70 34-140 0z" fill="${fur}" stroke="${deep}" stroke-width="6"/><path d="M70 164h60v14q-30 10-60 0z" fill="${deep}"/>`,
};

/**
 * Sums the code points, so the order of characters does not count: 12 and 21 both give 99. Empty
 * text gives 0, the first pair of furs.
 */
const hashOf = (text) => [...text].reduce((sum, char) => sum + char.codePointAt(0), 0);

/** A pet, 200 by 200: "cat-3", "dog-1", "tree-2" or "bowl-0"; "egg-cat" is the card that it hatches from. */
export function petShapes(name) {
  // Without a hyphen the seed is empty text rather than undefined, which hashOf could not spread.
  const [kind, seed = ''] = name.split('-');
  // The face has to come after the body, or the head would cover it.
  if (kind !== 'egg') return `${(bodies[kind] ?? bodies.cat)(furs[hashOf(seed) % furs.length])}${face}`;
  // For an egg the second part is the kind of pet, not a seed, so the eggs of a kind look alike:
  // cat sums to 99 + 97 + 116 = 312, and 312 % 5 is 2, the third pair. The number of the pet that
  // hatches plays no part here.
  const [fur, deep] = furs[hashOf(seed) % furs.length];
  // Shadow, shell and zigzag band lie beneath the small body, which is drawn in white with the
  // egg's deeper colour and no face. Scaled by .38 the 200 square is 76 wide, and 62 + 38 puts its
  // middle back at x 100; another scale needs another shift.
  return `<ellipse cx="100" cy="184" rx="52" ry="9" fill="#4f4499" opacity=".15"/><path d="M100 20Q168 60 160 124q-8 60-60 60t-60-60Q32 60 100 20z" fill="${fur}"/><path d="M42 112l20-16 19 16 19-16 19 16 19-16 20 16v20l-20-16-19 16-19-16-19 16-19-16-20 16z" fill="${deep}"/>
<path d="M66 66q8-16 20-22" stroke="#fff" stroke-width="9" fill="none" stroke-linecap="round" opacity=".8"/><g transform="translate(62 126) scale(.38)">${(bodies[seed] ?? bodies.cat)(['#fff', deep])}</g>`;
}
