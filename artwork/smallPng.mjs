import sharp from 'sharp';

/** Ways to fit a picture into a palette, by the size that they mostly give: dithering can triple it. */
const PALETTES = [
  { quality: 80, dither: 0 },
  { quality: 100, dither: 0 },
  { quality: 100, dither: 0.5 },
];
const DITHERED = { quality: 80, dither: 1 };

/** In levels of 255. Up to here no bands could be made out at full size. */
const UNSEEN = 1;

/** The pixels as the eye takes them: over a ground, and with the grain of dithering blurred away. */
async function asSeen(png) {
  const flat = await sharp(png)
    .flatten({ background: '#505050' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return sharp(flat.data, { raw: flat.info }).blur(1.5).raw().toBuffer();
}

function distance(a, b) {
  let sum = 0;
  for (let at = 0; at < a.length; at++) sum += (a[at] - b[at]) ** 2;
  return Math.sqrt(sum / a.length);
}

/** The picture as a palette PNG, dithered no more than its gradients need. */
export async function smallPng(image) {
  const exact = await image.png({ compressionLevel: 1 }).toBuffer();
  const write = (palette) =>
    sharp(exact)
      .png({ effort: 8, compressionLevel: 9, ...palette })
      .toBuffer();
  const [seen, dithered] = await Promise.all([asSeen(exact), write(DITHERED)]);
  // A picture of many hues is further off than that however it is dithered.
  const allowed = Math.max(UNSEEN, 1.25 * distance(seen, await asSeen(dithered)));
  for (const palette of PALETTES) {
    const png = await write(palette);
    if (png.length < dithered.length && distance(seen, await asSeen(png)) <= allowed) return png;
  }
  return dithered;
}
