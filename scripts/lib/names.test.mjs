import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { test } from 'node:test';
import { root } from './console.mjs';
import { jestArguments, namedIn } from './names.mjs';

const known = [...namedIn('src/features').map(({ name }) => name), 'shell'];

for (const folder of ['e2e/journeys', 'e2e/tour/stops', 'dev/service/routes']) {
  test(`all in ${folder} is named after a folder of src/features, or "shell"`, () => {
    const strays = namedIn(folder).filter(({ name }) => !known.includes(name));
    assert.deepEqual(strays, []);
  });
}

test("names become their files and folders, and Jest's options stay", () => {
  assert.deepEqual(jestArguments(['pet', 'square', '-t', 'home'], namedIn('e2e/journeys')), [
    'e2e/journeys/pet.test.ts',
    'e2e/journeys/square/',
    '-t',
    'home',
  ]);
});

for (const command of ['unit', 'journeys', 'tour']) {
  test(`${command} refuses an unknown name before anything else, and lists the names`, () => {
    const run = spawnSync(process.execPath, [`scripts/${command}.mjs`, 'pets'], {
      cwd: root,
      encoding: 'utf8',
    });
    assert.equal(run.status, 1);
    assert.equal(run.stdout, '');
    assert.match(run.stderr, /"pets" is unknown.* pet profile /);
  });
}
