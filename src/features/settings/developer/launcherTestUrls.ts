import { settings } from '@/constants/settings';

const COUNT = 150;
const JPEGS = 118;
const CONVERTED = 12;
const FIRST_NAME = 20240105120000;

/** Pictures on the image CDN to fill the cache of launch pictures with. */
export const LAUNCHER_TEST_URLS: readonly string[] = Array.from({ length: COUNT }, (_, n) => {
  const name = `${FIRST_NAME + Math.floor(n / 60) * 100 + (n % 60)}.${n < JPEGS ? 'jpg' : 'png'}`;
  return `${settings.cdnHost}/blog/${name}?imageslim${n < CONVERTED ? '?imageMogr2/format/jpg' : ''}`;
});

export default LAUNCHER_TEST_URLS;
