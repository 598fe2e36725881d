import assert from 'node:assert/strict';
import { test } from 'node:test';
import { scriptOf } from './deviceBundle.mjs';

test("a bundle holds its own deployment's values, not those of the build before", async () => {
  for (const companyName of ['First Ltd.', 'Second Ltd.']) {
    const EXPO_PUBLIC_SETTINGS = JSON.stringify({ companyName });
    const script = await scriptOf('src/constants/settings.ts', 'android', { EXPO_PUBLIC_SETTINGS });
    assert.ok(script.includes(JSON.stringify(EXPO_PUBLIC_SETTINGS)));
  }
});
