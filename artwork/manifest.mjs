/**
 * The one list of pictures. A row is
 *   [name, width, height, what it shows and where, draw, {px, jpeg, palette}]
 * The name is the path under assets/img without its ending; sizes are design units (750 make the
 * width of a screen); `draw` returns SVG in those units. `palette`, {quality, dither}, is for a picture of
 * many gradients in many hues, where `smallPng.mjs` would leave bands.
 */
import { readdirSync } from 'node:fs';

const folder = new URL('./pictures/', import.meta.url);
const files = readdirSync(folder).filter((file) => file.endsWith('.mjs'));
const modules = await Promise.all(files.sort().map((file) => import(new URL(file, folder))));

const isRows = (exported) => Array.isArray(exported) && typeof exported[0]?.[4] === 'function';

/** Every list of rows that a file of `pictures/` exports. */
export const pictures = modules.flatMap((module) => Object.values(module).filter(isRows).flat());
