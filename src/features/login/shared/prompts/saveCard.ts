import type { RefObject } from 'react';
import type { View } from 'react-native';
import { files } from '@/core/platform/files';
import { photoLibrary } from '@/core/platform/photoLibrary';
import { isIOS } from '@/core/platform/system';
import { captureView } from '@/core/platform/viewCapture';
import { mayAddPictures } from '@/ui/pictures/ImageViewerModal/savePicture';

export type CardOutcome = 'saved' | 'refused' | 'not captured' | 'not saved';

/** Puts a picture of the card into the photo library. It shows a password, so no other copy stays. */
export async function saveCard(card: RefObject<View | null>): Promise<CardOutcome> {
  if (!(await mayAddPictures())) return 'refused';
  let picture = '';
  try {
    picture = await captureView(card);
    if (!picture) return 'not captured';
    picture = await giveName(picture);
  } catch {
    discard(picture);
    return 'not captured';
  }
  try {
    await photoLibrary.savePicture(picture);
    return 'saved';
  } catch {
    return 'not saved';
  } finally {
    discard(picture);
  }
}

const discard = (picture: string) => {
  if (picture) photoLibrary.discard(picture).catch(() => {});
};

/** The photo library of Android keeps the name of the file. */
async function giveName(picture: string): Promise<string> {
  const path = picture.replace(/^file:\/*/, '/');
  if (isIOS() || !path.includes('/data/user/0/')) return picture;
  const named = `${files.cacheDirectory()}/screenshot_${Date.now()}.jpg`;
  await files.move(path, named);
  return files.addressOf(named);
}
