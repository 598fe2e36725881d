import { settings } from '@/constants/settings';
import type { AppThunk } from '@/core/store/types';
import { guarded } from '@/core/utils/guarded';
import {
  introduceToHost,
  loadAppStyle,
  loadHomeConfig,
  openLocalData,
} from '@/features/login/state/signInSteps';
import type { SignedInUser } from '@/socialData/serverUser';
import { getFeedBack } from '@/socialData/state/noticeActions';
import { updateTourist, userInfo } from '@/socialData/state/userActions';
import type { LaunchStorage } from './launchStorage';

/** Takes up the sign-in of the last run, so that the home screens find their user. */
export const restoreSignIn =
  (user: SignedInUser, feedback: LaunchStorage['feedback']): AppThunk =>
  (dispatch) => {
    const isTourist = user.token?.access_token === settings.defaultAccessToken;
    const conversation = feedback?.[user.id];
    // An entry that makes no sense must not keep its user out.
    if (!isTourist && conversation) guarded(() => dispatch(getFeedBack(conversation)));
    dispatch(updateTourist(isTourist));
    dispatch(userInfo(user, true));
    if (!isTourist) {
      dispatch(loadAppStyle());
      dispatch(openLocalData(user));
      dispatch(loadHomeConfig());
    }
    dispatch(introduceToHost(user));
  };
