import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fail, root } from './console.mjs';

/** What a folder holds, by name: the file "pet.test.ts" and the folder "pet/" are both named "pet". */
export const namedIn = (folder) =>
  readdirSync(join(root, folder), { withFileTypes: true })
    .filter((entry) => !entry.name.startsWith('.'))
    .map((entry) => ({
      name: entry.name.split('.')[0],
      path: `${folder}/${entry.name}${entry.isDirectory() ? '/' : ''}`,
    }));

/** Ends the command at a name that is not known, and lists those that are. */
export function refuseUnknown(names, known) {
  const unknown = names.find((name) => !known.includes(name));
  if (unknown === undefined) return;
  fail(`"${unknown}" is unknown. Choose from: ${[...new Set(known)].sort().join(' ')}`);
}

/** Jest's arguments for a command line of names, which Jest's own options may follow. */
export function jestArguments(args, entries) {
  const firstOption = args.findIndex((arg) => arg.startsWith('-'));
  const names = firstOption < 0 ? args : args.slice(0, firstOption);
  refuseUnknown(
    names,
    entries.map(({ name }) => name),
  );
  const paths = entries.filter(({ name }) => names.includes(name)).map(({ path }) => path);
  return [...paths, ...args.slice(names.length)];
}
