// Holds src/ to the import rule, and all code to names that differ by more than case. Tests may import anything.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './lib/console.mjs';
import { namesakes, wrongImports } from './lib/importRule.mjs';

/** Files and folders. */
const allIn = (folder) =>
  readdirSync(join(root, folder), { recursive: true }).map((path) => path.replaceAll('\\', '/'));

function complain(sentence) {
  console.error(sentence);
  process.exitCode = 1;
}

const sources = allIn('src').filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|^testing\//.test(file));
for (const file of sources) {
  for (const { line, name, reason } of wrongImports(file, readFileSync(join(root, 'src', file), 'utf8'))) {
    complain(`src/${file}:${line} '${name}': ${reason}`);
  }
}

const all = ['src', 'assets', 'dev', 'e2e', 'bench'].flatMap((folder) =>
  allIn(folder).map((path) => `${folder}/${path}`),
);
for (const [path, other] of namesakes(all)) {
  complain(`${path}: macOS and Windows take it for ${other}, since only case tells them apart`);
}
