/*
 * Runs `HeaderLists` without any views. The fake handles record where each list is sent and report
 * it back through `scrolled` at once, so a test can compare `offsets` directly after a call.
 */
import type { PagedListHandle } from '../types';
import { HeaderLists } from './HeaderLists';

/** Lists under a header of 100, of which "a" shows. */
function underHeader(keepsPlace = false) {
  const lists = new HeaderLists(100, 'a', keepsPlace);
  const offsets: Record<string, number> = {};
  const scroll = (key: string, offset: number) => {
    offsets[key] = offset;
    lists.scrolled(key, offset);
  };
  const draw = (key: string) => {
    lists.attach(key, { scrollToOffset: (offset) => scroll(key, offset) } as PagedListHandle);
    lists.filled(key);
  };
  draw('a');
  draw('b');
  return { lists, offsets, scroll, draw };
}

// The others follow up to the header's height of 100, so 400 becomes 100. At -30 nothing is moved,
// and "b" stays at 0.
test.each([
  [50, 50],
  [400, 100],
  [-30, 0],
])('a list at rest at %i puts the others at %i', (offset, others) => {
  const { lists, offsets, scroll } = underHeader();
  scroll('a', offset);
  lists.syncScrollOffset();
  expect(offsets).toEqual({ a: offset, b: others });
});

test.each([
  [false, 100],
  [true, 400],
])(
  'with keepsPlace %s the first list is left at %i; one recorded at the header keeps its place',
  (keeps, left) => {
    const { lists, offsets, scroll } = underHeader(keeps);
    scroll('a', 400);
    lists.syncScrollOffset();
    // Without `keepsPlace`, "a" has no record at the header yet and is put at 100. With it,
    // `scrolled` has recorded 400 already.
    lists.select('b');
    scroll('b', 700);
    lists.select('a');
    expect(offsets).toEqual({ a: left, b: 700 });
    expect(lists.y).toBe(left);
  },
);

test('a list that is drawn only after its tab was chosen takes the header as it stands', () => {
  const { lists, offsets, scroll, draw } = underHeader();
  scroll('a', 400);
  // "c" has no handle yet, so `y` stays at 400 until `filled` puts the list at min(400, 100).
  lists.select('c');
  draw('c');
  expect(offsets.c).toBe(100);
});
