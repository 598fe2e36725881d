/*
 * Makes a tourist user on the device and signs them in with one thunk. The same object goes into
 * the store, into the saved JSON and, field by field, to the native side, so all of them agree on
 * id and token. The login type is likewise written to the stored login, the store and the report.
 */
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import { initUserInfoToNative } from '@/core/host/rnToNativeUtils';
import { resetTab } from '@/core/routing/navigation';
import { dispatch as navigate } from '@/core/routing/navigationService';
import { DB, legacyStorage } from '@/core/storage';
import { forgetHistories } from '@/core/store/logout';
import { updateLoginType } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import { reportLogin } from '../shared/reports';
import { storeLogin } from '../shared/storedLogin';
import { createNewTourist } from '../tourist';

/** Lets somebody look around without an account. Nothing is asked of the server. */
export const signInTourist = (): AppThunk => (dispatch) => {
  // Made once per call: a second call here would give the later steps a user of their own.
  const tourist = createNewTourist();
  const loginType = Constant.GUEST_LOGIN;
  forgetHistories(dispatch);
  dispatch(userInfo(tourist, true));
  dispatch(updateTourist(true));
  navigate(resetTab());
  legacyStorage.saveUserInfo(JSON.stringify(tourist));
  const { id, name, sex, image, token, uid } = tourist;
  initUserInfoToNative(id, name, sex, image, token.access_token, uid, false);
  storeLogin({ loginType });
  dispatch(updateLoginType({ loginType }));
  DB.put(storageKeys.NOT_FIRST_TIME_INSTALLATION, { isFirst: false }).catch(() => {});
  reportLogin({ loginType, isTourist: true });
};
