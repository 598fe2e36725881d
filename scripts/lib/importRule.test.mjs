import assert from 'node:assert/strict';
import { test } from 'node:test';
import { namesakes, wrongImports } from './importRule.mjs';

const cases = [
  ['core/store/types.ts', "import { a } from '@/features/square/state/a';", false],
  ['shell/store/slices.ts', "import { a } from '@/features/square/state/a';", true],
  ['core/utils/a.ts', "import { settings } from '@/constants/settings';", true],
  ['core/api/a.ts', "import type { A } from '@/socialData/types';", false],
  ['core/store/logout.ts', "const a = require('@/socialData/a');", true],
  ['ui/hooks/a.ts', "export { a } from '@/features/pet/shared/a';", false],
  ['features/pet/A.tsx', "const A = require('@/shell/navigation/A');", false],
  ['features/pet/A.tsx', "import {\n  a,\n} from '../square/detail/a';", false],
  ['features/pet/A.tsx', "import { a } from '@/features/square/shared/a';", true],
  ['features/pet/shared/A.tsx', "import { a } from '../house/a';", true],
  ['features/pet/state/a.ts', "import { A } from '@/ui/page/A';", false],
  ['features/pet/state/a.ts', "import type { A } from '@/ui/page/A';", true],
  ['features/pet/state/petReducer.ts', "import { DB } from '@/core/storage';", false],
  ['shell/app/a.ts', "import { a } from '@/features/square/detail/a';", true],
  ['shell/app/a.ts', "import '../../../dev/host';", false],
  ['garden/a.ts', "import { a } from '@/core/utils/a';", false],
];

for (const [file, source, isAllowed] of cases) {
  test(`${file} ${isAllowed ? 'may' : 'may not'}: ${source}`, () => {
    assert.equal(wrongImports(file, source).length, isAllowed ? 0 : 1);
  });
}

const pairs = [
  ['a/History.tsx', 'a/history.ts', true],
  ['a/History.web.tsx', 'a/history.ts', true],
  ['a/History.tsx', 'a/history/index.ts', true],
  ['a/History', 'a/history', true],
  ['a/Cat.png', 'a/cat.png', true],
  ['a/history.web.ts', 'a/history.ts', false],
  ['a/History.tsx', 'a/history.test.tsx', false],
  ['a/History.tsx', 'a/history', false],
  ['a/History.tsx', 'b/history.ts', false],
];

for (const [file, other, isTaken] of pairs) {
  test(`where case doesn't count, ${other} ${isTaken ? 'is taken for' : 'is not'} ${file}`, () => {
    assert.equal(namesakes([file, other]).length, isTaken ? 1 : 0);
  });
}
