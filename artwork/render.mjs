import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { drawFont, glyphs } from './font.mjs';
import { startPicture, svg } from './kit.mjs';
import { pictures } from './manifest.mjs';
import { smallPng } from './smallPng.mjs';

const here = dirname(fileURLToPath(import.meta.url));
const images = join(here, '..', 'assets', 'img');

/** Progressive pictures take twice as long to decode, and the app starts with one. */
const onePass = { trellisQuantisation: true, overshootDeringing: true, quantisationTable: 3 };

/** Pixels for one design unit: three for a point on a phone 375 points wide are 1.5; small signs get more. */
const pixels = (width) => (width > 150 ? 1.5 : 2);

/** Shapes made outside a row's function were named for another picture, and would paint with this one's colours. */
function checkIds(name, drawing) {
  const ids = [...drawing.matchAll(/\sid="([^"]+)"/g)].map(([, id]) => id);
  const doubled = ids.find((id, place) => ids.indexOf(id) < place);
  if (doubled) throw new Error(`"${name}" has the id "${doubled}" twice: make each shape where it is drawn`);
}

/** Draws at twice the size and shrinks, which smooths clipped edges. */
async function bitmap(picture) {
  const [name, width, height, , draw, { px = pixels(width), jpeg, palette } = {}] = picture;
  startPicture();
  const drawing = draw();
  checkIds(name, drawing);
  const w = Math.round(width * (jpeg ? 1 : px));
  const h = Math.round(height * (jpeg ? 1 : px));
  const large = w * h > 4e5 ? 1 : 2;
  const drawn = new Resvg(svg(width, height, drawing), {
    fitTo: { mode: 'width', value: w * large },
    font: { loadSystemFonts: false },
  }).render();
  const image = sharp(drawn.pixels, {
    raw: { width: drawn.width, height: drawn.height, channels: 4, premultiplied: true },
  });
  const sized = image.resize(w, h, { fit: 'fill' });
  return jpeg
    ? sized
        .flatten({ background: '#fff' })
        .jpeg({ quality: jpeg, ...onePass })
        .toBuffer()
    : smallPng(sized, palette);
}

export const fileName = ([name, , , , , { jpeg } = {}]) => `${name}.${jpeg ? 'jpg' : 'png'}`;

async function sheet(file, drawn) {
  const cell = 150;
  const columns = 10;
  const rows = Math.ceil(drawn.length / columns);
  const layers = [];
  for (const [i, { name, data }] of drawn.entries()) {
    const x = (i % columns) * cell;
    const y = Math.floor(i / columns) * (cell + 14);
    const small = await sharp(data)
      .resize(cell - 10, cell - 10, { fit: 'inside' })
      .png()
      .toBuffer({ resolveWithObject: true });
    layers.push({
      input: small.data,
      left: x + Math.round((cell - small.info.width) / 2),
      top: y + Math.round((cell - small.info.height) / 2),
    });
    const label = `<svg width="${cell}" height="14"><text x="${cell / 2}" y="10" font-size="9" font-family="DejaVu Sans" text-anchor="middle">${name.slice(-28)}</text></svg>`;
    layers.push({ input: Buffer.from(label), left: x, top: y + cell });
  }
  await sharp({
    create: { width: columns * cell, height: rows * (cell + 14), channels: 4, background: '#CFCBE4' },
  })
    .composite(layers)
    .png()
    .toFile(file);
}

/** Android names packaged pictures in small letters, so two names must differ in more than their case. */
function checkNames() {
  const seen = new Set();
  for (const [name] of pictures) {
    const key = name.toLowerCase();
    if (seen.has(key)) throw new Error(`Two pictures are named "${name}"`);
    seen.add(key);
  }
}

/** The list for people who look for a picture. */
function writeList() {
  const rows = pictures.map(
    (picture) => `| \`${fileName(picture)}\` | ${picture[1]} × ${picture[2]} | ${picture[3]} |`,
  );
  const signs = Object.entries(glyphs).map(
    ([code, [icon, name, meaning]]) => `| U+${code} | \`${name}\` | ${meaning} | ${icon} |`,
  );
  writeFileSync(
    join(here, 'PICTURES.md'),
    `# Pictures\n\nWritten by \`npm run artwork\`. Files lie in \`assets/img/\`; sizes are design units.\n\n| file | size | what it shows and where |\n| --- | --- | --- |\n${rows.join('\n')}\n\n# Icon font\n\nNames are those of \`iconGlyphs\`.\n\n| code point | name | meaning | drawn from |\n| --- | --- | --- | --- |\n${signs.join('\n')}\n`,
  );
}

export async function run(args) {
  checkNames();
  writeList();
  const at = args.indexOf('--sheet');
  const sheetFile = at >= 0 ? args.splice(at, 2)[1] : undefined;
  const wanted = pictures.filter(([name]) => args.length === 0 || args.some((text) => name.includes(text)));
  if (args.length === 0 || args.includes('font')) console.log(`${drawFont()} glyphs in the icon font`);
  const drawn = await Promise.all(
    wanted.map(async (picture) => {
      const data = await bitmap(picture);
      const file = join(images, fileName(picture));
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, data);
      return { name: picture[0], data };
    }),
  );
  const bytes = drawn.reduce((sum, { data }) => sum + data.length, 0);
  console.log(
    `${drawn.length} pictures, ${Math.round(bytes / 1024)} kB, in ${relative(process.cwd(), images) || '.'}`,
  );
  if (sheetFile) await sheet(sheetFile, drawn);
}
