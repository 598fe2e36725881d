// biome-ignore lint/correctness/useReactNativePlatformComponents: asked only on Android
import { PermissionsAndroid, Platform } from 'react-native';
import { getAuthState } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { photoLibrary } from '@/core/platform/photoLibrary';
import { isIOS } from '@/core/platform/system';

/** From this version on Android lets an app add pictures without asking. */
const ANDROID_13 = 33;

export async function mayAddPictures(): Promise<boolean> {
  if (isIOS()) {
    return new Promise((resolve) => getAuthState('photo', (error, state) => resolve(!error && state === 1)));
  }
  if (Platform.OS !== 'android' || Platform.Version >= ANDROID_13) return true;
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  return PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE).then(
    (answer) => answer === PermissionsAndroid.RESULTS.GRANTED,
    () => false,
  );
}

/** Saves a picture to the phone's photo library, tells the user how it went, and answers whether it is there. */
export async function savePicture(
  address: string,
  texts?: { saved: string; failed: string },
): Promise<boolean> {
  if (!(await mayAddPictures())) {
    toast('保存失败,请开启相册权限');
    return false;
  }
  let copy: string;
  try {
    copy = await photoLibrary.copyPicture(address);
  } catch {
    toast('下载失败');
    return false;
  }
  try {
    await photoLibrary.savePicture(copy);
    toast(texts?.saved ?? '图片存储成功');
    return true;
  } catch (error) {
    toast(texts?.failed ?? `保存失败${error instanceof Error ? error.message : ''}`);
    return false;
  } finally {
    // A copy that stays behind goes with the system's next clean-up of the cache.
    await photoLibrary.discard(copy).catch(() => {});
  }
}
