// biome-ignore lint/correctness/useReactNativePlatformComponents: the system is chosen by each test
import { PermissionsAndroid, Platform } from 'react-native';
import { photoLibrary } from '@/core/platform/photoLibrary';
import { installHost, setPlatform } from '@/testing';
import { savePicture } from './savePicture';

jest.mock('@/core/platform/photoLibrary', () => ({
  photoLibrary: { copyPicture: jest.fn(), savePicture: jest.fn(), discard: jest.fn() },
}));
const library = jest.mocked(photoLibrary);

const answers = { granted: 'granted', denied: 'denied' } as const;

beforeEach(() => {
  jest.resetAllMocks();
  library.copyPicture.mockResolvedValue('file:///cache/temp_1.jpg');
  library.discard.mockResolvedValue();
});

/** What the user reads after saving. */
async function save(host = installHost()) {
  await savePicture('https://img.own.example/a.webp');
  return host.toasts();
}

test.each([
  ['Android 13 asks nothing', 33, undefined, '图片存储成功'],
  ['older Android, allowed', 32, answers.granted, '图片存储成功'],
  ['older Android, refused', 32, answers.denied, '保存失败,请开启相册权限'],
])('%s', async (_name, version, answer, toast) => {
  setPlatform('android');
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer as 'granted');
  const versionOf = jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never);
  expect(await save()).toEqual([toast]);
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  versionOf.mockRestore();
});

describe('on iOS', () => {
  const withPhotos = (state: number) => {
    setPlatform('ios');
    return installHost({ getAuthState: (_kind, callback) => callback(null, state) });
  };

  test('the host knows whether photos may be added', async () => {
    expect(await save(withPhotos(0))).toEqual(['保存失败,请开启相册权限']);
    expect(library.copyPicture).not.toHaveBeenCalled();
  });

  test('every failure is told, and no copy stays behind', async () => {
    library.copyPicture.mockRejectedValueOnce(new Error('404'));
    expect(await save(withPhotos(1))).toEqual(['下载失败']);

    library.savePicture.mockRejectedValueOnce(new Error('空间不足'));
    expect(await save(withPhotos(1))).toEqual(['保存失败空间不足']);
    expect(library.discard).toHaveBeenCalledWith('file:///cache/temp_1.jpg');
  });
});
