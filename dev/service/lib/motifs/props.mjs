/*
 * Builds a table of SVG fragments as strings, once, when the module loads. An entry joins the
 * output of the helpers from shapes.mjs, and what is joined later is painted over what came
 * before, so the order inside an entry is its depth. The strings hold no svg root and no ids, so
 * one prop can stand several times in the same picture. Scenes hand an entry to `put`, which moves
 * the point (50, 92) onto the wanted spot: `put(props.cup, 34, 62, 23)` scales by 0.23, so the
 * foot lands at y 62 and the top of the square at 62 - 92 * 0.23 = 40.84.
 */
import { box, dot, line, oval, shape, times } from './shapes.mjs';

/**
 * The dark colour that the gamepad's cross and the mask's eye holes share, so a change here
 * recolours both. It goes into a `stroke` in the first and into a `fill` in the second, so it has
 * to be a value that both attributes take. It must stay above `props`: the entries are evaluated
 * while the module loads, and a `const` read before its declaration throws. The cross is a single
 * path of two strokes, 19 to 37 across and 43 to 61 down, which meet at (28, 52).
 */
const ink = '#352a5e';
/**
 * Two wisps for the cup and the noodles. The first climbs from (38, 30) to (38, 15) and on to (38,
 * 2); `t` mirrors the control point of the curve before it, so the lower half bulges left and the
 * upper half right. The second is the same curve 20 further right, which puts the pair evenly
 * about 48, the middle of the cup. In `#fff9` the last digit is the opacity, 9 of 15 or 0.6, so
 * the sky shows through. Both entries paint it first, and with its round ends it reaches down to
 * 32, just above the cup's rim at 35 and the bowl's at 37.
 */
const steam = line('M38 30q-7-8 0-15t0-13M58 30q-7-8 0-15t0-13', '#fff9', 4);

/** What stands about in the motifs, 100 by 100 each, with its foot at 92. */
export const props = {
  heart:
    shape('M50 90C-14 46 18-4 50 30C82-4 114 46 50 90z', '#ff6f91') + line('M24 42q0-12 11-12', '#fff9', 5),
  note:
    shape('M34 18l50-12v62h-8V26l-34 8v46h-8z', '#ffe28a') +
    oval(28, 80, 14, 11, '#ffe28a') +
    oval(70, 68, 14, 11, '#ffe28a'),
  microphone: `${line('M28 36q0 26 22 26t22-26M50 62v26M34 90h32', '#ffd76a', 5)}${box(35, 2, 30, 52, '#f3efff', 15)}${line('M36 16h9M36 25h9M55 16h9M55 25h9', '#a99fff', 3)}${box(35, 33, 30, 6, '#ff7b9c')}`,
  speaker: `${box(24, 8, 52, 84, '#241a52', 7)}${dot(50, 65, 19, '#8f86ff')}${dot(50, 65, 8, '#241a52')}${dot(50, 27, 10, '#ff8fab')}${dot(50, 27, 4, '#241a52')}`,
  mirrorBall: `${dot(50, 50, 42, '#d9d3ff')}${shape('M50 8q-20 10-22 28h22zM50 36h22q3 14 0 28H50zM11 36q-5 14 0 28h17q-3-14 0-28z', '#fff')}${shape('M28 64q2 18 22 28V64zM72 36h17Q78 10 50 8q20 10 22 28z', '#ff9fcf')}${line('M11 36h78M11 64h78M50 8v84M50 8C20 24 20 76 50 92C80 76 80 24 50 8', '#8f86ff', 2)}`,
  radio: `${line('M68 34L88 6', '#f3efff', 3)}${box(4, 32, 92, 58, '#ff8f70', 12)}${box(10, 38, 80, 46, '#fff1dc', 8)}${dot(33, 61, 18, '#7a4a6a')}${line('M22 53h22M19 61h28M22 69h22', '#ffd7ba', 3)}${box(57, 44, 28, 14, '#6fd6d2', 3)}${line('M74 46v10', '#e2496f', 2)}${dot(63, 71, 6, '#ffb454')}${dot(79, 71, 6, '#ffb454')}`,
  record: `${dot(50, 50, 42, '#241a42')}${line('M20 50a30 30 0 0 1 30-30M80 50a30 30 0 0 1-30 30M28 50a22 22 0 0 1 22-22', '#fff5', 2)}${dot(50, 50, 14, '#ff8fab')}${dot(50, 50, 3, '#fff')}`,
  guitar: `${box(46, 0, 8, 50, '#7a4a3a')}${box(43, -6, 14, 14, '#5a3540', 3)}${dot(50, 48, 16, '#ffb454')}${dot(50, 71, 21, '#ffb454')}${dot(50, 56, 7, '#5a3540')}${box(41, 75, 18, 4, '#7a4a3a', 2)}${line('M48 0v76M52 0v76', '#fff9', 0.8)}`,
  cup: `${steam}${oval(48, 88, 42, 6, '#e6dcff')}${line('M76 48q22 0 14 18q-4 8-18 8', '#fff', 7)}${shape('M16 40h64q0 48-32 48T16 40z', '#fff')}${oval(48, 41, 30, 6, '#a8663a')}${shape('M48 74c-18-12-8-22 0-14c8-8 18 2 0 14z', '#ff8fab')}`,
  teapot: `${line('M22 48C-2 40 0 78 24 76M76 68q12-2 18-24', '#4fbfb0', 8)}${oval(50, 63, 33, 29, '#6fe0c8')}${oval(50, 37, 18, 6, '#3fa9a0')}${dot(50, 28, 6, '#ffd76a')}${times(3, (i) => dot(34 + i * 16, 64, 4.5, '#fff'))}`,
  milkTea: `${line('M52 60L60 2', '#ff7b9c', 6)}${shape('M24 26h52l-7 66H31z', '#ffe9d2')}${shape('M26 42h48l-5 50H31z', '#e0a870')}${box(20, 21, 60, 8, '#fff', 4)}${times(7, (i) => dot(37 + i * 4.4, i % 2 ? 76 : 85, 3.6, '#5a3540'))}`,
  orange:
    dot(50, 58, 34, '#ffa53c') +
    shape('M50 26q6-22 30-16q-6 22-30 16z', '#67c98b') +
    line('M28 54q2-12 13-16', '#fff8', 5),
  noodles: `${steam}${line('M56 46L96 14M60 49l39-25', '#ffd9a8', 3)}${oval(50, 50, 44, 13, '#fff6ea')}${oval(50, 50, 39, 10, '#f0b04f')}${line('M42 52q6-12 12 0t12 0t12-2', '#fff0b8', 3)}${oval(29, 47, 11, 8, '#fff')}${dot(29, 47, 4.5, '#ff9a3c')}${shape('M48 46l4-14 14 4-2 11z', '#3f8f6a')}${shape('M6 51q44 22 88 0q-3 27-28 36v5H34v-5Q9 78 6 51z', '#f25f6f')}${line('M24 70q26 10 52 0', '#fff', 3)}`,
  plant: `${shape('M50 62Q14 56 14 22q32 4 36 40zM50 62q36-6 36-40q-32 4-36 40z', '#4fb98b')}${shape('M50 62Q28 30 50 2q22 28 0 60z', '#7bdc9f')}${shape('M30 60h40l-6 32H36z', '#f0946a')}`,
  flower: `${line('M50 40v52M50 76q14-2 18-14', '#4fb98b', 5)}${times(5, (i) => `<g transform="rotate(${i * 72} 50 30)">${dot(50, 15, 11, '#ffb3d0')}</g>`)}${dot(50, 30, 9, '#ffe28a')}`,
  lamp: `${shape('M30 34h40l26 58H4z', '#ffe9a833')}${line('M50 36v52M36 90h28', '#ffe0cc', 5)}${shape('M36 4h28l14 34H22z', '#ffd76a')}`,
  books: `${box(8, 76, 84, 16, '#ff7b9c', 3)}${box(16, 60, 72, 16, '#6fd6d2', 3)}${box(12, 44, 68, 16, '#ffc648', 3)}${shape('M22 80h70v8H22zM16 64h60v8H16zM26 48h54v8H26z', '#fff6ea')}`,
  openBook: `${shape('M0 50h100v42H0z', '#6a5af9')}${shape('M50 48Q28 34 4 44v43q24-8 46 3z', '#fff6ea')}${shape('M50 48q22-14 46-4v43q-24-8-46 3z', '#ffe9d2')}${line('M12 54q15-4 30 3M12 64q15-4 30 3M12 74q15-4 30 3M88 54q-15-4-30 3M88 64q-15-4-30 3', '#c9b0c4', 2)}`,
  popcorn: `${times(7, (i) => dot(26 + i * 8, i % 2 ? 20 : 31, 11, i % 3 ? '#fff0b8' : '#ffd76a'))}${shape('M18 36h64l-9 56H27z', '#fff')}${shape('M18 36h13l5 56h-9zM44 36h12l-1 56H45zM69 36h13l-9 56h-9z', '#f25f6f')}`,
  gamepad: `${shape('M26 30h48q18 0 24 44q0 22-18 10L66 72H34L20 84Q2 96 2 74q6-44 24-44z', '#f3efff')}${line('M19 52h18M28 43v18', ink, 6)}${dot(72, 44, 5, '#ff6f91')}${dot(81, 54, 5, '#ffc648')}${dot(63, 54, 5, '#5bc0be')}`,
  pawn: dot(50, 26, 18, '#ff6f91') + shape('M42 38h16l18 48q-26 12-52 0z', '#ff6f91'),
  yarn: `${line('M50 50L84 4M50 50L96 22', '#ffe0cc', 3)}${dot(46, 58, 34, '#ff8fab')}${line('M22 36q34 4 52 38M14 52q30 4 48 34M14 68q20 4 32 22M46 26q4 8 2 16M62 30q2 12-2 20', '#e2597f', 3)}`,
  lantern: `${line('M50 0v92', '#ffd76a', 4)}${box(36, 12, 28, 62, '#ffd76a', 3)}${oval(50, 43, 36, 26, '#ff5f5f')}${oval(50, 43, 20, 26, '#ff8a66')}${oval(50, 43, 7, 26, '#ffb37a')}`,
  palm: `${line('M40 92q-2-36 12-62', '#a8663a', 7)}${shape('M52 28Q22 8 2 42q24-16 50-14zM52 28q30-18 46 18Q76 30 52 28zM52 28Q46 0 18 4q20 8 34 24zM52 28Q62-2 90 8Q68 12 52 28zM52 28q-24 6-26 34q10-20 26-34z', '#2fa97f')}`,
  parasol: `${line('M50 20v72', '#fff', 3)}${shape('M4 44Q12 8 50 8t46 36z', '#ff6f7f')}${shape('M32 44Q36 14 50 8q14 6 18 36z', '#fff')}`,
  boat:
    shape('M52 6q30 34 32 66H52z', '#fff') +
    shape('M47 22v50H18z', '#ffb3c9') +
    shape('M10 77h80L76 92H24z', '#c9485f'),
  letter: `${box(6, 28, 88, 62, '#fff6ea', 7)}${line('M10 33l40 32 40-32', '#e0c4c0', 3)}${shape('M50 76c-26-18-12-32 0-20c12-12 26 2 0 20z', '#ff5f7f')}`,
  bubbles: `${shape('M18 10h36q14 0 14 14v14q0 14-14 14H32L16 64V52Q4 50 4 38V24q0-14 14-14z', '#fff')}${shape('M52 44h32q12 0 12 12v14q0 11-10 12v12L72 82H52q-12 0-12-12V56q0-12 12-12z', '#ffd76a')}${times(3, (i) => dot(22 + i * 14, 30, 4, '#8f86ff'))}`,
  ring: `<circle cx="50" cy="62" r="26" fill="none" stroke="#ffc648" stroke-width="9"/>${shape('M38 8h24l10 12-22 20-22-20z', '#d9f4ff')}${shape('M40 20h20L50 40z', '#7fd4ff')}`,
  mask: `${shape('M2 28q26-4 48 10q22-14 48-10q0 44-28 44q-12 0-20-10q-8 10-20 10Q2 72 2 28z', '#ffd76a')}${shape('M18 44q16-4 23 10q-16 6-23-10zM82 44q-16-4-23 10q16 6 23-10z', ink)}`,
  house: `${box(18, 48, 64, 44, '#4a3a8c')}${shape('M6 52L50 12l44 40z', '#b0558f')}${box(28, 60, 16, 16, '#ffd76a', 2)}${box(54, 62, 16, 30, '#241a52', 6)}`,
  skateboard:
    line('M6 66q6 10 16 10h56q10 0 16-10', '#ffc648', 7) + dot(28, 87, 6, '#fff') + dot(72, 87, 6, '#fff'),
};
