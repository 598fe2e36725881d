import { DAY } from '@/constants/time';
import { installImageCache } from '@/testing/imageCache';
import { files } from './files';
import { removeOldPicks } from './pickedFiles';

test('copies of picked photos go after a day; what others keep in the cache stays', async () => {
  jest.spyOn(files, 'cacheDirectory').mockReturnValue('/pictures');
  const lastModified = Date.now() - 2 * DAY;
  const disk = installImageCache({
    'ImagePicker/locked.jpg': { lastModified, isLocked: true },
    'ImagePicker/old.jpg': { lastModified },
    'ImagePicker/uploading.jpg': {},
    'ImageManipulator/old.jpg': { lastModified },
    'host/old.jpg': { lastModified },
  });
  await removeOldPicks();
  expect([...disk.keys()]).toEqual([
    '/pictures/ImagePicker/locked.jpg',
    '/pictures/ImagePicker/uploading.jpg',
    '/pictures/host/old.jpg',
  ]);
});
