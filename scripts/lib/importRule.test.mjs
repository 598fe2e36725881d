import assert from 'node:assert/strict';
import { test } from 'node:test';
import { wrongImports } from './importRule.mjs';

const cases = [
  ['store/types.ts', "import { a } from '@/square/state/a';", false],
  ['store/slices.ts', "import { a } from '@/square/state/a';", true],
  ['store/slices.ts', "import { a } from '@/square/shared/a';", false],
  ['utils/a.ts', "import { settings } from '@/settings';", true],
  ['utils/a.ts', "import { a } from '@/settings/state/a';", false],
  ['actions/a.ts', "import type { A } from '@/socialdata/types';", false],
  ['hooks/a.ts', "export { a } from '@/pet/shared/a';", false],
  ['pet/A.tsx', "const A = require('@/navigation/A');", false],
  ['pet/A.tsx', "import {\n  a,\n} from '../square/detail/a';", false],
  ['pet/A.tsx', "import { a } from '@/square/shared/a';", true],
  ['pet/shared/A.tsx', "import { a } from '../house/a';", true],
  ['pet/state/a.ts', "import { A } from '@/components/A';", false],
  ['pet/state/a.ts', "import type { A } from '@/components/A';", true],
  ['app/a.ts', "import { a } from '@/square/detail/a';", true],
  ['app/a.ts', "import '../../dev/host';", false],
];

for (const [file, source, isAllowed] of cases) {
  test(`${file} ${isAllowed ? 'may' : 'may not'}: ${source}`, () => {
    assert.equal(wrongImports(file, source).length, isAllowed ? 0 : 1);
  });
}
