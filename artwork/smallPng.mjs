import sharp from 'sharp';

/** Ways to fit a picture into a palette, by the size that they mostly give: dithering can triple it. */
const PALETTES = [
  { quality: 80, dither: 0 },
  { quality: 100, dither: 0 },
  { quality: 100, dither: 0.5 },
];
const DITHERED = { quality: 80, dither: 1 };

/** In levels of 255. Up to here no bands could be made out at full size, unless they gather in one part. */
const UNSEEN = 1;

/** Palettes with more colours, for plain gradients. */
const SMOOTH = [
  { quality: 95, dither: 0 },
  { quality: 100, dither: 0 },
];

/** Bands show where more than this share of the plain parts is off. */
const BANDED = 0.05;

/** The pixels as the eye takes them: over a ground, and with the grain of dithering blurred away. */
async function asSeen(png, background = '#505050', blur = 1.5) {
  const flat = await sharp(png).flatten({ background }).raw().toBuffer({ resolveWithObject: true });
  return sharp(flat.data, { raw: flat.info }).blur(blur).raw().toBuffer();
}

function distance(a, b) {
  let sum = 0;
  for (let at = 0; at < a.length; at++) sum += (a[at] - b[at]) ** 2;
  return Math.sqrt(sum / a.length);
}

/** How much of the plain parts, which more blur hardly changes, is off by two levels or more. */
async function bandsOver(ground, exact, png) {
  const [right, blurred, drawn] = await Promise.all([
    asSeen(exact, ground),
    asSeen(exact, ground, 4),
    asSeen(png, ground),
  ]);
  let plain = 0;
  let off = 0;
  for (let at = 0; at < right.length; at++) {
    if (Math.abs(right[at] - blurred[at]) > 3) continue;
    plain++;
    if (Math.abs(right[at] - drawn[at]) > 1) off++;
  }
  return off / plain;
}

/** Bands in a shade show on white, those in a light on black. */
async function bands(exact, png) {
  return Math.max(await bandsOver('#fff', exact, png), await bandsOver('#000', exact, png));
}

/** The picture as a small PNG with a palette: the one given, or one with more colours if that takes bands away. */
export async function smallPng(image, palette) {
  const exact = await image.png({ compressionLevel: 1 }).toBuffer();
  const write = (options) =>
    sharp(exact)
      .png({ effort: 8, compressionLevel: 9, ...options })
      .toBuffer();
  if (palette) return write(palette);

  const small = await smallest(exact, write);
  const before = await bands(exact, small);
  if (before < BANDED) return small;
  for (const smooth of SMOOTH) {
    const png = await write(smooth);
    if ((await bands(exact, png)) < before / 10) return png;
  }
  return small;
}

/** Dithered no more than the picture as a whole needs. */
async function smallest(exact, write) {
  const [seen, dithered] = await Promise.all([asSeen(exact), write(DITHERED)]);
  // A picture of many hues is further off than that however it is dithered.
  const allowed = Math.max(UNSEEN, 1.25 * distance(seen, await asSeen(dithered)));
  for (const palette of PALETTES) {
    const png = await write(palette);
    if (png.length < dithered.length && distance(seen, await asSeen(png)) <= allowed) return png;
  }
  return dithered;
}
