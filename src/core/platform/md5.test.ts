import { createHash } from 'node:crypto';
import { md5 } from './md5';

test.each([0, 1, 55, 56, 63, 64, 65, 5000])('%i bytes have the digest that others find', (length) => {
  const bytes = Uint8Array.from({ length }, (_, at) => (at * 31 + 200) & 255);
  expect(md5(bytes)).toBe(createHash('md5').update(bytes).digest('hex'));
});
