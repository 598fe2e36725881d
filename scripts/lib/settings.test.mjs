import assert from 'node:assert/strict';
import test from 'node:test';
import { deploymentSettings } from './settings.mjs';

test('a variable gives a text as it stands, also one of digits, and a list from its JSON', () => {
  Object.assign(process.env, {
    APP_CUSTOMER_ID: '500000000000000000000001',
    APP_IMAGE_HOST_WORDS: '["img"]',
    APP_COMPANY_NAME: 'A & B',
  });
  const { customerId, imageHostWords, companyName } = JSON.parse(
    deploymentSettings().env.EXPO_PUBLIC_SETTINGS,
  );
  assert.deepEqual([customerId, imageHostWords, companyName], ['500000000000000000000001', ['img'], 'A & B']);
});
