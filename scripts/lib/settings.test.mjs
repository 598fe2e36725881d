import assert from 'node:assert/strict';
import test from 'node:test';
import { deploymentSettings, faultsOf } from './settings.mjs';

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

test('values of the wrong kind are refused by their names', () => {
  const perfHosts = { production: 'https://a.example/', development: 'b.example' };
  const keys = { appId: '', appKey: 12345 };
  for (const [given, ...faults] of [
    [{ apiHosts: 'https://a.example' }, /^apiHosts: .* not assignable/],
    [{ companyName: '', imageHostWords: ['a', 1] }, /^imageHostWords: Type 'number'/],
    [{ hotUpdate: { android: keys, ios: keys } }, /^appKey: (?!.*12345)/, /^appKey: /],
    [{ compnyName: '' }, /^compnyName: .* does not exist/],
    [{ perfHosts }, /^https:\/\/a.example\/ must/, /^b.example must/],
    [{ tierBadgePrefix: 'https://a.example/', imageHost: 'https://a.example', developerUserId: '' }],
  ]) {
    const found = faultsOf(given);
    assert.equal(found.length, faults.length);
    for (const [index, fault] of faults.entries()) assert.match(found[index], fault);
  }
});
