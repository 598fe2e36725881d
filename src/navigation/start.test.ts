/*
 * Loads the app's root and the first screen with all other route files replaced by recorders, and
 * expects that none was run.
 */
import { readFileSync } from 'node:fs';

const FIRST = '@/login/splash/Splash';

/** The files behind the routes, as their tables name them. */
const filesOf = (table: string) =>
  [...readFileSync(`${__dirname}/${table}`, 'utf8').matchAll(/require\('(.+?)'\)/g)].map(([, file]) => file!);

test('the start runs no screen but the first, so that it stays as quick when one is added', () => {
  const files = [...new Set([...filesOf('screens.ts'), ...filesOf('tabScreens.ts')])];
  expect(files).toContain(FIRST);
  const run: string[] = [];
  for (const file of files.filter((name) => name !== FIRST)) {
    jest.doMock(file, () => {
      run.push(file);
      return jest.requireActual(file);
    });
  }
  // Must come after the mocks: a module required before its doMock would escape the record.
  require('@/app/WrappedApp');
  require(FIRST);
  expect(run).toEqual([]);
});
