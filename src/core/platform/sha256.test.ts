import { createHash } from 'node:crypto';
import { sha256 } from './sha256';

test.each(['', 'abc', '密码🔑', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(200)])(
  'the digest of "%s"',
  (text) => {
    expect(sha256(text)).toBe(createHash('sha256').update(text).digest('hex'));
  },
);
