import { removeDatabases } from '@/testing/sqlite';
import { deleteDatabase, openDatabase } from './sqlite';

beforeEach(removeDatabases);

function openNotes() {
  const database = openDatabase('notes');
  database.execute('CREATE TABLE IF NOT EXISTS note (id INTEGER PRIMARY KEY, text TEXT NOT NULL)');
  return database;
}
const insert = 'INSERT INTO note (text) VALUES (?)';
const texts = 'SELECT text FROM note ORDER BY id';

test('what is written is there after closing and opening again, until the file is deleted', () => {
  const first = openNotes();
  expect(first.run(insert, ["it's; DROP TABLE note"])).toBe(1);
  first.close();
  first.close();
  expect(first.isClosed).toBe(true);
  expect(() => first.rows(texts)).toThrow();

  const second = openNotes();
  expect(second.rows(texts)).toEqual([["it's; DROP TABLE note"]]);
  second.close();
  deleteDatabase('notes');
  expect(openNotes().rows(texts)).toEqual([]);
});

test('a transaction keeps all of its writes or none, and the next one works', () => {
  const database = openNotes();
  const fill = (...values: (string | null)[]) =>
    database.transaction(() => {
      for (const value of values) database.run(insert, [value]);
      return values.length;
    });
  expect(() => fill('a', null)).toThrow();
  expect(database.rows(texts)).toEqual([]);
  expect(fill('b', 'c')).toBe(2);
  expect(database.rows(texts)).toEqual([['b'], ['c']]);
});
