/*
 * Reads a file below a root folder and wraps it in an `Answer` with a type chosen by its
 * extension.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { Answer } from './answers.mjs';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.wasm': 'application/wasm',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.m4a': 'audio/mp4',
  '.mp4': 'video/mp4',
  '.txt': 'text/plain; charset=utf-8',
};

/** A file of the browser build, or null when there is none at that path. */
export async function staticFile(root, path) {
  const file = normalize(join(root, path === '/' ? 'index.html' : path));
  // `normalize` has resolved any ".." by now, so the prefix shows where the path really leads. The
  // separator matters: without it, root "build" would also match "build-old".
  if (!file.startsWith(normalize(root + sep))) return null;
  try {
    const bytes = await readFile(file);
    return new Answer(bytes, { type: types[extname(file).toLowerCase()] ?? 'application/octet-stream' });
  } catch {
    // Any failed read ends here, a folder's as well as a missing file's.
    return null;
  }
}
