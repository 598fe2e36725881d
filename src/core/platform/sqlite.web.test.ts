/** The browser's database. Its IndexedDB is a map here; Chromium has the real one. */
const mockKept = new Map<string, Uint8Array>();
jest.mock('./keptFiles.web', () => ({
  keptFiles: {
    readAll: async () => new Map(mockKept),
    write: async (name: string, content: Uint8Array) => void mockKept.set(name, content),
    remove: async (name: string) => void mockKept.delete(name),
  },
}));
jest.mock('sql.js/dist/sql-wasm.wasm', () => `${process.cwd()}/node_modules/sql.js/dist/sql-wasm.wasm`);

const page = new EventTarget();
beforeAll(() => {
  Object.assign(globalThis, { document: page });
  window.addEventListener = page.addEventListener.bind(page) as typeof window.addEventListener;
  window.removeEventListener = page.removeEventListener.bind(page) as typeof window.removeEventListener;
});

/** A visit to the page: the modules know nothing of the one before. */
async function visit(): Promise<typeof import('./sqlite.web')> {
  let visited!: typeof import('./sqlite.web');
  jest.isolateModules(() => {
    visited = require('./sqlite.web');
  });
  await visited.prepareSqlite();
  return visited;
}
const insert = 'INSERT INTO note VALUES (?)';
const count = 'SELECT count(*) FROM note';

test('the browser keeps a change soon, when the page is left, and when the database is closed', async () => {
  const first = (await visit()).openDatabase('notes');
  first.execute('CREATE TABLE note (text TEXT)');
  expect(mockKept.size).toBe(0);
  first.run(insert, ['a']);
  await new Promise((later) => setTimeout(later, 550));
  expect((await visit()).openDatabase('notes').rows(count)).toEqual([[1]]);

  // The copy has ended the prepared statements.
  first.run(insert, ['b']);
  page.dispatchEvent(new Event('pagehide'));
  const next = await visit();
  const second = next.openDatabase('notes');
  expect(second.rows(count)).toEqual([[2]]);
  second.run('DELETE FROM note');
  second.close();
  expect(next.openDatabase('notes').rows(count)).toEqual([[0]]);
  next.deleteDatabase('notes');
  expect(mockKept.size).toBe(0);
});
