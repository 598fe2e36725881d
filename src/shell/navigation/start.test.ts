/*
 * Guards the speed of the start by looking at modules instead of measuring time. One test records
 * which screen modules run while the app is loaded, the other follows import lines from the root
 * file and looks for packages and folders that must stay out of reach.
 */
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const FIRST = '@/features/login/splash/Splash';

/** The files behind the routes, as their tables name them. */
const filesOf = (table: string) =>
  [...readFileSync(`${__dirname}/${table}`, 'utf8').matchAll(/ from '(.+?)'/g)].map(([, file]) => file!);

test('the start runs no screen but the first, so that it stays as quick when one is added', () => {
  const files = [...new Set([...filesOf('screens.lazy.ts'), ...filesOf('tabScreens.lazy.ts')])];
  expect(files).toContain(FIRST);
  const run: string[] = [];
  for (const file of files.filter((name) => name !== FIRST)) {
    // The factory runs when the module is first required, so it notes the file and then hands on
    // the real module.
    jest.doMock(file, () => {
      run.push(file);
      return jest.requireActual(file);
    });
  }
  require('@/shell/app/WrappedApp');
  require(FIRST);
  expect(run).toEqual([]);
});

test('nothing that the launch picture imports reaches the store or the navigation', () => {
  const seen = new Set<string>();
  const follow = (file: string) => {
    // Stops at files already visited, without which circular imports would recurse forever.
    if (seen.has(file)) return;
    seen.add(file);
    for (const [, name] of readFileSync(file, 'utf8').matchAll(
      /^(?:import|export) (?!type)[^;]*?from '(.+?)'/gm,
    )) {
      if (name!.startsWith('.')) follow(require.resolve(join(dirname(file), name!)));
      else if (name!.startsWith('@/')) follow(require.resolve(name!));
      else seen.add(name!);
    }
  };
  follow(require.resolve('@/shell/app/createRoot'));
  // Shows that the walk got as far as a package; a pattern that matched nothing would otherwise
  // pass the next check.
  expect(seen).toContain('expo-image');
  expect([...seen].filter((name) => /\/(store|state)\/|immutable|navigation/.test(name))).toEqual([]);
});
