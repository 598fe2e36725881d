import { readDigest } from '@/core/platform/fileDigest';
import type { BundleRelease } from '@/core/platform/hostTypes';

/** A bundle without a digest could be anything. */
export function requireDigest({ resMd5 }: Pick<BundleRelease, 'resMd5'>): void {
  if (!resMd5) throw new Error('The release has no digest');
}

/**
 * Fails unless the downloaded file is the released one. The host checks it as well; where it doesn't tell the
 * file's path, it alone can.
 */
export async function checkBundle(release: BundleRelease): Promise<void> {
  requireDigest(release);
  if (!release.path) return;
  const { size, md5 } = await readDigest(release.path);
  if (size !== release.resSize) throw new Error(`The bundle has ${size} bytes, not ${release.resSize}`);
  if (md5 !== release.resMd5?.toLowerCase()) throw new Error('The digest of the bundle is wrong');
}
