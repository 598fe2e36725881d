/** As the decoration editor stores it: 50 of red, green and blue and a hue of 0 change nothing. */
export interface Recolouring {
  r?: number;
  g?: number;
  b?: number;
  /** -180 to 180 */
  hue?: number;
}

const NEUTRAL = 50;

/** Violet, pink, gold, sky, mint, coral. */
const hues = [255, 330, 42, 208, 165, 8];

export function numberOf(text: string): number {
  let hash = 7;
  for (const character of text) hash = (hash * 31 + character.charCodeAt(0)) % 9973;
  return hash;
}

/** Three colours that belong to a decoration, from light to deep: the same id always gets the same ones. */
export function paletteOf(id: string, recolouring: Recolouring = {}): [string, string, string] {
  const { r = NEUTRAL, g = NEUTRAL, b = NEUTRAL, hue = 0 } = recolouring;
  const angle = hues[numberOf(id) % hues.length]! + hue;
  const gains = [r / NEUTRAL, g / NEUTRAL, b / NEUTRAL];
  return [
    colour(angle + 30, 0.95, 0.84, gains),
    colour(angle, 0.85, 0.7, gains),
    colour(angle - 25, 0.7, 0.56, gains),
  ];
}

function colour(angle: number, saturation: number, lightness: number, gains: number[]): string {
  const spread = saturation * Math.min(lightness, 1 - lightness);
  const channels = [0, 8, 4].map((offset, index) => {
    const step = (((offset + angle / 30) % 12) + 12) % 12;
    const value = lightness - spread * Math.max(-1, Math.min(step - 3, 9 - step, 1));
    return Math.min(255, Math.round(value * 255 * gains[index]!));
  });
  return `rgb(${channels.join(',')})`;
}

/** A decoration as its host view is told it. */
export interface WornDecoration {
  decor_type?: string;
  color?: Recolouring;
}
