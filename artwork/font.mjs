/** Builds the icon font from `glyphs.json`: {code point: [icon, name, meaning]}. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { iconPaths } from './kit.mjs';

const here = dirname(fileURLToPath(import.meta.url));
export const glyphs = JSON.parse(readFileSync(join(here, 'glyphs.json'), 'utf8'));

const EM = 1024;
/** The part of the square below the base line, as CJK fonts have it, so that icons stand in line with the text. */
const DESCENT = 128;
/** Icons leave a margin in their field of 256; a glyph uses the room. */
const ZOOM = 1.12;

/** "square/light*1.05 + plus/bold*0.36": icon / weight * size, laid over each other. */
function outline(text) {
  return text
    .split('+')
    .map((layer) => {
      const [, name, weight, size = '1'] = layer.trim().match(/^([\w-]+)\/(\w+)(?:\*([\d.]+))?$/);
      const k = (EM / 256) * ZOOM * Number(size);
      const shapes = [...iconPaths(name, weight).matchAll(/<path d="([^"]+)"([^>]*)>/g)];
      // A font has one colour: the pale half of a two-tone icon is left out.
      return shapes
        .filter(([, , more]) => !more.includes('opacity'))
        .map(([, d]) =>
          svgpath(d)
            .translate(-128, -128)
            .scale(k, -k)
            .translate(EM / 2, EM / 2 - DESCENT)
            .abs()
            .round(1)
            .toString(),
        )
        .join('');
    })
    .join('');
}

export function drawFont() {
  const rows = Object.entries(glyphs).map(
    ([code, [icon, name]]) =>
      `<glyph glyph-name="${name}" unicode="&#x${code};" horiz-adv-x="${EM}" d="${outline(icon)}"/>`,
  );
  const font = `<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg"><defs><font id="iconfont" horiz-adv-x="${EM}"><font-face font-family="iconfont" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="-${DESCENT}"/><missing-glyph horiz-adv-x="${EM}"/>${rows.join('')}</font></defs></svg>`;
  const file = join(here, '..', 'assets', 'fonts', 'iconfont.ttf');
  mkdirSync(dirname(file), { recursive: true });
  // A fixed time keeps the file the same when nothing changed.
  writeFileSync(file, svg2ttf(font, { ts: 1_600_000_000, description: 'Icons of the app', url: '' }).buffer);

  const names = Object.entries(glyphs).map(
    ([code, [, name, meaning]]) => `  /** ${meaning}. */\n  ${name}: '\\u${code.toLowerCase()}',`,
  );
  writeFileSync(
    join(here, '..', 'src', 'ui', 'theme', 'iconGlyphs.ts'),
    `// Written by \`npm run artwork\` from artwork/glyphs.json; change it there.\n\n/** Characters of the icon font "iconfont". */\nexport const iconGlyphs = {\n${names.join('\n')}\n} as const;\n`,
  );
  return rows.length;
}
