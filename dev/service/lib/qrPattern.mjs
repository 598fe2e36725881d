import { svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';

const SIDE = 25;
const corners = [
  [0, 0],
  [SIDE - 7, 0],
  [0, SIDE - 7],
];

/** Looks like a QR code, and leads nowhere. */
export function qrPattern(seed) {
  const random = randomFrom(`qr${seed}`);
  const isDark = (x, y) => {
    // The rings around the middle of a corner mark, with the gap outside it.
    const ring = Math.min(...corners.map(([cx, cy]) => Math.max(Math.abs(x - cx - 3), Math.abs(y - cy - 3))));
    return ring > 4 ? random.chance(0.5) : ring < 2 || ring === 3;
  };
  let dots = '';
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) if (isDark(x, y)) dots += `M${x + 2} ${y + 2}h1v1h-1z`;
  }
  const size = (SIDE + 4) * 10;
  return svg(
    size,
    size,
    `<rect width="${size}" height="${size}" fill="#fff"/><path d="${dots}" transform="scale(10)" fill="#26243a"/>`,
  );
}
