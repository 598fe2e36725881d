import { DAY } from '@/constants/time';
import { imageCacheFiles } from '@/core/platform/imageCacheFiles';
import { DB } from '@/core/storage';
import { onEmptyPhone } from '@/testing';
import { installImageCache } from '@/testing/imageCache';
import { formatCacheSize, ImageCacheTool, readCacheCount } from './ImageCacheTool';

onEmptyPhone();
const settle = () => jest.advanceTimersByTimeAsync(2000);

test.each([
  [0, '0KB'],
  [1_048_575, '1023KB'],
  [1_048_576, '1.00MB'],
  [1_500_000, '1.43MB'],
])('%d bytes read %s', (bytes, text) => expect(formatCacheSize(bytes)).toBe(text));

test('the cache is counted once, measured with its sub-directories, and emptied', async () => {
  installImageCache({ a: { size: 1024 }, 'old/b': { size: 2048 }, 'old/c': { size: 1024 } });
  expect(await readCacheCount()).toEqual({ count: 2, isFresh: true });
  expect(await readCacheCount()).toEqual({ count: 2, isFresh: false });
  expect(await ImageCacheTool.getCacheSizeFormat()).toBe('4KB');
  await settle();
  expect(await DB.get('CacheManager')).toMatchObject({ cacheCount: 2, cacheSze: 4096, sizeDisplay: '4KB' });

  await ImageCacheTool.clearCache();
  await settle();
  expect(await DB.get('CacheManager')).toMatchObject({ cacheCount: 0, cacheSze: 0, sizeDisplay: '0KB' });
  expect(await readCacheCount()).toEqual({ count: 0, isFresh: true });
});

test('measuring many files gives way after every hundred', async () => {
  installImageCache(Object.fromEntries(Array.from({ length: 350 }, (_, n) => [n, {}])));
  const status = jest.spyOn(imageCacheFiles, 'status');
  const size = ImageCacheTool.getCacheSize();
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
  expect(status).toHaveBeenCalledTimes(1 + 100);
  await settle();
  expect(await size).toBe(350);
});

test.each([
  [29, ['/pictures/old', '/pictures/locked', '/pictures/young'], 700],
  [31, ['/pictures/locked', '/pictures/young'], 600],
])('%d days after the last clean by age, %j stay', async (days, left, size) => {
  const lastModified = Date.now() - 40 * DAY;
  const disk = installImageCache({
    old: { size: 100, lastModified },
    locked: { size: 200, lastModified, isLocked: true },
    young: { size: 400 },
  });
  await DB.put('rnImageCacheClearLastTime', String(Date.now() - days * DAY));
  await ImageCacheTool.getCacheSize();
  ImageCacheTool.clearCacheRegular();
  await settle();
  expect([...disk.keys()]).toEqual(left);
  expect(await DB.get('rnImageCacheSize')).toBe(size);
});
