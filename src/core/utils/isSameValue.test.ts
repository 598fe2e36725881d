import { Map as ImmutableMap, List, Record } from 'immutable';
import { isSameValue } from './isSameValue';

const Room = Record<{ users: unknown }>({ users: null });
const Family = Record<{ users: unknown }>({ users: null });
const room = (name: string) => Room({ users: List([{ name, tags: [ImmutableMap({ level: 1 })] }]) });

it.each<[string, unknown, unknown, boolean]>([
  ['mixed data made twice', room('a'), room('a'), true],
  ['a change deep inside', room('a'), room('b'), false],
  ['records of two kinds', Room(), Family(), false],
  ['a longer list', [1], [1, 2], false],
  ['one more field', { a: 1 }, { a: 1, b: 2 }, false],
  ['other keys of a map', ImmutableMap({ a: 1 }), ImmutableMap({ b: 1 }), false],
  ['two dates', new Date(1), new Date(2), false],
  ['nothing and an empty object', null, {}, false],
])('%s', (_case, a, b, isSame) => {
  expect([isSameValue(a, b), isSameValue(b, a)]).toEqual([isSame, isSame]);
});
