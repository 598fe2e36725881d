// Holds src/ to the import rule. Tests may import anything.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './lib/console.mjs';
import { wrongImports } from './lib/importRule.mjs';

const source = join(root, 'src');
const files = readdirSync(source, { recursive: true })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|^testing\//.test(file));

for (const file of files) {
  for (const { line, name, reason } of wrongImports(file, readFileSync(join(source, file), 'utf8'))) {
    console.error(`src/${file}:${line} '${name}': ${reason}`);
    process.exitCode = 1;
  }
}
