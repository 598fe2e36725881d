import { Constant } from '@/constants/constant';
import { settings } from '@/constants/settings';
import { storageKeys } from '@/constants/storageKeys';
import { toast } from '@/core/host/toast';
import { sha256 } from '@/core/platform/sha256';
import { DB } from '@/core/storage';
import { administratorConfig, developerStatus } from '@/core/store/state/configActions';
import type { AppThunk, RootState } from '@/core/store/types';

/** The developer's tools are open after the password, and to staff accounts. */
export const isDeveloper = ({ configReducer, userInfoReducer }: RootState): boolean =>
  configReducer.developer || Number(userInfoReducer.data?.type) > Constant.ADMIN_LIMI_LEVEL;

async function keepFlag(flag: { administrator: boolean } | { developer: boolean }): Promise<void> {
  try {
    const stored = await DB.get<object>(storageKeys.ADMINISTRATOR_CONFIG);
    await DB.put(storageKeys.ADMINISTRATOR_CONFIG, { ...stored, ...flag });
  } catch {
    // it holds for this run
  }
}

/** Unlocks for good. No text has the empty digest, so a build without one stays locked. */
export const checkPassword =
  (password: string): AppThunk =>
  (dispatch) => {
    if (!password) return toast('密码不能为空');
    const isRight = sha256(password) === settings.developerPasswordDigest.toLowerCase();
    if (!isRight) return toast('密码错误，无下一步操作权限');
    dispatch(developerStatus(true));
    keepFlag({ developer: true });
  };

export const onAdmValueChange =
  (administrator: boolean): AppThunk =>
  (dispatch) => {
    keepFlag({ administrator });
    dispatch(administratorConfig(administrator));
  };
