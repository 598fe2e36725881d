import { createHash } from 'node:crypto';
import { Answer, codes, fail } from '../../lib/answers.mjs';

/** In place of a real bundle, which would be some megabytes of bytecode. */
const bundle = Buffer.from('// bundle 2\n'.repeat(20_000));
const resMd5 = createHash('md5').update(bundle).digest('hex');

/** What reaches the device, by the kind of trouble. */
const files = {
  new: bundle,
  broken: Buffer.from(bundle).fill('?', 100, 101),
  short: bundle.subarray(0, 100_000),
  unsigned: bundle,
};

const release = {
  resVersion: 2,
  taskId: 'task2',
  resId: 'bundle2',
  resMd5,
  resSize: bundle.length,
  fileExtra: JSON.stringify({ title: '发现新版本', desc: '更多好玩的内容' }),
};

/** The release service of the app's bundles; the stand-in host asks it. */
export default {
  'GET /release/latest/:kind': ({ params: { kind } }) => {
    if (!Object.hasOwn(files, kind)) return fail(codes.notFound, `no release "${kind}"`);
    return kind === 'unsigned' ? { ...release, resMd5: '' } : release;
  },
  'GET /release/file/:kind': ({ params: { kind } }) =>
    Object.hasOwn(files, kind)
      ? new Answer(files[kind], { type: 'application/octet-stream' })
      : new Answer('', { status: 404 }),
};
