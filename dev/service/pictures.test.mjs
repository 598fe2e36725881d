/*
 * Checks that the motifs named by the data exist and draw without gaps at several sizes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { motifWords, snapshots } from './data/pictureFor.mjs';
import { motifShapes, motifs } from './lib/motifs/motifs.mjs';

test('every motif that the data may name is there', () => {
  const named = [...motifWords.map(([, name]) => name), ...snapshots];
  // Comparing with an empty list makes a failure print the missing names.
  assert.deepEqual(
    named.filter((name) => !motifs[name]),
    [],
  );
});

test('no motif misses a prop or a number, square, upright or wide', () => {
  for (const name of Object.keys(motifs)) {
    for (const [width, height] of [
      [480, 480],
      [375, 667],
      [750, 300],
    ]) {
      // A missing prop or number would show up as text in the drawing.
      assert.doesNotMatch(motifShapes(name, width, width, height), /undefined|NaN/, name);
    }
  }
});
